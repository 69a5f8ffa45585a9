/*
 * Shapes a round hill with a path that climbs one and a quarter turns, and furnishes it. Profile
 * describes the hill along one direction as ten points from the edge to the middle; Height and
 * IsSteep answer questions about the ground with it, Hill draws the surface from it, and the stone
 * fox and the greenery use it to sit on the slope. Build runs once, when Model is first read, and
 * sets up the land before anything is placed on it. Cables, benches and path points are public
 * because the travelers' spots are laid out from them.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>A steep blue hill. One path winds up to its flat top, where the dome stands.</summary>
public static class StarHill
{
    /// <summary>
    /// The clips and the film of this place move these parts by name, so the parts and the clips
    /// must go on using the same constants.
    /// </summary>
    public const string Dome = "Dome", Shutter = "Shutter", Vane = "Vane";

    /// <summary>Height of the flat top, and how far it reaches.</summary>
    public const float Top = 5, Rim = 3.0f;

    /// <summary>Turns of the path from its foot at the right, towards the player first.</summary>
    public const float Turns = 1.25f;

    public static readonly Vector3 House = new(0, Top, 1.0f);

    /// <summary>To the wheel and back: both ends are ground to stand on.</summary>
    public static readonly (Vector3 Here, Vector3 There)[] Cables = [(new(5.95f, 0, -0.75f), new(26.2f, -3, -0.75f)), (new(5.75f, 0, 0.95f), new(26.2f, -3, 0.95f))];

    /// <summary>
    /// Half is half the width of the path, Outmost the limit for its outer edge where it widens.
    /// DomeTurn serves dome and shutter together, so that the leaf stays over its slit.
    /// </summary>
    private const float Edge = 7, Half = 0.52f, Outmost = 6.28f, DomeTurn = 196;

    private static readonly Hue Slate = 0x7A93C4, Sand = 0xF3DFBC;
    private static readonly Func<float, float> Outline = Outlines.Oval(Edge * 2, Edge * 2, seed: 9, wave: 0.16f);
    /// <summary>
    /// Must stay lazy: static fields are filled from top to bottom, and Benches, which Build needs,
    /// comes further down. Building right here would find it still null.
    /// </summary>
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    /// <summary>A point of the path.</summary>
    /// <param name="turns">0 foot, <see cref="Turns"/> top.</param>
    /// <param name="aside">From its middle outwards.</param>
    public static Vector2 OnPath(float turns, float aside = 0)
    {
        // The minus sign sends the path from the right towards negative z first. A quarter turn
        // gives sin -1 and cos 0, so the point is (0, -5.335).
        var (sin, cos) = MathF.SinCos(-turns * MathF.Tau);
        return new Vector2(cos, sin) * (Away(turns) + aside);
    }

    /// <summary>
    /// The path draws in by 1.70 with each full turn. Its own width takes 1.04 of that, which
    /// leaves 0.66 for the slope between two rounds. At the top its middle is 3.635 out and its
    /// inner edge 3.115, just outside Rim.
    /// </summary>
    private static float Away(float turns) => 5.76f - 1.70f * turns;

    /// <summary>
    /// Level for the first 0.04 turns, then an even climb that reaches Top at 1.22, a little before
    /// the path ends. Halfway, at 0.63, it is 0.59 / 1.18 of the way, so 2.5 high.
    /// </summary>
    private static float Rise(float turns) => Top * Math.Clamp((turns - 0.04f) / (Turns - 0.07f), 0, 1);

    /// <summary>Outer edge of the path. In two places there is room for company.</summary>
    private static float Outer(float turns) => MathF.Min(Outmost, Away(turns) + Half + 0.45f * Near(turns, 0.17f) + 0.6f * Near(turns, 0.43f));

    /// <summary>
    /// The limits are given in falling order, so the result is 1 within 0.03 turns of the spot and
    /// 0 from 0.075 on. At 0.17 the widened edge would come to 6.44 and is held at Outmost; at 0.43
    /// it comes to 6.15 and fits.
    /// </summary>
    private static float Near(float turns, float at) => Land.SmoothStep(0.075f, 0.03f, MathF.Abs(turns - at));

    /// <summary>The hill from its edge to its middle, along one direction: how far out, how high, and whether what follows is path.</summary>
    private static (float Away, float Height, bool IsPath)[] Profile(float degrees)
    {
        // Degrees count from the right towards positive z, turns the other way round. The
        // remainder keeps its sign in C#, so 1 is added before the second one: 90 degrees gives
        // -0.25 and then 0.75, and the result stays between 0 and 1.
        var turns = (-degrees / 360 % 1 + 1) % 1;
        var edge = Outline(degrees);
        var (outer, inner, height) = (Outer(turns), Away(turns) - Half, Rise(turns));
        // The foot of the hill steps back where the path begins.
        var foot = turns > 0.8f ? float.Lerp(edge * 0.97f, Away(0) - Half, Land.SmoothStep(0.84f, 1, turns)) : MathF.Min(edge * 0.97f, outer + 0.01f + (edge * 0.97f - outer) * Land.SmoothStep(0.04f, 0.3f, turns));
        // The points must run from outside to inside, because Height searches them in that order;
        // the foot may therefore not slip inside the path's outer edge.
        foot = MathF.Max(foot, outer);
        var next = turns + 1;
        // Only directions up to 0.25 turns meet the path a second time on its way up. Beyond that
        // the slope runs straight to the rim, and over 0.06 turns the end of the path narrows into
        // it, so that it does not break off in a step.
        var (nextOuter, nextInner, nextHeight) = next <= Turns
            ? (Away(next) + Half, MathF.Max(Away(next) - Half, Rim), Rise(next))
            : (float.Lerp(Away(Turns) + Half, Rim, Land.SmoothStep(Turns, Turns + 0.06f, next)), Rim, Top);
        // Rock is never quite even; only where both ends of the hill meet it must fit.
        var rough = Land.SmoothStep(0, 0.05f, turns) * Math.Clamp((inner - nextOuter) * 1.4f, 0, 1);
        // Pushes the middle of the slope in or out by less than 0.24. At 360 degrees rough is 0
        // and at 0 degrees the first sine is, so the ledge vanishes on both sides of the seam.
        var ledge = 0.24f * MathF.Sin(degrees * 0.21f) * MathF.Sin(degrees * 0.9f + 1) * rough;
        // Others use these points by their index: 3 and 4 are the edges of the path, 5 the middle
        // of the slope, 6 and 7 the second round, 8 the rim and 9 the centre. Adding or moving one
        // means changing Paint, OnSlope and Greenery too.
        return
        [
            (edge, -0.2f, false), (edge * 0.97f, 0, false), (foot, 0, false), (outer, height, true), (inner, height, false),
            (float.Lerp(inner, nextOuter, 0.5f) + ledge, float.Lerp(height, nextHeight, 0.5f - 0.05f * rough), false), (nextOuter, nextHeight, true), (nextInner, nextHeight, false), (Rim, Top, true), (0, Top, true),
        ];
    }

    /// <summary>
    /// Finds the direction of the point, then the two profile points around its distance, and
    /// blends their heights. Outside the edge the share is clamped and the result raised to 0, so
    /// the border at -0.2 never shows in the answer.
    /// </summary>
    private static float Height(float x, float z)
    {
        var (away, hill) = (new Vector2(x, z).Length(), Profile(MathF.Atan2(z, x) * 180 / MathF.PI));
        for (var i = 1; i < hill.Length; i++)
        {
            if (away >= hill[i].Away)
            {
                // Two points can lie at the same distance. Then there is nothing to blend, and the
                // inner height is taken instead of dividing by almost zero.
                var wide = hill[i - 1].Away - hill[i].Away;
                return MathF.Max(0, wide < 1e-4f ? hill[i].Height : float.Lerp(hill[i].Height, hill[i - 1].Height, Math.Clamp((away - hill[i].Away) / wide, 0, 1)));
            }
        }

        return Top;
    }

    /// <summary>
    /// Tests only outwards and inwards, not around the hill. The path is level across its width and
    /// climbs along it, so it stays open while the slopes beside it close. More than 0.07 over a
    /// step of 0.1 counts as steep, about 35 degrees.
    /// </summary>
    private static bool IsSteep(float x, float z)
    {
        const float step = 0.1f;
        var (away, here) = (new Vector2(x, z).Length(), Height(x, z));
        var out1 = new Vector2(x, z) * (1 + step / MathF.Max(away, 0.1f));
        // Within one step of the centre the factor is held at 0, so the probe stops in the middle
        // and does not come out on the other side.
        var in1 = new Vector2(x, z) * (1 - step / MathF.Max(away, step));
        return MathF.Abs(Height(out1.X, out1.Y) - here) > 0.07f || MathF.Abs(Height(in1.X, in1.Y) - here) > 0.07f;
    }

    /// <summary>
    /// The land gets Height for questions about the ground and Hill for drawing it. Both go back to
    /// Profile, so the shape should be changed there and not in one of them.
    /// </summary>
    private static PlaceModel Build()
    {
        var land = new Land(Outline, 9, new LandColors(0x8FA8D6, 0xA9BDE3, 0x6F88BE, 0x9C93B8, 0x7F86A8)) { Relief = Height, Crown = Hill, HasVines = false };
        var place = new PlaceBuilder(land, 9);
        place.Close(IsSteep);
        Lookout(place);
        AlongThePath(place);
        StoneFox(place.Mesh);
        Greenery(place);
        using (place.Wide())
        {
            foreach (var (here, there) in Cables)
            {
                Ways.Cable(place.Mesh, PlaceBuilder.Model(here), PlaceBuilder.Model(there), 0xFFD25E);
            }
        }

        return place.Build();
    }

    /// <summary>Slate in flat faces, and a path with sharp edges.</summary>
    private static void Hill(MeshBuilder mesh)
    {
        const int columns = 64;
        // Except for the outermost, each profile point adds two rows in the same place: one in the
        // colour of the band outside it, one in that of the band inside. Ten points make 19 rows,
        // and colours change at a sharp edge.
        var rows = new List<(Vector3[] Points, Func<int, Hue> Hue)>();
        // It begins and ends where the path does, because there is a step.
        var profiles = Enumerable.Range(0, columns + 1).Select(static column => (Degrees: 0.01f + column * 359.98f / columns, Hill: Profile(0.01f + column * 359.98f / columns))).ToArray();
        for (var i = 0; i < profiles[0].Hill.Length; i++)
        {
            var row = i;
            var points = Array.ConvertAll(profiles, profile => Point(profile.Degrees, profile.Hill[row]));
            if (i > 0)
            {
                rows.Add((points, Paint(i - 1)));
            }

            rows.Add((points, Paint(i)));
        }

        var grid = new Vector3[rows.Count, columns + 1];
        for (var row = 0; row < rows.Count; row++)
        {
            for (var column = 0; column <= columns; column++)
            {
                grid[row, column] = rows[row].Points[column];
            }
        }

        mesh.Jitter = 0.03f;
        // Left open on purpose. First and last column are only 0.02 degrees apart, but at the
        // first the path is about 4.07 high after nearly a whole round, and at the last it is just
        // beginning at 0.
        mesh.Grid(grid, (row, column) => rows[row].Hue(column), closed: false, smooth: false);
        // Jitter stays set on the builder, so it is put back for whatever is drawn next.
        mesh.Jitter = 0;

        static Vector3 Point(float degrees, (float Away, float Height, bool IsPath) at)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return new Vector3(cos * at.Away, at.Height, sin * at.Away);
        }

        // What lies between this line of the profile and the next one.
        static Func<int, Hue> Paint(int line) => line switch
        {
            3 or 6 => static column => column % 3 == 0 ? Sand.Darker(0.04f) : Sand,
            8 or 9 => static column => column % 4 < 2 ? 0xC6D3EE : 0xBACAE9,
            0 or 1 => static column => column % 2 == 0 ? 0x8CB7B4 : 0x97C0B8,
            2 => static column => (column * 7 % 5) switch { 0 => Slate.Lighter(0.16f), 1 => Slate.Lighter(0.06f), 2 => Slate.Darker(0.05f), _ => Slate },
            5 => static column => (column * 5 % 4) switch { 0 => Slate.Lighter(0.10f), 1 => Slate, _ => Slate.Darker(0.04f) },
            _ => static column => (column * 3 % 4) switch { 0 => Slate.Darker(0.12f), 1 => Slate.Darker(0.04f), _ => Slate.Darker(0.08f) },
        };
    }

    /// <summary>
    /// Telescope, blackboard and the keeper's stool are met again as plain coordinates in StarLife
    /// or a few lines on; whoever moves one must move its partner.
    /// </summary>
    private static void Lookout(PlaceBuilder place)
    {
        place.Put(House.X, House.Z, Observatory.House, 186, room: 2);
        var wall = Observatory.Wall * PlaceBuilder.ModelScale;
        // Dome and shutter are parts of their own because the clips turn them. They share
        // position, turn and lift, so that equal turns keep them together.
        place.Part(Dome, House.X, House.Z, Observatory.OpenDome, DomeTurn, room: 0, lift: wall, shades: false);
        place.Part(Shutter, House.X, House.Z, Observatory.Shutter, DomeTurn, room: 0, lift: wall, shades: false);
        place.Light(House.X, House.Z, wall + 0.75f, 10, Observatory.SlitLight);
        place.Put(2.15f, -0.5f, mesh => Play.Telescope(mesh, 0x7A93C4), 98, 0.82f, room: 0.6f);
        place.Put(-2.1f, -0.95f, Observatory.Blackboard, 152, 0.95f, room: 0.6f);
        place.Put(-2.45f, 1.1f, static mesh => mesh.Turned(7, false, 0, new(0.035f, 0, Timber.WoodDark), new(0.025f, 1.5f, Timber.WoodDark), new(0, 1.52f, Timber.WoodLight)), room: 0.3f);
        place.Part(Vane, -2.45f, 1.1f, Observatory.Vane, 0, 1.25f, room: 0, lift: 3.02f, shades: false);
        place.Put(-0.3f, -2.6f, mesh => Furniture.Stool(mesh, 0xF3A45F), room: 0.4f);
        place.Keeper("Glint", -0.3f, -2.6f, 196, Keepers.GlowWorm, Keepers.GlowWormHead, new(0, 0.235f, 0.13f), 1.5f, lift: 0.52f);
        // A ladder to the lamp that nobody can reach.
        using var _ = place.Put(1.72f, 1.4f, 280, room: 0.3f);
        foreach (var side in (ReadOnlySpan<float>)[-0.13f, 0.13f])
        {
            place.Mesh.Bar(new(side, 0, -0.22f), new(side, 0.98f, 0.06f), 0.022f, Timber.WoodLight, 5);
        }

        // The sides lean 0.28 over a height of 0.98, which makes about 0.046 for each 0.16. Rungs
        // with these steps lie exactly between them; the fifth is 0.8 high.
        for (var step = 1; step < 6; step++)
        {
            place.Mesh.Bar(new(-0.13f, step * 0.16f, -0.22f + step * 0.046f), new(0.13f, step * 0.16f, -0.22f + step * 0.046f), 0.016f, Timber.Wood, 4);
        }
    }

    private static void AlongThePath(PlaceBuilder place)
    {
        for (var turns = 0.06f; turns < Turns; turns += 0.088f)
        {
            // The distance is taken from the real outer edge, so the lamps follow the path out
            // where it widens and stand 0.06 inside its edge.
            var at = OnPath(turns, Outer(turns) - Away(turns) - 0.06f);
            place.Put(at.X, at.Y, Observatory.StepLamp, room: 0, blocks: false);
        }

        // Somebody has left the best place free.
        var rug = OnPath(0.17f, 0.12f);
        // Place and turn of the blanket are repeated by the lying spot in StarLife.
        place.Put(rug.X, rug.Y, mesh => Observatory.Blanket(mesh, 0xF3A45F), RugTurn, 0.95f, room: 0, blocks: false);
        var flask = OnPath(0.125f, 0.42f);
        place.Put(flask.X, flask.Y, Observatory.TeaFlask, 200, 1.2f, room: 0, blocks: false);
        foreach (var (bench, turn) in Benches)
        {
            place.Put(bench.X, bench.Y, mesh => Furniture.Bench(mesh, Slate.Lighter(0.2f)), turn, 0.86f, room: 0, blocks: false);
        }

        using var _ = place.Wide();
        // There the path is only 0.52 wide to each side, so with 0.9 and 1.0 both poles stand
        // outside it on the slope.
        var (from, to) = (OnPath(0.60f, 0.9f), OnPath(0.53f, 1.0f));
        Vector3 left = place.Land.At(from.X, from.Y), right = place.Land.At(to.X, to.Y);
        foreach (var end in (ReadOnlySpan<Vector3>)[left, right])
        {
            place.Mesh.Bar(PlaceBuilder.Model(end), PlaceBuilder.Model(end + new Vector3(0, 2.6f, 0)), 0.024f, Timber.WoodDark, 6);
        }

        // Hung 0.1 below the tops of the poles, which are 2.6 high. Both heights count from the
        // ground at each pole, so the line slants as the hill does.
        Observatory.ChartLine(place.Mesh, PlaceBuilder.Model(left + new Vector3(0, 2.5f, 0)), PlaceBuilder.Model(right + new Vector3(0, 2.5f, 0)));
    }

    /// <summary>Head up the hill.</summary>
    public const float RugTurn = 61;

    /// <summary>One where the path is wide, one at the top.</summary>
    public static readonly (Vector2 Place, float Turn)[] Benches = [(OnPath(0.43f, -0.1f), 245), (new(0.9f, -1.85f), 172)];

    /// <summary>Somebody has laid a constellation of white stones into the slope. They keep the light for the night.</summary>
    private static void StoneFox(MeshBuilder mesh)
    {
        const float size = 0.66f;
        var (stars, lines) = Constellations.Of("Fox Looking Back");
        mesh.Glow = 1;
        foreach (var star in stars)
        {
            // Stars are scaled before they are laid on the slope. The frame faces outwards at 90 -
            // degrees and is closed at the end of each round, so that the next star does not start
            // from this one.
            var (place, degrees) = OnSlope(star * size);
            using var _ = mesh.At(place, 90 - degrees, pitch: 62);
            mesh.Turned(5, false, 0, new(0.17f, -0.03f, 0xFFE9A8), new(0.15f, 0.06f, 0xFFF6D8), new(0, 0.09f, 0xFFFBEA));
        }

        mesh.Glow = 0.6f;
        foreach (var (from, to) in lines)
        {
            // Little stones, as one lays them: a line would sink into the rock.
            var steps = (int)(Vector2.Distance(stars[from], stars[to]) * size / 0.26f);
            // Leaves out both ends, where the bigger stones already lie. The line from star 7 to 8
            // comes to 5 steps and so 4 stones; the short one from 3 to 4 comes to 1 step and gets
            // none.
            for (var step = 1; step < steps; step++)
            {
                var (place, degrees) = OnSlope(Vector2.Lerp(stars[from], stars[to], step / (float)steps) * size);
                using var _ = mesh.At(place, 90 - degrees, pitch: 62);
                mesh.Turned(4, false, 0, new(0.055f, -0.02f, 0xC6D3EE), new(0.04f, 0.03f, 0xE6EDFC), new(0, 0.035f, 0xE6EDFC));
            }
        }

        mesh.Glow = 0;

        // The face of the hill between the path and its second round, as the player sees it.
        static (Vector3 Place, float Degrees) OnSlope(Vector2 at)
        {
            const float middle = 2.85f, wide = 4.6f;
            // Sideways distance becomes an angle as if it were measured along a circle of radius
            // 4.6. The fox's first star, 1.25 to the right, lands about 15.6 degrees on, near 284.
            var degrees = 268 + at.X / wide * 180 / MathF.PI;
            var (hill, height) = (Profile(degrees), middle + at.Y);
            // The slope has two faces that meet at point 5, and the wanted height decides which
            // one carries the stone.
            var part = height < hill[5].Height ? 4 : 5;
            // Clamped, so a star too high or too low stops at the end of its face and does not
            // hang in the air. The 0.01 avoids a division by zero where a face has no height.
            var share = Math.Clamp((height - hill[part].Height) / MathF.Max(0.01f, hill[part + 1].Height - hill[part].Height), 0, 1);
            var away = float.Lerp(hill[part].Away, hill[part + 1].Away, share);
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return (new Vector3(cos * away, float.Lerp(hill[part].Height, hill[part + 1].Height, share), sin * away), degrees);
        }
    }

    private static void Greenery(PlaceBuilder place)
    {
        // Tufts in the cracks, and flowers that nobody can reach.
        for (var i = 0; i < 26; i++)
        {
            var degrees = 178 + i * 7.3f;
            // Keeps the stone fox free, which reaches from about 238 to 291 degrees. Ten of the 26
            // plants fall away here.
            if (MathF.Abs(degrees - 268) < 38)
            {
                continue;
            }

            var hill = Profile(degrees);
            // Spreads the plants between 0.18 and 0.88 of the slope without chance, so each build
            // gives the same hill. Plant 1 gets 0.55 and stands just above the middle, plant 2
            // gets 0.22 and stands low.
            var share = 0.18f + i * 0.37f % 0.7f;
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            var (below, above) = share < 0.5f ? (hill[4], hill[5]) : (hill[5], hill[6]);
            var part = share < 0.5f ? share * 2 : share * 2 - 1;
            // A little outwards here and a little down below, so that the roots sit in the rock
            // and the leaves come out of it.
            var away = float.Lerp(below.Away, above.Away, part) + 0.03f;
            using var _ = place.Mesh.At(new Vector3(cos * away, float.Lerp(below.Height, above.Height, part) - 0.03f, sin * away), 90 - degrees, PlaceBuilder.ModelScale * 0.8f, pitch: 38);
            if (i % 3 == 0)
            {
                Plants.Flower(place.Mesh, i % 2 == 0 ? 0xFFF3DC : 0xFFE08A);
            }
            else
            {
                Plants.GrassTuft(place.Mesh, 0x8CC0B0);
            }
        }

        place.Trees([0x8FC4B4], [0x62A98E, 0x559B84], 0.4f,
            (Tree.Pine, 48, 0.86f, 1.1f), (Tree.Pine, 63, 0.88f, 0.9f), (Tree.Pine, 75, 0.9f, 0.95f), (Tree.Pine, 137, 0.9f, 1.0f), (Tree.Pine, 149, 0.89f, 1.1f), (Tree.Pine, 163, 0.92f, 0.9f),
            (Tree.Pine, 190, 0.93f, 0.75f), (Tree.Pine, 232, 0.95f, 0.6f), (Tree.Pine, 318, 0.955f, 0.55f));
    }
}
