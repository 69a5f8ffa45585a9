/*
 * Describes a harp that is played by a small cloud. Build makes the frame, the strings and the
 * cloud parts of their own; the strings are measured between Foot and Head and end at the height
 * that Neck gives. Lives sets the cloud drifting and the strings trembling in a loop, adds drops
 * and a shower to the harp, and makes a film in which harp, strings and cloud come one after the
 * other. The shower is made before the film, because the film calls its Begin.
 */
using Tindra.Content.Films;
using Tindra.Content.Models;
using Tindra.Content.Places;
using Tindra.Content.Sounds;

namespace Tindra.Content.Landmarks;

/// <summary>It plays leftover rain.</summary>
internal static class RainHarp
{
    public static readonly Landmark Facts = new(7, "Rain harp", "Landmark_07_Harp", new(36.5f, 0, 90)) { Model = new(Build), SeenFrom = [(8, 7.3f, -1.5f), (11, -0.2f, -6.4f)], Lives = Lives };

    private const string Harp = "Harp", Strings = "Strings", Cloud = "Leftover cloud";
    private const int Count = 9;
    private static readonly Hue Teal = 0x7FB9C9, Blue = 0x5F7FB0, Water = 0xDDF1FA;
    /// <summary>
    /// Foot and Head are the ends of the neck as well as of the straight beam below it, and the
    /// strings are spread between them. Moving either also calls for new numbers in Neck.
    /// </summary>
    private static readonly Vector3 Foot = new(-2.1f, 0.35f, 0), Head = new(2.4f, 6.7f, 0), Above = new(0.3f, 7.35f, 0), Lamp = new(-2.55f, 5.2f, -0.55f);

    private static PlaceModel Build() => new Islet(37, new LandColors(0x8FC7A5, 0xB4DCB0, 0x6FAF9A, 0xB59AA6, 0x6FA0B2))
        .Body(static mesh =>
        {
            // What the harp does not need gathers below it.
            using (mesh.At(0.5f, 0.05f, -0.9f))
            {
                mesh.Turned(20, true, 0.05f, new(1.75f, 0, 0xCDC3C9), new(1.62f, 0.1f, 0xDED5D8), new(1.5f, 0.05f, 0xDED5D8));
                // Flow is kept by the mesh like a pen: only the water is drawn with it, so it is
                // put back to None before the reeds.
                mesh.Flow = Flow.Still;
                mesh.Turned(20, true, 0.04f, new(1.52f, 0.06f, 0xA9E4E4), new(0.8f, 0.07f, 0x8FD3DC), new(0, 0.07f, 0x6FC3D6));
                mesh.Flow = Flow.None;
            }

            using var reeds = mesh.At(-2.3f, 0, -1.5f, scale: 1.8f);
            Garden.Reed(mesh);
        })
        .Part(Harp, Vector3.Zero, static mesh =>
        {
            // Neck retells this curve with two straight lines, a little below its middle, so that
            // the strings end inside the tube. Change the points here and the numbers there have
            // to follow.
            mesh.Tube(10, Shapes.Curve(20, Foot, new(-2.35f, 4.2f, 0), new(-1.4f, 6.9f, 0), new(0.6f, 6.1f, 0), Head), static t => 0.36f - 0.1f * t, static t => Teal.Lighter(0.25f * t));
            mesh.Tube(10, [Foot, Head], static t => 0.4f - 0.08f * t, static t => Blue.Lighter(0.2f * t));
            mesh.Blob(Foot, new(0.62f, 0.5f, 0.62f), static _ => Blue, null, 12);
            mesh.Ball(Head, 0.45f, 0xEDBE68, 12);
            mesh.Ball(new(-1.55f, 6.95f, 0), 0.34f, 0xEDBE68, 10);
            mesh.Bar(new(-2.25f, 5.6f, 0), new(-2.55f, 5.5f, -0.55f), 0.05f, 0x75697A, 4);
        })
        .Part(Strings, Vector3.Zero, static mesh =>
        {
            for (var i = 1; i <= Count; i++)
            {
                // Dividing by ten for nine strings leaves the first at 0.1 and the last at 0.9,
                // clear of both ends. String 5 starts at (0.15, 3.53) and goes straight up to
                // Neck(0.15), about 6.21. The first stands at x -1.65, left of where Neck's line
                // begins; Lerp does not clamp, so the line simply runs on to about 6.84.
                var share = i / (Count + 1f);
                var low = Vector3.Lerp(Foot, Head, share);
                mesh.Bar(low, low with { Y = Neck(low.X) }, 0.035f, Water, 4);
            }
        }, shades: false)
        .Part(Cloud, Above, static mesh =>
        {
            foreach (var (x, y, size) in ((float, float, float)[])[(0, 0.1f, 0.85f), (0.95f, -0.1f, 0.62f), (-0.95f, -0.08f, 0.66f), (0.45f, 0.4f, 0.55f), (-0.4f, 0.42f, 0.5f)])
            {
                mesh.Blob(new(x, y, 0), new(size, size * 0.75f, size * 0.85f), static d => ((Hue)0xDCE6F4).Lighter(MathF.Max(0, d.Y) * 0.8f), null, 14);
            }
        }, shades: false)
        .Light(Lamp)
        .Build(2.5f, 0xFFFFFF, 0xC9B7F0);

    private static void Lives(LandmarkFrame harp)
    {
        harp.Goes(new NodeClip(11.5, loops: true)
            .Move(Cloud, Channel.LocalPosition, (0, (-0.5f, 0f, 0f)), (5.5, (0.6f, 0.15f, 0f)), (11.5, (-0.5f, 0f, 0f)))
            .Move(Strings, Channel.LocalPosition, (0, 0), (2, 0), (2.1, (0.05f, 0f, 0f)), (2.25, (-0.04f, 0f, 0f)), (2.4, (0.02f, 0f, 0f)), (2.6, 0), (7, 0), (7.1, (-0.05f, 0f, 0f)), (7.25, (0.04f, 0f, 0f)), (7.45, 0), (11.5, 0)));
        // The drops get a fixed place half a unit below Above and are not tied to the cloud, so
        // its drifting does not carry them along.
        harp.Has(new SceneObject("Drops", new Particles(26)
        {
            Rate = 7, Life = (0.85f, 1.1f), Size = (0.10f, 0.17f), Area = new(1.5f, 0.1f, 0.3f), Direction = new(0, -1, 0), Speed = (1.4f, 2), Spread = 0.02f, Pull = new(0, -7, 0),
            Shape = ParticleShape.Disc, Colors = new((0, "CFEFF8")), Glow = 0.8f, HeadStart = 1,
        }) { LocalPosition = Above - new Vector3(0, 0.5f, 0) });

        // What is left over of one rain makes the next.
        var rain = Shower.Make((240, 1500), new SoundTrack().Play(0.5, Heard.As("Strum")));
        // The shower's object goes to the harp here, but the film below is what calls Begin, at
        // 7.4.
        harp.Has(rain.Object);

        // The strings wait, dry and silent. Then a cloud comes by that has a little left.
        const string strings = "Strings stand", cloud = "Leftover cloud stand";
        // Far to the left, higher and a little nearer. The cloud waits here until 4.8, while the
        // harp unfolds and the strings rise from the ground to full height. It slows down over the
        // harp at 7, and the rain begins at 7.4, before it has quite settled at 7.8.
        var away = Above + new Vector3(-12, 2, -1);
        // Between the pier and the harp there is little room.
        harp.Comes(harp.Film(new View(new Vector3(3, 12.5f, -13.5f), new Vector3(0, 3.2f, 0), 44), 8.4, Lamp)
            .Unfold(LandmarkFrame.Stand(Harp), 3.2, 1.5)
            .Move(strings, Channel.LocalScale, (0, (1f, 0.002f, 1f)), (4.6, (1f, 0.002f, 1f)), (5.3, (1f, 1.02f, 1f)), (5.6, 1), (11.4, 1))
            .Move(cloud, Channel.LocalPosition, (0, away), (4.8, away), (7, Above + new Vector3(0.5f, 0, 0)), (7.8, Above), (11.4, Above))
            .Add(new FilmTrack("Rain").Call(7.4, rain.Begin))
            .Stars(7.4, new Vector3(0.3f, 4.6f, -0.6f)));
    }

    /// <summary>How high the neck of the harp runs there.</summary>
    private static float Neck(float x) => x < 0.6f ? float.Lerp(6.75f, 6.05f, (x + 1.4f) / 2) : float.Lerp(6.05f, 6.6f, (x - 0.6f) / 1.8f);
}
