/// <summary>The part of the island that comes next, while it is offered.</summary>
public class DecoPlacePreview : Component
{
    internal Vector3 startPosition, startAngle;
    internal Vector3 startScale = Vector3.One;

    /// <summary>From where it is looked at.</summary>
    internal CamPreviewInfo camPreviewInfo;

    /// <summary>Where the button stands that offers it.</summary>
    internal SceneObject? _uiPivot;

    public int Id { get; private set; }

    /// <summary>Asked while the preview is hidden and has not taken its place yet.</summary>
    public Vector3 UIPivotPosition => startPosition + (_uiPivot?.LocalPosition ?? default);

    public void Init(int id) => Id = id;

    protected override void OnCreated() => (Object.LocalPosition, Object.LocalEuler, Object.LocalScale) = (startPosition, startAngle, startScale);
}
