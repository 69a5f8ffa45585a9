using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Hud;

/// <summary>The player's own things on the right end of the bar, in an order that never changes. It is full.</summary>
internal static class Shelf
{
    private const float Height = 66;

    // Units that lie below the bar and beyond the window.
    private const float Hidden = 30;

    public static Image Build(MenuUI hud, MainMenuBottom bar)
    {
        var paper = new SharedPaper();
        hud.inventoryBtnTr = Thing(Things.Chest, hud.OnClickOpenInventory, Unseen()).Named("Bag");
        hud.shopBtnObj = Thing(Menus.Shop, hud.OnClickOpenShop, HudScreen.Alarm(E_AlarmType.Shop, counts: false)).Named("Shop")
            .Answers(E_QuestTermType.UseTimeTicket, E_QuestTermType.OpenMaterialBox, E_QuestTermType.ObservationMission, E_QuestTermType.GetNewDecoRecipe);
        var camera = Thing(Menus.Camera, hud.OnClickOpenPicture).Named("Camera").Answers(E_QuestTermType.CameraMission);
        var favorite = paper.Hold(Favorite(hud, bar));
        hud._ownThings.AddRange([hud.inventoryBtnTr, camera, favorite]);
        var shelf = Element(new Image { Sprite = new PanelPaper(26) }, Book(hud, paper), favorite, camera, hud.shopBtnObj, hud.inventoryBtnTr)
            .Named("Shelf").Sized(0, Height + Hidden).FitWidth().Pinned(Align.LowerRight, -Hidden, 132 - Hidden);
        return shelf.With(paper, new HudPaper(), new LineGroup(vertical: false) { Padding = new Edges(8, 2, 8 + Hidden, Hidden), Align = Align.MiddleLeft });

        ButtonEX Thing(Sprite icon, Action click, Component? mark = null) => paper.Hold(HudScreen.OnPaper(Icon(icon).Add(mark), click, 56, 60, 42)).With(HudScreen.Pop());
    }

    /// <summary>Something in the bag is new.</summary>
    private static InventoryNewMarkCategoryAll Unseen()
    {
        var mark = NewMark().Small().With(HudScreen.Pop()).Hidden();
        return Element(new InventoryNewMarkCategoryAll { _newMark = mark.Object }, mark).Filling();
    }

    /// <summary>Everybody who has been here, and what they wish for. A letter that waits marks it.</summary>
    private static QuickMenu_TravelerBook Book(MenuUI hud, SharedPaper paper)
    {
        var button = HudScreen.OnPaper(Icon(Menus.Book).Add(HudScreen.Alarm(E_AlarmType.TravelerAlarm, counts: false)), hud.OnClickTravelerBookUI, 56, 60, 42).Answers(E_QuestTermType.MoreHappyLevel1, E_QuestTermType.HappyLevel, E_QuestTermType.IncreaseHappyLevelPoint);
        var book = new QuickMenu_TravelerBook { _btn = button };
        hud._quickMenu._quickTravelerBook = book;
        return paper.Hold(Element(book, button.Filling())).Named("Book").Sized(56, 60).With(
            new TweenPart("Show", TweenKind.Scale) { From = 0.3, Duration = 0.3, Ease = Ease.OutBack },
            new TweenPart("Hide", TweenKind.Scale) { To = 0.3, Duration = 0.15, Ease = Ease.InQuad });
    }

    /// <summary>The favorite's face, and at its corner what the bag holds for them.</summary>
    private static ButtonEX Favorite(MenuUI hud, MainMenuBottom bar)
    {
        hud.targetViewIcon = Icon(Menus.Travelers);
        bar._travelerMaterialIcon = Icon((Sprite?)null, 24);
        var wish = Element(new Image { Sprite = new CardPaper(Theme.Paper, 14, 2) }, bar._travelerMaterialIcon).Sized(28, 28).Pinned(Align.UpperRight, -8, -6).Untouched().Hidden();
        bar._travelerMaterialAlarm = wish.Object;
        return HudScreen.OnPaper(hud.targetViewIcon.Add(wish), hud.OnClickOpenTargetView, 56, 60, 44).Named("Favorite");
    }
}
