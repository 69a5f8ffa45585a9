/*
 * Defines lessons 19 to 25, which lead from the first visit to the island to a finished piece and
 * a first guest. Page 19 starts by island level; the others come from Page and follow the id
 * before them. Whether a step is done is read from the game's state through isKnown, so a player
 * who is already further need not repeat it. Signs, conditions and material lists are functions
 * that look at the controllers anew on each call.
 */
using Stillwater.Tutorial;
using static Tindra.Content.Screens.Lessons.Lesson;

namespace Tindra.Content.Screens.Lessons;

/// <summary>The island: a Carpenter, a first idea, a first piece, and a first guest.</summary>
internal static class IslandPages
{
    /// <summary>
    /// Idea and LittleStraw belong to the same piece but to different id ranges: the first is
    /// looked up in the making data, the second in the inventory. They cannot be swapped.
    /// </summary>
    private const int CampLevel = 7, Carpenter = 1, Gate = 2, LittleStraw = 12, Idea = 40012;

    /// <summary>
    /// The signs are shared by several pages and made once. The Over functions look for the
    /// standing piece only when asked, so it need not exist yet when these fields are set.
    /// </summary>
    private static readonly TutorialSign
        _toIsland = Main("Tag_DecoModeBtn"),
        _fromIsland = Decorating("Tag_DecoBackBtn"),
        _setDown = Decorating("Tag_DecoSetDownBtn"),
        _taken = Making("Tag_DecoTakenBtn"),
        _workshop = new ControlSign(E_UIType.MenuUI, "Tag_DecoMakeBtn") { Over = static () => Standing(Carpenter) },
        _bell = new ControlSign(E_UIType.MenuUI, "Tag_DecoInviteBtn") { Over = static () => Standing(Gate) };

    /// <summary>
    /// May be null. Its users test it with a pattern, which is false for null, so missing data
    /// counts as not begun.
    /// </summary>
    private static DecoMakingHandler? Straw => DecoMakingDataController.Instance.GetMakingData(Idea);

    /// <summary>
    /// Asks only whether the inventory knows the piece, not whether it has been set down; page 24
    /// checks that through Built.
    /// </summary>
    private static bool IsStrawMade => DecoObjectController.Instance.DecoObjectInventory.GetDecoObjectElementById(LittleStraw) is not null;

    /// <summary>
    /// Signs run from the button nearest the goal back to the way in. Pages 21 to 23 also count as
    /// known once the piece is made, but page 23 waits until the button of the finished popup is
    /// gone too, so the lesson does not end beneath that popup.
    /// </summary>
    public static IEnumerable<SceneObject> Pages() =>
    [
        Led(
            new TutorialPage
            {
                tutorialId = 19,
                startConditions = [new() { condition = TutorialStartCondition.OverIslandLevel, overLevel = CampLevel }],
                isPossible = static () => DecoObjectController.Instance.IsCustomOpen,
                isKnown = static () => GamePlayManager.Instance.PlayMode == GamePlayMode.DecoObject || DecoObjectController.Instance.CheckDecoObjectBuild(Carpenter),
                screenParts = MenuUI.E_MenuComponent.WorldPosition | MenuUI.E_MenuComponent.BottomMenuButton | MenuUI.E_MenuComponent.LeftSideMenu,
            },
            [_toIsland],
            first: [new TutorialMoveCameraAction()]),
        Led(Page(20, Built(Carpenter)), [_setDown, Decorating("Tag_DecoMakeSlotBtn"), _toIsland]),
        Led(Page(21, static () => IsStrawMade || UIManager.Instance.IsActivated(E_UIType.DecoMakingUI)), [_workshop, _fromIsland], things: WhatItTakes, words: 0),
        Led(
            Page(22, static () => IsStrawMade || Straw is { makingInfoItem.currentState: DecoMakingSlotState.InProduction or DecoMakingSlotState.Complete }),
            [Making("Tag_DecoBeginBtn"), Making("Tag_TutorialMakeFirstObj"), _workshop, _fromIsland],
            things: WhatItTakes,
            stays: E_UIType.DecoMakingUI),
        Led(
            Page(23, static () => IsStrawMade && _taken.Find() is null, isQuick: true),
            [_taken, Making("Tag_DecoTakeBtn"), Making("Tag_DecoFinishBtn"), Making("Tag_DecoBeginBtn"), Making("Tag_TutorialMakeFirstObj"), _workshop, _fromIsland],
            things: WhatItTakes,
            words: 0,
            stays: E_UIType.DecoMakingUI),
        Led(Page(24, Built(LittleStraw)), [_setDown, Decorating("Tag_DecoTutorialBuildBtn"), _toIsland]),
        Led(
            // Whoever has rung for others may have no place left for her.
            Page(25, static () => TravelerInviteController.Instance.travelerDic.Keys.Any(TutorialProgress.IsOnIsland)),
            [new ControlSign(E_UIType.TravelerInviteUI, "Tag_DecoInviteConfirmBtn"), new ControlSign(E_UIType.TravelerInviteUI, "Tag_DecoInviteFirstFriend"), _bell, _fromIsland]),
    ];

    /// <summary>
    /// Pages 21, 22 and 23 need the Carpenter standing on the island, since their way leads over
    /// him; for other ids isPossible is true. Page(20, ...) starts after 19, so a new page in
    /// between means renumbering.
    /// </summary>
    private static TutorialPage Page(int id, Func<bool> known, bool isQuick = false) => new()
    {
        tutorialId = id,
        startConditions = [After(id - 1)],
        isKnown = known,
        // Whoever lies in the bag cannot be asked.
        isPossible = () => id is not (21 or 22 or 23) || Standing(Carpenter) is not null,
        isCarpenterQuick = isQuick,
        screenParts = MenuUI.E_MenuComponent.WorldPosition | MenuUI.E_MenuComponent.BottomMenuButton | MenuUI.E_MenuComponent.LeftSideMenu,
    };

    /// <summary>
    /// Returns a function and not an answer: the page can ask again and notice when the piece is
    /// finished.
    /// </summary>
    private static Func<bool> Built(int piece) => () => DecoObjectController.Instance.IsBuildEndDecoObject(piece, 1);

    private static ControlSign Main(string tag) => new(E_UIType.MenuUI, tag);

    private static ControlSign Decorating(string tag) => new(E_UIType.DecoModeUI, tag);

    /// <summary>
    /// The tags for beginning, finishing, taking and confirming are set in Workshop. A tag spelled
    /// differently there would leave the sign without its button.
    /// </summary>
    private static ControlSign Making(string tag) => new(E_UIType.DecoMakingUI, tag);

    /// <summary>
    /// Null at any step gives null: the piece is not owned, or it is owned but has no object on the
    /// island. Page and the two signs above rely on this to tell a standing piece from one in the
    /// bag.
    /// </summary>
    private static SceneObject? Standing(int piece) => DecoObjectController.Instance.DecoObjectInventory.GetDecoObjectElementById(piece)?.Object?.Object;

    /// <summary>The idea, and what the Carpenter needs for it.</summary>
    private static IEnumerable<(int Id, int Amount)> WhatItTakes()
    {
        // The idea is named in every state, the materials only before work has begun.
        yield return (Idea, 1);
        // Once production runs the materials are no longer needed, so the list ends with the idea.
        // The state is read while the list is walked, not when the method is called.
        if (Straw is { makingInfoItem.currentState: DecoMakingSlotState.NotOpen or DecoMakingSlotState.Ready } making)
        {
            // Three is also the number of material places that the workshop's sheet shows for an
            // idea.
            for (var i = 0; i < 3; i++)
            {
                // Empty places have an id of 0 or less and are passed over. Ids 5, 0 and 9 would
                // give the idea, then 5 and 9 with their amounts.
                if (making.GetMaterialId(i) is > 0 and var id)
                {
                    yield return (id, making.GetMaterialAmount(i));
                }
            }
        }
    }
}
