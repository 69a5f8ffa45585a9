/// <summary>For what floats over the world: nothing lies on anything else.</summary>
internal static class KeepingApart
{
    // Units between two of them.
    private const float Gap = 4;

    /// <summary>Both are as round as they are wide.</summary>
    /// <param name="moves">How far it will go before, as seen from the other one.</param>
    /// <returns>The shortest way after which there is room between them, none when there is already.</returns>
    public static Vector2 WayOut(SceneObject one, SceneObject other, Vector2 moves = default)
    {
        var (mine, others) = (one.World, other.World);
        var between = new Vector2(mine.M41 - others.M41, mine.M42 - others.M42) + moves;
        var room = (one.Rect!.Width * mine.M11 + other.Rect!.Width * others.M11) / 2 + Gap;
        var distance = between.Length();
        return distance >= room ? default
            : distance < 0.01f ? new Vector2(room, 0)
            : between * ((room - distance) / distance);
    }
}
