/*
 * Sets down one piece that is not built yet: opens the island view, picks the tab for the piece's
 * part, taps its slot and confirms. Success is a higher build count than before.
 */
namespace Tindra.Driver;

/// <summary>Sets down a piece that lies in the bag, and takes what the island's quests bring.</summary>
public sealed class IslandHand : Hand
{
    public override string Feature => "island";

    protected override double Rest => 45;

    protected override bool IsWanted => Island.IsCustomOpen && Island.HasArrived && !Island.IsMaxBuild && Next is not null;

    private static DecoObjectController Island => DecoObjectController.Instance;

    private static DecoObjectElement? Next => Island.DecoObjectInventory.GetDicDecoElements().Values.FirstOrDefault(static piece => !piece.IsBuild);

    protected override bool Use()
    {
        var before = Island.CurrentBuildCount;
        if (Next is not { TableData: var kind } || !Tap("Island", 3))
        {
            return false;
        }

        // The search for the slot sees active ones only, so the tab that shows this piece has to
        // be opened first.
        Tap(Game.Host.Stage.Find<DecoObjectMenu>()?.Object.AllBelow<DecoObjectMenuTab>().Find(tab => tab.Type == kind.parts)?.Object);
        if (Tap(Game.Host.Stage.Find<DecoObjectUI_SlotList>()?.Object.AllBelow<DecoObjectUI_Slot>(withInactive: false).Find(slot => slot.Id == kind.id)?.Object, 3))
        {
            Tap("Set down", 1);
        }

        // Runs even if nothing was set down, so that play returns to its normal mode; the limit of
        // four keeps it from going on forever.
        for (var back = 0; back < 4 && GamePlayManager.Instance.PlayMode != GamePlayMode.Normal; back++)
        {
            Back();
        }

        return Island.CurrentBuildCount > before;
    }
}
