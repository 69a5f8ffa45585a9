/*
 * Builds the arrival station with its house, platform, garden and the raised railway, as one model
 * made on first use. Build lays land and paths first and then calls one method for each area. The
 * railway follows RailLine and is cut into eight named parts, while engine, wagons, bell, suitcase
 * and minute hand are parts of their own, so that other code can find them by name. Sizes shared
 * with the model classes are in their units and are multiplied by ModelScale where a world
 * position is needed.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Everybody arrives here: a red roof with a clock, a platform over the edge, and a line on stilts across the sky.</summary>
public static class LittleStation
{
    public const string Engine = "Engine", Clock = "Minute hand", Bell = "Bell";

    public const int RailParts = 8;

    /// <summary>World units from the end of the line at the camp to the engine when the train stands at the platform, and from one carriage to the next.</summary>
    public const float Stop = 18.4f, Gap = 3.05f;

    public static readonly string[] Train = [Engine, "First wagon", "Second wagon"];

    /// <summary>Top of the platform, its middle and its size.</summary>
    public static readonly Vector3 Platform = new(2.3f, Railway.PlatformHeight * PlaceBuilder.ModelScale, -5.75f);

    public static readonly Vector2 PlatformSize = new(13.8f, 3.2f);

    /// <summary>One suitcase that a guest has put down and never picked up again.</summary>
    public const string GuestCase = "Suitcase";

    private static readonly Hue Wall = 0xFBE9CF, Roof = 0xE07F6C;

    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    /// <summary>
    /// Numbers start at 1, although the loop in Line counts from 0.
    /// </summary>
    public static string Rails(int part) => $"Rails {part}";

    private static PlaceModel Build()
    {
        var land = new Land(Outlines.Oval(24, 14, seed: 5, wave: 0.7f), 5, new LandColors(0x92CC8E, 0xAEDB98, 0x78BA84, 0xD9A77C, 0xB59AA6));
        var place = new PlaceBuilder(land, 5);
        place.Path(2.1f, new(-4.1f, -1.6f), new(-3.9f, -3.0f), new(-3.4f, -4.6f));
        place.Path(1.2f, new(-3.8f, -2.9f), new(0.5f, -2.6f), new(4.4f, -1.4f), new(7.6f, 0.6f));
        place.Path(1.1f, new(-7.6f, -1.6f), new(-9.2f, 0.2f), new(-10.2f, 2f));
        House(place);
        Waiting(place);
        Garden(place);
        Line(place);
        Greenery(place);
        return place.Build();
    }

    private static void House(PlaceBuilder place)
    {
        const float x = -4.1f, z = 0.5f;
        // The house is turned by 180 degrees, so its front looks towards negative z. This is why
        // the clock's distance is subtracted from z further down.
        using (place.Put(x, z, 180, room: 3.2f, blocks: false))
        {
            StationHouse.Build(place.Mesh, Wall, Roof);
            using var hours = place.Mesh.At(0, StationHouse.ClockHeight, StationHouse.ClockAhead - 0.005f);
            StationHouse.Hours(place.Mesh);
        }

        // Stands in for the blocking switched off above: three circles at x -6.2, -4.1 and -2.
        // With a radius of 1.55 they overlap and leave no gap to slip through.
        for (var side = -1; side <= 1; side++)
        {
            place.Close(x + side * 2.1f, z, 1.55f);
        }

        var ahead = z - StationHouse.ClockAhead * PlaceBuilder.ModelScale;
        place.Light(x, ahead + 0.03f, StationHouse.ClockHeight * PlaceBuilder.ModelScale, 8, StationHouse.ClockFace, 180);
        // The hand hangs 0.03 before the clock face, so that the two do not flicker through each
        // other. It is a part of its own because the hours stay still while it can turn.
        place.Part(Clock, x, ahead - 0.03f, StationHouse.MinuteHand, 180, room: 0, lift: StationHouse.ClockHeight * PlaceBuilder.ModelScale, shades: false);
        place.Put(-1.7f, -2.9f, mesh => Furniture.Stool(mesh, 0x5F7FB0), 0, room: 0.6f);
        // Sits on the stool placed just above, at the same x and z; move both together.
        place.Keeper("Ding", -1.7f, -2.9f, 208, Keepers.Tortoise, Keepers.TortoiseHead, new(0, 0.17f, 0.24f), 1.35f, lift: 0.5f);
    }

    private static void Waiting(PlaceBuilder place)
    {
        // PlatformSize is in world units and the platform is drawn in model units, hence the
        // division. The floor below uses the world size directly.
        place.Put(Platform.X, Platform.Z, mesh => Railway.Platform(mesh, PlatformSize.X / PlaceBuilder.ModelScale, PlatformSize.Y / PlaceBuilder.ModelScale), 180, room: 0, blocks: false);
        // Nobody steps over the yellow line, nor through what stands on the boards.
        place.Floor(static (x, z) =>
        {
            var (right, ahead) = (x - Platform.X, z - Platform.Z);
            // With the platform's middle and size this leaves x from -4.2 to 8.8 and z from -6.85
            // to -4.15. The wider strip cut off at the low end of z is the side of the yellow
            // line.
            var isBoard = MathF.Abs(right) < PlatformSize.X / 2 - 0.4f && ahead > -PlatformSize.Y / 2 + 0.5f && ahead < PlatformSize.Y / 2;
            // The two exceptions go around the luggage cart at 0.9 and the bench at 8.1. When
            // either is moved, its rectangle must move too. Where there is no board to stand on,
            // the answer is null and not 0, which would be a height.
            return isBoard && !(x is > -0.5f and < 2.3f && z > -5.5f) && !(x is > 7f && z > -5.2f) ? Platform.Y : null;
        });
        place.Put(0.9f, -4.75f, Railway.LuggageCart, 176, 0.95f, room: 0.9f, lift: Platform.Y);
        place.Put(8.1f, -4.7f, mesh => Furniture.Bench(mesh, 0x9FCFB0), 180, 0.95f, room: 0.9f, lift: Platform.Y);
        foreach (var x in (ReadOnlySpan<float>)[-3.6f, 3.2f])
        {
            place.Put(x, -4.45f, Lights.LampPost, x < 0 ? 0 : 180, 0.92f, room: 0.5f, lift: Platform.Y);
        }

        place.Put(4.9f, -3.3f, mesh => Railway.Timetable(mesh, Roof), 184, room: 0.7f);
        place.Put(-7.3f, -3.2f, Railway.BellPost, 180, room: 0.6f);
        place.Part(GuestCase, 4.6f, -6.2f, static mesh => Railway.Suitcase(mesh, 0x8FC7A5), 24, room: 0, lift: Platform.Y, shades: false);
        // The post is turned by 180 degrees, so what is beside it in the model lies towards
        // smaller x here.
        place.Part(Bell, -7.3f - Railway.BellAside * PlaceBuilder.ModelScale, -3.2f, Railway.Bell, room: 0, lift: Railway.BellHeight * PlaceBuilder.ModelScale, shades: false);
    }

    private static void Garden(PlaceBuilder place)
    {
        place.Put(1.7f, 0.9f, Railway.HatShelf, 186, room: 1.1f);
        place.Put(9.4f, -2.3f, mesh => Railway.WaterTower(mesh, Roof), 150, 0.95f, room: 1.4f);
        place.Put(5.6f, 2.4f, mesh => Furniture.Bench(mesh, 0xF5CB74), 190, room: 1.1f);
        place.Put(3.6f, -1.5f, mesh => Models.Garden.FlowerBed(mesh, 0xFFDD80, 0xFFF3DC, 0xF3A08F), 176, 0.75f, room: 1.3f);
    }

    private static void Line(PlaceBuilder place)
    {
        var points = RailLine.Points;
        // The number of steps between points must divide evenly by RailParts. The division drops a
        // remainder, and the last steps of the line would then have no track.
        var each = (points.Length - 1) / RailParts;
        for (var part = 0; part < RailParts; part++)
        {
            var first = part * each;
            var foot = points[first];
            // The mesh is drawn relative to the first point of its piece, and the part is put at
            // that point. Lift counts from the ground, so the ground's height is taken off again
            // to bring the rails to the line's own height.
            place.Part(Rails(part + 1), foot.X, foot.Z, mesh =>
            {
                // Takes one point more than there are steps, the first of the next piece, so that
                // the track joins without a gap. The loop below leaves that point out, and its
                // trestle is built only once.
                var line = Array.ConvertAll(points[first..(first + each + 1)], point => PlaceBuilder.Model(point - foot));
                Buildings.Track(mesh, line);
                for (var i = 0; i < each; i++)
                {
                    // Asks with the number along the whole line, not within the piece, so the
                    // spacing runs on over the joints: 3, 7, 12, 16, 20 and so on.
                    if (!HasTrestle(first + i))
                    {
                        continue;
                    }

                    // Turns the point's number into a distance along the line, which takes the
                    // points to be evenly spaced.
                    Buildings.Trestle(mesh, line[i], RailLine.Heading((first + i) * RailLine.Length / (points.Length - 1)), 8.4f);
                }

                ScooterRails(mesh, foot, first, first + each);
                if (part == 0)
                {
                    using var _ = mesh.At(line[0], RailLine.Heading(1.5f) + 180);
                    Railway.Buffer(mesh);
                }
            }, room: 0, lift: foot.Y - place.Land.At(foot.X, foot.Z).Y, shades: false);
        }

        for (var carriage = 0; carriage < Train.Length; carriage++)
        {
            // The engine stands at 18.4, the wagons at 21.45 and 24.5. Each asks the line for its
            // own place and heading, so the train bends with the curve.
            var way = Stop + carriage * Gap;
            var at = RailLine.At(way);
            Action<MeshBuilder> build = carriage switch
            {
                0 => static mesh => Buildings.Engine(mesh, 0xE9786B, 0x5F7FB0),
                1 => static mesh => Buildings.Wagon(mesh, 0xF5CB74, 0x5F7FB0),
                _ => static mesh => Buildings.Wagon(mesh, 0x8FC7A5, 0x5F7FB0),
            };
            place.Part(Train[carriage], at.X, at.Z, build, RailLine.Heading(way), room: 0, lift: at.Y - place.Land.At(at.X, at.Z).Y, shades: false);
        }
    }

    /// <summary>Even, but for the first two: at home these stand whole in the picture, and none is cut in half by its edge.</summary>
    private static bool HasTrestle(int step) => step is 3 or 7 || (step >= 12 && step % 4 == 0);

    /// <summary>Long sleepers carry two more rails, each for one scooter.</summary>
    private static void ScooterRails(MeshBuilder mesh, Vector3 foot, int from, int to)
    {
        var step = RailLine.Length / (RailLine.Points.Length - 1);
        // The scooter rails end at AsideLength, so pieces that begin beyond it get none.
        for (var i = from; i < to && i * step < RailLine.AsideLength; i++)
        {
            // The last bar is cut off at AsideLength and does not run on to the next point.
            var (way, next) = (i * step, Math.Min((i + 1) * step, RailLine.AsideLength));
            foreach (var aside in RailLine.Aside)
            {
                mesh.Bar(Point(way, aside, 0.21f), Point(next, aside, 0.21f), 0.02f, 0xA99BB4, 4);
            }

            // Every second point gets a sleeper. It starts 0.5 beside the middle and ends 0.3
            // beyond the outermost scooter rail, so a rail added to the end of Aside is carried
            // too, if it lies further out.
            if (i % 2 == 0)
            {
                mesh.Bar(Point(way, 0.5f, 0.06f), Point(way, RailLine.Aside[^1] + 0.3f, 0.1f), 0.04f, Timber.Wood, 4);
            }
        }

        // Uses the same foot as the track, so that the extra rails stay in line with it in each
        // piece.
        Vector3 Point(float way, float aside, float above) => PlaceBuilder.Model(RailLine.Beside(way, aside, above) - foot);
    }

    private static void Greenery(PlaceBuilder place)
    {
        // Trees and hedge share these leaves, so a new colour here changes both.
        Hue[] leaves = [0xA9D884, 0x9FD27F, 0x8CCB8C];
        place.Trees(leaves, [0x6DB592], 0.5f,
            (Tree.Leafy, 8, 0.90f, 0.95f), (Tree.Blossom, 24, 0.86f, 1.05f), (Tree.Leafy, 42, 0.84f, 1.0f), (Tree.Pine, 62, 0.80f, 0.95f),
            (Tree.Leafy, 80, 0.84f, 1.05f), (Tree.Pine, 102, 0.86f, 1.0f), (Tree.Leafy, 122, 0.82f, 1.1f), (Tree.Blossom, 140, 0.84f, 1.0f),
            (Tree.Leafy, 172, 0.93f, 0.9f));
        place.Hedge(12, leaves, 0xF2788A);
        place.Meadow(90, 0xFFFFFF, 0xFFE08A);
    }
}
