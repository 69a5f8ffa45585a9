/// <summary>Marks the scene in which places are built. Nothing there can be taken or touched, and films are only tried out.</summary>
public class MapToolScene : Component
{
    public static bool IsActive => Host.Current.Scenes.Active.Name == nameof(MapToolScene);
}
