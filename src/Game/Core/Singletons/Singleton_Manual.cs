namespace Brambleworks;

/// <summary>A manager that lives exactly as long as somebody wants it to.</summary>
public abstract class Singleton_Manual<T> : Component where T : Singleton_Manual<T>, new()
{
    /// <summary>Null before <see cref="CreateInstance"/> and after <see cref="DestroyInstance"/>.</summary>
    public static T? Instance => Slot.Known;

    private static Found<T> Slot => Host.Current.Own<Found<T>>();

    /// <param name="parent">Without one a new manager stands below the object tagged "GameController".</param>
    public static T CreateInstance(SceneObject? parent)
    {
        if (Slot.Search() is { } known)
        {
            return known;
        }

        var made = PluginUtil.Create<T>($"{typeof(T).Name}(singleton m)", parent, worldPositionStays: false);
        if (parent is null)
        {
            DefaultParent.Give(made.Object);
        }

        return Slot.Search() ?? made;
    }

    public static void DestroyInstance() => Instance?.Object.DestroyNow();

    protected override void OnDestroyed() => Slot.Forget(this);
}
