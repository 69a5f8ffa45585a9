namespace Tindra.Content;

/// <summary>Entrances and exits. Put them on the "Body" of a screen or on a part of it, never on the screen's root: code scales roots.</summary>
public static class Motions
{
    /// <summary>A popup: grows from 0.9 with a little overshoot while it fades in.</summary>
    public static T Pops<T>(this T part) where T : Component => part.With(
        new TweenPart("Show", TweenKind.Scale) { From = 0.9, Duration = 0.25, Ease = Ease.OutBack },
        new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.2 },
        new TweenPart("Hide", TweenKind.Scale) { To = 0.94, Duration = 0.13 },
        new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = 0.13 }).Moving();

    /// <summary>A page: slides up from below, fast first, and leaves twice as fast.</summary>
    public static T SlidesUp<T>(this T part, float far = 1100, double delay = 0) where T : Component => part.With(
        new TweenPart("Show", TweenKind.Move) { From = (0, -far), Duration = 0.5, Delay = delay, Ease = Ease.OutCubic },
        new TweenPart("Hide", TweenKind.Move) { To = (0, -far), Duration = 0.25, Ease = Ease.InCubic }).Moving();

    /// <summary>A bar at the upper edge: comes down from above it.</summary>
    public static T SlidesDown<T>(this T part) where T : Component => part.SlidesUp(-200);

    /// <summary>A backdrop. It comes as fast as it goes, so that the world stays equally dim when one popup follows another.</summary>
    public static T Fades<T>(this T part, double delay = 0) where T : Component => part.With(
        new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.2, Delay = delay },
        new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = 0.2 }).Moving();

    /// <summary>What is there from its first frame on and gives way softly to whatever is behind it.</summary>
    public static T FadesAway<T>(this T part, double seconds) where T : Component => part.With(
        new TweenPart("Show", TweenKind.Fade) { From = 1, To = 1, Duration = 0 },
        new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = seconds, Ease = Ease.InOutSine }).Moving();

    /// <summary>Calls for a touch, quietly: up and down for as long as it is shown.</summary>
    public static T Bobs<T>(this T part, float far = 10) where T : Component => part.With(
        new TweenPart("Loop", TweenKind.Move) { To = (0, far), Duration = 0.8, Ease = Ease.InOutSine, Loops = -1, ThereAndBack = true, AutoPlay = true });

    /// <summary>The screen plays the motions through this part, which moves and fades as one with all that is on it.</summary>
    private static T Moving<T>(this T part) where T : Component
    {
        if (part.Object.Get<Group>() is null)
        {
            part.With(new Group());
        }

        return part.Object.Get<UIShowTween>() is null ? part.With(new UIShowTween()) : part;
    }
}
