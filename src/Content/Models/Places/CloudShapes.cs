namespace Tindra.Content.Models;

/// <summary>The clouds of the world. Each shape is made once and shared.</summary>
public static class CloudShapes
{
    private static readonly Lazy<Puff[]> SeaShape = new(() =>
    {
        var clouds = new CloudBuilder(6);
        for (var row = 0; row < 16; row++)
        {
            for (var x = -64f + row % 2 * 8; x < 68; x += 16)
            {
                // Gaps show the sky below: without blue, clouds are not white.
                if (clouds.Random(0, 1) < 0.82f)
                {
                    clouds.Heap(new(x + clouds.Random(-5, 5), clouds.Random(-12.5f, -9f), -42 + row * 13 + clouds.Random(-5, 5)), clouds.Random(2.6f, 4.6f), 1, 6);
                }
            }
        }

        return [.. clouds.Puffs];
    });

    /// <summary>Beside the rim, where only wide windows look: fewer and larger ones.</summary>
    private static readonly Lazy<Puff[]> OffingShape = new(() =>
    {
        var clouds = new CloudBuilder(15);
        for (var row = 0; row < 11; row++)
        {
            for (var x = 80f + row % 2 * 10; x < 140; x += 21)
            {
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                {
                    if (clouds.Random(0, 1) < 0.85f)
                    {
                        clouds.Heap(new(side * (x + clouds.Random(-6, 6)), clouds.Random(-12, -6), -40 + row * 20 + clouds.Random(-7, 7)), clouds.Random(4.5f, 7.5f), 1, 6);
                    }
                }
            }
        }

        return [.. clouds.Puffs];
    });

    private static readonly Lazy<Puff[]> RimShape = new(() =>
    {
        var clouds = new CloudBuilder(9);
        for (var i = 0; i < 64; i++)
        {
            // Up the left side, along the back, down the right side.
            var (x, z) = i < 22 ? (-60f, -30 + i * 8.4f) : i < 42 ? (-57 + (i - 22) * 6f, 156f) : (60f, 156 - (i - 42) * 8.4f);
            clouds.Heap(new(x + clouds.Random(-3, 3), clouds.Random(-5, -1), z + clouds.Random(-4, 4)), clouds.Random(3.2f, 5.4f), 1, 6);
        }

        return [.. clouds.Puffs];
    });

    private static readonly Lazy<Puff[]> BankShape = new(() =>
    {
        var clouds = new CloudBuilder(12);
        for (var heap = 0; heap < 5; heap++)
        {
            // It lies along what ends there, and is highest in the middle.
            var x = (heap - 2) * 3.2f;
            clouds.Heap(new(x, 0.8f - MathF.Abs(x) * 0.2f, x * 0.55f), 3.6f - MathF.Abs(x) * 0.14f, 1, 8);
        }

        return [.. clouds.Puffs];
    });

    /// <summary>Always there, far below all places.</summary>
    public static SceneObject Sea() => new SceneObject("Sea of clouds", new CloudModel(SeaShape.Value)).Add(new SceneObject("Offing", new CloudModel(OffingShape.Value)));

    /// <summary>Where the world ends.</summary>
    public static SceneObject Rim() => new("Rim of clouds", new CloudModel(RimShape.Value));

    /// <summary>16 wide and 8 high: the railway ends in it, out of sight.</summary>
    public static SceneObject Bank(Vector3 middle) => new("Bank of cloud", new CloudModel(BankShape.Value)) { LocalPosition = middle };

    /// <summary>What lies on a place that sleeps: 26 wide, 22 deep, from 3 below the ground to 4 above it.</summary>
    public static Puff[] Blanket(int seed)
    {
        var clouds = new CloudBuilder(100 + seed);
        for (var heap = 0; heap < 10; heap++)
        {
            // One in the middle, nine around it.
            var (sin, cos) = MathF.SinCos(heap * MathF.Tau / 9 + clouds.Random(-0.2f, 0.2f));
            var (x, z) = heap == 0 ? (0, 0) : (cos * 8.4f, sin * 6.6f);
            clouds.Heap(new(x, heap == 0 ? 1.4f : clouds.Random(-1.2f, 0.4f), z), heap == 0 ? 3.6f : clouds.Random(2.4f, 3.3f), 1, 6);
        }

        return [.. clouds.Puffs];
    }

    /// <summary>Mist where water ends.</summary>
    public static Puff[] Mist(float size, int seed = 2, float density = 0.8f)
    {
        var clouds = new CloudBuilder(seed);
        clouds.Heap(Vector3.Zero, size, density, 8);
        return [.. clouds.Puffs];
    }
}
