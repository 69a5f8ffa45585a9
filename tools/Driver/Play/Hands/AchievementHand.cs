/*
 * Opens the achievements by the cup and collects ready rewards one by one; Hand decides when, by
 * IsWanted and Rest.
 */
namespace Tindra.Driver;

/// <summary>Takes what a finished goal brings.</summary>
public sealed class AchievementHand : Hand
{
    public override string Feature => "achievements";

    protected override double Rest => 90;

    protected override bool IsWanted => QuestController.Instance.AchivementHandler.GetCompleteAchievement() is not null;

    protected override bool Use()
    {
        if (!Tap("Cup", 1.2))
        {
            return false;
        }

        var isPaid = false;
        // Searches again on each pass, since taking a reward can change the rows; ends when none
        // is ready, a tap fails, or after twelve.
        for (var row = 0; row < 12 && Screens.Object.AllBelow<AchievementUI_Slot>(withInactive: false).Find(static slot => slot._btnGetReward.IsLive) is { } ready && TapInList(ready._btnGetReward); row++)
        {
            isPaid = true;
            Tap("All right");
        }

        return isPaid;
    }
}
