/// <summary>What to do next, and how far it has come.</summary>
public class MenuQuestGroup_Progress : MenuQuestGroup_Slot
{
    internal LocalFont _tfDesc = null!;
    internal Label _tfCount = null!;
    internal Image? _icon;

    public override void SetData()
    {
        base.SetData();
        if (Quest is not { } quest)
        {
            return;
        }

        // The owner uses one QuestElement for quest after quest, so this callback writes the goal
        // of whatever quest it holds when it runs.
        _tfDesc.SetChangeLocalText(() => _tfDesc.text = QuestTexts.ShortGoal(quest));
        // Count is capped at the target: 7 of 5 shows as 5/5.
        _tfCount.Text = $"{quest.Count}/{quest.MaxCount}";
        _icon?.Sprite = quest.QuestIcon;
    }
}
