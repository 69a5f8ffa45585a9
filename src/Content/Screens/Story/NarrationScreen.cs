using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Story;

/// <summary>A few words over the soft world. When they have had their time, a touch anywhere goes on.</summary>
internal static class NarrationScreen
{
    [Template("prefabs/ui/menu/NarrationUI")]
    private static SceneObject Build()
    {
        // Not at the very top: a question that is open already must stay in reach.
        var screen = new NarrationUI { uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.High, priority = Priorities.Narration, canvasGroup = new Group() }.Sounds("Words", null);
        screen.storyTxt = WorldText("", 40);
        screen.storyTxt.Wraps = true;
        screen.backIcon = Icon((Sprite?)null, 150);
        screen.frontIcon = Icon((Sprite?)null, 110);
        var ribbon = Element(new Image { Sprite = new RibbonPaper(Theme.Paper.WithAlpha(0.88f)) }).Named("Ribbon").Filling(new Edges(-50, -40)).Apart().Untouched();
        screen.darkWordsObj = ribbon.Object;
        var story = Column(18, ribbon, screen.backIcon, screen.frontIcon, screen.storyTxt.Sized(600, 0)).Sized(620, 0).Named("Story").At(0, -60);
        story.With(
            new Group(),
            new TweenPart("NarrationShow", TweenKind.Fade) { From = 0, Duration = 1, Ease = Ease.OutSine },
            new TweenPart("NarrationShow", TweenKind.Move) { From = new Vector2(0, -14), Duration = 1, Ease = Ease.OutCubic });
        screen.storyArea = story.Object;

        var goOn = Element(new Image { Sprite = new CardPaper(Theme.Paper, 37) }, Icon(Signs.Forward, 44).With(Hidden())).Sized(74, 74).Pinned(Align.LowerCenter, 0, 95).Untouched().With(Hidden());
        screen.closeBtn = new ButtonEX(screen.Close);
        var touch = Element(new TouchArea(), goOn).Named("Go on").Filling().With(screen.closeBtn);
        return Screen(screen, Element(screen.canvasGroup, touch, story).Filling().Fades());

        // Until the words have had their time.
        static ButtonState Hidden() => new() { disabledState = new ButtonStateInfo { color = Color.White.WithAlpha(0) } };
    }
}
