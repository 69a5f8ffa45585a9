using Tindra.Content.Sounds;

namespace Tindra.Content.Whales;

/// <summary>
/// The whale as it comes to pay: first its shadow, then the whole of it, out of the clouds behind the camp. It breathes out, gold falls, and it dives again.
/// It comes up between camp and rails and goes down on the other side of them, so it touches nothing, however long it has become.
/// </summary>
internal static class BigWhale
{
    /// <summary>World units at a size of 1. It begins with 0.6 of it.</summary>
    public const float Length = 25;

    /// <summary>Seconds from the first moment.</summary>
    public const double Seen = 3.4, Breathes = 6.2, Dives = 11.8, Gone = 15;

    public const string Way = "Way";

    private const string Body = "Body", LeftFin = "Left fin", RightFin = "Right fin", Tail = "Tail";
    private const float Heading = 112, Scale = Length / Models.Whale.Length;

    /// <summary>Sky, Dawn, Night, Fern and Pearl.</summary>
    private static readonly string[] Skins = ["70ACE6", "F8BBC6", "5F7FB0", "86C48A", "F4F1F6"];

    private const int Night = 2;

    // Materials tint it.
    public static readonly Hue Undyed = 0xE9E6EC;

    private static readonly Lazy<Mesh> Hide = Shape(static mesh => Models.Whale.Hide(mesh, Undyed));
    private static readonly Lazy<Mesh> Rest = Shape(static mesh => Models.Whale.Rest(mesh, 0xF6F3F2));
    private static readonly Lazy<Mesh> Flukes = Shape(static mesh => Models.Whale.Tail(mesh, Undyed));
    private static readonly Lazy<Mesh>[] Fins = [Shape(static mesh => Models.Whale.Fin(mesh, -1, Undyed)), Shape(static mesh => Models.Whale.Fin(mesh, 1, Undyed))];
    private static readonly Lazy<Mesh> Stars = Shape(Constellation);

    /// <summary>The middle of the whale, at any size.</summary>
    private static readonly (double Time, Vector3 Place, float Pitch, float Roll)[] Path =
    [
        (0, new(-1.3f, -25, 18.8f), -84, 0), (2.7, new(-1.3f, -25, 18.8f), -84, 0), (4.3, new(-0.7f, 9, 18.8f), -66, 8), (5.1, new(1.9f, 13.2f, 20), -18, 4),
        (6.1, new(4.4f, 9.4f, 21), 7, -3), (7.2, new(4.8f, 9.3f, 21), -2, 0), (9, new(5.0f, 9.9f, 21), 2, 2), (10.8, new(4.8f, 9.2f, 21), 1, 0), (11.8, new(4.9f, 10, 21), -10, 0),
        (12.7, new(9.2f, 14.2f, 19.4f), 12, 0), (13.4, new(13.8f, 8.5f, 17), 62, 0), (14.3, new(15.2f, -14, 15.8f), 86, 0), (15, new(15.2f, -32, 15.8f), 86, 0),
    ];

    [Template("Prefabs/EnvironmentObject/Whale_Big")]
    private static SceneObject Build()
    {
        var materials = Dyes();
        MeshModel hide = new(Hide.Value), tail = new(Flukes.Value), left = new(Fins[0].Value), right = new(Fins[1].Value);
        var stars = new SceneObject("Stars", new MeshModel(Stars.Value) { CastsShadow = false });
        var whale = new WhaleObject { _whaleRenderer = [hide, tail, left, right], _materials = materials, _extras = new SceneObject?[Skins.Length] };
        whale._extras[Night] = stars;
        var spout = new SceneObject("Spout", Spray()) { LocalPosition = Models.Whale.Blowhole * Scale };
        var body = new SceneObject(Body, hide, new MeshModel(Rest.Value)).Add(
            stars, spout, Joined(Tail, Models.Whale.TailJoint, tail), Joined(LeftFin, Models.Whale.FinJoint(-1), left), Joined(RightFin, Models.Whale.FinJoint(1), right));
        var root = new SceneObject("Whale_Big");
        var film = new FilmPlayer { Film = Film(root, spout.Get<Particles>()!) };
        return root.Add(
            new SceneObject(Way).Add(new SceneObject("Whale", whale, new WhaleVisit(film)) { Active = false }.Add(body)),
            new SceneObject("Film", film),
            PassingShadow.Build(),
            FallingGold.Build(whale, spout));
    }

    /// <summary>One for each skin.</summary>
    public static Material[] Dyes() => Array.ConvertAll(Skins, static skin =>
    {
        var material = new Material("Whale");
        material.Set(Material.Tint, Color.Hex(skin).Lighter(0.1f));
        return material;
    });

    private static Lazy<Mesh> Shape(Action<MeshBuilder> build) => new(() =>
    {
        var mesh = new MeshBuilder(7) { Detail = 0.75f };
        using var _ = mesh.At(Vector3.Zero, scale: Scale);
        build(mesh);
        return mesh.Build();
    });

    private static SceneObject Joined(string name, Vector3 joint, MeshModel part) => new SceneObject($"{name} joint") { LocalPosition = joint * Scale }.Add(new SceneObject(name, part));

    private static Film Film(SceneObject root, Particles spray)
    {
        var (places, turns) = (new (double, Amount)[Path.Length], new (double, Amount)[Path.Length]);
        for (var i = 0; i < Path.Length; i++)
        {
            var (time, place, pitch, roll) = Path[i];
            (places[i], turns[i]) = ((time, place), (time, (pitch, Heading, roll)));
        }

        var swims = new NodeClip(Gone).Move(Way, Channel.LocalPosition, places).Move(Way, Channel.LocalEuler, turns);
        Swim(swims);
        return new Film(
            new ClipTrack("Whale", root).Play(0, swims),
            new FilmTrack("Breath").Call(Breathes, spray.Restart),
            new SoundTrack().Play(0.2, Heard.As("WhaleComes")).Play(Seen - 0.1, Heard.As("Clouds")).Play(Breathes, Heard.As("Steam")).Play(Breathes + 0.4, Heard.As("GoldRain")).Play(Dives - 0.6, Heard.As("Whale")).Play(13.6, Heard.As("Clouds"))) { Duration = Gone };
    }

    /// <summary>Flukes beat and fins row; out of the clouds and down into them it goes with its fins close.</summary>
    private static void Swim(NodeClip clip)
    {
        var beats = new List<(double, Amount)> { (0, 0), (2.6, 0) };
        for (var (time, up) = (3.0, true); time < Gone - 0.4; up = !up)
        {
            beats.Add((time, (up ? -26f : 22f, 0f, 0f)));
            time += time is > 5.5 and < Dives ? 1.15 : 0.45;
        }

        beats.Add((Gone, 0));
        clip.Move(Tail, Channel.LocalEuler, beats.ToArray());
        foreach (var (fin, side) in ((string, int)[])[(LeftFin, -1), (RightFin, 1)])
        {
            clip.Move(fin, Channel.LocalEuler,
                (0, (0f, side * 58f, 0f)), (4.4, (0f, side * 58f, 0f)), (5.2, (0f, side * -8f, side * 26f)), (6.2, (0f, 0f, side * -14f)), (7.6, (0f, side * 8f, side * 15f)), (9, (0f, 0f, side * -12f)),
                (10.4, (0f, side * 8f, side * 14f)), (11.8, (0f, side * -6f, side * 20f)), (12.6, (0f, side * 14f, side * -16f)), (13.3, (0f, side * 58f, 0f)), (Gone, (0f, side * 58f, 0f)));
        }
    }

    /// <summary>What it breathes out glitters.</summary>
    private static Particles Spray() => new(70)
    {
        Rate = 26, Burst = 10, Duration = 1.7f, Loops = false, PlaysOnStart = false, Life = (0.9f, 1.7f), Size = (0.5f, 1.5f), Area = new(0.25f), Direction = Vector3.UnitY, Speed = (9, 14), Spread = 0.13f,
        Pull = new(0, -12, 0), Colors = new([new(0, Color.Hex("FFFFFF")), new(1, Color.Hex("FFF0C4"))], [new(0, 0), new(0.12f, 0.9f), new(1, 0)]), Glow = 0.5f,
    };

    /// <summary>Only the skin of the night has them.</summary>
    private static void Constellation(MeshBuilder mesh)
    {
        mesh.Glow = 1.9f;
        for (var i = 0; i < 34; i++)
        {
            // Sunflower seeds keep their distance without a plan.
            var (along, degrees) = (0.2f + i / 34f * 0.62f, 18 + i * 137.5f % 144);
            mesh.Blob(Models.Whale.On(along, degrees), new(0.02f + i * 7 % 5 * 0.006f), static _ => 0xFFF3C8, null, 6);
        }

        mesh.Glow = 0;
    }

    /// <summary>Whatever belongs to a visit begins with it and ends with it.</summary>
    private sealed class WhaleVisit(FilmPlayer film) : Component
    {
        protected override void OnEnabled()
        {
            film.Stop();
            film.Play();
            Accompany(true);
        }

        protected override void OnDisabled()
        {
            film.Stop();
            Accompany(false);
        }

        private void Accompany(bool isHere)
        {
            foreach (var one in film.Object.Parent!.Children)
            {
                if (one.Get<IVisitPart>() is not null)
                {
                    one.Active = isHere;
                }
            }
        }
    }
}

/// <summary>Stands beside the whale and is there while it is.</summary>
internal interface IVisitPart;
