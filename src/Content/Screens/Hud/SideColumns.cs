/*
 * Builds the two button columns at the sides of the main menu. Left and Right each create their
 * elements, store in the MenuUI the ones it has to reach later, and hand the finished column to
 * Part under its own component type. The private helpers build single entries and fill further
 * MenuUI fields as they go, so a column is complete only once its helpers have run.
 */
using Tindra.Content.Icons;
using static Tindra.Content.Screens.Hud.HudScreen;

namespace Tindra.Content.Screens.Hud;

/// <summary>What goes on now on the left, the ways to other screens on the right.</summary>
internal static class SideColumns
{
    // Places that limited events can take.
    private const int Events = 3;

    // Below the counters.
    private const float Top = 106;

    /// <summary>
    /// The strip comes first, then the event buttons, then the fixed entries; the order of the Add
    /// calls is the order in the column.
    /// </summary>
    public static MenuComponentElement Left(MenuUI hud)
    {
        var column = Column(34).Sized(280, 0).Pinned(Align.UpperLeft, 16, Top).Named("Events");
        column.Align = Align.UpperLeft;
        column.Object.Add(HappyTime(hud));
        (hud.eventBtnObj, hud.eventNewMark) = (new Button[Events], new SceneObject[Events]);
        // Index 0 gets the puzzle picture, 1 and 2 the pot. The click handler given here is empty.
        // Button and mark go into the two arrays under the same index, so they must stay paired.
        for (var i = 0; i < Events; i++)
        {
            var mark = Badge();
            var button = EventButton(Icon(i == 0 ? Menus.Puzzle : Menus.Pot), Label("local_menu_event"), static () => { });
            button.Object.Add(mark);
            (hud.eventBtnObj[i], hud.eventNewMark[i]) = (button, mark.Object);
            column.Object.Add(button);
        }

        // Kept in a local because the hud needs its scene object as well as the column.
        // TopGroup.Build writes the same field, so bannerBtnObj holds the button of whichever
        // builder ran last.
        var news = EventButton(Icon(Menus.Gift), Label("local_menu_news"), hud.OnClickBannerShow);
        hud.bannerBtnObj = news.Object;
        column.Object.Add(
            EventButton(Icon(Menus.Calendar), Label("local_menu_attendance"), hud.OnClickOpenAttendanceUI).With(new NetworkConnectComponent_Attendance()).Add(Alarm(E_AlarmType.Attendance, counts: false)).To(E_UIType.AttendanceUI),
            news,
            Island(hud)?.To(E_UIType.DecoModeUI),
            IslandQuests(hud)?.To(E_UIType.DecoQuestUI));
        return Part(hud, MenuUI.E_MenuComponent.LeftSideMenu, new Vector2(-120, 0), column);
    }

    public static MenuComponentElement Right(MenuUI hud)
    {
        // Shop and inventory are made before the column because the same instances go into the
        // hud's fields and then among the children below.
        hud.shopBtnObj = Shortcut(Icon(Menus.Shop), hud.OnClickOpenShop, Theme.Sand).Add(Alarm(E_AlarmType.Shop, counts: false)).To(E_UIType.ShopUI);
        hud.inventoryBtnTr = Shortcut(Icon(Things.Chest), hud.OnClickOpenInventory, Theme.Rose).To(E_UIType.InventoryUI);
        // Starts at 106 + 82 = 188 from the top, lower than the left column.
        return Part(hud, MenuUI.E_MenuComponent.BottomMenuButton, new Vector2(120, 0), Column(13,
            Shortcut(Icon(Menus.Quest), hud.OnClickOpenQuest).To(E_UIType.QuestUI),
            hud.inventoryBtnTr,
            hud.shopBtnObj,
            Favorite(hud).To(E_UIType.TargetViewDetailUI)).Sized(66, 0).Pinned(Align.UpperRight, 19, Top + 82));
    }

    private static Image HappyTime(MenuUI hud)
    {
        // One slot object is used in two ways: it is listed in _skillSlot and also sits on the
        // strip as a component. Its text starts empty and is reached through _tfInfo.
        hud._menuSkillInfo = new MenuSkillInfoUI();
        var text = Text("", Font.Label, 17, Theme.Ink, Align.MiddleLeft);
        var slot = new MenuSkillInfoSlot_HeartBoosting { _icon = Icon(Things.Rainbow, 38), _tfInfo = Told(text) };
        hud._menuSkillInfo._skillSlot.Add(slot);
        var strip = Element(new Image { Sprite = new CardPaper(Theme.Paper, 24) }, slot._icon, text.FitWidth()).Sized(0, 48).FitWidth().Named("Happy time").Untouched();
        return strip.With(
            slot,
            hud._menuSkillInfo,
            new MenuBoostingInfoUI(),
            new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.3 },
            new LineGroup(vertical: false) { Padding = new Edges(6, 0, 16, 2), Spacing = new Vector2(6), Align = Align.MiddleLeft },
            new TweenPart("Open", TweenKind.Scale) { From = 0.8, Duration = 0.25, Ease = Ease.OutBack });
    }

    private static ButtonEX Favorite(MenuUI hud)
    {
        hud.targetViewIcon = Icon(Menus.Travelers);
        return Shortcut(hud.targetViewIcon, hud.OnClickOpenTargetView, Theme.Rose);
    }

    private static ButtonEX Island(MenuUI hud) =>
        EventButton(Icon(Things.Island), Label("local_menu_island"), hud.OnClickChangeDecoObject).With(new MenuDecoButton { _isNetworkActiveObjectOff = false }).Add(Alarm(E_AlarmType.DecoMaking, counts: false));

    private static ButtonEX IslandQuests(MenuUI hud)
    {
        // The component creates the bar, but it becomes part of the button only through the Add
        // below; without that the component would hold a bar that is nowhere on the screen.
        var quests = new MenuDecoQuestButton { _isNetworkActiveObjectOff = false, _questGage = Progress(60, height: 8) };
        var button = EventButton(Icon(Menus.Quest), Label("local_menu_quest"), hud.OnClickDecoQuest).With(quests).Add(Alarm(E_AlarmType.DecoQuest, counts: false));
        button.Object.Add(quests._questGage.Pinned(Align.LowerCenter, 0, 8));
        return button;
    }
}
