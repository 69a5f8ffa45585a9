/// <summary>Layers of the world, and areas of the ground that travelers walk on.</summary>
public static class DefsLayer
{
    public const string Default = "Default";
    public const string Actionable = "Actionable";
    public const string Wanderable = "Wanderable";
    public const string Traveler = "Traveler";
    public const string ModelView = "ModelView";
    public const string UI = "UI";

    /// <summary>
    /// The position is the bit: Actionable gives 1, Wanderable 2, Traveler 4. Reordering or
    /// inserting a name changes the masks.
    /// </summary>
    private static readonly string[] WalkAreas = [Actionable, Wanderable, Traveler];

    public static int ActionableMask => Mask(Actionable);

    public static int WanderableMask => Mask(Wanderable);

    public static int TravelerMask => Mask(Traveler);

    /// <summary>
    /// A name missing from WalkAreas has index -1, and 1 &lt;&lt; -1 sets the sign bit instead of
    /// failing.
    /// </summary>
    private static int Mask(string area) => 1 << Array.IndexOf(WalkAreas, area);
}
