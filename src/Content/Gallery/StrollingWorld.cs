using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Places;
using Tindra.Content.Travelers;

namespace Tindra.Content.Gallery;

/// <summary>The Lamp camp and a little isle beside it, with travelers who live there as in the game. Nothing else of the game runs.</summary>
internal static class StrollingWorld
{
    private const int IsleGroup = 2;

    private static readonly Vector3 Camp = PlaceMap.Center(1), Isle = new(19.5f, 0.8f, -2);

    private static readonly Lazy<PlaceModel> IsleModel = new(() =>
    {
        var place = new PlaceBuilder(new Land(Outlines.Oval(13, 13, seed: 4), 4, LandColors.Meadow) { Depth = 7 }, 4);
        using (place.Put(0, 2.4f, 180, room: 1.6f))
        {
            Furniture.TeaTable(place.Mesh, 0xF8BBC6);
        }

        place.Meadow(40, 0xFFFFFF, 0xFFC2CC, 0xFFE08A);
        return place.Build();
    });

    private static readonly Lazy<WalkData> Ground = new(() => WalkData.From(new(-12, -18), new(28, 14), 0.5f, static (x, z) =>
        Height(LampCamp.Model, Camp, x, z) ?? Height(IsleModel.Value, Isle, x, z)));

    /// <summary>Eight friends.</summary>
    [Template("gallery/strolling")]
    public static SceneObject Few() => Build([1, 2, 3, 4, 6, 8, 10, 5002]);

    [Template("gallery/strolling, all")]
    public static SceneObject All() => Build([.. Cast.All.Keys]);

    /// <summary>What travelers need of the game.</summary>
    public static SceneObject Managers() =>
        new("Managers", new TimeManager(), new CSVDataManager(), new MessageManager(), new ResourceManager(), new InstancePoolManager(), new InventoryController(), Moods.Registry());

    /// <summary>Somebody as it arrives.</summary>
    public static BaseActor Bring(int id, SceneObject roster)
    {
        var row = CSVDataManager.Instance.GetTravelerData(id)!;
        var actor = ResourceManager.Instance.LoadAsset(row.assets_bundle, row.prefab)!.Copy(roster).Get<BaseActor>()!;
        actor.Init(new ActorPrivateData(row), false);
        actor.InitAccessoryParts([row.head_basic_equip_id, row.neck_basic_equip_id, row.back_basic_equip_id, row.eye_basic_equip_id]);
        actor.OnEnableInteraction();
        return actor;
    }

    private static SceneObject Build(int[] ids)
    {
        var camp = LampCamp.Model.Show("Lamp camp").Add(CampLife.Build());
        camp.LocalPosition = Camp;
        var isle = IsleModel.Value.Show("Isle").Add(
            Strolls.Over(IsleModel.Value, IsleGroup, 1, 3, 0, 0, 6),
            Spots.In(IsleGroup, Spots.TeaTable(IsleModel.Value.Land.At(0, 2.4f)), Spots.QuietPlace(IsleModel.Value.Land.At(-3, -2), 200), Spots.Call(IsleModel.Value.Land.At(0, -1), 1)));
        isle.LocalPosition = Isle;
        Vector3 home = LampCamp.Model.Land.At(8.2f, -1), away = IsleModel.Value.Land.At(-5, 0) + Isle - Camp;
        var crossings = new SceneObject("Crossings") { LocalPosition = Camp }.Add(
            Crossings.JumpAcross(home, away, 1, IsleGroup, 3, 3),
            Crossings.JumpAcross(away + new Vector3(0, 0, -2), home + new Vector3(0, 0, -2), IsleGroup, 1, 3, 3));
        return new SceneObject("Strolling", new Crowd(ids)).Add(SampleWorld.HomeCamera(), Managers(), camp, isle, crossings, CloudShapes.Sea(), CloudShapes.Rim());
    }

    private static float? Height(PlaceModel model, Vector3 at, float x, float z) =>
        model.IsWalkable(x - at.X, z - at.Z) ? at.Y + model.Height(x - at.X, z - at.Z) : null;

    /// <summary>Brings the travelers, as the game does at its start.</summary>
    private sealed class Crowd(int[] ids) : Component
    {
        protected override void OnStarted()
        {
            Walk.Replace(Ground.Value);
            foreach (var id in ids)
            {
                Bring(id, Object);
            }

            var spots = new List<BaseSpot>();
            Host.Current.Stage.FindAll(spots);
            foreach (var spot in spots)
            {
                spot.Init();
            }

            InteractiveObjectManager.Instance.PostInitialized();
        }
    }
}
