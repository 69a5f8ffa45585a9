/// <summary>Shrinks while it is pressed.</summary>
public partial class UIButtonScale : Component, IPointerDown, IPointerUp
{
    internal Vector3 start = Vector3.One;
    internal Vector3 end = new(0.96f);
    internal Ease easeType = Ease.OutCirc;
    internal float duration = 0.1f;
    internal float delay;

    /// <summary>The object itself when there is none.</summary>
    internal SceneObject? scaleTarget;

    public void OnPointerDown(PointerData data)
    {
        (scaleTarget ?? Object).LocalScale = start;
        Play(end);
    }

    public void OnPointerUp(PointerData data) => Play(start);

    private void Play(Vector3 scale) => this.Sequence().Interval(delay).Append((scaleTarget ?? Object).ScaleTo(scale, duration, easeType));
}
