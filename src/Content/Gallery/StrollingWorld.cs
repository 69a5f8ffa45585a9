using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Places;
using Tindra.Content.Travelers;

namespace Tindra.Content.Gallery;

/// <summary>All places, with travelers who live there as in the game. Nothing else of the game runs.</summary>
internal static class StrollingWorld
{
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

    private static SceneObject Build(int[] ids) =>
        new SceneObject("Strolling", new Crowd(ids)).Add(SampleWorld.HomeCamera(), Managers(), PlaceViews.World());

    /// <summary>Brings the travelers, as the game does at its start.</summary>
    private sealed class Crowd(int[] ids) : Component
    {
        protected override void OnStarted()
        {
            Walk.Replace(WorldGround.Data);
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
