using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Photos;

/// <summary>Taking pictures. No paper at all: a frame, round glass buttons at the lower edge, and the shutter.</summary>
internal static class PictureScreen
{
    // Units from the lower edge to the middle of the shutter's row, and between its parts.
    private const float Foot = 92, Beside = 122;

    [Template("prefabs/ui/menu/PictureUI")]
    private static SceneObject Build()
    {
        var screen = new PictureUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle };
        return Screen(
            screen,
            Element(new Image { Sprite = new FramePaper() }).Named("Frame").Filling().Untouched(),
            Look(screen),
            Filters.Build(screen),
            Print.Build(screen));
    }

    /// <summary>White, round, and always at the same place.</summary>
    internal static ButtonEX Shutter()
    {
        var shutter = new ButtonEX(static () => MessageSender.Instance.PictureStateUpdate(PictureStateType.Save));
        Element(new Image { Sprite = new PlainPaper(Color.White.WithAlpha(0.42f), 60) }, Element(new Image { Sprite = new CardPaper(Color.White, 42, 3) }).Sized(84, 84).Untouched())
            .Sized(112, 112).Named("Shutter").Pinned(Align.LowerCenter, 0, Foot - 56).With(shutter, new UIButtonScale());
        return shutter.Serves(60, E_QuestTermType.CameraMission);
    }

    /// <summary>Dark glass, so that the world stays the picture.</summary>
    internal static ButtonEX Glass(Sprite icon, Action click)
    {
        const float size = 78;
        var button = new ButtonEX(click);
        Element(new Image { Sprite = GlassPaper(size / 2) }, Icon(icon, size * 0.62f)).Sized(size, size).Named("Glass").With(button, new UIButtonScale());
        return button.Sounds();
    }

    internal static PlainPaper GlassPaper(float radius) => new(Theme.Ink.WithAlpha(0.5f), radius);

    /// <summary>On the shutter's row, so far from it.</summary>
    internal static T InRow<T>(this T button, int side) where T : Component => button.Pinned(Align.LowerCenter, side * Beside, Foot - 39);

    /// <summary>What can be done here, until the player has been here once.</summary>
    internal static LineGroup Hint(string text, PictureStateType state)
    {
        var hint = Element(new Image { Sprite = GlassPaper(24) }, WorldText(text, 23).FitWidth()).Sized(0, 48).Untouched().FitWidth().With(new LineGroup(vertical: false) { Padding = new Edges(24, 0), Align = Align.MiddleCenter });
        // Long words give way to the window's edges.
        return Row(hint).Sized(688, 48).Named("Hint").Pinned(Align.UpperCenter, 0, 34).With(new TipUI { checkUI = E_UIType.PictureUI, pictureUIType = state });
    }

    /// <summary>What a wanted picture pays.</summary>
    internal static Image Reward(Label amount, string? words = null) =>
        Element(new Image { Sprite = GlassPaper(26) }, words is null ? null : WorldText(words, 22).FitWidth(), Icon(Menus.Coin, 36), amount.FitWidth()).Sized(0, 52).Named("Reward").Untouched().FitWidth()
            .With(new LineGroup(vertical: false) { Padding = new Edges(22, 0, 24, 0), Spacing = new Vector2(9), Align = Align.MiddleCenter }).Hidden();

    /// <summary>The world as the lens sees it.</summary>
    private static PictureUI_Normal Look(PictureUI screen)
    {
        var look = screen.pictureUI_Normal = new PictureUI_Normal { missionRewardText = WorldText("", 24) };
        var reward = Reward(look.missionRewardText, "local_picture_mission").Pinned(Align.LowerCenter, 0, Foot + 76);
        look.missionRewardObj = reward.Object;
        return Element(
            look,
            Hint("local_picture_hint_look", PictureStateType.Normal),
            reward,
            Glass(Things.Brush, look.OnClickBtnFilter).Named("Filters").InRow(-1),
            Shutter(),
            Shortcut(Icon(Signs.Back), look.OnClickBtnClose, Theme.Sand).Named("Leave").InRow(1)).Named("Look").Filling();
    }

    /// <summary>Everything inside is in the picture. It is as thin as can be seen, at the very edge of the window.</summary>
    private sealed record FramePaper : Drawing
    {
        private const float Thickness = 6, Corner = 20;

        public override void Paint(Pen pen, float width, float height)
        {
            var (right, low) = (width - Thickness, height - Thickness);
            const float near = Thickness, far = Thickness + Corner;
            pen.Cut(
                string.Create(System.Globalization.CultureInfo.InvariantCulture,
                    $"M0 0 L0 {height} L{width} {height} L{width} 0Z M{far} {near} L{right - Corner} {near} Q{right} {near} {right} {far} L{right} {low - Corner}"
                    + $" Q{right} {low} {right - Corner} {low} L{far} {low} Q{near} {low} {near} {low - Corner} L{near} {far} Q{near} {near} {far} {near}Z"),
                Color.White, 0, 0);
        }
    }
}
