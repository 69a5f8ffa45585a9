using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Places;
using Tindra.Content.Sounds;
using Tindra.Content.Travelers;

namespace Tindra.Content.Films;

/// <summary>How every guest arrives: steam, a door, one suitcase is put down, and somebody looks for the light. It plays for each newcomer, so it is short.</summary>
internal static class ArrivalFilm
{
    /// <summary>Its number among the films of the station.</summary>
    public const int Id = 3;

    // Seconds.
    private const double Length = 5, DoorOpens = 0.7, OutOfSteam = 1.5, SeenFromAbove = 3;

    /// <summary>In the rounds of the train: it is on its way to the camp, and nothing stands between the player and the guest.</summary>
    private const double TrainLeaves = 22.5;

    /// <summary>Around each step of the guest, in world units: so near two travelers would stand in each other.</summary>
    private const float Elbows = 1.5f;

    private const string DoorPanel = "Door";

    /// <summary>In front of the first wagon's door, from the middle of the station.</summary>
    public static readonly Vector3 Door = new(5.4f, LittleStation.Platform.Y, -6.65f);

    private static readonly Lazy<Mesh> Doorway = new(static () => PlaceBuilder.Prop(Railway.Doorway));
    private static readonly Lazy<Mesh> Panel = new(static () => PlaceBuilder.Prop(static mesh => Railway.DoorPanel(mesh, 0xF5CB74)));

    /// <param name="station">Its opening film has a camera already.</param>
    /// <param name="train">The train's rounds. They begin at the platform, and so does the film.</param>
    public static void AddTo(PlaceFrame station, FilmPlayer train)
    {
        var (steps, doorway) = (Steps(), new SceneObject("Doorway", new MeshModel(Doorway.Value)) { Active = false });
        station.Land.FindBelow(LittleStation.Train[1])!.Add(doorway.Add(new SceneObject(DoorPanel, new MeshModel(Panel.Value))));
        var rain = Shower.Make();
        station.Root.Add(steps, rain.Object);
        station.Shows(Id, new WakingFilm(station, Length)
            .Glide(0, SeenFromAbove, new View(new Vector3(-1.4f, 2.0f, -5.6f), new Vector3(5.2f, 1.6f, -7.1f), 34), new View(new Vector3(-0.6f, 1.9f, -5.6f), new Vector3(5.4f, 1.5f, -6.9f), 34))
            .Glide(SeenFromAbove, Length - SeenFromAbove, new View(new Vector3(2.6f, 17, -37), new Vector3(1.6f, 1.8f, -4.5f), 33), new View(new Vector3(1.8f, 17, -36), new Vector3(1.3f, 2, -4), 33))
            .With(Steam(new Vector3(4f, 0.2f, -7.5f)))
            .With(Steam(new Vector3(6.8f, 0.2f, -7.5f)))
            .With(Cover(), from: OutOfSteam - 0.55)
            .Add(new ActiveTrack("Doorway", doorway).On(0, Length - 0.1))
            .Move(DoorPanel, Channel.LocalPosition, (0, 0), (DoorOpens, 0), (DoorOpens + 0.6, (0f, 0f, -0.62f)))
            .Move(LittleStation.GuestCase, Channel.LocalPosition, (0, (0.5f, 0.9f, -0.9f)), (OutOfSteam - 0.1, (0.5f, 0.9f, -0.9f)), (OutOfSteam + 0.5, (0f, 0.12f, 0.05f)), (OutOfSteam + 0.7, 0))
            .Move(LittleStation.GuestCase, Channel.LocalScale, (0, 0.01), (OutOfSteam - 0.1, 0.01), (OutOfSteam + 0.15, 1))
            .Add(new SoundTrack().Play(0, Heard.As("Arrival")))
            .Add(new CustomMarkerTrack("Guest", steps).Call(0, () => train.Time = 0).Call(0, () => MakeRoom(steps)).Call(0, Weather).Call(SeenFromAbove, () => train.Time = TrainLeaves).Mark(OutOfSteam, new CustomMarker_CallActor { callInvitedActor = true })));

        // Pluvo is never without.
        void Weather()
        {
            if (TravelerController.Instance?.GetLastInvitedActor()?.actorId == SpecialGuests.Pluvo)
            {
                rain.Begin();
            }
        }
    }

    /// <summary>Whoever stands where the guest will goes for a stroll. The film has just begun elsewhere: nobody sees how.</summary>
    private static void MakeRoom(SceneObject steps)
    {
        foreach (var friend in TravelerController.Instance?.travelerDic.Values.ToArray() ?? [])
        {
            if (friend is not VIPActor && friend.CurNavGroupId == StationLife.Group && steps.Children.Any(step => Vector3.Distance(step.Position, friend.Object.Position) < Elbows))
            {
                friend.Reset();
                friend.Resume(StationLife.Group);
            }
        }
    }

    /// <summary>Off the train, a look round, and a greeting, with the face towards the player all the way: the newcomer's card opens meanwhile. From there on the guest lives here.</summary>
    private static SceneObject Steps()
    {
        var (door, platform) = (
            Spots.Stand(Door, -110, Likes.Company, Spots.Do(UpperBodyAction.Surprise)),
            Spots.Stand(new Vector3(3.9f, LittleStation.Platform.Y, -6.75f), -155, Likes.Company, Spots.Do(UpperBodyAction.Observing, 1.5f), Spots.Do(UpperBodyAction.Greeting)));
        platform.Object.Attach(new TurnsRound { targetAction = UpperBodyAction.Observing });
        platform.Object.Attach(new ArriveNewGroupBehavior { targetAction = UpperBodyAction.Greeting, destNavGroupId = StationLife.Group });
        var way = new EventSpotController { navGroupId = StationLife.Group, isTeleport = true, spotList = [door, platform] };
        return new SceneObject("Way out of the train", way, new CustomMarkerReceiver()).Add(door.Object, platform.Object);
    }

    /// <summary>A last puff between the camera and the door. Nobody sees how the guest gets there.</summary>
    private static SceneObject Cover() => new("Cover", new Particles(20)
    {
        Rate = 22, Duration = 0.5f, Loops = false, Life = (0.5f, 0.8f), Size = (0.9f, 1.3f), Area = new(0.5f, 0.8f, 0.3f), Direction = new(0, 0.3f, 0.9f), Speed = (0.2f, 0.5f), Spread = 0.4f,
        Colors = new([new(0, Color.Hex("FFFFFF"))], [new(0, 0), new(0.35f, 1), new(1, 0)]), Glow = 0.35f,
    }) { LocalPosition = new Vector3(4.7f, 1.65f, -6.5f) };

    private static SceneObject Steam(Vector3 place) => new("Steam", new Particles(30)
    {
        Rate = 5, Burst = 6, Duration = 1.6f, Loops = false, Life = (1.2f, 2.2f), Size = (0.5f, 1.1f), Area = new(0.7f, 0.2f, 0.3f), Direction = new(0, 0.6f, 0.9f), Speed = (0.5f, 1.5f), Spread = 0.4f,
        Colors = new([new(0, Color.Hex("FFFFFF"))], [new(0, 0), new(0.15f, 0.8f), new(1, 0)]), Glow = 0.35f,
    }) { LocalPosition = place };

    /// <summary>Whoever is led comes as it walks. Here it turns to how the spot stands: towards the player.</summary>
    private sealed class TurnsRound : TargetActionBehavior
    {
        private const float Speed = 5;

        // Seconds.
        private const float Time = 1;

        protected override void OnStart(BaseActor target, float duration) => Run(Steps(target));

        private IEnumerable<Wait> Steps(BaseActor guest)
        {
            for (var passed = 0f; passed < Time && guest.Alive() && guest.CurUpperAction == targetAction; passed += TimeManager.Instance.deltaTime)
            {
                guest.Object.Rotation = Turn.Slerp(guest.Object.Rotation, Object.Rotation, Math.Min(1, Speed * TimeManager.Instance.deltaTime));
                yield return Next.Frame;
            }
        }
    }
}
