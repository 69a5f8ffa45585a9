namespace Tindra.Tests;

/// <summary>Gives the island another ground as soon as one can be paid.</summary>
public sealed class ThemeHand : Hand
{
    private const int LastAsked = 3;

    public override string Feature => "grounds";

    /// <summary>Ruby that somebody puts by for it, while quests of the island or of the chain ask for one.</summary>
    internal static int Saved => IsKnown ? CSVDataManager.Instance.CustomizeThemeData.FirstOrDefault(static ground => ground.id <= LastAsked && !Island.IsHaveTheme(ground.id))?.purchase_value ?? 0 : 0;

    public override bool IsFirst => true;

    protected override bool IsWanted => IsKnown && Next is not null;

    private static bool IsKnown => Island.IsCustomOpen && Island.HasArrived && Save.IsClearedQuest(25);

    private static DecoObjectController Island => DecoObjectController.Instance;

    private static CustomizeThemeData? Next => CSVDataManager.Instance.CustomizeThemeData.FirstOrDefault(static ground => !Island.IsHaveTheme(ground.id) && MoneyDataController.Instance.GetTotalRuby() >= ground.purchase_value);

    protected override bool Use()
    {
        if (Next is not { id: var ground } || !Tap("Island", 3) || !Tap("Grounds", 1))
        {
            return false;
        }

        Tap(Game.Host.Stage.Find<CustomizeThemeUI>()?.Object.AllBelow<CustomizeThemeUI_Slot>(withInactive: false).Find(static shown => shown._btnSell is { Interactable: true, Object.IsLive: true })?._btnSell.Object, 1);
        var isChosen = Tap("Choose", 2);
        for (var back = 0; back < 4 && GamePlayManager.Instance.PlayMode != GamePlayMode.Normal; back++)
        {
            Back();
        }

        return isChosen && Island.IsHaveTheme(ground);
    }
}
