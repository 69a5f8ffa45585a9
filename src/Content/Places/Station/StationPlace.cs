using Tindra.Content.Films;
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Where guests get off. The train comes every few minutes, and the clock is right whenever it does.</summary>
internal static class StationPlace
{
    public static readonly PlaceFacts Facts = new(3, "Little station", "Place_03_Station", new(15, 1, 33), 24, 14, 15)
    {
        CameraReach = new(0, 0, 33, 32),
        Offer = new Vector3(7, 4, 15),
        LampAside = 2.6f,
        HasBoards = true,
        Sounds = new(StationSounds.Always, StationSounds.Day, StationSounds.Night),
        Model = static () => LittleStation.Model,
        Build = Build,
    };

    /// <summary>Seconds of one round. It begins at the platform, where the train stands once the place is open, and comes by there a second time on its way back from the camp.</summary>
    private const double Round = 170, FromCamp = 63;

    private const float Far = 68;

    /// <summary>Moments of the film: the train comes, and it is over.</summary>
    private const double Whistle = 5.4, LastPicture = 14;

    /// <summary>Where the engine is: seconds, and world units from the camp.</summary>
    private static readonly Curve Ride = Curve.Smooth(
        (0, LittleStation.Stop), (16, LittleStation.Stop), (28, 2.2f), (50, 2.2f), (FromCamp, LittleStation.Stop), (76, LittleStation.Stop),
        (92, 42), (108, Far), (140, Far), (154, 42), (168, LittleStation.Stop), (Round, LittleStation.Stop));

    private static SceneObject Build()
    {
        var station = new PlaceFrame(Facts);
        station.Land.FindBelow(LittleStation.Engine)!.Add(Air.Smoke(new Vector3(0, 2f, 0.7f), 0.6f, perSecond: 2));
        var life = StationLife.Build();
        station.Opens(Film(station, life));
        station.Keeper("Ding", 23);
        var train = station.Goes(Train());
        station.Swings(LittleStation.Bell, 5.1f, 7);
        station.Lives(life.Add(TrainRides.Build(train, station.Land, (16, 28, 50, FromCamp))));
        ArrivalFilm.AddTo(station, train);
        return station.Build();
    }

    private static NodeClip Train()
    {
        var round = new NodeClip(Round, loops: true);
        for (var carriage = 0; carriage < LittleStation.Train.Length; carriage++)
        {
            Drive(round, carriage, time => Ride.At(time), 0, Round, 0.8);
        }

        // Each full turn ends when a train stands at the platform.
        return round.Move(LittleStation.Clock, Channel.LocalEuler, (0, 0), (FromCamp, (0f, 0f, 360f)), (Round, (0f, 0f, 720f)));
    }

    /// <summary>Lets one carriage follow the engine. It is moved from where it stands at the platform.</summary>
    private static void Drive(NodeClip clip, int carriage, Func<double, float> engine, double from, double to, double step)
    {
        var rest = LittleStation.Stop + carriage * LittleStation.Gap;
        var (place, turn) = (RailLine.At(rest), RailLine.Heading(rest));
        var back = Turn.Euler(0, -turn, 0);
        var moments = (int)Math.Ceiling((to - from) / step);
        var places = new (double, Amount)[moments + 1];
        var turns = new (double, Amount)[moments + 1];
        for (var i = 0; i <= moments; i++)
        {
            var time = from + (to - from) * i / moments;
            var way = engine(time) + carriage * LittleStation.Gap;
            var heading = (RailLine.Heading(way) - turn + 540) % 360 - 180;
            (places[i], turns[i]) = ((time, Vector3.Transform(RailLine.At(way) - place, back)), (time, (0f, heading, 0f)));
        }

        clip.Move(LittleStation.Train[carriage], Channel.LocalPosition, places).Move(LittleStation.Train[carriage], Channel.LocalEuler, turns);
    }

    /// <summary>Rails grow out of the mist, plank by plank. A small train rolls over them as if it had only stopped for breath.</summary>
    private static WakingFilm Film(PlaceFrame station, SceneObject life)
    {
        // Along the line: whatever comes out of the mist comes towards the player.
        var line = new View(new Vector3(-9, 5.6f, -19.5f), new Vector3(15, 1.2f, -5), 39);
        var (curve, engine) = (new View(new Vector3(-9, 4.2f, -17), new Vector3(18, 1.6f, -6), 34), new View(new Vector3(-8, 4.6f, -18), new Vector3(3, 1.4f, -7.4f), 34));
        var film = new WakingFilm(station, LastPicture)
            .Glide(0, Whistle, line, curve)
            .Glide(Whistle, 5, curve, engine)
            .Glide(Whistle + 5, LastPicture - Whistle - 5, engine, new View(new Vector3(-1.8f, 14, -34), new Vector3(-1, 1.8f, -1), 33))
            // The train waits in it.
            .Cloud(new Vector3(46.5f, 0, 5), 4.5f, Whistle + 3, new Vector3(0, 1, 4))
            .Cloud(new Vector3(-6, 3, -4), 3, 3.4, new Vector3(-8, 2, -3))
            .Cloud(new Vector3(-1, 3, -4.5f), 2.8f, 4, new Vector3(-4, 5, 2))
            .Cloud(new Vector3(4.5f, 2.5f, -4), 2.8f, 2.8, new Vector3(7, 3, 2))
            .Cloud(new Vector3(9, 2.5f, -1), 2.8f, 2.2, new Vector3(8, 1, 2))
            .Cloud(new Vector3(-4, 4.5f, 1), 3, 4.4, new Vector3(-6, 5, 4))
            .Cloud(new Vector3(3, 4, 2), 3, 3.6, new Vector3(6, 5, 4))
            .Light(LastPicture - 2.2, new Vector3(-4.1f, 3.5f, -1.6f));
        for (var part = 1; part <= LittleStation.RailParts; part++)
        {
            // From the clouds towards the camp.
            film.Come(LittleStation.Rails(part), 0.3 + (LittleStation.RailParts - part) * 0.5, new Vector3(0, -16, 0), 1.5);
        }

        // Scooters wait for their rails.
        foreach (var ride in life.Children.Where(static child => child.Name == Vehicle.Ride))
        {
            film.Add(new ClipTrack(ride.Name, ride).Play(0, new NodeClip(5.4).Move(Vehicle.Thing, Channel.LocalScale, (0, 0.01f), (4.8, 0.01f), (5.2, 1.1f), (5.4, 1))));
        }

        film.Drive(LittleStation.Train.Length, static (clip, carriage) => Drive(clip, carriage, Arrival, 0, LastPicture, 0.25));
        return film;
    }

    /// <summary>It waits in the clouds until there are rails, and rolls out.</summary>
    private static float Arrival(double time) =>
        time < Whistle - 0.1 ? Far : float.Lerp(46, LittleStation.Stop, Ease.OutQuad.At((time - Whistle) / 4.8));
}
