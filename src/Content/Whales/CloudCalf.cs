/*
 * Builds three prefabs: the calf itself, the burst that goes with it, and a light that is switched
 * on from the start. Build hangs the face, the tail and the box under one calf object, then adds a
 * player that loops a nine-second clip over them. Puffs and Flukes compute the cloud shapes anew
 * for each calf, while the Face and Gift meshes are made once, at first use, and shared. Clip and
 * objects are tied together by name alone, so hierarchy and tracks have to change together.
 */
using Tindra.Content.Models;
using Tindra.Content.Sounds;

namespace Tindra.Content.Whales;

/// <summary>A calf of cloud with a box on its back. It goes ahead of the whale and asks whether somebody is in.</summary>
internal static class CloudCalf
{
    /// <summary>
    /// Used both for the objects and for the tracks in Build. A track finds its target by this
    /// text, so a name changed in one place only would leave that part without its movement.
    /// </summary>
    private const string Calf = "Calf", Box = "Box", Tail = "Tail";

    /// <summary>
    /// Each pass of the loop makes one half of the face; side flips x alone, so both halves keep
    /// the same height and depth.
    /// </summary>
    private static readonly Lazy<Mesh> Face = new(static () => PlaceBuilder.Prop(static mesh =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Blob(new(side * 0.66f, 0.12f, 0.86f), new(0.07f, 0.11f, 0.09f), static _ => 0x3B2A35, null, 10);
            mesh.Ball(new(side * 0.71f, 0.17f, 0.92f), 0.032f, 0xFFFFFF, 7);
            mesh.Blob(new(side * 0.73f, -0.12f, 0.72f), new(0.06f, 0.08f, 0.13f), static _ => 0xFFB7AE, null, 9);
        }
    }, 0.8f));

    private static readonly Lazy<Mesh> Gift = new(static () => PlaceBuilder.Prop(static mesh =>
    {
        mesh.Block(new(0, 0.3f, 0), 0.72f, 0.56f, 0.6f, 0xEDBE68, 0.05f);
        mesh.Block(new(0, 0.63f, 0), 0.8f, 0.16f, 0.68f, 0xFFD25E, 0.05f);
        // The ribbons are slightly larger than the lid they cross, 0.7 deep against 0.68 and 0.82
        // wide against 0.8. With equal sizes the faces would lie in one plane and flicker.
        mesh.Block(new(0, 0.38f, 0), 0.16f, 0.7f, 0.7f, 0xE9786B, 0.02f);
        mesh.Block(new(0, 0.38f, 0), 0.82f, 0.7f, 0.14f, 0xE9786B, 0.02f);
        // The offset holds until the end of the lambda, so whatever is built after this line is
        // raised by 0.76 too. The bow has to stay last.
        using var _ = mesh.At(0, 0.76f, 0);
        Ornaments.Bow(mesh, 0xE9786B, 0.3f);
    }, 0.8f));

    [Template("Prefabs/EnvironmentObject/Whale_Cloud")]
    private static SceneObject Build()
    {
        // The box has a parent of its own because its track writes LocalPosition around zero. The
        // height of 1.5 must sit on "Box place"; on the box itself the clip would overwrite it.
        var calf = new SceneObject(Calf, new CloudModel(Puffs())).Add(
            new SceneObject("Face", new MeshModel(Face.Value)),
            new SceneObject(Tail, new CloudModel(Flukes())),
            new SceneObject("Box place") { LocalPosition = new Vector3(0, 1.5f, -0.1f) }.Add(new SceneObject(Box, new MeshModel(Gift.Value))));
        var root = new SceneObject("Whale_Cloud", new WhaleMiniObject { startPosition = new Vector3(2, 7, 22), startAngle = new Vector3(0, 112, 0) }).Add(calf);
        // Each track has the same value at 0 and at 9 seconds, otherwise the loop would jump. The
        // tail swings every 1.5 seconds, six swings in all, and so ends where it began.
        var floats = new NodeClip(9, loops: true)
            .Move(Calf, Channel.LocalPosition, (0, (0f, 0f, -0.7f)), (2.4, (0f, 0.6f, -0.1f)), (4.5, (0f, 0f, 0.7f)), (6.8, (0f, 0.55f, 0f)), (9, (0f, 0f, -0.7f)))
            .Move(Calf, Channel.LocalEuler, (0, (-4f, 0f, 2f)), (2.2, (5f, 0f, -3f)), (4.5, (-5f, 0f, 2f)), (6.8, (4f, 0f, -2f)), (9, (-4f, 0f, 2f)))
            .Move(Box, Channel.LocalPosition, (0, 0), (1, (0f, 0.12f, 0f)), (2, 0), (6, 0), (6.4, (0f, 0.3f, 0f)), (6.8, 0), (9, 0))
            .Move(Tail, Channel.LocalEuler, (0, (-9f, 0f, 0f)), (1.5, (9f, 0f, 0f)), (3, (-9f, 0f, 0f)), (4.5, (9f, 0f, 0f)), (6, (-9f, 0f, 0f)), (7.5, (9f, 0f, 0f)), (9, (-9f, 0f, 0f)));
        return root.Add(new SceneObject("Floats", new FilmPlayer { Film = new Film(new ClipTrack("Calf", root).Play(0, floats)), Loop = true, PlaysOnStart = true }));
    }

    /// <summary>Puffs of cloud and stars, and one long giggle.</summary>
    [Template("Prefabs/EnvironmentObject/WhaleCloudExplodeEffect")]
    private static SceneObject Pieces() => new SceneObject("Pieces", new AtOnce(static () => SoundManager.Instance?.PlayEvent(Heard.As("Laugh")))).Add(
        new SceneObject("Puffs", new Particles(60)
        {
            Rate = 0, Burst = 52, Duration = 0.1f, Loops = false, Life = (1.1f, 2.6f), Size = (0.9f, 2.6f), Area = new(2.6f, 1, 1.2f), Speed = (2, 6), Spread = 1, Pull = new(0, 0.7f, 0),
            Colors = new([new(0, Color.Hex("FFFFFF"))], [new(0, 0.95f), new(0.4f, 0.7f), new(1, 0)]), Glow = 0.35f,
        }),
        new SceneObject("Stars", new Particles(30)
        {
            Rate = 0, Burst = 26, Duration = 0.1f, Loops = false, Life = (0.9f, 1.8f), Size = (0.25f, 0.6f), Area = new(1.6f, 0.8f, 0.8f), Speed = (4, 9), Spread = 0.9f, Pull = new(0, -5, 0),
            Shape = ParticleShape.Star, Colors = new((0, "FFE9A8"), (1, "FFC7B0")), Glow = 1,
        }));

    /// <summary>The light over a landmark that has grown.</summary>
    [Template("Effect/TravelArea/TravelArea_LvUp")]
    private static SceneObject Grown()
    {
        var joy = Air.Joy(new Vector3(2.6f, 2.4f, 1.4f));
        joy.Active = true;
        return new SceneObject("Grown").Add(joy);
    }

    private static List<Puff> Puffs()
    {
        var puffs = new List<Puff>();
        // Thick where the head is, thin towards the tail, with a lump here and there.
        for (var i = 0; i < 15; i++)
        {
            // Runs from 0 at the head to exactly 1 at the fifteenth puff. The 14 must remain one
            // less than the count: above 1, the power below would get a negative base and yield
            // NaN.
            var along = i / 14f;
            // The sine starts a little past its peak, climbs to it about a third of the way back,
            // then falls to zero. Sizes go from about 1.30 at the head through 1.37 to 0.42 at the
            // tail.
            var size = 0.42f + 0.95f * MathF.Sin(MathF.PI * MathF.Pow(1 - along, 0.55f) * 0.62f);
            puffs.Add(new Puff(new Vector3(0.12f * MathF.Sin(i * 2.1f), 0.5f * along * along + 0.08f * MathF.Cos(i * 1.7f), 1.7f - 4.3f * along), size));
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The fins: from x 1.1 with size 0.42 out to x 2.36 with size 0.24, sweeping backwards
            // on the way.
            for (var i = 0; i < 4; i++)
            {
                puffs.Add(new Puff(new Vector3(side * (1.1f + i * 0.42f), -0.55f + i * 0.1f, 0.5f - i * 0.3f), 0.42f - i * 0.06f));
            }
        }

        return puffs;
    }

    /// <summary>
    /// The puffs are placed in the calf's coordinates, just behind the last body puff at z -2.6.
    /// The tail object therefore turns around the calf's middle, and nine degrees move the flukes
    /// by nearly half a unit.
    /// </summary>
    private static List<Puff> Flukes()
    {
        var puffs = new List<Puff>();
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var i = 0; i < 4; i++)
            {
                puffs.Add(new Puff(new Vector3(side * (0.25f + i * 0.36f), 0.62f + i * 0.1f, -2.85f - i * 0.16f), 0.42f - i * 0.05f));
            }
        }

        return puffs;
    }

    /// <summary>Something that happens each time its object is switched on.</summary>
    private sealed class AtOnce(Action happens) : Component
    {
        protected override void OnEnabled() => happens();
    }
}
