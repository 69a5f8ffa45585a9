using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Films;

/// <summary>Somebody gets off the train: steam, one suitcase is put down, and a look around for the light. It plays for every newcomer, so it is short.</summary>
internal static class ArrivalFilm
{
    /// <summary>Its number among the films of the station.</summary>
    public const int Id = 3;

    private const double Length = 5;

    // The guest stands, and the suitcase is out of the hand.
    private const double PutDown = 2.1;

    private static readonly Lazy<Mesh> Leather = new(static () =>
    {
        var mesh = new MeshBuilder { Detail = 0.7f };
        using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
        Railway.Suitcase(mesh, 0xC08F69);
        return mesh.Build();
    });

    /// <param name="station">Its opening film has a camera already.</param>
    /// <param name="train">Its rounds. They begin at the platform, and so does the film.</param>
    /// <param name="door">Where the guest gets off, from the middle of the station.</param>
    public static void AddTo(PlaceFrame station, FilmPlayer train, Vector3 door)
    {
        var stand = door + new Vector3(-1.5f, 0, 0.35f);
        var suitcase = new SceneObject("Suitcase", new MeshModel(Leather.Value));
        // Films put what they are bound to back onto its parent, so the bound object has no placement.
        var luggage = new SceneObject("Luggage") { Active = false }.Add(
            new SceneObject("Beside the guest") { LocalPosition = stand + new Vector3(-0.3f, 0, 0.95f), LocalEuler = new Vector3(0, 64, 0) }.Add(suitcase));
        var steam = new SceneObject("Steam", Steam()) { LocalPosition = door + new Vector3(0.2f, 0.3f, -0.9f) };
        var spots = Spots(station, door, stand);
        var eye = new FilmEye(station.Place.cameraBox).Glide(
            0, Length, new(door + new Vector3(-11, 4.6f, -0.2f), door + new Vector3(-0.8f, 1.2f, 0), 32), new(door + new Vector3(-9.6f, 3.4f, -0.3f), stand + new Vector3(0, 1.3f, 0), 28));
        var moments = new CustomMarkerTrack("Moments", spots)
            .Call(0, () => train.Time = 0)
            .Mark(0.1, new CustomMarker_CallActor { callInvitedActor = true })
            .Call(0.05, steam.Get<Particles>()!.Restart);
        var film = new FilmPlayer
        {
            Film = new Film(
                eye.Track,
                moments,
                new ActiveTrack("Luggage", luggage).On(PutDown, Length - PutDown),
                new ClipTrack("Put down", luggage).Play(PutDown, new NodeClip(0.4).Move(suitcase.Name, Channel.LocalPosition, (0, (0f, 0.7f, 0f)), (0.25, (0f, 0f, 0f)), (0.32, (0f, 0.06f, 0f)), (0.4, (0f, 0f, 0f))))) { Duration = Length },
        };
        station.Place.eventDirectorDictionary.Add(Id, film);
        station.AreaRoot.Add(new SceneObject("Arrival", film) { Active = false }, spots, luggage, steam);
    }

    /// <summary>The door, and two steps on: there one can see whether somebody is home.</summary>
    private static SceneObject Spots(PlaceFrame station, Vector3 door, Vector3 stand)
    {
        var towardsPlayer = new Vector3(0, 205, 0);
        var (first, second) = (new ActionSpot { commands = [new ActionCommand(UpperBodyAction.Idle, 0.4f)] }, new ActionSpot { commands = [new ActionCommand(UpperBodyAction.Surprise, 1.6f), new ActionCommand(UpperBodyAction.Greeting, 3)] });
        var way = new EventSpotController { navGroupId = station.Place.PlaceId, isTeleport = true, spotList = [first, second] };
        return new SceneObject("Way out of the train", way, new CustomMarkerReceiver()).Add(
            new SceneObject("Door", first) { LocalPosition = door, LocalEuler = new Vector3(0, 270, 0) },
            new SceneObject("Stand", second) { LocalPosition = stand, LocalEuler = towardsPlayer });
    }

    private static Particles Steam() => new(40)
    {
        Rate = 9, Burst = 16, Duration = 1.6f, Loops = false, PlaysOnStart = false, Life = (1.2f, 2.4f), Size = (0.7f, 1.7f), Area = new(1.1f, 0.2f, 0.3f), Direction = new(-0.2f, 0.8f, 0.2f),
        Speed = (0.4f, 1.1f), Spread = 0.5f, Colors = new([new(0, Color.Hex("FFFDF8"))], [new(0, 0), new(0.15f, 0.85f), new(1, 0)]), Glow = 0.3f,
    };
}
