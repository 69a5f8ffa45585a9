namespace Brambleworks;

/// <summary>A manager that only a scene can bring.</summary>
public abstract class SingletonMB<T> : Component where T : SingletonMB<T>
{
    /// <summary>Null while no loaded scene holds one. Who can run at such a time asks <see cref="CheckInstance"/> or <c>Alive()</c>; everybody else need not.</summary>
    public static T Instance => Host.Current.Own<Found<T>>().Search()!;

    /// <summary>True when a live one is known. Does not search.</summary>
    public static bool CheckInstance => Host.Find()?.Own<Found<T>>().Known is not null;

    protected override void OnDestroyed() => Host.Current.Own<Found<T>>().Forget(this);
}
