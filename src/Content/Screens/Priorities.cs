namespace Tindra.Content.Screens;

/// <summary>The order of the screens that lie above all others.</summary>
internal static class Priorities
{
    public const float Tutorial = 1;
    public const float Narration = 2;
    public const float Guide = 3;
    public const float Question = 4;
    public const float Toast = 5;
    public const float Loading = 6;
}
