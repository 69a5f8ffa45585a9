using UI;

namespace Tindra.Content.Screens.Boot;

internal static class BootScreens
{
    [Template("prefabs/ui/common/BTSLoadingUI")]
    private static SceneObject Boot()
    {
        var screen = new BTSLoadingUI { uIDepthType = UIDepthType.High };
        return Screen(screen, MorningSky.Build(), screen.tfLoading = Label().At(0, -430));
    }

    [Template("prefabs/ui/common/LoadingUI")]
    private static SceneObject Waiting()
    {
        var screen = new LoadingUI { uiOpenType = UIOpenType.Menu };
        return Screen(screen, screen.bgImg = Veil());
    }
}
