using Brambleworks.Actor;

namespace Tindra.Driver;

/// <summary>Gives what they wish for to whoever is next to write a letter, as long as the bag holds some.</summary>
public sealed class GiftHand : Hand
{
    // Seconds that a wish is held at most. Whoever is about to write a letter gets enough for it.
    private const double Hold = 10, Look = 0.2;

    // Seconds after which somebody sees that nothing is taken: food wants a rest.
    private const double Vain = 1;

    // Whoever has just eaten takes nothing today.
    private readonly HashSet<int> _sated = [];

    private bool _hasMadeHappy;

    // So many of each stay in the bag, for whoever makes something of them.
    private static int Kept => IsAskedFor ? 0 : DecoObjectController.Instance.IsCustomOpen ? 12 : TravelerController.Instance.IsHaveTraveler(CSVDataManager.Instance.constantData.craft_traveler_id) ? 6 : 0;

    private static bool IsAskedFor => QuestController.Instance.QuestHandler.GetQuest() is { QuestType: E_QuestTermType.MoreHappyLevel1 or E_QuestTermType.HappyLevel or E_QuestTermType.IncreaseHappyLevelPoint } quest && !quest.IsClearQuest();

    public override string Feature => "gifts";

    // Friends who are many have their turn one visit after the other; but somebody shall write today.
    protected override double Rest => DecoObjectController.Instance.IsCustomOpen && _hasMadeHappy ? 150 : 30;

    protected override bool IsWanted => Save.IsClearedQuest(8) && Wisher is not null;

    private BaseActor? Wisher => TravelerController.Instance.travelerDic.Values
        .Where(friend => !_sated.Contains(friend.actorId) && friend.HappinessLevel.GetHappinessLevel < friend.PrivateData!.tableData.happy_level_max && friend.PrivateData.tableData.wantedMaterialIds.Any(IsPlenty))
        .MinBy(static friend => friend.HappinessLevel.localTravelerData is { } saved ? CSVDataManager.Instance.GetHappyLevelData(saved.hlv)?.exp_for_next_level - saved.hexp : null);

    private static int Left(int material) => InventoryController.Instance.GetMaterialItem(material)?.Count ?? 0;

    private static bool IsPlenty(int material) => Left(material) > Kept;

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

            var at = wish.Object.Rect!.Middle;
            Game.Host.Pointer.Move(at.X, at.Y);
            Game.Step();
            var (level, left, taken) = (friend.HappinessLevel.GetHappinessLevel, Left(wishes[place]), 0.0);
            var before = left;
            Game.Host.Pointer.Press();
            for (var held = 0.0; held < Hold && held < taken + Vain && IsPlenty(wishes[place]) && friend.HappinessLevel.GetHappinessLevel == level; held += Look)
            {
                Game.Wait(Look);
                (left, taken) = Left(wishes[place]) is var now && now < left ? (now, held) : (left, taken);
            }

            Game.Host.Pointer.Release();
            Game.Wait(0.3);
            given |= Left(wishes[place]) < before;
            if (friend.HappinessLevel.GetHappinessLevel > level)
            {
                _hasMadeHappy = true;
                break;
            }
        }

        if (!given)
        {
            _sated.Add(friend.actorId);
        }

        return given;
    }
}
