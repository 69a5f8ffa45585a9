/// <summary>Shrinks a button that handles its presses itself.</summary>
public class CustomButtonScale : Component
{
    internal Vector3 start = Vector3.One;
    internal Vector3 end = new(0.96f);
    internal Ease easeType = Ease.OutCirc;

    // Seconds.
    internal float duration = 0.1f;
    internal float delay;

    /// <summary>The object itself when there is none.</summary>
    internal SceneObject? scaleTarget;

    private Sequence? _sequence;

    private SceneObject Target => scaleTarget ?? Object;

    /// <summary>Pressed.</summary>
    public void PlayEndTween()
    {
        Target.LocalScale = start;
        _PlayTween(end);
    }

    /// <summary>Let go.</summary>
    public void PlayStartTween() => _PlayTween(start);

    /// <summary>At rest, at once.</summary>
    public void StartScale()
    {
        _sequence?.Kill();
        Target.LocalScale = start;
    }

    private void _PlayTween(Vector3 target) => _sequence = this.Sequence().Interval(delay).Append(Target.ScaleTo(target, duration, easeType));
}
