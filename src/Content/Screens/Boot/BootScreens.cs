/*
 * Builds the two screens for waiting, each known by the path in its Template. Boot shows the
 * morning sky with a line of text, and Waiting lays a veil and a swinging lantern over what is
 * there. Both store in the screen's fields the parts that its class works with.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Boot;

internal static class BootScreens
{
    [Template("prefabs/ui/common/BTSLoadingUI")]
    private static SceneObject Boot()
    {
        var screen = new BTSLoadingUI { uIDepthType = UIDepthType.High };
        screen.tfLoading = Heading(align: Align.MiddleCenter).Sized(560, 80).Pinned(Align.LowerCenter, y: 96);
        screen.tfLoading.Color = Theme.InkSoft;
        screen.tfLoading.Wraps = true;
        return Screen(screen, Element(new Group(), MorningSky.Build(), screen.tfLoading).Filling().FadesAway(0.6));
    }

    /// <summary>Whoever waits longer than a moment sees that something goes on.</summary>
    [Template("prefabs/ui/common/LoadingUI")]
    private static SceneObject Waiting()
    {
        var screen = new LoadingUI { uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.High, forceTop = true, priority = Priorities.Loading };
        screen.bgImg = Element(new Image { Sprite = new PlainPaper(Color.White) }).Named("Veil").Filling();
        var lantern = Icon(Things.Lantern, 96).With(
            new TweenPart("Swing", TweenKind.Rotate) { From = new Vector3(0, 0, -10), To = new Vector3(0, 0, 10), Duration = 0.9, Ease = Ease.InOutSine, Loops = -1, ThereAndBack = true, AutoPlay = true });
        // The veil stands outside the delayed group and comes at once. The lantern begins to
        // appear after 0.7 seconds, so a shorter wait ends without it.
        return Screen(screen, screen.bgImg.Fades(), Element(new Group(), lantern).Fades(delay: 0.7));
    }
}
