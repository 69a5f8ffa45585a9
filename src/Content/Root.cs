namespace Tindra.Content;

/// <summary>The way into the content: its assembly, and the scene that every run begins with.</summary>
public static class Root
{
    public static void Start(Host host) => host.Scenes.Begin();
}
