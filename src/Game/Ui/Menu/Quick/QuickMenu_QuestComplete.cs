using Brambleworks.Sound;

/// <summary>Says that the main quest is done, and what it brings.</summary>
public class QuickMenu_QuestComplete : Component
{
    // Characters that the panel has room for.
    private const int Longest = 13;

    internal LocalFont _tfQuestDesc = null!;
    internal Image _imgRewardIcon = null!;
    internal AudioEvent? _soundEvent;

    public void SetData()
    {
        if (QuestController.Instance.QuestHandler.CurrentQuestElement is not { } quest)
        {
            return;
        }

        if (_soundEvent is not null)
        {
            SoundManager.Instance?.PlayEvent(_soundEvent);
        }

        _tfQuestDesc.SetChangeLocalText(() => _tfQuestDesc.text = Shorten(Localization.Instance.GetLocalTextFormat("local_quick_quest_complete", quest.QuestDesc) ?? ""));
        if (CSVDataManager.Instance.GetQuestData(quest.QuestId) is { } row)
        {
            _imgRewardIcon.Sprite = DefsFunc.GetRewardIcon(row.reward_type, row.reward_id);
        }
    }

    public void OnClickOpenQuestUI() => UIManager.Instance.Show(E_UIType.QuestUI);

    private static string Shorten(string text) => text.Length > Longest ? text[..Longest] + "..." : text;
}
