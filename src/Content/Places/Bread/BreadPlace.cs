/*
 * Describes the Bread field to the game and puts its scene together. Facts holds the fixed data
 * and points to Build, which wraps the place in a PlaceFrame and adds the opening film, the
 * keeper, sparks at night, smoke rings and the life of the travelers. Film and SmokeRings move
 * objects by name, so the names in their clips must match those of the scene. Positions at the
 * chimney come from BreadField.OnOven, so they follow the oven when it is moved.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Wheat on one side, warm bread on the other, half an hour in between.</summary>
internal static class BreadPlace
{
    /// <summary>
    /// Model is a function, so creating Facts does not yet build the field.
    /// </summary>
    public static readonly PlaceFacts Facts = new(6, "Bread field", "Place_06_Bread", new(0, 2, 65), 20, 16, 13)
    {
        CameraReach = new(33, 0, 33, 70),
        Sounds = new(BreadSounds.Always, BreadSounds.Day, BreadSounds.Night),
        Model = static () => BreadField.Model,
        Build = Build,
    };

    /// <summary>
    /// Each ring starts 2.2 seconds after the one before, so the third is gone at 13.9. The clip
    /// lasts 17 seconds: a fourth would end at 16.1, a fifth too late.
    /// </summary>
    private const int Rings = 3;

    /// <summary>Seconds that a smoke ring lives, and moments of the film.</summary>
    private const double Rises = 9, Cough = 6.2;

    private static SceneObject Build()
    {
        var field = new PlaceFrame(Facts);
        field.Opens(Film(field));
        field.Keeper("Bit", 13);
        field.AtNight(Air.Sparks(BreadField.OnOven(GreatOven.ChimneyTop)));
        SmokeRings(field);
        field.Lives(BreadLife.Build());
        return field.Build();
    }

    /// <summary>The chimney has practised.</summary>
    private static void SmokeRings(PlaceFrame field)
    {
        var smoke = new SceneObject("Smoke rings") { LocalPosition = BreadField.OnOven(GreatOven.ChimneyTop) };
        field.AreaRoot.Add(smoke);
        // Nine puffs, 40 degrees apart on a circle of 0.5, which puts neighbours about 0.34 from
        // each other. The rings share this array, but each has a model and a density of its own.
        var puffs = Enumerable.Range(0, 9).Select(static i => new Puff(new Vector3(MathF.Cos(i * MathF.Tau / 9) * 0.5f, 0, MathF.Sin(i * MathF.Tau / 9) * 0.5f), 0.26f)).ToArray();
        for (var ring = 0; ring < Rings; ring++)
        {
            // The clip finds the ring by this name.
            var name = $"Ring {ring}";
            smoke.Add(new SceneObject(name, new CloudModel(puffs) { Density = 0 }));
            // They follow each other, then there is a pause.
            var (at, over) = (0.5 + ring * 2.2, 0.5 + ring * 2.2 + Rises);
            // Each ring waits at the chimney, rises and then stays at the top until the loop ends.
            // Its density is 0 at both ends of the clip, so the jump back down is not seen.
            field.Goes(new NodeClip(17, loops: true)
                .Move(name, Channel.LocalPosition, (0, 0), (at, 0), (over, (1.6f + ring * 0.3f, 5.5f, 0.5f)), (17, (1.6f + ring * 0.3f, 5.5f, 0.5f)))
                .Move(name, Channel.LocalScale, (0, 0.5), (at, 0.5), (over, 2), (17, 2))
                .Move(name, WakingFilm.Density, (0, 0), (at, 0), (at + 0.7, 0.85), (over - 3, 0.6), (over, 0), (17, 0)));
        }
    }

    /// <summary>The wheat stands up and shakes out the fog. In the oven something is still warm, and the chimney clears its throat.</summary>
    private static WakingFilm Film(PlaceFrame field)
    {
        View wheat = new(new Vector3(-13, 8, -18), new Vector3(-3.5f, 1.6f, 2.5f), 32), over = new(new Vector3(-8, 9, -19), new Vector3(-1, 2, 2), 32);
        View oven = new(new Vector3(0, 9, -19), new Vector3(4.4f, 4.2f, 2.6f), 30), mouth = new(new Vector3(0.6f, 6.2f, -13), new Vector3(3.8f, 2.5f, 2), 33);
        // The glides join without a gap: 0 to 5, 5 to 8.4 and 8.4 to 12.5, the end of the film.
        // Each starts from the view in which the last one ended. Cough falls into the second,
        // while the camera turns to the oven.
        var film = new WakingFilm(field, 12.5)
            .Glide(0, 5, wheat, over)
            .Glide(5, 3.4, over, oven)
            .Glide(8.4, 4.1, oven, mouth)
            .Cloud(new Vector3(-7, 2.6f, 0), 2.6f, 1.1, new Vector3(-9, 2, -2))
            .Cloud(new Vector3(-3, 2.8f, 1), 2.6f, 1.5, new Vector3(-5, 6, -1))
            .Cloud(new Vector3(0.6f, 3, 2.6f), 2.6f, 2, new Vector3(3, 7, 0))
            .Cloud(new Vector3(-6, 4, 4), 2.7f, 2.5, new Vector3(-9, 5, 3))
            .Cloud(new Vector3(-2, 4.6f, 5.5f), 2.8f, 3, new Vector3(-3, 7, 5))
            .Cloud(new Vector3(5, 3, -2), 2.7f, 4.6, new Vector3(9, 2, -3))
            .Cloud(new Vector3(6.5f, 4.5f, 2.6f), 2.9f, 5.2, new Vector3(9, 3, 2))
            .With(Air.Breath(BreadField.OnOven(GreatOven.ChimneyTop), new Vector3(0.5f, 3.6f, 0), 0.8f, 0.5f), Cough)
            .With(Air.Breath(BreadField.OnOven(GreatOven.ChimneyTop), new Vector3(0.8f, 4.4f, 0), 1, 0.9f), Cough + 1.2)
            .Light(9.6, BreadField.Model.Parts[PlaceBuilder.LampLight].Place);
        for (var part = 0; part < BreadField.WheatParts; part++)
        {
            // The parts start at 1, 1.65, 2.3 and 2.95, so the wave runs from front to back. The
            // last is still at 5.15, just after the first glide ends.
            var at = 1 + part * 0.65;
            // Up, a shake to each side, and still.
            film.Unfold(BreadField.WheatOf(part), at, 1.1)
                .Move(BreadField.WheatOf(part), Channel.LocalEuler, (0, 0), (at + 0.9, 0), (at + 1.15, (9f, 0f, 0f)), (at + 1.4, (-8f, 0f, 0f)), (at + 1.65, (6f, 0f, 0f)), (at + 1.9, (-4f, 0f, 0f)), (at + 2.2, 0));
        }

        return film;
    }
}
