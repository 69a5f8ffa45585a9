namespace Tindra.Tests;

/// <summary>Sets down a piece that lies in the bag, and takes what the island's quests bring.</summary>
public sealed class IslandHand : Hand
{
    private const int Many = 25;

    public override string Feature => "island";

    protected override double Rest => 45;

    protected override bool IsWanted => Island.IsCustomOpen && Island.HasArrived && !Island.IsMaxBuild && Next is not null;

    private static DecoObjectController Island => DecoObjectController.Instance;

    /// <summary>First what does not stand yet. A second one finds room only as long as there is much of it.</summary>
    private static DecoObjectElement? Next => Island.DecoObjectInventory.GetDicDecoElements().Values
        .Where(static piece => !piece.IsBuild && (Island.CurrentBuildCount < Many || !Island.CheckDecoObjectBuild(piece.TableData.id)))
        .MinBy(static piece => Island.CheckDecoObjectBuild(piece.TableData.id));

    protected override bool Use()
    {
        var before = Island.CurrentBuildCount;
        if (Next is not { TableData: var kind } || !Tap("Island", 3))
        {
            return false;
        }

        Tap(Game.Host.Stage.Find<DecoObjectMenu>()?.Object.AllBelow<DecoObjectMenuTab>().Find(tab => tab.Type == kind.parts)?.Object);
        if (Tap(Game.Host.Stage.Find<DecoObjectUI_SlotList>()?.Object.AllBelow<DecoObjectUI_Slot>(withInactive: false).Find(slot => slot.Id == kind.id)?.Object, 3))
        {
            Tap("Set down", 1);
        }

        for (var back = 0; back < 4 && GamePlayManager.Instance.PlayMode != GamePlayMode.Normal; back++)
        {
            Back();
        }

        return Island.CurrentBuildCount > before;
    }
}
