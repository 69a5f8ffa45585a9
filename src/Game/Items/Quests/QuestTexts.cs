/// <summary>Names and goals of quests. Some name the place or the ground that they are about.</summary>
public static class QuestTexts
{
    private const int LongestGoal = 36;

    /// <summary>What to do, as the main screen says it.</summary>
    public static string ShortGoal(QuestElement quest) => Short(quest.QuestDesc);

    public static string ShortGoal(E_QuestTermType type, int conditionId) => Short(Goal(type, conditionId));

    /// <summary>
    /// A kind without a row gives an empty text, not null, so Short can measure it.
    /// </summary>
    public static string Goal(E_QuestTermType type, int conditionId) => CSVDataManager.Instance.GetQuestDataInfo(type) is { } row ? Fill(row.local_quest_condition, type, conditionId) : "";

    /// <summary>
    /// 36 characters stay as they are; 37 become the first 36 and three dots.
    /// </summary>
    private static string Short(string goal) => goal.Length > LongestGoal ? $"{goal[..LongestGoal]}..." : goal;

    internal static string Fill(string key, E_QuestTermType type, int conditionId)
    {
        var tables = CSVDataManager.Instance;
        // A place that cannot be found, or has no table data, is replaced by the one at
        // OpenConditionTraveId. Kinds that name nothing give null and go past the formatting.
        var name = type switch
        {
            E_QuestTermType.TravelAreaOpen or E_QuestTermType.TravelAreaUpgrade =>
                (TravelAreaController.Instance.GetTravelElement(conditionId)?.GetTravelTableData() ?? tables.GetTravelAreaDataDontCheckShowing(BaseCampController.Instance.OpenConditionTraveId))?.local_name,
            E_QuestTermType.ApplyNewTheme => tables.GetCustomizeThemeData(conditionId)?.local_name,
            _ => null,
        };
        var texts = Localization.Instance;
        if (name is not null)
        {
            return texts.GetLocalTextFormat(key, texts.GetLocalText(name)) ?? "";
        }

        // Reached without a name. A goal about one place or theme would lack its subject, so it
        // stays empty; other goals need no name and are shown as written.
        return QuestTerms.Of(type) is { IsAboutOne: true } ? "" : texts.GetLocalText(key);
    }
}
