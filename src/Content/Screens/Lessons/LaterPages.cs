/*
 * Defines the lessons on finds, gifts, crafting, clothes and talents. They form a web and not a
 * plain row: 11 follows page 8 of the first chapter, 26 and 12 both follow 11, then come 13 and
 * 14, 15 waits for 12 and 14, and 16 ends the line. Some also wait for a quest. Done and possible
 * are read from saved data and controllers by functions, and the helpers below the pages work out
 * which things, and how many, a lesson asks for.
 */
using DefsValue;
using Stillwater.Tutorial;
using static Tindra.Content.Screens.Lessons.Lesson;

namespace Tindra.Content.Screens.Lessons;

/// <summary>Finds, gifts, Tibor's bench, clothes and talents. Each comes when the quests lead there.</summary>
internal static class LaterPages
{
    /// <summary>
    /// Both are used in several places that must agree: the twig lies in the box of page 11 and is
    /// the gift counted for page 12, and the friend is the one whose saved data is read.
    /// </summary>
    private const int Twig = 10002, Friend = ConstantValue.FIRST_ACTOR_ID;

    /// <summary>
    /// Shared on purpose: page 14 shows this sign and also takes its absence as part of being done.
    /// </summary>
    private static readonly TutorialSign _taken = Bench("Tag_CraftTakenBtn");

    /// <summary>
    /// Can be null when the inventory has no such entry. The patterns on pages 14 and 15 are then
    /// false, so the lesson is neither done nor, on page 15, possible.
    /// </summary>
    private static AccessoryElement? Scarf => InventoryController.Instance.GetAccessoryItem(ConstantValue.TUTORIAL_ACCESSORY_ID);

    /// <summary>
    /// Read from the constants table on each use, so the lessons follow the table if another
    /// traveler is named there.
    /// </summary>
    private static int Maker => CSVDataManager.Instance.constantData.craft_traveler_id;

    /// <summary>Whoever is happy for the first time writes a letter.</summary>
    private static bool HasWritten => LocalUserInfo.Instance.GetLocalTravelerData(Friend) is { hlv: > 0 };

    /// <summary>
    /// Looks at the first letter only: a list [0, 1] counts as sealed, [1, 0] does not. An empty
    /// list does not match either, nor does a friend without saved data.
    /// </summary>
    private static bool IsLetterSealed => LocalUserInfo.Instance.GetLocalTravelerData(Friend) is { hlv: > 0, letters: [0, ..] };

    /// <summary>
    /// On page 12 the When conditions take turns: the gift button until the friend has written, the
    /// letter buttons while the letter is sealed. It counts as known only after the letter window
    /// is closed. Page 14 starts a forced craft in first and ends it in last, so the two belong
    /// together. Page 15 asks two different things of the scarf: somebody wearing it means known,
    /// while Count above 0 means possible.
    /// </summary>
    public static IEnumerable<SceneObject> Pages() =>
    [
        Led(
            new TutorialPage { tutorialId = 11, startConditions = [After(8), AfterQuest(3)] },
            [new BoxSign()],
            until: new TutorialConditionAction { conditionCheck = TutorialConditionCheck.OpenTreasureBox, conditionValue = 1 },
            first: [new TutorialMakeTreasureBox { treasureBoxInfo = new(Twig, 2) }]),
        Led(
            new TutorialPage
            {
                tutorialId = 26,
                startConditions = [After(11), new() { condition = TutorialStartCondition.CurrentQuest, currentQuestId = 4 }],
                isKnown = static () => LocalUserInfo.Instance.IsClearedQuest(4) || QuestController.Instance.QuestHandler.GetQuest() is { QuestId: 4 } quest && quest.IsClearQuest(),
                isPossible = static () => MoneyDataController.Instance.giftGold?.IsRewardAble() == true,
            },
            [new ControlSign(E_UIType.MoneyRewardUI_GiftGold, "Tag_WhaleBtn"), new WhaleSign()],
            words: 0),
        Led(
            new TutorialPage
            {
                tutorialId = 12,
                startConditions = [After(11), AfterQuest(8)],
                shutUIs = [E_UIType.TravelerUI, E_UIType.TravelerBookUI],
                heldUIs = [E_UIType.TargetViewDetailUI, E_UIType.TravelerBookUI],
                isFirstTravelerOnly = true,
                // The first letter belongs to the first gift, and is read in peace.
                isKnown = static () => HasWritten && !IsLetterSealed && !UIManager.Instance.IsActivated(E_UIType.LetterUI),
            },
            [
                new ControlSign(E_UIType.LetterUI, "Tag_LetterReadBtn"),
                new ControlSign(E_UIType.TravelerDetailUI, "Tag_FirstLetterBtn") { When = static () => IsLetterSealed },
                new ControlSign(E_UIType.TargetViewDetailUI, "Tag_FriendPageBtn") { When = static () => IsLetterSealed },
                new ControlSign(E_UIType.TargetViewDetailUI, "Tag_GiftBtn") { When = static () => !HasWritten },
                new TravelerSign(Friend),
            ],
            things: static () => [(Twig, TwigsToBeHappy())]),
        Led(
            new TutorialPage
            {
                tutorialId = 13,
                startConditions = [After(12), AfterQuest(16)],
                isKnown = static () => TravelerController.Instance.IsHaveTraveler(Maker),
                // With every bed taken it waits for the next place.
                isPossible = static () => CSVDataManager.Instance.GetTravelerData(Maker) is { } row && TravelerController.Instance.HasPlace(row) && TravelerController.Instance.IsInviteConditionMet(row),
                shutUIs = [E_UIType.GuidePopUpUI],
                heldUIs = [E_UIType.TravelerUI],
            },
            [new ControlSign(E_UIType.TravelerUI, "Tag_CraftFriendTicketBtn"), new ControlSign(E_UIType.MenuUI, "Tag_TravelersBtn")],
            [new(E_MoneyType.Gold, static () => CSVDataManager.Instance.GetTravelerData(Maker) is { } row ? TravelerController.Instance.GetInviteGold(row) : 0)]),
        Led(
            new TutorialPage
            {
                tutorialId = 14,
                startConditions = [After(13)],
                isKnown = static () => Scarf is { TotalCount: > 0 } && _taken.Find() is null,
                heldUIs = [E_UIType.CraftUI],
            },
            [
                _taken, Bench("Tag_CraftTakeBtn"), Bench("Tag_CraftFinishBtn"), Bench("Tag_CraftMakeBtn"),
                new ControlSign(E_UIType.TargetViewDetailUI, "Tag_SkillBtn") { When = static () => CameraManager.Instance.targetViewController.targetActor?.actorId == Maker },
                new ControlSign(E_UIType.MenuUI, "Tag_CraftSlot3DUI") { Over = static () => TravelerController.Instance.GetActor(Maker)?.Object },
            ],
            things: PartsOfScarf,
            first: [new TutorialForceCraftAction()],
            last: [new TutorialForceCraftAction { isStart = false }]),
        Led(
            new TutorialPage
            {
                tutorialId = 15,
                // Clothes are seen with the first gifts; Tibor may have come long before.
                startConditions = [After(12), After(14)],
                conditionCheck = TutorialConditionCheck.EquipAccessory,
                // Whoever has dressed somebody else in it has nothing to learn, and nothing left to give Fenni.
                isKnown = static () => Scarf is { EquipActorList.Count: > 0 },
                isPossible = static () => Scarf is { Count: > 0 },
                shutUIs = [E_UIType.InventoryUI],
                heldUIs = [E_UIType.TargetViewDetailUI, E_UIType.ItemAccessoryUI],
                isFirstTravelerOnly = true,
            },
            [
                new ControlSign(E_UIType.ItemAccessoryUI, "Tag_TutorialAccessoryEquipBtn"), new ControlSign(E_UIType.ItemAccessoryUI, "Tag_TutorialAccessoryBtn"),
                new ControlSign(E_UIType.TargetViewDetailUI, "Tag_WearNeckBtn"), new TravelerSign(Friend),
            ]),
        Led(
            new TutorialPage
            {
                tutorialId = 16,
                startConditions = [After(15)],
                isKnown = static () => LocalUserInfo.Instance.BaseCamp.TalentAccumulationLevel > 0,
            },
            [new ControlSign(E_UIType.MenuUI, "Tag_FirstTalentSlot"), new ControlSign(E_UIType.MenuUI, "Tag_MenuTalentBtn")]),
    ];

    /// <summary>
    /// Binds a tag to the craft window, so the four signs of page 14 differ only in their tag.
    /// </summary>
    private static ControlSign Bench(string tag) => new(E_UIType.CraftUI, tag);

    /// <summary>What Tibor needs for it, until it is begun.</summary>
    private static IEnumerable<(int Id, int Amount)> PartsOfScarf()
    {
        // Looks for the entry with slotIdx INDEX_NONE. If there is none, if it has no data, if its
        // work is running or complete, or if the recipe is unknown, the list stays empty and
        // nothing is asked for.
        if (LocalUserInfo.Instance.Craft.infoList.Find(static place => place.slotIdx == ConstantValue.INDEX_NONE) is { data.currentState: not (CraftSlotState.Crafting or CraftSlotState.Complete) } lesson
            && CSVDataManager.Instance.GetCraftDataById(lesson.data.id) is { } scarf)
        {
            // Both material pairs are passed on just as the recipe row has them, in its order.
            yield return (scarf.material_id1, scarf.material_amount1);
            yield return (scarf.material_id2, scarf.material_amount2);
        }
    }

    /// <summary>So many make Fenni happy for the first time.</summary>
    private static int TwigsToBeHappy()
    {
        // May be null for a friend without saved data; the pattern in the return line then leads
        // to 0.
        var saved = LocalUserInfo.Instance.GetLocalTravelerData(Friend);
        // Without a row for the twig, 1 is used, so the division below still has a divisor and the
        // answer is simply the number of missing points.
        var points = CSVDataManager.Instance.GetMaterialData(Twig)?.gain_happy_point ?? 1;
        // Divides the missing points by those of one twig and rounds up. With 100 for the next
        // level, 30 already earned and 20 per twig, (70 + 19) / 20 gives 4, as three twigs would
        // bring only 60. If exactly 60 are missing, 79 / 20 gives 3. Above level 0 the goal is
        // reached and the result is 0.
        return saved is { hlv: 0 } ? (CSVDataManager.Instance.HappyLevelData[0].exp_for_next_level - saved.hexp + points - 1) / points : 0;
    }
}
