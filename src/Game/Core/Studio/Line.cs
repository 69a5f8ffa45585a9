namespace Brambleworks;

/// <summary>Two points that belong together.</summary>
public class Line : Component
{
    public Vector3 p0, p1;
}
