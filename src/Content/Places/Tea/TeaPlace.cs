/*
 * Describes the tea garden and builds its scene on demand. Facts holds the measures, the sounds
 * and two delegates, one for the model and one for Build. Build makes a PlaceFrame from Facts,
 * then adds smoke, the opening film, looping clips for lid and cups, and the garden's life. Rattle
 * writes the lid's motion for both the loop and the film, so a change there shows in both.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>A hill that rattles, whistles and pours.</summary>
internal static class TeaPlace
{
    public static readonly PlaceFacts Facts = new(4, "Tea garden", "Place_04_Tea", new(-16, 2, 40), 16, 16, 11)
    {
        CameraReach = new(24, 0, 33, 58),
        Offer = new Vector3(0.5f, 1, 30),
        LampAside = -2.6f,
        Sounds = new(TeaSounds.Always, TeaSounds.Day, TeaSounds.Night),
        Model = static () => TeaGarden.Model,
        Build = Build,
    };

    /// <summary>Moments of the film: the hill whistles, and the picture turns to the lantern.</summary>
    private const double Whistle = 3.6, Lantern = 9;

    private static SceneObject Build()
    {
        var garden = new PlaceFrame(Facts);
        garden.Land.Add(Air.Smoke(TeaGarden.OnPot(GreatTeapot.SpoutTip), 0.9f, perSecond: 1.6f), Air.Petals(new Vector3(7, 3, 6)));
        garden.Opens(Film(garden));
        garden.Keeper("Plim", 21);
        garden.Breathes(TeaGarden.Umbrella, 6.1f);
        garden.Goes(Boils());
        garden.Goes(Trembles());
        garden.Lives(TeaLife.Build());
        return garden.Build();
    }

    /// <summary>Now and then the lid wants to say something.</summary>
    private static NodeClip Boils() => Rattle(new NodeClip(27, loops: true), 15, 17, 0.7f);

    /// <summary>Whenever a train passes the station.</summary>
    private static NodeClip Trembles()
    {
        // A loop of 85 that stays still until 54 and shakes until 62. The keys at 0 and 85 are
        // both zero, so it starts over without a jump.
        var cups = new NodeClip(85, loops: true);
        var keys = new List<(double, Amount)> { (0, 0), (54, 0) };
        for (var i = 1; i < 40; i++)
        {
            // Half a sine wave swells and fades the shake while the sign flips from key to key. At
            // i = 10, time 56, lean is 1.6 * 0.707 = 1.13; at i = 20, time 58, it peaks at 1.6; i
            // = 21 leans the other way.
            var lean = 1.6f * MathF.Sin(i * MathF.PI / 40) * (i % 2 == 0 ? 1 : -1);
            keys.Add((54 + i * 0.2, (lean * 0.6f, 0f, lean)));
        }

        keys.AddRange([(62, 0), (85, 0)]);
        return cups.Move(TeaGarden.Cups, Channel.LocalEuler, [.. keys]);
    }

    /// <summary>The lid hops from one edge to the other.</summary>
    private static NodeClip Rattle(NodeClip clip, double from, double to, float strength)
    {
        var (leans, hops) = (new List<(double, Amount)> { (0, 0), (from, 0) }, new List<(double, Amount)> { (0, 0), (from, 0) });
        var (side, step) = (1, 0.13);
        for (var time = from + step; time < to; time += step, side = -side)
        {
            // Louder towards the end.
            var now = strength * (0.35f + 0.65f * (float)((time - from) / (to - from)));
            // From 15 to 17 at strength 0.7 this makes 15 keys: now grows from about 0.27 at 15.13
            // to 0.69 at 16.95. The lean changes sign with side, but the hop stays upward, high on
            // one side and low on the other.
            leans.Add((time, (side * now, 0f, side * 2.2f * now)));
            hops.Add((time, (0f, side > 0 ? 0.12f * now : 0.03f * now, 0f)));
        }

        leans.Add((to + 0.1, 0));
        hops.Add((to + 0.1, 0));
        return clip.Move(TeaGarden.Lid, Channel.LocalEuler, [.. leans]).Move(TeaGarden.Lid, Channel.LocalPosition, [.. hops]);
    }

    /// <summary>The hill rattles, then whistles. The clouds lift like a lid, and out comes the smell of yesterday's tea, still good.</summary>
    private static WakingFilm Film(PlaceFrame garden)
    {
        View low = new(new Vector3(-9, 7, -20), new Vector3(1.2f, 3.6f, 2), 33), near = new(new Vector3(-7, 7.5f, -20), new Vector3(1.6f, 4, 2), 33);
        View pours = new(new Vector3(1.8f, 11, -37), new Vector3(1.9f, 3.6f, 1), 41), wide = new(new Vector3(0, 12, -34), new Vector3(1.2f, 3.2f, 0), 37);
        // The three glides join without a gap: 3.6, 5.4 and 4 make up the 13 of the film. At the
        // whistle the picture cuts from near to pours; the second glide ends on wide, where the
        // third begins.
        return new WakingFilm(garden, 13)
            .Glide(0, Whistle, low, near)
            .Glide(Whistle, Lantern - Whistle, pours, wide)
            .Glide(Lantern, 4, wide, new View(new Vector3(-5.1f, 6.9f, -16), new Vector3(-3.5f, 2.2f, -3.4f), 33))
            .Drive(1, static (clip, _) => Rattle(clip, 0.8, Whistle, 1.7f))
            .With(Air.Breath(TeaGarden.OnPot(GreatTeapot.SpoutTip), new Vector3(3.2f, 3.4f, -0.8f), 0.9f, 3.4f), Whistle)
            // On the pot, and around its foot.
            .Cloud(new Vector3(0.9f, 11.2f, 3.6f), 3.6f, Whistle, new Vector3(0, 8, 2), 3)
            .Cloud(new Vector3(-4.5f, 2.6f, -2.5f), 2.8f, Whistle + 0.3, new Vector3(-2, 9, 1), 3)
            .Cloud(new Vector3(0.5f, 1.8f, -4.6f), 2.7f, Whistle + 0.5, new Vector3(0, 10, 0), 3)
            .Cloud(new Vector3(5f, 2.2f, -3.6f), 2.7f, Whistle + 0.4, new Vector3(2, 9, 1), 3)
            .Unfold(TeaGarden.Counter, Whistle + 2.4)
            .Grow(TeaGarden.Cups, Whistle + 3.2)
            .Unfold(TeaGarden.Umbrella, Whistle + 3.8)
            .Light(Lantern + 1.8, TeaGarden.Model.Parts[PlaceBuilder.LampLight].Place);
    }
}
