using Brambleworks.Interaction;
using Tindra.Content.Films;
using Tindra.Content.Places;

namespace Tindra.Content.Landmarks;

/// <summary>What all landmarks have in common: land, cameras, and a film that begins with the islet coming up through the clouds.</summary>
internal sealed class LandmarkFrame
{
    /// <summary>The part that is all of it.</summary>
    public const string Islet = "Islet";

    /// <summary>Seconds until the islet rests.</summary>
    public const double Risen = 3.4;

    /// <summary>The level at which it is worth a second look.</summary>
    private const int Grown = 10;

    private static readonly Vector3 Center = new(0, 2, 0);

    /// <summary>The result goes on from here, and the player keeps the width: it is that of home.</summary>
    private static readonly View Whole = new(new Vector3(0, 12.6f, -22.7f), Center, 33);

    private readonly Landmark _landmark;
    private readonly SceneObject _land;
    private readonly SceneObject _whole;
    private readonly LandmarkObject _object;
    private readonly SceneObject _root;

    public LandmarkFrame(Landmark landmark)
    {
        (_landmark, _land) = (landmark, landmark.Model.Value.Show(Islet));
        // What moves would be drawn once more for every shadow, far out where nobody sees one.
        foreach (var moving in _land.Children.SelectMany(static child => child.AllBelow<MeshModel>()))
        {
            moving.CastsShadow = false;
        }

        _whole = new SceneObject("Whole").Add(_land);
        _object = new LandmarkObject { landmarkCenter = new SceneObject("Center") { LocalPosition = Center }, cameraBox = new FilmEye().Box };
        // The card of the result covers the lower half, and lifts whatever is celebrated.
        _object.targetViewPivot = new SceneObject("Celebrated") { LocalPosition = new Vector3(0, 6.9f, 0) };
        _object.cameraBox.Active = false;
        _root = new SceneObject(landmark.Name, _object, new ClearWays()) { LocalPosition = landmark.Place }.Add(_whole, _object.landmarkCenter, _object.targetViewPivot, _object.cameraBox);
    }

    /// <summary>A motion without end. Films move the stands of parts, so nothing jumps when one is over.</summary>
    /// <param name="motion">Moves parts by their names.</param>
    public void Goes(NodeClip motion) =>
        _root.Add(new SceneObject("Goes", new FilmPlayer { Film = new Film(new ClipTrack("Parts", _whole).Play(0, motion)), Loop = true, PlaysOnStart = true }));

    /// <summary>Round and round, at an even pace.</summary>
    public void Turns(string part, Vector3 degrees, double seconds) =>
        _land.FindBelow(part)!.Attach(new TweenPart("Turn", TweenKind.Rotate) { To = (degrees.X, degrees.Y, degrees.Z), Duration = seconds, Ease = Ease.Linear, Loops = -1, AutoPlay = true });

    /// <summary>Something light in the air around it.</summary>
    public void Has(SceneObject air) => _land.Add(air);

    /// <summary>The part where it stands, for films.</summary>
    public static string Stand(string part) => $"{part} stand";

    /// <summary>Begins with clouds and the islet, and ends with the light and the whole of it.</summary>
    /// <param name="near">From where the building is seen.</param>
    /// <param name="lit">Seconds until the lamp comes on.</param>
    /// <param name="lamp">Where it is.</param>
    public WakingFilm Film(View near, double lit, Vector3 lamp)
    {
        View low = new(near.From + new Vector3(near.From.X * 0.4f, -2.5f, -3), new Vector3(0, -1, 0), 38);
        var film = new WakingFilm(_whole, _object.cameraBox, lit + 3)
            .Glide(0, Risen, low, near)
            .Glide(Risen, lit - Risen, near, near with { From = near.From * 0.94f })
            .Glide(lit, 3, near with { From = near.From * 0.94f }, Whole)
            .Cloud(new Vector3(-2.4f, -1, -3), 2.6f, 0.3, new Vector3(-8, -3, -4), 3)
            .Cloud(new Vector3(2.6f, -0.8f, -3), 2.8f, 0.7, new Vector3(8, -3, -4), 3)
            .Cloud(new Vector3(0, -0.4f, -3.6f), 2.4f, 1.1, new Vector3(1, -7, -6), 3)
            .Move(Islet, Channel.LocalPosition, (0, (0f, -9f, 0f)), (0.4, (0f, -9f, 0f)), (Risen - 0.7, (0f, 0.45f, 0f)), (Risen - 0.2, (0f, -0.12f, 0f)), (Risen + 0.2, 0), (lit + 3, 0))
            .Light(lit, lamp);
        return film;
    }

    /// <summary>The film in which it comes.</summary>
    public void Comes(WakingFilm film)
    {
        _object.startAniDirector = film.Build();
        _root.Add(_object.startAniDirector.Object);
    }

    public SceneObject Build()
    {
        _landmark.Lives(this);
        var level = 1;
        foreach (var (place, x, z) in _landmark.SeenFrom)
        {
            var point = From(place, x, z);
            Offers(place, level, Spots.Wave(point, Spots.Facing(point, Vector3.Zero)));
            level = Grown;
        }

        return _root;
    }

    /// <summary>A point on the ground of a place, as seen from here.</summary>
    public Vector3 From(int place, float x, float z) => PlaceMap.Center(place) + PlaceMap.Of(place).Model!().At(x, z) - _landmark.Place;

    /// <summary>A bell that somebody strikes.</summary>
    /// <param name="mallet">Lies there as long as nobody needs it.</param>
    /// <param name="by">Greets it.</param>
    public void Rings(string bell, string mallet, ActionSpot by)
    {
        Ringing.By(by, Ringing.Bell(_land, Stand(bell)));
        Ringing.With(by, _land.FindBelow(mallet)!);
    }

    /// <summary>Something to do that is there from a level of the landmark on.</summary>
    /// <param name="group">The ground on which it lies.</param>
    public void Offers(int group, int level, ActionSpot spot)
    {
        var opens = new LandMarkConditionActivator { condition = ActivateCondition.None, conditionLevel = level };
        _object.spotActivators.Add(opens);
        _root.Add(Spots.When(opens, group, spot));
    }
}
