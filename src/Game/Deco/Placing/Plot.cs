/// <summary>A piece of the island's ground: a box along the axes of the world, with corners that are as round as each of them likes.</summary>
/// <param name="Corners">Radius at the left front, right front, right back and left back.</param>
public sealed record Plot(Vector2 Min, Vector2 Max, float Height, Vector4 Corners = default)
{
    public Vector2 Middle => (Min + Max) / 2;

    public bool Has(Vector2 point) => Vector2.DistanceSquared(Nearest(point), point) < 2e-4f;

    public Vector2 Nearest(Vector2 point)
    {
        var inside = Vector2.Clamp(point, Min, Max);
        var (right, back) = (inside.X > Middle.X, inside.Y > Middle.Y);
        var radius = back ? right ? Corners.Z : Corners.W : right ? Corners.Y : Corners.X;
        // The middle of the round corner.
        var round = new Vector2(right ? Max.X - radius : Min.X + radius, back ? Max.Y - radius : Min.Y + radius);
        var way = inside - round;
        var isCorner = right == way.X > 0 && back == way.Y > 0 && way.X != 0 && way.Y != 0;
        return isCorner && way.Length() > radius ? round + Vector2.Normalize(way) * radius : inside;
    }
}
