namespace Tindra.Content.Places;

/// <summary>The only railway: from the camp past the station into the clouds. Points are world units from the middle of the station.</summary>
public static class RailLine
{
    private const int Steps = 48;
    private static readonly Vector3 Station = new(15, 1, 33);

    /// <summary>Even steps along the line, the first one at the camp.</summary>
    public static readonly Vector3[] Points = Even(
        [new(5, 0, 12), new(9, 0.5f, 19), new(17, 1, 24.5f), new(30, 1, 24), new(44, 1.5f, 28), new(70, 2, 44)]);

    /// <summary>Where it leaves the world.</summary>
    public static Vector3 End => Points[^1] + Station;

    public static float Length { get; } = Points.Skip(1).Zip(Points, Vector3.Distance).Sum();

    /// <param name="way">World units from the end at the camp.</param>
    public static Vector3 At(float way)
    {
        var step = Math.Clamp(way / Length, 0, 1) * Steps;
        var index = Math.Min((int)step, Steps - 1);
        return Vector3.Lerp(Points[index], Points[index + 1], step - index);
    }

    /// <summary>Degrees in which a carriage looks that drives towards the camp. Measured over its length, or it would jerk at each rail.</summary>
    public static float Heading(float way)
    {
        var along = At(way - 1.3f) - At(way + 1.3f);
        return MathF.Atan2(along.X, along.Z) * 180 / MathF.PI;
    }

    /// <summary>Two single rails lie beside the first stretch, on the platform's side: one for each way, so that nobody meets the train.</summary>
    public static readonly float[] Aside = [1.55f, 2.65f];

    /// <summary>How far those two reach, from the camp on.</summary>
    public const float AsideLength = 13.6f;

    /// <param name="way">World units from the end at the camp.</param>
    /// <param name="aside">To the right of a train that drives towards the camp.</param>
    /// <param name="above">Above the middle of the line.</param>
    public static Vector3 Beside(float way, float aside, float above) =>
        At(way) + Vector3.Transform(new Vector3(aside, above, 0), Turn.Euler(0, Heading(Math.Max(way, 1.3f)), 0));

    private static Vector3[] Even(Vector3[] through)
    {
        var fine = Shapes.Curve(400, through);
        var whole = fine.Skip(1).Zip(fine, Vector3.Distance).Sum();
        var points = new Vector3[Steps + 1];
        var (next, walked) = (1, 0f);
        for (var step = 0; step <= Steps; step++)
        {
            var goal = whole * step / Steps;
            while (next < fine.Length - 1 && walked + Vector3.Distance(fine[next - 1], fine[next]) < goal)
            {
                walked += Vector3.Distance(fine[next - 1], fine[next]);
                next++;
            }

            var rest = (goal - walked) / Vector3.Distance(fine[next - 1], fine[next]);
            points[step] = Vector3.Lerp(fine[next - 1], fine[next], rest) - Station;
        }

        return points;
    }
}
