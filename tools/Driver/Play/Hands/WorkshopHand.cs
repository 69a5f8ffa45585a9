namespace Tindra.Tests;

/// <summary>Has the Carpenter build an idea, and takes the piece.</summary>
public sealed class WorkshopHand : Hand
{
    public override string Feature => "workshop";

    protected override double Rest => 150;

    protected override bool IsWanted => DecoObjectController.Instance.CheckDecoObjectBuild(1) && InventoryController.Instance.GetRecipeAllCount() > 0;

    protected override bool Use()
    {
        if (Screens.Object.AllBelow<DecoObjectFuncUI_Slot>(withInactive: false).Find(static way => way.Element?.TableData.func_type == DecoObjectFuncType.MakeAnvil) is not { } way || !Reach(way.Object))
        {
            return false;
        }

        foreach (var idea in Screens.Object.AllBelow<DecoObjectSlot>(withInactive: false).Where(static idea => idea.IsOpen))
        {
            Tap(idea.Object);
            if (Tap("Take it", 1))
            {
                Tap("All right");
            }

            if (Game.TryFind("Build it") is { Name: not "Not yet" } begin && Tap(begin) && DecoMakingDataController.Instance.CurrentMakingHandler is not null)
            {
                return true;
            }
        }

        return false;
    }
}
