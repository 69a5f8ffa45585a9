/*
 * Defines the first eight lessons, from two narrated scenes to the first level of the camp. Pages
 * 1 and 2 are told through chains of actions; pages 3 to 8 are led, with signs to the button that
 * is needed and, where something must be paid, a price. Page ties a lesson to the one numbered
 * just before it, so ids have to stay without gaps. Signs and prices hold functions, which read
 * the game's controllers when they are called and not while the pages are built.
 */
using DefsValue;
using Stillwater.Tutorial;
using static Tindra.Content.Screens.Lessons.Lesson;

namespace Tindra.Content.Screens.Lessons;

/// <summary>From the first lamp to the first level of the camp: places, guests, hearts.</summary>
internal static class FirstChapter
{
    // Seconds between two hearts.
    private const float NextHeart = 1.2f;

    // Places can be raised while one waits for hearts.
    private const string NextLevel = "Tag_NextLevelBtn";

    /// <summary>
    /// Listed from the last tap back to the first: the popup's button, the price, the look at the
    /// place, and finally the menu button that leads there. Pages 3 and 5 share this list.
    /// </summary>
    private static readonly TutorialSign[] _nextPlace =
    [
        new ControlSign(E_UIType.TravelAreaOpenPopupUI, "Tag_AreaOpenBtn"),
        new ControlSign(E_UIType.MenuUI, "Tag_AreaPriceBtn") { IsFromAbove = true },
        new ControlSign(E_UIType.MenuUI, "Tag_AreaLookBtn"),
        new ControlSign(E_UIType.MenuUI, "Tag_MenuTravelAreaBtn"),
    ];

    /// <summary>
    /// Prices fall to 0 once nothing is left to pay. NextPlace(3) asks for place 2 while place 1 is
    /// the last open one, then for place 3, then for nothing. Pages 7 and 8 name no condition in
    /// Page and end through until instead. What page 7 sets in first for hearts and the level
    /// button has its counterpart in last, so change these in pairs.
    /// </summary>
    public static IEnumerable<SceneObject> Pages() =>
    [
        SomebodyLooksUp(),
        ItWasYou(),
        Led(Page(3, TutorialConditionCheck.AreaLevel, 1, area: 1), _nextPlace, [NextPlace(1)]),
        Led(
            Page(4, TutorialConditionCheck.AreaLevel, 5, area: 1),
            [new ControlSign(E_UIType.MenuUI, "Tag_AreaLevelBtn"), new ControlSign(E_UIType.MenuUI, NextLevel) { When = static () => Cheapest == 1 }, new ControlSign(E_UIType.MenuUI, "Tag_MenuTravelAreaBtn")],
            [new(E_MoneyType.Gold, static () => LevelsOfCamp(5))],
            first: [new TutorialGoalTextAction { basisPos = default, conditionCheck = TutorialConditionCheck.AreaLevel, areaId = 1, goalValue = "5", goalLocalKey = "local_lesson_level" }]),
        // Without the station nobody can come, so one sentence is for two places.
        Led(Page(5, TutorialConditionCheck.AreaLevel, 1, area: 3), _nextPlace, [NextPlace(3)]),
        Led(
            Page(6, TutorialConditionCheck.FriendCount, 1, [E_UIType.ShopUI]),
            [new ControlSign(E_UIType.TravelerUI, "Tag_RandomTicketBtn"), new ControlSign(E_UIType.MenuUI, "Tag_TravelersBtn")],
            [new(E_MoneyType.Gold, static () => TravelerController.Instance.TotalTravelerCount > 0 ? 0 : TravelerController.Instance.InviteFee)]),
        Led(
            Page(7, TutorialConditionCheck.None, 0, hearts: true),
            [new HeartSign { IsFromAbove = true }],
            until: new TutorialConditionAction { conditionCheck = TutorialConditionCheck.HeartProduceCount, conditionValue = 3 },
            count: "local_lesson_hearts",
            first: [new TutorialHeartControlAction { autoProduceDelay = NextHeart }, new TutorialBlockOnTouchAction { blockTouchTag = NextLevel }],
            last: [new TutorialHeartControlAction { blockAutoProduce = false }, new TutorialBlockOnTouchAction { blockTouchTag = NextLevel, blockOn = true }]),
        Led(
            Page(8, TutorialConditionCheck.None, 0),
            [new ControlSign(E_UIType.MenuUI, "Tag_CampLevelBtn"), new ControlSign(E_UIType.MenuUI, "Tag_MenuBaseCampBtn")],
            [new(E_MoneyType.Heart, static () => BaseCampController.Instance is { EnvLevel: 0 } camp ? camp.NeedHeart : 0)],
            until: new TutorialConditionAction { conditionCheck = TutorialConditionCheck.BaseCampLevel, conditionValue = 1 }),
    ];

    /// <summary>All levels up to this one, so that the button can be held.</summary>
    private static BigInteger LevelsOfCamp(int last)
    {
        // Place 1 has to exist here; a missing one would fail at the first use of camp and not
        // give a sum of zero.
        var (sum, camp) = (BigInteger.Zero, TravelAreaController.Instance.GetTravelElement(1)!);
        // The target level itself is not counted. From level 2 with last = 5 the fees for 2, 3 and
        // 4 are added; from level 5 on the loop does not run and the sum stays zero.
        for (var level = camp.GetLevel(); level < last; level++)
        {
            sum += camp.GetLevelUpgradeFee(level);
        }

        return sum;
    }

    /// <summary>
    /// Gives 0 when there is no such place, so the comparison with 1 on page 4 is simply false and
    /// its sign stays away.
    /// </summary>
    private static int Cheapest => TravelAreaController.Instance.GetLeastTravelElement()?.GetTravelTableData().id ?? 0;

    /// <summary>Each page follows the one before it: until the chapter is over nobody else looks for the next.</summary>
    private static TutorialPage Page(int id, TutorialConditionCheck known, int value, E_UIType[]? shut = null, int area = 0, bool hearts = false) => new()
    {
        tutorialId = id,
        startConditions = [After(id - 1)],
        conditionCheck = known,
        areaId = area,
        conditionValue = value,
        shutUIs = [.. shut ?? [E_UIType.ShopUI, E_UIType.TravelerUI]],
        isAboutHearts = hearts,
    };

    /// <summary>The price of the place that comes next, until this one is open.</summary>
    private static TutorialPrice NextPlace(int last) => new(E_MoneyType.Gold, () =>
        TravelAreaController.Instance is { } areas && areas.LastOpenId < last && areas.GetTravelElement(areas.LastOpenId + 1) is { } next ? next.GetLevelUpgradeFee() : 0);

    /// <summary>The lamp burns, and it still rains.</summary>
    private static SceneObject SomebodyLooksUp() => Told(new TutorialPage { tutorialId = 1 }, static lesson =>
    {
        // The scene is written back to front, as an action needs its successors when it is
        // created. It plays as a wait of 1.6 seconds, narration 2, the change of objects and the
        // spot, narration 3, and then the clearing of the lesson.
        var word = Narration(3, lesson.All(new TutorialClearAction()));
        var fox = Narration(2, lesson.All(new TutorialActiveAction { objTag = "Tag_IntroUnseen", isActive = false }, new TutorialSpotAction { spotTag = "Tag_IntroWay" }, word));
        // Only the outermost list is returned. The rest hangs on the delay, so an action left out
        // of this nesting would never get its turn.
        return lesson.All(new TutorialDelayAction { delay = 1.6f, delayActions = lesson.All(fox) });
    });

    /// <summary>The sun comes with the page.</summary>
    private static SceneObject ItWasYou() => Told(new TutorialPage { tutorialId = 2, startConditions = [After(1)] }, static lesson =>
        lesson.All(new TutorialDayTimeAction(), new TutorialDelayAction { afterFrame = true, delayActions = lesson.All(Narration(4, lesson.All(new TutorialClearAction()))) }));

    /// <summary>
    /// The list next is what follows the narration. The minimum of 1.5 seconds applies to every
    /// narration made here.
    /// </summary>
    private static TutorialNarrationAction Narration(int id, List<TutorialBasicAction> next) =>
        new() { info = new() { narrationId = id, minShowTime = 1.5f }, nextTutorialActions = next };
}
