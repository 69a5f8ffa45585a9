using Tindra.Content.Screens.Notices;

namespace Tindra.Content.Screens.Start;

/// <summary>The canvas of all screens. It lives for the whole run.</summary>
internal static class ScreenCanvas
{
    /// <param name="background">Covers the screen until the boot shows its own; screens lie above it.</param>
    public static SceneObject Build(SceneObject background)
    {
        var screens = new UIManager
        {
            canvasScaler = new Canvas(),
            canvasGroup = new Group(),
            startBackground = background,
            powerUpUI = Toasts.Growth(),
            blackScreenUI = BlackScreen(),
        };
        screens.uiCanvas = Element(screens, background, screens.powerUpUI, screens.blackScreenUI).Named("Canvas").With(screens.canvasScaler, screens.canvasGroup).Object;
        return screens.uiCanvas;
    }

    private static BlackScreenUI BlackScreen()
    {
        var black = new BlackScreenUI { blackCanvas = new Group { Alpha = 0 }, objBlock = Cover().Hidden().Object };
        black.backBg = Element(new Image { Sprite = new PlainPaper(Color.Black, 0) }).Named("Black").Filling().Hidden().Object;
        return Element(black, Element(black.blackCanvas, black.backBg).Named("Fade").Filling(), black.objBlock).Named("Black screen").Filling().Hidden();
    }
}
