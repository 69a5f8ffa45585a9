using Tindra.Content.Places;

namespace Tindra.Content.Travelers;

/// <summary>Mostly it gets away. Now and then it was no fish but a find, as soon as the player knows them.</summary>
internal sealed class Hook : TreasureResultBehavior
{
    private const float GetsAway = 18;

    private static readonly (int Thing, float Weight)[] _things = [(Find.Reed, 3), (Find.Shell, 3), (Find.Cork, 2), (Find.Glass, 1)];

    /// <param name="traveler">Whose hook it is.</param>
    public Hook(int traveler)
    {
        // Pluvo fishes all day long: he lets everything go again.
        materialdList = traveler == SpecialGuests.Pluvo ? [] : [new() { weight = GetsAway }, .. _things.Select(static one => new WeightResult { resultParam = one.Thing, weight = one.Weight })];
        treasureLifeTime = Spots.Waits;
    }

    /// <summary>Lands what the hook holds.</summary>
    public static TreasureSelectBehavior Catch()
    {
        var (lands, chest) = (new TreasureSelectBehavior(), Assets.Load<TreasureElement>($"{DefsPath.treasure_object_path}/{DefsPath.treasure_material_object}")!);
        foreach (var (thing, _) in _things)
        {
            lands.treasureObjDic[thing] = chest;
        }

        return lands;
    }

    public override void OnEntered(Animator animator, int layer, double time)
    {
        // Travelers alone, without the game, find nothing.
        if (GamePlayManager.CheckInstance && InventoryController.IsTreasureLearned)
        {
            base.OnEntered(animator, layer, time);
        }
    }
}
