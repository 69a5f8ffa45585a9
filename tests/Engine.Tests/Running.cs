namespace Tindra.Tests;

internal static class Running
{
    /// <summary>So many frames, each as long.</summary>
    public static void Frames(this Host host, double length, int count)
    {
        for (var i = 0; i < count; i++)
        {
            host.Step(length);
        }
    }
}
