namespace Tindra.Driver;

/// <summary>Gives the island another ground as soon as one can be paid.</summary>
public sealed class ThemeHand : Hand
{
    private const int LastAsked = 3;

    public override string Feature => "grounds";

    /// <summary>Ruby that somebody puts by for it, while quests of the island or of the chain ask for one.</summary>
    internal static int Saved => IsKnown ? CSVDataManager.Instance.CustomizeThemeData.FirstOrDefault(static ground => ground.id <= LastAsked && !Island.IsHaveTheme(ground.id))?.purchase_value ?? 0 : 0;

    public override bool IsFirst => true;

    protected override bool IsWanted => IsKnown && (Next is not null || Asked is not null);

    private static bool IsKnown => Island.IsCustomOpen && Island.HasArrived && Save.IsClearedQuest(25);

    private static DecoObjectController Island => DecoObjectController.Instance;

    /// <summary>A ground that lies in the cupboard, and that a quest wants to see.</summary>
    private static int? Asked => new[] { QuestController.Instance.QuestHandler.GetQuest(), QuestController.Instance.CustomizeQuestHandler.CurrentQuestElement }
        .FirstOrDefault(static quest => quest is { QuestType: E_QuestTermType.ApplyNewTheme } && !quest.IsClearQuest() && Island.IsHaveTheme(quest.QuestConditionId))?.QuestConditionId;

    private static CustomizeThemeData? Next => CSVDataManager.Instance.CustomizeThemeData.FirstOrDefault(static ground => !Island.IsHaveTheme(ground.id) && MoneyDataController.Instance.GetTotalRuby() >= ground.purchase_value);

    protected override bool Use()
    {
        if ((Next?.id ?? Asked) is not { } ground || !Tap("Island", 3) || !Tap("Seasons", 1))
        {
            return false;
        }

        // They stand in the order of their table. Who cannot find it leaves the ground as it is.
        var shown = Game.Host.Stage.Find<CustomizeThemeUI>()?.Object.AllBelow<CustomizeThemeUI_Slot>(withInactive: false).ElementAtOrDefault(ground - 1);
        var isChosen = (Island.IsHaveTheme(ground) || TapInList(shown?._btnSell.Object) && Island.IsHaveTheme(ground)) && TapInList(shown?._btnEquip, 2);
        for (var back = 0; back < 4 && GamePlayManager.Instance.PlayMode != GamePlayMode.Normal; back++)
        {
            Back();
        }

        return isChosen;
    }
}
