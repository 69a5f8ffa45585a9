/*
 * Builds the decorating screen: a page with a list of pieces and a list of grounds, the tools for
 * the piece in the hand, the island quest's progress and a notice strip. Build creates the
 * DecoModeUI and passes it to the helpers, which attach their controllers to its fields and bind
 * the buttons to those controllers' methods. List entries are not built up front: Slot and Ground
 * are handed over as makers. Each controller has to exist before its buttons, since their handlers
 * are bound to that instance.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Island;

/// <summary>Decorating: a page with pieces and grounds, and tools around the piece in the hand.</summary>
internal static class DecoMode
{
    // Units that the page leaves free above it in a narrow window, and that are seen of it while a piece is in the hand.
    private const float Top = 640, Sunk = 196;

    [Template("prefabs/ui/menu/DecoModeUI")]
    private static SceneObject Build()
    {
        // Comes before everything else because the helpers below write into its fields and bind to
        // its methods.
        var screen = new DecoModeUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _menuTab = new MenuTab(), _fullColor = Theme.Alert };
        screen._decoBuildCOunt = Text("", Font.Title, 22, Theme.Ink);
        var count = Element(new Image { Sprite = new CardPaper(Color.White, 24, 3) }, screen._decoBuildCOunt.Filling()).Sized(140, 48).Named("Count").Untouched();
        // The two lists fill the same area. Grounds starts hidden, so the pieces are seen first.
        var page = Page(Top,
            PageHead(Things.Island, "local_deco_title", Row(0, Space(0, 1), count)),
            WordTabs(screen._menuTab, "local_deco_tab_pieces", "local_deco_tab_themes"),
            Element(new Group(), Pieces(screen).Filling(), Grounds(screen).Filling().Hidden()).Named("Lists"));
        // The size controller gets the rect of this wrapper, while the slide at opening belongs to
        // the page inside it, so the two movements do not fight over one rect.
        var sinks = Element(new Group(), page.SlidesUp()).Named("Sinks").Filling();
        // Both sizes count what is seen of the page: 1280 - 640 = 640 when it is up, 196 when it
        // is sunk.
        screen._decoModeGroup = new DecoModeSizeController { _maxSize = 1280 - Top, _minSize = Sunk, _rectTransform = Rect.On(sinks.Object) };
        sinks.With(screen._decoModeGroup);
        // Leaves the upper 92 units free, so the page's head stays visible. With alpha 0 and no
        // pointer catching it is neither seen nor felt at first; the controller holds its group to
        // change that.
        var lid = Element(new Image { Sprite = new PlainPaper(Theme.Paper, 0) }).Named("Lid").Filling(new Edges(4, 92, 4, 0)).Apart().Untouched();
        lid.With(screen._decoModeGroup._lid = new Group { Alpha = 0, CatchesPointer = false });
        // Added after the lists so that it lies over them.
        page.Add(lid);
        // Its upper edge pulls a sunk page up again.
        page.Object.Add(Element(new TouchArea()).Named("Handle").Sized(520, 60).Apart().Pinned(Align.UpperCenter).With(new ButtonEX(screen._decoModeGroup.SwapSize)));
        var quests = Shortcut(Icon(Menus.Quest), screen.OnClickDecoQuest).Add(Hud.HudScreen.Alarm(E_AlarmType.DecoQuest, counts: false)).Named("Quests");
        var back = BackPanel(screen._backButtonPanel = new DynamicBackButtonPanel());
        screen._backButtonPanel.backButton.Tagged("Tag_DecoBackBtn");
        // There only while something finished waits at the Carpenter's.
        var finished = Shortcut(Icon(Things.Hammer), screen.OnClickFinished).Add(Hud.HudScreen.Small(Badge())).Named("Finished");
        finished.With(new AlarmComponent { _alarmType = E_AlarmType.DecoMaking, _displayType = E_AlarmDisplayType.Active }, Hud.HudScreen.Pop());
        var foot = Element(new Group(), back, finished.Pinned(Align.LowerLeft, 24, 22), quests.Pinned(Align.LowerRight, 24, 22)).InColumn();
        // The order is the stacking order: tools and quest news lie beneath the page, the foot
        // above it, and the notice over them all.
        return Screen(screen, Tools(screen), QuestNews(), sinks, foot, Notice(screen).InColumn());
    }

    /// <summary>
    /// Four tabs above a scrolling grid of five columns. List and menu are both given to one
    /// DecoObjectUI, which sits on the column.
    /// </summary>
    private static Component Pieces(DecoModeUI screen)
    {
        var grid = Grid(5, ThingWidth, ThingHeight);
        // In the middle of the page, also when a row is not full.
        grid.Padding = new Edges(15, 6, 0, 8);
        (grid.Align, Rect.On(grid.Object).FitsWidth) = (Align.UpperLeft, false);
        // Slot is passed as a method and not called here. The entries belong in the grid, which is
        // why the grid's object is the container.
        var list = new DecoObjectUI_SlotList { _originSlot = Maker.Of(Slot), _transContainer = grid.Object, _scrollRect = new ScrollView() };
        var menu = new DecoObjectMenu { _tabs = [.. Enumerable.Range(0, 4).Select(static _ => Tab())] };
        screen._decoObjectUI = new DecoObjectUI { _decoSlotList = list, _decoMenu = menu };
        var tabs = TabGroove([.. menu._tabs]).With(menu);
        var column = Column(12, tabs, Element(list, LongList(Scroll(list._scrollRect, grid), grid).OverPicture(list._scrollRect, new PiecesView(), 220).Filling()));
        // Build stretches this column over the list area. If it fitted its height to its content
        // instead, the scroll view that fills it would have no fixed height to fill.
        Rect.On(column.Object).FitsHeight = false;
        return column.With(screen._decoObjectUI);
    }

    private static DecoObjectMenuTab Tab()
    {
        var tab = new DecoObjectMenuTab();
        var parts = IconTab(tab.OnClickTab);
        (tab._icon, tab._objSelect) = (parts.Picture, parts.Chosen);
        // The mark is inset by 5 on each side and comes back through the out argument, so the tab
        // can reach it.
        parts.Add(Element(new Group()).Filling(new Edges(5)).Serves(20, E_QuestTermType.DecoPlacement, out tab._questMark));
        // Gets back the component that With has just attached, so the result cannot be null here.
        return parts.With(tab).Object.Get<DecoObjectMenuTab>()!;
    }

    /// <summary>
    /// Owned and missing looks are separate objects of the tile, and the slot holds both, along
    /// with the button, picture and count.
    /// </summary>
    private static DecoObjectUI_Slot Slot()
    {
        var slot = new DecoObjectUI_Slot { _notHaveColor = ThingParts.Pale, _usedColor = Theme.InkFaint };
        var tile = ThingTile(slot.OnClickSelectDeco);
        (slot._objNormal, slot._objNotHave, slot._btnSlot, slot._icon, slot._count, slot._selectObject) = (tile.Owned, tile.Missing, tile.Button, tile.Picture, tile.Count, tile.Chosen.Object);
        // Two marks on one tile: _questMark serves placing a piece and _helperMark serves making
        // one. Swapping the out arguments would point the player at the wrong step.
        return tile.Serves(22, E_QuestTermType.DecoPlacement, out slot._questMark).Serves(22, E_QuestTermType.DecoMaking, out slot._helperMark).With(slot).Object.Get<DecoObjectUI_Slot>()!;
    }

    private static Component Grounds(DecoModeUI screen)
    {
        // Aligned to the lower edge so that the entries of a row stand on its board.
        var (upper, lower) = (Row(12), Row(12));
        (upper.Align, lower.Align) = (Align.LowerLeft, Align.LowerLeft);
        // The containers are an array in the order upper, lower; Board then takes the same two
        // rows.
        screen._customizeThemeUI = new CustomizeThemeUI { _originSlot = Maker.Of(Ground), _transContainer = [upper.Object, lower.Object] };
        var boards = Column(26, Board(upper), Board(lower));
        boards.Padding = new Edges(0, 8, 0, 10);
        return Element(screen._customizeThemeUI, LongList(Scroll(boards), boards).Filling());
    }

    /// <summary>
    /// One entry has two faces, normal and ready, and the slot holds both objects to tell them
    /// apart. The normal face carries the buy button, the choose button and the words for a ground
    /// already chosen.
    /// </summary>
    private static CustomizeThemeUI_Slot Ground()
    {
        var slot = new CustomizeThemeUI_Slot();
        var goods = Goods(slot.OnClickBuyTheme);
        goods.PriceIcon.Sprite = Menus.Ruby;
        var choose = PlainButton("local_deco_theme_choose", slot.OnClickEquipTheme, Theme.Good, 190, 58).Pinned(Align.LowerCenter, 0, 12);
        // Same size and place as the choose button, so the words can stand in for it.
        var chosen = Text("local_deco_theme_chosen", Font.Title, 20, Theme.InkSoft).Sized(190, 58).Pinned(Align.LowerCenter, 0, 12);
        // The negative inset makes the frame reach 3 units beyond the entry on each side.
        var seen = Element(new Image { Sprite = new LinePaper(Theme.Buy, 25, 5, Stitched: false) }).Filling(new Edges(-3)).Untouched();
        (slot._btnSell, slot._tfPrice, slot._priceIcon, slot._icon, slot._tfName) = (goods.Buy, goods.Price, goods.PriceIcon, goods.Picture, Told(goods.Name));
        (slot._btnEquip, slot._objEquipMark, slot._selectObject) = (choose.Object, chosen.Object, seen.Object);
        slot._panel = new ButtonEX(slot.OnClickPreviewTheme);
        // Buying and choosing serve the same quest term, so each button gets its own mark, and the
        // slot keeps them in the order buy, choose.
        goods.Buy.Serves(21, E_QuestTermType.ApplyNewTheme, out var buys);
        choose.Serves(28, E_QuestTermType.ApplyNewTheme, out var chooses);
        slot._questMarks = [buys, chooses];
        var ready = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 22) }, Icon(Things.Cloud, 84).At(0, 18), Label("local_common_ready").Sized(190, 0).At(0, -52)).Filling().Untouched();
        // The touch area for the preview comes first and lies beneath, so a press on the buy or
        // choose button reaches that button and a press elsewhere previews the ground.
        var normal = Element(new Group(), Element(new TouchArea()).Filling().With(slot._panel), goods.Filling(), choose, chosen, seen).Filling();
        (slot._objNormal, slot._objReady) = (normal.Object, ready.Object);
        return Element(slot, normal, ready).Sized(218, 228).Named("Ground");
    }

    /// <summary>
    /// Three round buttons above the piece and a bar for turning it below. DecoCustomUI takes the
    /// button presses, and its DecoCustomController the turning.
    /// </summary>
    private static Component Tools(DecoModeUI screen)
    {
        var tools = screen._decoCustomUI = new DecoCustomUI();
        var control = tools._customController = new DecoCustomController();
        control._btnCheckOn = Round(Signs.Check, tools.OnClickBuild, Theme.Good).Named("Set down").Tagged("Tag_DecoSetDownBtn").Serves(35, E_QuestTermType.DecoPlacement, E_QuestTermType.DecoMaking, E_QuestTermType.DecoInviteTraveler);
        control._btnCheckOut = Round(Things.Chest, tools.OnClickUnBuild, Theme.Sand).Named("Into the bag");
        control._btnClose = Round(Signs.Close, tools.OnClickClose, Theme.Sand).Named("Not now");
        var above = Row(12, control._btnCheckOut, control._btnClose, control._btnCheckOn).Sized(160, 76).Named("Above");

        control._rotSlider = SlideBar(0.5f, width: 150);
        control._rotValue = Text("", Font.Title, 19, Theme.InkSoft).Sized(52, 0);
        // Letting go of the slider ends the turn through OnEndRotation, the same call that the
        // step buttons make when they are done. Another way to turn should end with it too.
        var released = new PointerEntries();
        released.Add(PointerKind.Up, _ => control.OnEndRotation());
        control._rotSlider.With(released);
        var below = Element(new Image { Sprite = new CardPaper(Theme.Paper, 27, 4) }, Step(Signs.Earlier, control.OnClickRotMinus), control._rotSlider, Step(Signs.Later, control.OnClickRotPlus), control._rotValue)
            .Sized(330, 56).Named("Turn").With(new LineGroup(vertical: false) { Padding = new Edges(12, 0, 8, 2), Spacing = new Vector2(8), Align = Align.MiddleCenter });
        // Held in locals because the panel needs the tweens as components and the controller needs
        // the same instances in its two lists.
        TweenPart open = new("Open", TweenKind.Fade) { From = 0, To = 1, Duration = 0.2 }, close = new("Close", TweenKind.Fade) { From = 1, To = 0, Duration = 0.15 };
        var panel = Element(new Group(), above, below).Named("Tools").Filling().With(control, open, close);
        (control._selectOpenAnims, control._selectCloseAnims) = ([open], [close]);
        (tools._panel, tools._above, tools._below) = (panel.Object, above.Object, below.Object);
        // Placed before the panel in the element below, so the buttons lie over it and get their
        // presses first.
        tools._joystick = Element(new DecoCustomUI_JoyStick()).Named("Pieces in the world").Filling();
        return Element(tools, tools._joystick, panel).Named("Hand").Filling();

        static ButtonEX Round(Sprite icon, Action click, Color color) => Face(new ButtonEX(click), color, 70, 73).Add(Plain(Color.White.WithAlpha(0.35f), 54, 54).At(0, 2.5f), Icon(icon, 44).At(0, 2.5f));

        // Not static, unlike Round, because it uses the controller of the enclosing method.
        Image Step(Sprite icon, Action turn)
        {
            var step = Icon(icon, 40).With(new HoldToTurn { step = turn, done = control.OnEndRotation });
            // Turned on explicitly, since holding the icon has to reach HoldToTurn.
            step.CatchesPointer = true;
            return step;
        }
    }

    /// <summary>How far the island's quest is, at the upper left edge.</summary>
    private static Component QuestNews()
    {
        var goal = Text("", Font.Title, 20, Theme.Ink, Align.MiddleLeft);
        // Picture, goal, count and bar start without content; the component keeps each of them to
        // fill in.
        var news = new DecoCustomModeUI_QuestInfo { _icon = Icon((Sprite?)null, 40), _tfDesc = Told(goal), _tfCount = Text("", Font.Title, 20, Theme.InkSoft, Align.MiddleRight), _questGage = Progress(height: 7) };
        var done = Icon(Signs.Check, 34);
        news._objComplete = done.Object;
        // The strip ends at 16 + 420 = 436, so a move by -450 takes it wholly past the left edge.
        // The goal leaves 80 free at its right for the count, which is 80 wide. The bar gets 60 -
        // 44 - 9 = 7 units, the height it was made with.
        var line = Element(new Image { Sprite = new CardPaper(Theme.Paper, 30) },
            news._icon.Pinned(Align.MiddleLeft, 14),
            Element(new Group(), goal.Filling(new Edges(0, 0, 80, 0)), news._tfCount.With(new TweenPart("UpdateCount", TweenKind.Scale) { From = 1.25, Duration = 0.25 }).Sized(80, 0).Pinned(Align.MiddleRight)).Filling(new Edges(66, 0, 56, 10)),
            news._questGage.Filling(new Edges(66, 44, 56, 9)),
            done.Pinned(Align.MiddleRight, 14)).Named("Quest news").Sized(420, 60).Pinned(Align.UpperLeft, 16, 16).Untouched().With(
            new Group(),
            new TweenPart("OpenQuestInfo", TweenKind.Move) { From = (-450, 0), Duration = 0.4, Ease = Ease.OutCubic },
            new TweenPart("CloseQuestInfo", TweenKind.Move) { To = (-450, 0), Duration = 0.4, Ease = Ease.InCubic });
        news._questInfoRoot = line.Object;
        // The component sits on this outer element and not on the strip it holds as root, so
        // hiding the strip leaves the component's own element on.
        return Element(news, line).Filling();
    }

    private static Component Notice(DecoModeUI screen)
    {
        var text = Body();
        text.Color = Color.White;
        var notice = screen._noticeMessage = new DecoNoticeAlarmUI { _message = Told(text), _group = new Group { CatchesPointer = false } };
        // The width is fixed at 560 and the height given as 0, so the text decides how tall the
        // strip is. It starts hidden.
        var strip = Paper(new PlainPaper(Theme.Ink.WithAlpha(0.86f), 30), 560, 0, new Edges(30, 18), text).Untouched().Pinned(Align.UpperCenter, 0, 130).Named("Notice").Hidden();
        strip.With(notice, notice._group);
        // Neither this group nor the notice's own catches the pointer, so presses go through to
        // what lies beneath.
        return Element(new Group { CatchesPointer = false }, strip);
    }
}
