using Brambleworks.Actor;

namespace Tindra.Tests;

/// <summary>Gives what they wish for to whoever is next to write a letter, as long as the bag holds some.</summary>
public sealed class GiftHand : Hand
{
    // Seconds that a wish is held.
    private const double Hold = 2;

    // So many of each stay in the bag, for whoever makes something of them.
    private static int Kept => IsAskedFor ? 0 : DecoObjectController.Instance.IsCustomOpen ? 12 : TravelerController.Instance.IsHaveTraveler(CSVDataManager.Instance.constantData.craft_traveler_id) ? 6 : 0;

    private static bool IsAskedFor => QuestController.Instance.QuestHandler.GetQuest() is { QuestType: E_QuestTermType.MoreHappyLevel1 or E_QuestTermType.HappyLevel or E_QuestTermType.IncreaseHappyLevelPoint } quest && !quest.IsClearQuest();

    public override string Feature => "gifts";

    // Friends who are many have their turn one visit after the other.
    protected override double Rest => DecoObjectController.Instance.IsCustomOpen ? 150 : 30;

    protected override bool IsWanted => Save.IsClearedQuest(8) && Wisher is not null;

    private static BaseActor? Wisher => TravelerController.Instance.travelerDic.Values
        .Where(static friend => friend.HappinessLevel.GetHappinessLevel < friend.PrivateData!.tableData.happy_level_max && friend.PrivateData.tableData.wantedMaterialIds.Any(IsPlenty))
        .MinBy(static friend => friend.HappinessLevel.localTravelerData is { } saved ? CSVDataManager.Instance.GetHappyLevelData(saved.hlv)?.exp_for_next_level - saved.hexp : null);

    private static bool IsPlenty(int material) => InventoryController.Instance.GetMaterialItem(material) is { } thing && thing.Count > Kept;

    protected override bool Use()
    {
        var given = false;
        if (Wisher is not { } friend || !Visit(friend.actorId))
        {
            return given;
        }

        var wishes = friend.PrivateData!.tableData.wantedMaterialIds;
        foreach (var (place, wish) in Screens.Object.AllBelow<MaterialItemSlot>(withInactive: false).Index())
        {
            if (place >= wishes.Length || !IsPlenty(wishes[place]))
            {
                continue;
            }

            var at = wish.Object.Rect!.ToScreen((wish.Object.Rect.Low + wish.Object.Rect.High) / 2);
            Game.Host.Pointer.Move(at.X, at.Y);
            Game.Step();
            Game.Host.Pointer.Press();
            Game.Wait(Hold);
            Game.Host.Pointer.Release();
            Game.Wait(0.3);
            given = true;
        }

        return given;
    }
}
