/*
 * Builds the models of a fairground from tubes, bars, blocks, turned profiles and grids, written
 * into the MeshBuilder that the caller passes in. The great wheel comes in separate pieces with
 * origins of their own, and Hub and Radius are the measures that fit them together. Nothing is
 * stored here between calls: the methods share fixed paints and the builder's current frame, Glow
 * and Sway. A frame opened with At ends with its using scope, whereas Glow and Sway stay until set
 * again, so each method that raises them puts them back to 0 before it returns.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>A playground for everybody who is too old for one.</summary>
public static class Fair
{
    /// <summary>Of the great wheel, in traveler heights: its axle above the ground, and where its cups hang.</summary>
    public const float Hub = 3.12f, Radius = 2.28f;

    /// <summary>From where a cup hangs down to its seat.</summary>
    public const float SeatBelow = 0.5f;

    /// <summary>
    /// Keep at least four entries: prizes and flags pick theirs with a fixed % 4, and only the
    /// balloons ask for the length.
    /// </summary>
    public static readonly Hue[] Paints = [0xF08E78, 0xFFD25E, 0x7FB9C9, 0x8FC7A5];

    private static readonly Hue Lilac = 0xC9B7F0, Violet = 0xA48BE0, Gold = 0xFFD25E;

    /// <summary>Two pairs of legs. They stand; all else turns.</summary>
    public static void WheelStand(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            foreach (var lean in (ReadOnlySpan<int>)[-1, 1])
            {
                Vector3 foot = new(lean * 1.62f, 0, side * 0.74f), top = new(0, Hub, side * 0.46f);
                // The factor 3.99 instead of 4 keeps the very end, t = 1, in the last of four
                // bands; with 4 it would open a fifth. The leg thins from 0.105 at the foot to
                // 0.07 at the axle.
                mesh.Tube(8, [foot, Vector3.Lerp(foot, top, 0.25f), Vector3.Lerp(foot, top, 0.5f), Vector3.Lerp(foot, top, 0.75f), top], static t => 0.105f - 0.035f * t, static t => (int)(t * 3.99f) % 2 == 0 ? Cream : Lilac, smooth: false);
                using var _ = mesh.At(foot);
                mesh.Turned(8, false, 0, new(0.22f, 0, WoodDark), new(0.20f, 0.08f, Wood), new(0, 0.09f, WoodLight));
            }

            // The ends are worked out from the legs: at height 1.2 a leg has done 1.2 / 3.12 =
            // 0.385 of its way, which leaves x = 1.62 * 0.615 = 1.0 and z = 0.74 - 0.28 * 0.385 =
            // 0.63. Change foot, top or Hub, and this bar has to follow.
            mesh.Bar(new(-0.98f, 1.2f, side * 0.63f), new(0.98f, 1.2f, side * 0.63f), 0.045f, Cream, 6);
        }

        mesh.Bar(new(0, Hub, -0.6f), new(0, Hub, 0.6f), 0.07f, Iron, 8);
    }

    /// <summary>Rims and spokes around the axle, which is the frame's origin. Cups hang at every eighth, the first one to the right.</summary>
    public static void WheelRim(MeshBuilder mesh)
    {
        // A multiple of 24 suits both the three colours, which then repeat without a break, and
        // the eight spokes, which meet the rim at every third point instead of in the middle of a
        // segment.
        const int steps = 24;
        foreach (var side in (ReadOnlySpan<float>)[-0.36f, 0.36f])
        {
            foreach (var (radius, thick) in ((float, float)[])[(Radius, 0.068f), (Radius * 0.60f, 0.034f)])
            {
                // One point more than there are steps: the last repeats the first and closes the
                // ring.
                var ring = new Vector3[steps + 1];
                for (var i = 0; i <= steps; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / steps);
                    ring[i] = new Vector3(cos * radius, sin * radius, side);
                }

                mesh.Tube(6, ring, _ => thick, static t => (int)(t * steps) % 3 == 0 ? Gold : (int)(t * steps) % 3 == 1 ? Violet : Cream, smooth: false);
            }
        }

        for (var spoke = 0; spoke < 8; spoke++)
        {
            var (sin, cos) = MathF.SinCos(spoke * MathF.Tau / 8);
            foreach (var side in (ReadOnlySpan<float>)[-0.36f, 0.36f])
            {
                // Spokes start at z = 0.324 and end at 0.36, so they spread a little towards the
                // rim. Their inner ends stay hidden within the axle cap, which reaches from 0.44
                // on one side to 0.50 on the other.
                mesh.Bar(new(0, 0, side * 0.9f), new(cos * Radius, sin * Radius, side), 0.032f, spoke % 2 == 0 ? Cream : Lilac, 5);
            }

            mesh.Bar(new(cos * Radius, sin * Radius, -0.42f), new(cos * Radius, sin * Radius, 0.42f), 0.032f, Iron, 6);
            // Bulbs sit outside the rim, at 2.28 * 1.045 = 2.38, and only on the -z face. The
            // frame ends with each turn of the loop, so the next spoke starts from the axle again.
            using var _ = mesh.At(cos * Radius * 1.045f, sin * Radius * 1.045f, -0.37f);
            mesh.Glow = 1;
            mesh.Ball(0.062f, 0xFFEBB0, 7);
            mesh.Glow = 0;
        }

        AxleCap(mesh, -0.50f, 0.44f, 0.30f, Gold, Violet);
    }

    /// <summary>A cup for two who know each other. It hangs from the frame's origin.</summary>
    public static void Cup(MeshBuilder mesh, Hue paint)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The hangers end at y = -0.34, just above the cup's lip at -0.80 + 0.44 = -0.36, and
            // their thickness of 0.022 closes what is left.
            mesh.Tube(5, Shapes.Curve(6, new(side * 0.46f, -0.34f, 0), new(side * 0.40f, -0.06f, 0), new(0, 0.03f, 0)), static _ => 0.022f, static _ => Iron);
        }

        // The cup's foot ends up at -0.82. The lowest hanging point of the wheel is Hub - Radius =
        // 0.84 above the ground, so only 0.02 remains below an upright cup; a deeper cup needs a
        // higher hub.
        using (mesh.At(0, -0.80f, 0))
        {
            mesh.Turned(14, true, 0, new(0, -0.02f, paint.Darker(0.12f)), new(0.22f, -0.02f, paint.Darker(0.12f)), new(0.25f, 0.03f, paint), new(0.40f, 0.16f, paint), new(0.475f, 0.36f, paint.Lighter(0.12f)));
            // Starts on the ring where the outer wall ended, (0.475, 0.36), then goes over the lip
            // and down to the floor inside. Move one of the two and a gap opens between them.
            mesh.Turned(14, false, 0, new(0.475f, 0.36f, Cream), new(0.50f, 0.41f, Cream.Lighter(0.2f)), new(0.455f, 0.44f, Cream), new(0.43f, 0.38f, paint.Darker(0.18f)), new(0.35f, 0.22f, paint.Darker(0.2f)), new(0, 0.21f, WoodLight));
            // Its handle says that it was a tea cup once.
            mesh.Tube(6, Shapes.Curve(7, new(0.44f, 0.33f, -0.1f), new(0.66f, 0.33f, -0.14f), new(0.62f, 0.12f, -0.14f), new(0.37f, 0.10f, -0.08f)), static _ => 0.036f, _ => paint.Lighter(0.1f));
            // The gold band lies about 0.02 outside the wall at its lower edge, where the wall is
            // 0.432 wide, and less than 0.01 at its upper one. Any closer and it would sink into
            // the paint.
            mesh.Turned(14, false, 0, new(0.452f, 0.245f, Gold), new(0.462f, 0.285f, Gold), new(0.458f, 0.30f, Gold));
        }
    }

    /// <summary>Burns in the middle of the wheel, and is seen from everywhere. Its middle is the frame's origin.</summary>
    public static void WheelSun(MeshBuilder mesh)
    {
        // The colour is lightest around the waist, by 0.5, and falls to 0.1 at top and bottom,
        // because d.Y is the height on the blob from -1 to 1.
        mesh.Blob(new(0.25f, 0.25f, 0.13f), static d => ((Hue)0xFFD98A).Lighter(0.5f - 0.4f * MathF.Abs(d.Y)), null, 14);
        for (var ray = 0; ray < 8; ray++)
        {
            // The half step turns the rays by 22.5 degrees, into the gaps between spokes that
            // start at 0.
            var (sin, cos) = MathF.SinCos((ray + 0.5f) * MathF.Tau / 8);
            mesh.Ball(new(cos * 0.36f, sin * 0.36f, 0), 0.055f, 0xFFE7A8, 7);
        }

        // It hangs high, and warms the ground all the same.
        using var _ = mesh.At(0, 0.4f - Hub, -0.5f);
        // Taking Hub away puts the lamp 0.4 above the ground if the frame sits at the axle. The
        // frame must not turn with the wheel: after half a turn the lamp would be at 3.12 + 2.72 =
        // 5.84.
        mesh.Lamp(1.1f, 4.2f);
    }

    /// <summary>Whoever pays with a smile gets in. The window looks to +z.</summary>
    public static void TicketHut(MeshBuilder mesh)
    {
        for (var wall = 0; wall < 8; wall++)
        {
            // Eight panels at a distance of 0.46 need a width of 2 * 0.46 * tan(22.5°) = 0.38 to
            // meet at the corners; 0.39 lets them overlap slightly. Distance and width change
            // together.
            using var _ = mesh.At(0, 0, 0, turn: wall * 45);
            var hue = wall % 2 == 0 ? Cream : Paints[0];
            mesh.Block(new(0, 0.30f, 0.46f), 0.39f, 0.60f, 0.05f, hue, 0.010f);
            // Wall 0 is the one that is not turned, so it looks to +z. It gets no upper panel, and
            // the opening from 0.60 to 1.12 is the window.
            if (wall is not 0)
            {
                mesh.Block(new(0, 0.86f, 0.46f), 0.39f, 0.52f, 0.04f, hue, 0.008f);
            }
        }

        mesh.Block(new(0, 0.60f, 0.53f), 0.50f, 0.05f, 0.20f, WoodLight, 0.012f);
        mesh.Glow = 1;
        // The lit pane stands 0.10 behind the opening, so that the wall frames it.
        mesh.Block(new(0, 0.86f, 0.36f), 0.34f, 0.44f, 0.02f, 0xFFE3A0, 0.004f);
        mesh.Glow = 0;
        StripedRoof(mesh, 1.10f, 0.68f, 0.50f, Paints[0]);
        Camp.Pennant(mesh, new(0, 1.62f, 0), Gold);
        using (mesh.At(0, 0.69f, 0.53f, turn: 180, scale: 0.6f))
        {
            Tokens.Ticket(mesh, 0.28f);
        }

        using var lamp = mesh.At(0, 0.9f, 0.7f);
        mesh.Lamp(0.4f, 1.8f);
    }

    /// <summary>Yellow, on two wheels, with a jar that is always half full. Whoever sells stands behind it.</summary>
    public static void LemonadeCart(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.38f, 0), 0.96f, 0.34f, 0.50f, Gold, 0.020f);
        mesh.Block(new(0, 0.565f, 0), 1.06f, 0.04f, 0.60f, Cream, 0.012f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using (mesh.At(side * 0.26f, 0.20f, 0.29f))
            {
                Ornaments.Hoop(mesh, 0.17f, 0.026f, WoodDark);
                // Each bar runs through the hub from rim to rim, so three of them, 60 degrees
                // apart, look like six spokes. That is why the step is half a turn divided by
                // three.
                for (var spoke = 0; spoke < 3; spoke++)
                {
                    var (sin, cos) = MathF.SinCos(spoke * MathF.PI / 3);
                    mesh.Bar(new(-cos * 0.16f, -sin * 0.16f, 0), new(cos * 0.16f, sin * 0.16f, 0), 0.012f, WoodLight, 4);
                }
            }

            mesh.Bar(new(side * 0.46f, 0.58f, -0.20f), new(side * 0.46f, 1.24f, -0.20f), 0.020f, Cream, 6);
        }

        using (mesh.At(-0.2f, 0.585f, 0.04f))
        {
            // The jar is one skin, not a glass with something in it: the colour changes between
            // 0.14 and 0.145, and that edge is the surface of the lemonade. It stands at 0.585,
            // the top of the counter.
            mesh.Turned(11, true, 0, new(0.10f, 0, 0xFFF0A8), new(0.125f, 0.05f, 0xFFF0A8), new(0.125f, 0.14f, 0xFFE36E), new(0.12f, 0.145f, 0xEFF8F4), new(0.12f, 0.25f, 0xEFF8F4), new(0.07f, 0.29f, 0xFFFFFF), new(0, 0.30f, WoodLight));
        }

        foreach (var (x, z) in ((float, float)[])[(0.10f, 0.10f), (0.22f, 0.02f), (0.32f, 0.14f)])
        {
            mesh.Blob(new(x, 0.635f, z), new(0.058f, 0.046f, 0.046f), static _ => 0xFFE15A, null, 8);
        }

        // Posts end at 1.24, which is above the underside of the roof and below its stripes, so
        // their tops are hidden. Lower the roof and they come through.
        using var roof = mesh.At(0, 0, -0.05f);
        StripedRoof(mesh, 1.20f, 0.66f, 0.22f, Gold);
    }

    /// <summary>A post and some weights. The balloons are a part of their own.</summary>
    public static void BalloonStand(MeshBuilder mesh)
    {
        mesh.Turned(9, false, 0, new(0.22f, 0, Violet), new(0.20f, 0.10f, Lilac), new(0.04f, 0.13f, Cream), new(0.03f, 0.92f, Cream), new(0, 0.95f, Gold));
        mesh.Ball(new(0, 0.96f, 0), 0.055f, Gold, 8);
    }

    /// <summary>They pull at their strings, which are tied at the frame's origin.</summary>
    public static void Balloons(MeshBuilder mesh)
    {
        mesh.Sway = 0.25f;
        for (var i = 0; i < 9; i++)
        {
            // 2.4 radians are about 137.5 degrees, an angle that keeps successive balloons from
            // lining up above each other.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Reach grows with i, height goes through four levels, and the last three get 0.22 on
            // top. Balloon 7, for instance, hangs at 0.72 + 0.255 + 0.22 = 1.195, with 0.296 as
            // its reach along x.
            var at = new Vector3(cos * (0.10f + 0.028f * i), 0.72f + 0.085f * (i % 4) + (i > 5 ? 0.22f : 0), sin * (0.08f + 0.024f * i));
            var paint = Paints[i % Paints.Length];
            // The string stops 0.13 below the middle. The balloon reaches 0.14 down, so the end is
            // tucked inside.
            mesh.Bar(default, at - new Vector3(0, 0.13f, 0), 0.004f, Cream, 3);
            // Below the waist the sides are drawn in, by an eighth at d.Y = -0.5, which gives the
            // pear shape; above it they stay round and the paint gets lighter.
            mesh.Blob(at, new(0.115f, 0.14f, 0.115f), d => paint.Lighter(d.Y > 0 ? 0.3f * d.Y : 0), static d => d * (d.Y < 0 ? new Vector3(1 + 0.25f * d.Y, 1, 1 + 0.25f * d.Y) : Vector3.One), 9);
        }

        mesh.Sway = 0;
    }

    /// <summary>Round boards with steps, and a canopy like a shell. Whoever plays looks to +z.</summary>
    public static void Stage(MeshBuilder mesh)
    {
        mesh.Turned(16, false, 0, new(1.06f, 0, Violet), new(1.06f, 0.16f, Lilac), new(1.10f, 0.17f, Cream), new(1.10f, 0.21f, Cream), new(0.98f, 0.215f, WoodLight), new(0, 0.215f, WoodLight.Lighter(0.1f)));
        const int stripes = 10, rows = 6;
        var shell = new Vector3[rows + 1, stripes + 1];
        var inner = new Vector3[rows + 1, stripes + 1];
        for (var row = 0; row <= rows; row++)
        {
            for (var stripe = 0; stripe <= stripes; stripe++)
            {
                // The arc goes to 0.56 of a half turn, about 101 degrees, and so a little past the
                // zenith. There level is -0.19, and the middle of the canopy's edge comes forward
                // to z = 0.46, above the player.
                var (rise, level) = MathF.SinCos(row * MathF.PI * 0.56f / rows);
                // The half behind the player, from one side to the other.
                var (sin, cos) = MathF.SinCos(MathF.PI * stripe / stripes);
                shell[row, stripe] = new Vector3(-cos * level * 0.98f, 0.21f + rise * 1.62f, -sin * level * 0.92f + (1 - level) * 0.24f);
                // The lining is the shell drawn in by a few hundredths, with its stripes in
                // reverse order. That reverses the winding too, so its faces look inwards.
                inner[row, stripes - stripe] = shell[row, stripe] * new Vector3(0.965f, 0.985f, 0.965f);
            }
        }

        // Because of the reversed order, stripe 9 of the lining lies behind stripe 0 of the shell.
        // Even and odd are therefore swapped here, so that light stripes back light ones.
        mesh.Grid(inner, static (_, stripe) => stripe % 2 == 0 ? 0xFFF3DC : 0xF6A997, closed: false, smooth: false);
        mesh.Grid(shell, static (_, stripe) => stripe % 2 == 0 ? Paints[0] : Cream, closed: false, smooth: false);
        foreach (var x in (ReadOnlySpan<float>)[-0.66f, 0, 0.66f])
        {
            // Lights at the sides step back to z = 0.755, following the round edge of the boards.
            using var _ = mesh.At(x, 0.255f, 0.90f - 0.22f * MathF.Abs(x));
            mesh.Glow = 1;
            mesh.Ball(0.05f, 0xFFE7A8, 7);
            mesh.Glow = 0;
        }

        using var lamp = mesh.At(0, 0.8f, 0.4f);
        mesh.Lamp(0.5f, 2.2f);
    }

    /// <summary>What carries the plank.</summary>
    public static void SeesawFoot(MeshBuilder mesh)
    {
        foreach (var z in (ReadOnlySpan<float>)[-0.13f, 0.13f])
        {
            mesh.Bar(new(-0.17f, 0, z), new(0, 0.33f, z), 0.036f, Violet, 6);
            mesh.Bar(new(0.17f, 0, z), new(0, 0.33f, z), 0.036f, Violet, 6);
        }

        mesh.Bar(new(0, 0.32f, -0.17f), new(0, 0.32f, 0.17f), 0.034f, Iron, 7);
    }

    /// <summary>Around its middle, one seat at each end of x.</summary>
    public static void SeesawPlank(MeshBuilder mesh)
    {
        // The underside is at y = -0.005, practically the origin, so tilting the frame rocks the
        // plank on the foot and not through it.
        mesh.Block(new(0, 0.02f, 0), 2.05f, 0.05f, 0.20f, Gold, 0.014f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Block(new(side * 0.88f, 0.06f, 0), 0.28f, 0.05f, 0.27f, Paints[0], 0.014f);
            mesh.Bar(new(side * 0.64f, 0.04f, 0), new(side * 0.64f, 0.27f, 0), 0.018f, Cream, 5);
            mesh.Bar(new(side * 0.64f, 0.26f, -0.11f), new(side * 0.64f, 0.26f, 0.11f), 0.018f, Cream, 5);
        }
    }

    /// <summary>Everything on it is first prize.</summary>
    public static void PrizeShelf(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Block(new(side * 0.56f, 0.52f, 0), 0.05f, 1.04f, 0.26f, Cream, 0.012f);
        }

        for (var board = 0; board < 3; board++)
        {
            var y = 0.14f + board * 0.33f;
            mesh.Block(new(0, y, 0), 1.10f, 0.04f, 0.28f, Lilac, 0.010f);
            for (var prize = 0; prize < 3; prize++)
            {
                using var _ = mesh.At(-0.34f + prize * 0.34f, y + 0.02f, 0.01f, turn: 12 - prize * 14);
                // Paint and kind advance differently. The kinds read 0 1 2, then 2 0 1, then 1 2 0
                // from the lowest board up, so none repeats within a board or a column.
                Prize(mesh, Paints[(prize + board) % 4], (prize + board * 2) % 3);
            }
        }

        mesh.Block(new(0, 1.06f, 0), 1.22f, 0.10f, 0.30f, Paints[0], 0.014f);
    }

    /// <summary>
    /// A post in eight stripes with a glowing ball and a lamp at its top; only its length follows
    /// the height, not its thickness.
    /// </summary>
    public static void StripedPole(MeshBuilder mesh, float height, Hue hue)
    {
        var path = Enumerable.Range(0, 9).Select(i => new Vector3(0, height * i / 8, 0)).ToArray();
        mesh.Tube(7, path, static _ => 0.045f, t => (int)(t * 7.99f) % 2 == 0 ? hue : Cream, smooth: false);
        mesh.Glow = 1;
        mesh.Ball(new(0, height + 0.05f, 0), 0.08f, Gold.Lighter(0.2f), 8);
        mesh.Glow = 0;
        using var _ = mesh.At(0, height, 0);
        mesh.Lamp(0.34f, 1.9f);
    }

    /// <summary>Little flags on a line that hangs through.</summary>
    public static void Bunting(MeshBuilder mesh, Vector3 from, Vector3 to, float sag, int flags)
    {
        // Every flag needs the line's points on both of its sides, which makes one point more than
        // there are flags.
        var line = Ways.Hanging(from, to, sag, flags + 1);
        mesh.Tube(3, line, static _ => 0.008f, static _ => Cream);
        mesh.Sway = 0.12f;
        for (var i = 0; i < flags; i++)
        {
            // A flag takes the stretch from 0.28 to 0.92 of its segment, so neighbours never
            // touch.
            Vector3 left = line[i] + (line[i + 1] - line[i]) * 0.28f, right = line[i] + (line[i + 1] - line[i]) * 0.92f;
            // The tip hangs straight down, however steep the line is. Even flags go through the
            // paints, 0, 2, 4, 6 taking 0 to 3 and 8 starting over; odd ones are cream.
            mesh.TwoSided(left, right, (left + right) / 2 - new Vector3(0, 0.27f, 0), i % 2 == 0 ? Paints[i / 2 % 4] : Cream);
        }

        mesh.Sway = 0;
    }

    private static void Prize(MeshBuilder mesh, Hue paint, int kind)
    {
        switch (kind)
        {
            case 0:
                // Somebody small with round ears.
                mesh.Ball(new(0, 0.055f, 0), 0.06f, paint, 7);
                mesh.Ball(new(0, 0.145f, 0.01f), 0.055f, paint.Lighter(0.15f), 7);
                mesh.Ball(new(-0.04f, 0.19f, 0), 0.022f, paint, 5);
                mesh.Ball(new(0.04f, 0.19f, 0), 0.022f, paint, 5);
                break;
            case 1:
                // A cup is gold whatever paint was asked for. Its last point lies below the rim,
                // which makes the hollow.
                mesh.Turned(9, false, 0, new(0.04f, 0, Gold), new(0.03f, 0.05f, Gold), new(0.075f, 0.12f, Gold.Lighter(0.2f)), new(0.085f, 0.19f, Gold), new(0, 0.17f, Gold.Darker(0.1f)));
                break;
            default:
                mesh.Block(new(0, 0.065f, 0), 0.14f, 0.13f, 0.12f, paint, 0.008f);
                // A hair higher and deeper than the box, 0.136 to 0.13 and 0.126 to 0.12, so that
                // the ribbon shows on its faces instead of flickering within them.
                mesh.Block(new(0, 0.066f, 0), 0.035f, 0.136f, 0.126f, Cream, 0.004f);
                break;
        }
    }

    private static void StripedRoof(MeshBuilder mesh, float height, float radius, float rise, Hue hue)
    {
        const int stripes = 12;
        var points = new Vector3[4, stripes];
        for (var stripe = 0; stripe < stripes; stripe++)
        {
            // The half step puts corners at 15, 45, 75 degrees and so on, which turns a flat
            // stripe, not an edge, towards each of x and z.
            var (sin, cos) = MathF.SinCos((stripe + 0.5f) * MathF.Tau / stripes);
            points[0, stripe] = new(cos * radius * 0.97f, height - 0.09f, sin * radius * 0.97f);
            points[1, stripe] = new(cos * radius, height, sin * radius);
            // At half the radius a straight cone would have risen by half; 0.62 lets the roof
            // bulge. The hut's reaches 1.10 + 0.31 = 1.41 there.
            points[2, stripe] = new(cos * radius * 0.5f, height + rise * 0.62f, sin * radius * 0.5f);
            points[3, stripe] = new(0, height + rise, 0);
        }

        // Closed joins the last stripe to the first, so no column is repeated. The number of
        // stripes must stay even, or two of one colour would meet at the seam.
        mesh.Grid(points, (_, stripe) => stripe % 2 == 0 ? hue : Cream, closed: true, smooth: false);
        // The ceiling runs from the middle outwards, the other way round from a profile that
        // closes a top, and so it faces down.
        mesh.Turned(stripes, false, 0, new(0, height - 0.03f, hue.Darker(0.2f)), new(radius * 0.95f, height - 0.05f, hue.Darker(0.2f)));
    }

    /// <summary>The cap of an axle that lies along z, seen from both sides.</summary>
    private static void AxleCap(MeshBuilder mesh, float near, float far, float radius, Hue face, Hue side)
    {
        // Profiles turn around y; the pitch lays that axis along z. Both ends of the profile are
        // at radius 0, so neither side is open, and far has to exceed near by more than the two
        // slopes of 0.05.
        using var _ = mesh.At(0, 0, 0, pitch: 90);
        mesh.Turned(12, false, 0, new(0, near, face), new(radius * 0.9f, near, face), new(radius, near + 0.05f, side), new(radius, far - 0.05f, side), new(radius * 0.9f, far, face), new(0, far, face));
    }
}
