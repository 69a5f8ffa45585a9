/// <summary>Four points of one curve.</summary>
public class BezierCurve : Component
{
    public Vector3[] points = [new(1, 0, 0), new(2, 0, 0), new(3, 0, 0), new(4, 0, 0)];
}
