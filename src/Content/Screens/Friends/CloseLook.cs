/*
 * Builds the close look at one traveler around a single TargetViewDetailUI. The sheet from Wishes
 * stands in the middle, Clothes to its left and Ways to its right, with the back button and the
 * two Turn buttons below. Each builder stores its parts on the screen or on one of its components,
 * and their click methods are called from the buttons. The sheet is built first, since Ways
 * already reads targetViewUI_Materials from the screen and would fail if it were null.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Friends;

/// <summary>
/// A strip of paper below the traveler that the camera looks at: who it is and what it wishes for. Beside it what it wears, and the ways on. Between its parts the world can be turned.
/// </summary>
internal static class CloseLook
{
    /// <summary>
    /// The places of both side strips are reckoned from this, so they move along when it changes.
    /// </summary>
    public const float Width = 476;

    // Units below the sheet for the way back.
    public const float Bottom = 126;

    // Of the narrow papers at its sides, and between all three.
    private const float Side = 68, Gap = 10;

    [Template("prefabs/ui/menu/TargetViewDetailUI")]
    private static SceneObject Build()
    {
        var screen = new TargetViewDetailUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, objectPool = Pool(static () => FlyingThings.Icon().Object) };
        var sheet = StitchedCard(Width, Wishes.Head(screen), Wishes.All(screen)).Named("Sheet").Pinned(Align.LowerCenter, 0, Bottom);
        // The card brings its own padding and spacing, which are replaced here by narrower ones of
        // this sheet.
        var column = sheet.Object.Get<LineGroup>()!;
        (column.Padding, column.Spacing) = (new Edges(20, 18, 20, 20), new Vector2(10));
        // The strips stand (476 + 68) / 2 + 10 = 282 from the middle. Their inner edge is then at
        // 282 - 34 = 248 and the sheet's at 238, which leaves the gap of 10. The pool comes last,
        // so that what flies passes over sheet and banners.
        return Screen(
            screen,
            Element(new Group(),
                Clothes(screen).Pinned(Align.LowerCenter, -(Width + Side) / 2 - Gap, Bottom),
                sheet,
                Ways(screen).Pinned(Align.LowerCenter, (Width + Side) / 2 + Gap, Bottom),
                Turn(screen, isPrevious: true).Pinned(Align.LowerCenter, -122, 30),
                BackButton(screen.Close).Pinned(Align.LowerCenter, 0, 26),
                Turn(screen, isPrevious: false).Pinned(Align.LowerCenter, 122, 30)).Named("Body").InMiddle().SlidesUp(420),
            Banners.Quest(),
            Banners.Achievement(),
            screen.objectPool);
    }

    /// <summary>
    /// Only the width is fixed. The height follows from the parts, so a further button makes the
    /// strip grow by itself.
    /// </summary>
    private static Image Strip(params ReadOnlySpan<SceneObject?> parts)
    {
        var strip = Element(new Image { Sprite = new CardPaper(Theme.Paper, 30, 5) }, parts).Sized(Side, 0).FitHeight();
        return strip.With(new LineGroup(vertical: true) { Padding = new Edges(4, 8, 4, 8), Spacing = new Vector2(2), Align = Align.MiddleCenter });
    }

    /// <summary>What it wears, part by part, and when a place opens that is closed.</summary>
    private static Image Clothes(TargetViewDetailUI screen)
    {
        // The order of the pivots is both the order in accButtons and the order from top to bottom
        // on the strip.
        var part = screen.targetViewUI_Acc = new TargetViewDetailUI_Acc
        {
            accButtons = [.. new[] { AttachPivotType.Head, AttachPivotType.Neck, AttachPivotType.Back, AttachPivotType.Eye, AttachPivotType.Custom1 }.Select(Place)],
        };
        var words = Label();
        part.lockDescText = Told(words);
        // Apart keeps the note out of the strip's column, which would otherwise make room for it.
        // It can be read for 2.2 seconds, then fades for 0.4.
        var note = Tag(words).Pinned(Align.UpperLeft, 0, -32).Apart().Hidden().With(
            new Group(), new Replays("Note"), new TweenPart("Note", TweenKind.Fade) { From = 1, To = 0, Delay = 2.2, Duration = 0.4 });
        part.lockDescObj = note.Object;
        return Strip([.. part.accButtons.Select(static button => button.Object), note]).Named("Clothes").With(part);
    }

    /// <summary>
    /// Gives back the component, not the element: With has already tied the two together, and
    /// Clothes reaches the element through Object.
    /// </summary>
    private static AccButton Place(AttachPivotType pivot)
    {
        var place = new AccButton { attachPivotType = pivot, icon = Icon((Sprite?)null, 42), emptyIconColor = Color.White.WithAlpha(0.34f) };
        var level = Text("", Font.Label, 15, Theme.InkSoft);
        place.unlockText = Told(level);
        var closed = Element(new Group(), Icon(Signs.Lock, 26).At(0, 7), level.Sized(60, 0).At(0, -16)).Filling().Hidden();
        var fits = NewMark().Hidden();
        (place.lockObj, place.equipNotiIconObj) = (closed.Object, fits.Object);
        var button = new ButtonEX(place.OnClcikBtnEquipButton);
        // The tag is made from the name of the pivot, as in Tag_WearHeadBtn for Head. Renaming a
        // pivot changes the tag as well.
        Element(new TouchArea(), place.icon.Add(fits), closed).Named($"{pivot}").Tagged($"Tag_Wear{pivot}Btn").Sized(60, 52).With(place, button, new UIButtonScale());
        button.Sounds();
        return place;
    }

    /// <summary>Its own page, the camera, the bag, and what it is good at.</summary>
    private static Image Ways(TargetViewDetailUI screen)
    {
        var news = Badge().Sized(17, 17).Pinned(Align.UpperRight, -3, -2);
        screen.travelerDetailNewIcon = news.Object;
        var page = Way(Menus.Letter, screen.OnClickBtnDetail).Named("Page").Tagged("Tag_FriendPageBtn");
        // The badge hangs on the first child of the button and not on the button itself, so this
        // depends on what OnPaper puts there first.
        page.Object.Children[0].Add(news);
        page.Add(Wishes.NewLetter(screen));
        screen.travelerDetailButtonTr = page.Object;
        var bag = Way(Things.Chest, screen.targetViewUI_Materials.OnClickBtnInventory).Named("Bag");
        // The screen and its materials part both need the bag's place and have to be given the
        // same object.
        screen.inventoryBtnTr = screen.targetViewUI_Materials.invenButtonTr = bag.Object;
        return Strip(page, Way(Menus.Camera, screen.OnClickBtnPicture).Named("Camera"), bag, Skill(screen)).Named("Ways");

        static ButtonEX Way(Sprite icon, Action click) => Hud.HudScreen.OnPaper(Icon(icon), click, 60, 54, 44);
    }

    private static ButtonEX Skill(TargetViewDetailUI screen)
    {
        var amount = WorldText("", 22);
        screen.skillRewardIcon = Icon((Sprite?)null, 34);
        // The outer element is a point 44 above the button and is what gets hidden and shown; the
        // row inside it moves. It rises 60 units in 1.6 seconds and fades from 1 to 1.6, so both
        // end together.
        var reward = Element(new Group(), Row(4, screen.skillRewardIcon, amount.FitWidth()).FitWidth().With(
            new Group(),
            new Replays("Reward"),
            new TweenPart("Reward", TweenKind.Move) { From = (0, 0), To = (0, 60), Duration = 1.6, Ease = Ease.OutCubic },
            new TweenPart("Reward", TweenKind.Fade) { From = 1, To = 0, Delay = 1, Duration = 0.6 })).Sized(0, 0).At(0, 44).Hidden();
        (screen.skillRewardText, screen.skillRewardObj, screen.skillCanvasGroup) = (amount, reward.Object, new Group());
        // The group sits on the icon alone, so that fading it leaves the paper, the remaining time
        // and the reward as they are.
        screen.skillIcon = Icon((Sprite?)null).With(screen.skillCanvasGroup);
        var button = Hud.HudScreen.OnPaper(screen.skillIcon, screen.OnClickBtnSkill, 60, 54, 44).Named("Skill").Tagged("Tag_SkillBtn");
        // The shade goes in before the reward, which therefore stays readable above it.
        button.Add(Rest(screen), reward);
        screen.skillButtonObj = button.Object;
        return button;
    }

    /// <summary>How long the skill still rests: a shade that leaves the icon, and words below it.</summary>
    private static Group Rest(TargetViewDetailUI screen)
    {
        var words = Label();
        // FilledUp lets SkillRemainTimeObject show a part of the shade only, so that more of the
        // icon comes free as time passes.
        var shade = Element(new Image { Sprite = new PlainPaper(Theme.Paper.WithAlpha(0.6f), 14), Kind = ImageKind.FilledUp }).Sized(50, 50).Untouched();
        var rest = screen.skillRemainTime = new SkillRemainTimeObject { _remainTime = words, _img = shade };
        return Element(new Group(), Element(rest, shade, Tag(words).Pinned(Align.LowerRight, -4, -36)).Filling().Hidden()).Filling();
    }

    private static ButtonEX Turn(TargetViewDetailUI screen, bool isPrevious) =>
        Shortcut(Icon(isPrevious ? Signs.Earlier : Signs.Later), () => screen.OnClickBtnTargetChange(isPrevious), Theme.Sand).Named(isPrevious ? "Previous" : "Next");
}
