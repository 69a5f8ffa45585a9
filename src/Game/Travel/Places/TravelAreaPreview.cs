/// <summary>What can be made out of the next place while it is offered.</summary>
public partial class TravelAreaPreview : Component
{
    internal Vector3 startPosition, startAngle;
    internal Vector3 startScale = Vector3.One;

    protected override void OnStarted() => (Object.LocalPosition, Object.LocalEuler, Object.LocalScale) = (startPosition, startAngle, startScale);
}
