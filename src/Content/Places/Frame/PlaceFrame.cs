using Brambleworks.Interaction;
using Tindra.Content.Films;
using Tindra.Content.Models;
using Tindra.Content.Sounds;

namespace Tindra.Content.Places;

/// <summary>
/// What all places have in common: land, one area of the same number, markers, camera, ground and film. The template of a place fills the frame and calls <see cref="Build"/>.
/// Positions are world units from the middle of the place.
/// </summary>
internal sealed class PlaceFrame
{
    private readonly PlaceFacts _facts;

    public PlaceFrame(PlaceFacts facts)
    {
        (_facts, Model) = (facts, facts.Model());
        Land = Model.Show();
        Camera = PlaceCameras.Of(facts);
        Place = new TravelPlace { startPosition = facts.Center, placeCameraData = Camera, graphData = WorldGround.UpTo(facts.Id) };
        Area = new TravelArea { camPreviewInfo = PlaceMap.Preview(facts.Id) };
        Place.travelAreaDictionary.Add(facts.Id, Area);
        AreaRoot = new SceneObject("Area", Area);
        Whole = new SceneObject("Whole").Add(Land, AreaRoot);
        Place.cameraBox = new FilmEye().Box;
        Place.cameraBox.Active = false;
        Root = new SceneObject(facts.Name, Place, Camera, new ClearWays()).Add(Whole, Place.cameraBox);
    }

    public PlaceModel Model { get; }

    public SceneObject Root { get; }

    /// <summary>All that can be seen. It has no placement of its own, so films and motions bind to it and name the parts.</summary>
    public SceneObject Whole { get; }

    /// <summary>The ground and the parts of the model.</summary>
    public SceneObject Land { get; }

    public TravelPlace Place { get; }

    public TravelArea Area { get; }

    /// <summary>Hidden until the area opens.</summary>
    public SceneObject AreaRoot { get; }

    public PlaceCameraData Camera { get; }

    /// <summary>What is in the air at night, instead of fireflies.</summary>
    public SceneObject? NightAir { get; init; }

    /// <summary>Something that goes on as long as the area is open. Give each a length of its own, so that no two things keep step.</summary>
    /// <param name="motion">Moves parts by their names.</param>
    public FilmPlayer Goes(NodeClip motion)
    {
        var player = new FilmPlayer { Film = new Film(new ClipTrack("Parts", Whole).Play(0, motion)), Loop = true };
        AreaRoot.Add(new SceneObject("Goes", player));
        Area.loopAniDirectorList.Add(player);
        return player;
    }

    /// <summary>Cloth that the air moves in and out.</summary>
    public void Breathes(string part, float seconds) =>
        Goes(new NodeClip(seconds, loops: true).Move(part, Channel.LocalScale, (0, 1), (seconds * 0.45, (0.988f, 1.016f, 1.01f)), (seconds, 1)));

    /// <summary>Something that hangs from a line along its own x.</summary>
    public void Swings(string part, float seconds, float degrees = 5) =>
        Goes(new NodeClip(seconds, loops: true).Move(part, Channel.LocalEuler, (0, 0), (seconds * 0.25, (degrees, 0f, 0f)), (seconds * 0.75, (-degrees, 0f, 0f)), (seconds, 0)));

    /// <summary>Something that is only there at night.</summary>
    public void AtNight(SceneObject thing)
    {
        thing.Active = false;
        Land.Add(thing, new SceneObject($"{thing.Name} by night", new NightSwitch { targetObject = thing }));
    }

    /// <summary>The keeper looks about: to the lamp, to the player, and for a long time nowhere.</summary>
    public void Keeper(string name, float seconds) => Goes(new NodeClip(seconds, loops: true).Move(
        PlaceBuilder.HeadOf(name), Channel.LocalEuler,
        (0, 0), (seconds * 0.30, 0), (seconds * 0.36, (-4f, 38f, 0f)), (seconds * 0.55, (-4f, 38f, 0f)),
        (seconds * 0.62, (3f, -30f, 0f)), (seconds * 0.80, (6f, -26f, 0f)), (seconds * 0.88, 0), (seconds, 0)));

    /// <summary>What travelers do here: strolls, spots and crossings.</summary>
    public void Lives(SceneObject life)
    {
        Root.Add(life);
        Strolls.KeepClear(life);
        Place.travelSpotList.AddRange(life.AllBelow<DynamicSpotController>());
    }

    /// <summary>The film in which the place wakes.</summary>
    public void Opens(WakingFilm film)
    {
        Place.startAniDirector = film.Build();
        Root.Add(Place.startAniDirector.Object);
    }

    /// <summary>A film that the game plays by its number.</summary>
    public void Shows(int number, WakingFilm film)
    {
        var player = film.Build();
        Place.eventDirectorDictionary.Add(number, player);
        Root.Add(player.Object);
    }

    /// <summary>Parts that are not there before the area opens.</summary>
    public void Wakes(params ReadOnlySpan<string> parts)
    {
        foreach (var part in parts)
        {
            AreaRoot.Add(Land.FindBelow(part)!.Parent);
        }
    }

    /// <summary>The film of an area whose place stood before. The player's camera flies to a view and back meanwhile.</summary>
    public void OpensArea(WakingFilm film, CamInfo view)
    {
        (Area.withPlace, Area.notUseSequenceCam, Area.camInfo) = (false, true, view);
        Area.startAniDirector = film.Build();
        AreaRoot.Add(Area.startAniDirector.Object);
    }

    public SceneObject Build()
    {
        Area._uiPosition = Marker("Status", new Vector3(0, 3, 8));
        Area._uiOpenPosition = Marker("Offer", _facts.Offer - _facts.Center);
        Area.targetViewPivot = Marker("Middle", new Vector3(0, 2, 0));
        Area.levelUpEffect = Air.Joy(new Vector3(6, 0.5f, 5));
        AreaRoot.Add(Area.levelUpEffect);
        AtNight(NightAir ?? Air.Fireflies(new Vector3(_facts.Width * 0.42f, 1, _facts.Depth * 0.36f), 18));
        if (PlaceEvents.Area(_facts) is { } sounds)
        {
            AreaRoot.Add(new SceneObject("Sounds", sounds));
        }

        return Root;

        // The marker of an offer is asked for while the area is hidden.
        SceneObject Marker(string name, Vector3 at)
        {
            var marker = new SceneObject(name) { LocalPosition = at };
            AreaRoot.Add(marker);
            return marker;
        }
    }
}
