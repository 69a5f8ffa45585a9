namespace Tindra.Content.Screens;

/// <summary>The order of the screens that lie above all others.</summary>
internal static class Priorities
{
    /// <summary>Above all windows. What flies to the counters, and all below in this list, comes before it.</summary>
    public const float Narration = 0.5f;
    public const float Tutorial = 1;
    public const float Guide = 3;
    public const float Question = 4;
    public const float Toast = 5;
    public const float Loading = 6;
}
