namespace Brambleworks.Actor;

/// <summary>Something for a traveler to do. Whoever orders it may keep it and order it again.</summary>
public sealed class ActionCommand(UpperBodyAction action, float duration = -1, bool isWanderingPointIdle = false)
{
    public UpperBodyAction action = action;

    /// <summary>Seconds of game time after which the traveler ends it by itself. 0 or less: the animation or an event of the spot ends it.</summary>
    public float duration = duration;

    /// <summary>A pause between two walks: whoever stands may pass the time.</summary>
    public bool isWanderingPointIdle = isWanderingPointIdle;

    public Action<BaseActor, UpperBodyAction, float>? startActionCallback;

    /// <summary>Not called when the traveler is called away.</summary>
    public Action<BaseActor, UpperBodyAction>? endActionCallback;
}
