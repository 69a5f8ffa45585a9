/*
 * Fills the notice for the finished main quest with its text and reward icon, plays a sound and
 * opens the quest screen on a click. Init loads the sound and belongs before SetData, which plays
 * it.
 */
using Brambleworks.Sound;

/// <summary>Tells that the main quest is done, and leads to its reward.</summary>
public class QuickMenu_QuestComplete : Component
{
    private const int LongestText = 13;

    internal LocalFont _tfQuestDesc = null!;
    internal Image _imgRewardIcon = null!;
    internal AudioEvent? _sound;

    private static QuestElement? Quest => QuestController.Instance.QuestHandler.CurrentQuestElement;

    public void Init() => SoundManager.Instance?.LoadEvent(_sound);

    public void SetData()
    {
        // Without a current quest nothing is played and the former contents stay.
        if (Quest is not { } quest)
        {
            return;
        }

        SoundManager.Instance?.PlayEvent(_sound);
        // Handed over as a writer that reads the quest anew each time it runs.
        _tfQuestDesc.SetChangeLocalText(WriteText);
        if (CSVDataManager.Instance.GetQuestData(quest.QuestId) is { } row)
        {
            _imgRewardIcon.Sprite = DefsFunc.GetRewardIcon(row.reward_type, row.reward_id);
        }
    }

    public void OnClickOpenQuestUI() => UIManager.Instance.Show(E_UIType.QuestUI);

    /// <summary>
    /// 13 characters stay whole; of 14 the first 13 are kept and three dots added, so the result
    /// can be 16 long.
    /// </summary>
    internal static string Shorten(string text) => text.Length > LongestText ? $"{text[..LongestText]}..." : text;

    private void WriteText() => _tfQuestDesc.text = Shorten(Localization.Instance.GetLocalTextFormat("local_quick_quest_complete", Quest?.QuestDesc ?? "") ?? "");
}
