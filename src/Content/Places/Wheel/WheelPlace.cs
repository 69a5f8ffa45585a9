/*
 * Describes the wheel's place for the game and puts it together. Build fills a PlaceFrame with the
 * opening film, the keeper, the looping movements, the crumb with trampolines, the travelers, the
 * turning wheel and the night lights. These pieces share the land of the frame and find its parts
 * by the names from SlowWheel and GreatWheel. Film and wheel meet in the Push object, whose angle
 * GreatWheel adds to its own turn.
 */
using Tindra.Content.Models;
using Tindra.Content.Sounds;

namespace Tindra.Content.Places;

/// <summary>Everybody is too old for it, and everybody is here.</summary>
internal static class WheelPlace
{
    /// <summary>
    /// Model is a lambda, so creating the facts does not yet build the meshes of SlowWheel.
    /// </summary>
    public static readonly PlaceFacts Facts = new(8, "Slow wheel", "Place_08_Wheel", new(17, 2, 95), 18, 18, 12)
    {
        CameraReach = new(33, 0, 33, 104),
        Sounds = new(WheelSounds.Always, WheelSounds.Day, WheelSounds.Night),
        Model = static () => SlowWheel.Model,
        Build = Build,
    };

    /// <summary>Moments of the film: the wheel sighs, moves on by one cup, and the view goes back.</summary>
    private const double Sighs = 2.4, Moves = 3.4, Wide = 7.6, Length = 13;

    private static SceneObject Build()
    {
        var fair = new PlaceFrame(Facts);
        // The film names GreatWheel.Push, but that object joins the land only below, in
        // GreatWheel.Turn. At this point there is nothing to look up yet.
        fair.Opens(Film(fair));
        fair.Keeper("Orb", 25);
        // The plank tips to 9 degrees, then to -9, and is level again at 4.9. First and last key
        // agree, so the loop has no jump; the balloons below keep the same rule.
        fair.Goes(new NodeClip(4.9, loops: true).Move(SlowWheel.Plank, Channel.LocalEuler, (0, 0), (1.2, (0f, 0f, 9f)), (3.7, (0f, 0f, -9f)), (4.9, 0)));
        fair.Goes(new NodeClip(6.7, loops: true).Move(SlowWheel.Balloons, Channel.LocalEuler, (0, 0), (1.7, (3f, 8f, 5f)), (5, (-3f, -8f, -5f)), (6.7, 0)));
        var crumb = SlowWheel.CrumbModel.Show("Crumb with trampolines");
        crumb.LocalPosition = SlowWheel.Crumb;
        fair.Root.Add(crumb);
        var life = WheelLife.Build(fair.Land.FindBelow(SlowWheel.Plank)!);
        fair.Lives(life.Add(GreatWheel.Turn(fair.Land)));
        Lights(fair);
        return fair.Build();
    }

    /// <summary>When the hub burns the cups follow, one by one.</summary>
    private static void Lights(PlaceFrame fair)
    {
        var bulb = new Lazy<Mesh>(static () => PlaceBuilder.Prop(static mesh =>
        {
            // Glow stays set for whatever is added next, so it goes back to 0 after the ball,
            // before the lamp.
            mesh.Glow = 1.9f;
            mesh.Ball(new(0, -0.10f, 0), 0.075f, 0xFFE09A, 9);
            mesh.Glow = 0;
            mesh.Lamp(0.3f, 1.5f);
        }));
        var lights = new SceneObject[SlowWheel.Cups];
        for (var cup = 0; cup < lights.Length; cup++)
        {
            // The first cup makes the bulb mesh and the other seven share it. Every light starts
            // switched off and leaves the switching to OneByOne.
            lights[cup] = new SceneObject("Cup light", new MeshModel(bulb.Value) { CastsShadow = false }) { Active = false };
            // As a child of its cup the light rides around with the wheel.
            fair.Land.FindBelow(SlowWheel.CupOf(cup))!.Add(lights[cup]);
        }

        // The order of the array is the order of the cups on the rim, so the light travels around
        // it.
        fair.AtNight(new SceneObject("Cup lights", new OneByOne(0.9, lights)));
    }

    /// <summary>Eight dark cups hang in the fog. The wheel sighs, moves on by one, and cannot think of a reason to stop.</summary>
    private static WakingFilm Film(PlaceFrame fair)
    {
        var hub = SlowWheel.Axle;
        // The first pair of views stays close to the hub until Wide; the second shows the whole
        // place from farther away.
        View fog = new(new Vector3(-6.5f, 5.2f, -15), hub + new Vector3(0.4f, 0.4f, 0), 36), near = new(new Vector3(-5, 5.8f, -15.5f), hub + new Vector3(0.2f, 0, 0), 36);
        View wide = new(new Vector3(1.5f, 14, -35), new Vector3(0.4f, 4.4f, 0), 36), last = new(new Vector3(0.3f, 13, -31), new Vector3(0, 4.7f, 0.5f), 33);
        // The glides last 7.6 and 13 - 7.6 = 5.4, so they cover the film without a gap. Push holds
        // the wheel back by 45 degrees, one cup. After the sigh it sinks to -47.5, swings to 2 at
        // 6.0 and rests at 0 from 7.0, before the view changes. It has to end at 0, or the wheel
        // would stay shifted against its own turn.
        return new WakingFilm(fair, Length)
            .Glide(0, Wide, fog, near)
            .Glide(Wide, Length - Wide, wide, last)
            .Add(new SoundTrack().Play(Sighs, Heard.As("Steam")))
            .Move(GreatWheel.Push, Channel.LocalEuler, (0, (0f, 0f, -45f)), (Sighs, (0f, 0f, -45f)), (Moves, (0f, 0f, -47.5f)), (Moves + 2.6, (0f, 0f, 2f)), (Moves + 3.6, 0))
            // Between the cups, below them, and on the ground.
            .Cloud(new Vector3(-3.6f, 3.2f, 0.6f), 2.5f, 2.8, new Vector3(-8, 3, -2), 3)
            .Cloud(new Vector3(3.8f, 2.8f, 0.4f), 2.6f, 3.1, new Vector3(9, 2, -2), 3)
            .Cloud(new Vector3(0.4f, 1.4f, -1.4f), 2.6f, 3.6, new Vector3(2, -5, -5), 3.2)
            .Cloud(new Vector3(3.4f, 9.4f, 4.6f), 2.6f, 4.4, new Vector3(7, 5, 4), 3)
            .Cloud(new Vector3(-4, 8.6f, 4.8f), 2.6f, 4, new Vector3(-7, 5, 4), 3)
            .Cloud(new Vector3(-5.6f, 1.8f, -3.6f), 2.9f, Wide - 0.8, new Vector3(-8, -1, -3), 2.6)
            .Cloud(new Vector3(0, 1.6f, -5.4f), 2.8f, Wide - 0.5, new Vector3(0, -6, -6), 2.6)
            .Cloud(new Vector3(5.6f, 1.8f, -3.4f), 2.9f, Wide - 0.2, new Vector3(8, -1, -3), 2.6)
            .Cloud(new Vector3(3.4f, 2.2f, -7.6f), 2.7f, Wide - 0.4, new Vector3(5, -5, -5), 2.4)
            .Unfold(SlowWheel.Flags, Wide + 1.1, 1.3)
            .Grow(SlowWheel.Balloons, Wide + 1.9)
            .Light(Length - 3, fair.Model.Parts[PlaceBuilder.LampLight].Place);
    }
}
