using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Where the land stops, and the whale rests its chin.</summary>
internal static class ShorePlace
{
    public static readonly PlaceFacts Facts = new(12, "Whale shore", "Place_12_Shore", new(0, 3, 127), 24, 18, 15)
    {
        CameraReach = new(33, 0, 33, 142),
        Sounds = new(ShoreSounds.Always, ShoreSounds.Day, ShoreSounds.Night),
        Model = static () => WhaleShore.Model,
        Build = Build,
    };

    private static SceneObject Build()
    {
        var shore = new PlaceFrame(Facts);
        shore.Opens(LastLamp.Film(shore));
        shore.Keeper("Snug", 21);
        shore.Goes(new NodeClip(9.7, loops: true).Move(WhaleShore.Kites, Channel.LocalEuler, (0, 0), (2.6, (3f, 7f, 4f)), (6.1, (-2f, -8f, -3f)), (9.7, 0)));
        Surf(shore);
        Beam(shore);
        var life = ShoreLife.Build();
        life.Add(BalloonLine.Build());
        shore.Lives(life);
        // Its spots are closed by day, and nobody strolls on the jetty's end.
        shore.AreaRoot.Add(RestingWhale.Build(shore.Place.startAniDirector!));
        return shore.Build();
    }

    /// <summary>Small clouds run up the sand and back.</summary>
    private static void Surf(PlaceFrame shore)
    {
        for (var wave = 0; wave < WhaleShore.Surfs + 2; wave++)
        {
            var heap = new CloudBuilder(60 + wave);
            heap.Heap(Vector3.Zero, 1.05f, 1, 4);
            var (name, at) = (WhaleShore.SurfOf(wave), new Vector3(-5.6f + wave * 2.5f, -0.55f, -3.4f - 0.9f * MathF.Abs(wave - 2)));
            shore.AreaRoot.Add(new SceneObject(name, new CloudModel([.. heap.Puffs])) { LocalPosition = at });
            var (seconds, up, back) = (6.0 + wave * 0.37, at + new Vector3(0.1f, 0.42f, 0.95f), at + new Vector3(-0.1f, -0.25f, -0.9f));
            shore.Goes(new NodeClip(seconds, loops: true)
                .Move(name, Channel.LocalPosition, (0, back), (seconds * 0.45, up), (seconds, back))
                .Move(name, Channel.LocalScale, (0, (0.9f, 0.9f, 0.9f)), (seconds * 0.45, (1.25f, 0.55f, 1.1f)), (seconds, (0.9f, 0.9f, 0.9f))));
        }
    }

    /// <summary>The great lamp looks slowly over the sand and the clouds.</summary>
    private static void Beam(PlaceFrame shore)
    {
        var light = new Lazy<Mesh>(static () =>
        {
            var mesh = new MeshBuilder { Glow = 1.9f };
            mesh.Ball(new(0, Seaside.Lamp * PlaceBuilder.ModelScale, 0.75f), 0.34f, 0xFFF6D8, 10);
            mesh.Glow = 0;
            foreach (var (ahead, strength, reach) in ((float, float, float)[])[(6, 0.5f, 4.5f), (11, 0.55f, 6), (17, 0.5f, 7.5f)])
            {
                using var _ = mesh.At(0, 0.5f, ahead);
                mesh.Lamp(strength, reach);
            }

            return mesh.Build();
        });
        var beam = new SceneObject(WhaleShore.Beam, new MeshModel(light.Value) { CastsShadow = false });
        shore.AtNight(new SceneObject("Beam stand") { LocalPosition = WhaleShore.Model.At(WhaleShore.Tower.X, WhaleShore.Tower.Z) }.Add(beam));
        shore.Goes(new NodeClip(24, loops: true).Move(WhaleShore.Beam, Channel.LocalEuler, (0, 0), (12, (0f, 180f, 0f)), (24, (0f, 360f, 0f))));
    }
}
