namespace Tindra.Content;

/// <summary>How parts of screens come and go. They go on a part of the screen, never on the screen itself. Nothing appears at once.</summary>
public static class Entrances
{
    /// <summary>A card that swells into its place.</summary>
    public static T Popping<T>(this T part) where T : Component => part.With(
        new Group(),
        new UIShowTween(),
        new TweenPart("Show", TweenKind.Scale) { From = 0.9f, Duration = 0.25, Ease = Ease.OutBack },
        new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.15 },
        new TweenPart("Hide", TweenKind.Scale) { To = 0.94f, Duration = 0.12, Ease = Ease.InQuad },
        new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = 0.12 });

    /// <summary>A veil, or anything without a place to come from.</summary>
    public static T Fading<T>(this T part, double seconds = 0.3, double delay = 0) where T : Component => part.With(
        new Group(),
        new UIShowTween(),
        new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = seconds, Delay = delay },
        new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = seconds / 2 });

    /// <summary>A page or strip that comes from an edge; below 0 from below.</summary>
    public static T Sliding<T>(this T part, float from, double seconds = 0.5, double delay = 0) where T : Component => part.With(
        new Group(),
        new UIShowTween(),
        new TweenPart("Show", TweenKind.Move) { From = new Vector2(0, from), Duration = seconds, Delay = delay, Ease = Ease.OutCubic },
        new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = seconds / 2, Delay = delay },
        new TweenPart("Hide", TweenKind.Move) { To = new Vector2(0, from), Duration = seconds / 2, Ease = Ease.InCubic },
        new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = seconds / 2 });
}
