/*
 * Builds the page of achievements: a head, a scrolling list and a foot with the way back. Build
 * hands the screen the list, the parent of its rows and one GoalSlot as the pattern for them.
 * GoalSlot takes the look from GoalRow and spreads its parts over the fields of an
 * AchievementUI_Slot.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Quests;

/// <summary>Twelve chains of goals. What is ready stands out by its color.</summary>
internal static class AchievementPage
{
    private const float Top = 150;

    [Template("prefabs/ui/menu/AchievementUI")]
    private static SceneObject Build()
    {
        var screen = new AchievementUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _originSlot = Maker.Of(GoalSlot), _backButton = new MoveFuncButton() };
        var list = Rows(screen._list = new ScrollView(), out var rows);
        screen._contentParent = rows.Object;
        rows.Object.Add(screen._originSlot);
        // The screen has a field for each of two backgrounds, the waves and a calm one. The calm
        // one is just an empty Group.
        var (waves, page) = (PageWaves(Top), Page(Top, PageHead(Menus.Trophy, "local_achievement_title"), list));
        (screen._waveBack, screen._normalBack) = (waves.Object, Element(new Group()).Named("Calm").Object);
        return Screen(screen, Cover().InColumn(), waves, screen._normalBack, page.SlidesUp(), PageFoot(screen._backButton, screen.Close));
    }

    private static AchievementUI_Slot GoalSlot()
    {
        var slot = new AchievementUI_Slot();
        // The slot must exist before the row, as the row's button is bound to this very slot.
        var row = GoalRow(slot.OnClickGetReward);
        (slot._objAbleState, slot._objCompleteState, slot._icon) = (row.Open, row.Done, row.Picture);
        (slot._tfQuestTitle, slot._tfQuestDesc, slot._tfCompleteQuestTitle) = (Told(row.Title), Told(row.Goal), Told(row.DoneTitle));
        (slot._questProgress, slot._tfCount) = (row.Progress, row.Count);
        (slot._btnGetReward, slot._btnDisable) = (row.Reward.Take.Object, row.Reward.Waiting);
        ((slot._rewardIcon, slot._rewardDisableIcon), (slot._tfRewardCount, slot._tfDisableRewardCount)) =
            ((row.Reward.Pictures[0], row.Reward.Pictures[1]), (row.Reward.Amounts[0], row.Reward.Amounts[1]));
        // With puts the slot on the row's object, and Get reads it back from there, so the caller
        // holds the one that is attached.
        return row.With(slot).Object.Get<AchievementUI_Slot>()!;
    }
}
