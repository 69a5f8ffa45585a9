/// <summary>An entrance and exit of a part of a screen. The screen starts all of them together and waits for the longest.</summary>
public abstract class UIMotion : Component
{
    public enum E_UIMotionType
    {
        None = 0,
        Show = 1,
        Idle = 2,
        Hide = 3,
        Flip = 4,
    }

    /// <returns>Seconds that it takes.</returns>
    public abstract float Show(Action? onReturnComplete);

    /// <inheritdoc cref="Show"/>
    public abstract float Hide(Action? onReturnComplete);

    public abstract void Idle();

    public abstract bool IsShowPlaying();

    public abstract bool IsHidePlaying();

    /// <summary>While locked, neither shows nor hides.</summary>
    public abstract void Lock(bool bLock);

    /// <summary>Forgets the state, without touching what plays.</summary>
    public abstract void SetNoneState();

    /// <inheritdoc cref="Show"/>
    public virtual float Flip(Action? onReturnComplete) => 0;
}
