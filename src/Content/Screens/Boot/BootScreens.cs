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
        return Screen(screen, MorningSky.Build(), screen.tfLoading);
    }

    [Template("prefabs/ui/common/LoadingUI")]
    private static SceneObject Waiting()
    {
        var screen = new LoadingUI { uiOpenType = UIOpenType.Menu };
        return Screen(screen, screen.bgImg = Veil());
    }
}
