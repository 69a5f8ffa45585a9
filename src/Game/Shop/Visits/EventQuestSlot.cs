/// <summary>An errand of the pot.</summary>
public sealed class EventQuestSlot : Component
{
    internal Image questIcon = null!;
    internal Label nameText = null!;
    internal Label descText = null!;
    internal Label countText = null!;
    internal Slider questSlider = null!;

    /// <summary>On both faces of the reward: it waits, and it can be taken.</summary>
    internal Image[] rewardIcon = [];
    internal Label[] rewardValueText = [];
    internal SceneObject canGetBg = null!;
    internal SceneObject notGetBg = null!;

    /// <summary>Still to do or to be paid, and paid.</summary>
    internal SceneObject rewardBtnObj = null!;
    internal SceneObject compeleteObj = null!;
    internal Label completeText = null!;

    private EventQuestElement? _questElement;

    public void Init(EventQuestElement quest, EventQuestData row)
    {
        // Kept so that UpdateInfo can be called again later without arguments, and so that a click
        // knows which errand it pays for.
        _questElement = quest;
        (questIcon.Sprite, nameText.Text, completeText.Text, descText.Text) = (quest.QuestIcon, quest.QuestName, quest.QuestName, quest.QuestDesc);
        var icon = InventoryController.Instance.GetItem(row.reward_id)?.GetIcon();
        Array.ForEach(rewardIcon, image => image.Sprite = icon);
        Array.ForEach(rewardValueText, text => text.Text = $"x{row.reward_amount}");
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        // Before Init there is no errand, and the slot stays as it is.
        if (_questElement is not { } quest)
        {
            return;
        }

        countText.Text = $"{quest.Count}/{quest.MaxCount}";
        // The cast keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0. Min
        // holds the bar at full for 12 of 10, while the text still reads 12/10.
        questSlider.Value = Math.Min(1, quest.Count / (float)quest.MaxCount);
        (canGetBg.Active, notGetBg.Active) = (quest.IsClearQuest(), !quest.IsClearQuest());
        (rewardBtnObj.Active, compeleteObj.Active) = (!quest.IsRewardComplete, quest.IsRewardComplete);
    }

    public void OnClickGetReward()
    {
        var visits = EventController.Instance;
        if (_questElement is not { } quest)
        {
            return;
        }

        // The visit can end while its window is open. Then nothing is paid, and the window closes
        // instead of the slot being redrawn.
        if (visits.GetEventLocalData(quest.eventId) is not { isEventOn: true })
        {
            visits.GetConnectedEventUI()?.Close();
            return;
        }

        // The controller pays first. UpdateInfo then reads the errand again, so the button gives
        // way to the paid mark only if the errand now counts as paid.
        visits.GetEventQuestReward(quest);
        UpdateInfo();
    }
}
