/*
 * Goes to the anvil on the island, takes a finished piece if there is one, and then starts the
 * next. Begun and Next are read from the game on each access, so their values change while Use
 * runs.
 */
namespace Tindra.Driver;

/// <summary>Takes what the Carpenter has built, and has the next idea built: a piece that nobody has seen yet, or else another one of the rarest.</summary>
public sealed class WorkshopHand : Hand
{
    public override string Feature => "workshop";

    protected override double Rest => 60;

    /// <summary>
    /// A finished piece is reason enough, even without a next idea. While one is still being made,
    /// neither side holds and the hand stays away.
    /// </summary>
    protected override bool IsWanted => DecoObjectController.Instance.CheckDecoObjectBuild(1) && (Begun is { makingInfoItem.currentState: DecoMakingSlotState.Complete } || Begun is null && Next is not null);

    private static DecoMakingHandler? Begun => DecoMakingDataController.Instance.CurrentMakingHandler;

    /// <summary>
    /// The idea owned least often wins: with counts of 2, 0 and 1 it is the one with 0. OfType
    /// drops entries without making data.
    /// </summary>
    private static DecoMakingHandler? Next => Save.DecoMaking.infoList
        .Select(static entry => DecoMakingDataController.Instance.GetMakingData(entry.recipeId))
        .OfType<DecoMakingHandler>()
        .Where(static idea => InventoryController.Instance.IsHaveItem(idea.decoRecipeData.id) && idea.IsPossibleMaking())
        .MinBy(static idea => idea.OwnedCount);

    protected override bool Use()
    {
        if (Screens.Object.AllBelow<DecoObjectFuncUI_Slot>(withInactive: false).Find(static way => way.Element?.TableData.func_type == DecoObjectFuncType.MakeAnvil) is not { } way || !Reach(way.Object))
        {
            return false;
        }

        // The page opens where the finished piece is.
        if (Begun is { } done && Choose(done) && Tap("Take it", 1))
        {
            Tap("All right");
        }

        // Begun has to be null again before anything new is started, and set afterwards to prove
        // that the building began.
        return Begun is null && Next is { } next && Choose(next) && Tap("Build it") && Begun is not null;
    }

    private bool Choose(DecoMakingHandler idea)
    {
        if (Screens.GetUI<DecoMakingUI>(E_UIType.DecoMakingUI) is not { } page)
        {
            return false;
        }

        // The part's enum value serves as the index of the tab, so the tabs must stand in the
        // order of that enum.
        Tap(page.menuTab._menuButtonList[(int)idea.decoObjectData.parts].Object);
        return Tap(page.contentTr.AllBelow<DecoObjectSlot>(withInactive: false).Find(slot => slot.decoMakingHandler == idea)?.Object);
    }
}
