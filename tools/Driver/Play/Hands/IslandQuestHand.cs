/*
 * While the alarm for island quests is on, opens their window and takes the final reward if it can
 * be tapped, or else a single one.
 */
namespace Tindra.Driver;

/// <summary>Takes what the island's quests bring, and at last the great present.</summary>
public sealed class IslandQuestHand : Hand
{
    public override string Feature => "island quests";

    protected override double Rest => 20;

    protected override bool IsWanted => GamePlayManager.Instance.GameAlarmController?.IsAlarm(E_AlarmType.DecoQuest) == true;

    protected override bool Use()
    {
        if (!Tap("Island quests", 1.5))
        {
            return false;
        }

        if (Tap("All done", 1))
        {
            return Tap("All right", 3);
        }

        // Takes one slot's reward per use, so three finished quests need three uses.
        return Tap(Screens.Object.AllBelow<DecoQuestUI_Slot>(withInactive: false).Find(static slot => slot._btnGetReward.IsLive)?._btnGetReward, 1) && Tap("All right");
    }
}
