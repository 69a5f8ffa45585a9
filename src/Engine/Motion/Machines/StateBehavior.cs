namespace Tindra.Engine;

/// <summary>
/// What a state does to the game. Every animator has its own, and fresh ones each time it is switched on. Time counts passes of the clip and grows past 1.
/// </summary>
public abstract class StateBehavior
{
    /// <summary>Once, before any state was entered.</summary>
    public virtual void OnCreated(Animator animator) { }

    /// <summary>At the beginning of the blend into the state, when the state before it has not been left yet.</summary>
    public virtual void OnEntered(Animator animator, int layer, double time) { }

    /// <summary>In every frame, from the one that entered the state.</summary>
    public virtual void OnFrame(Animator animator, int layer, double time) { }

    /// <summary>In every frame after <see cref="OnFrame"/>: here the body may be set in motion.</summary>
    public virtual void OnMoving(Animator animator, int layer, double time) { }

    /// <summary>When the blend into the next state has ended.</summary>
    public virtual void OnLeft(Animator animator, int layer, double time) { }
}
