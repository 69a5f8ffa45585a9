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

    /// <summary>The camera stays a while with each of them, as close as the player comes.</summary>
    [Template("gallery/strolling, close")]
    public static SceneObject Close() => All().Add(new SceneObject("Follower", new Follower()));

    /// <summary>The special guests on their rounds in the camp; the camera goes from one to the next.</summary>
    [Template("gallery/guests")]
    public static SceneObject Guests() => Build([1, 2, 3, .. Cast.All.Keys.Where(static id => SpecialGuests.Of(id) is not null)]).Add(new SceneObject("Follower", new Follower { _onlyGuests = true }));

    /// <summary>What the special guests do on their rounds, 3 s each.</summary>
    [Template("gallery/rounds")]
    public static SceneObject Rounds() => SpotTour.Build(1, rounds: true);

    /// <summary>What travelers need of the game.</summary>
    public static SceneObject Managers() =>
        new("Managers", new TimeManager(), new CSVDataManager(), new MessageManager(), new ResourceManager(), new InstancePoolManager(), new InventoryController(), Moods.Registry());

    /// <summary>Somebody as it arrives.</summary>
    public static BaseActor Bring(int id, SceneObject roster)
    {
        var clothes = InventoryController.Instance.AccessoryHandler;
        if (clothes.GetAccessoryElements.Count == 0)
        {
            clothes.Init();
        }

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
            Walk.Replace(WorldGround.UpTo(PlaceMap.Count));
            foreach (var id in ids)
            {
                Bring(id, Object);
            }

            var landmarks = new List<LandmarkObject>();
            Host.Current.Stage.FindAll(landmarks);
            landmarks.ForEach(static landmark => landmark.SetLevel(int.MaxValue));
            var spots = new List<BaseSpot>();
            Host.Current.Stage.FindAll(spots);
            foreach (var spot in spots)
            {
                spot.Init();
            }

            InteractiveObjectManager.Instance.PostInitialized();
        }
    }

    private sealed class Follower : Component
    {
        /// <summary>Seconds with each, units away and degrees down.</summary>
        private const float Stay = 10, Away = 11, Down = 25;

        internal bool _onlyGuests;
        private readonly List<BaseActor> _actors = [];

        /// <summary>When everybody has moved.</summary>
        protected override int AfterUpdateOrder => 10;

        protected override void OnAfterUpdate()
        {
            if (_actors.Count == 0)
            {
                Host.Current.Stage.FindAll(_actors);
                _actors.RemoveAll(actor => _onlyGuests && actor is not VIPActor);
            }
            else if (Camera.Main is { } camera)
            {
                var actor = _actors[(int)(Time.Now / Stay) % _actors.Count];
                (camera.FieldOfView, camera.Object.LocalEuler) = (25, new Vector3(Down, 0, 0));
                camera.Object.Position = actor.RestingPoint + actor.targetViewOffset - camera.Object.Forward * Away;
            }
        }
    }
}
