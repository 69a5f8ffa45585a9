namespace Brambleworks;

/// <summary>A manager of which a run has one. Our scenes place them all; one that nobody placed is made when it is first asked for, with a warning.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    /// <summary>Nothing is made while the program quits or the active scene unloads: then this may be null, and destroy hooks ask <see cref="CheckInstance"/> first.</summary>
    public static T Instance => Slot.Search() ?? Make();

    /// <summary>True when a live one is known. Searches and makes nothing.</summary>
    public static bool CheckInstance => Host.Find() is not null && Slot.Known is not null;

    public static bool HasInstance => CheckInstance;

    private static Found<T> Slot => Host.Current.Own<Found<T>>();

    /// <summary>Puts an object without a parent below the one tagged "GameController".</summary>
    public static void SetDefaultParent(SceneObject? one)
    {
        if (one is null)
        {
            Log.Error($"[Singleton] Empty _instance {typeof(T).Name}");
            return;
        }

        DefaultParent.Give(one);
    }

    protected override void OnDestroyed() => Slot.Forget(this);

    private static T Make()
    {
        var host = Host.Current;
        if (host.IsQuitting || host.Scenes.Active.IsUnloading)
        {
            return null!;
        }

        Log.Warn($"No scene holds a {typeof(T).Name}: one is made in scene {host.Scenes.Active.Name}");
        var made = Slot.Keep(new T());
        host.Scenes.Add(new SceneObject($"{typeof(T).Name}(Singleton)", made));
        return made;
    }
}
