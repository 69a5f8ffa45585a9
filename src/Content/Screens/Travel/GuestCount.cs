/*
 * Builds the small panel with two counters, whose numbers are kept in the info component so that
 * they can be updated.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Travel;

/// <summary>How many guests there are and how many cups. For the bar at the top, below its counters.</summary>
internal static class GuestCount
{
    public static TravelerUI_TravelerCountInfo Build()
    {
        var info = new TravelerUI_TravelerCountInfo { normalTravelerCntTxt = Number(), vipTravelerCntTxt = Number() };
        // Two counters of 150 and the gap of 12 fill the width of 312. Showing starts 90 units up
        // and hiding ends there, so both tweens must change together. The Group lets the whole
        // panel fade as one.
        return Element(info, Row(12, Counter(Icon(Menus.Travelers), 150, info.normalTravelerCntTxt), Counter(Icon(Things.Crown), 150, info.vipTravelerCntTxt)).Filling())
            .Named("Guests").Sized(312, 52).With(
                new Group(),
                new TweenPart("ShowTravelerInfo", TweenKind.Move) { From = (0, 90), Duration = 0.4, Ease = Ease.OutCubic },
                new TweenPart("ShowTravelerInfo", TweenKind.Fade) { From = 0, To = 1, Duration = 0.25 },
                new TweenPart("HideTravelerInfo", TweenKind.Move) { To = (0, 90), Duration = 0.2, Ease = Ease.InCubic },
                new TweenPart("HideTravelerInfo", TweenKind.Fade) { To = 0, Duration = 0.2 });
    }
}
