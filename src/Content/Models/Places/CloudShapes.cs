namespace Tindra.Content.Models;

/// <summary>The clouds of the world. Each shape is made once and shared.</summary>
public static class CloudShapes
{
    private static readonly Lazy<Puff[]> SeaShape = new(() =>
    {
        var clouds = new CloudBuilder(6);
        for (var z = -44f; z < 165; z += 9.5f)
        {
            for (var x = -62f; x < 66; x += 13)
            {
                clouds.Heap(new(x + clouds.Random(-5, 5), clouds.Random(-14.5f, -11.5f), z + clouds.Random(-4, 4)), clouds.Random(2.6f, 4.2f), 1, 5);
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

    /// <summary>Always there, far below all places.</summary>
    public static SceneObject Sea() => new("Sea of clouds", new CloudModel(SeaShape.Value));

    /// <summary>Where the world ends.</summary>
    public static SceneObject Rim() => new("Rim of clouds", new CloudModel(RimShape.Value));

    /// <summary>What lies on a place that sleeps: 26 wide, 22 deep, from 3 below the ground to 4 above it.</summary>
    public static Puff[] Blanket(int seed)
    {
        var clouds = new CloudBuilder(100 + seed);
        for (var row = 0; row < 4; row++)
        {
            for (var column = 0; column < 5; column++)
            {
                var (x, z) = (-9.2f + column * 4.6f + clouds.Random(-1, 1), -7.6f + row * 5f + clouds.Random(-1, 1));
                var middle = 1 - MathF.Min(1, new Vector2(x / 12, z / 10).Length());
                clouds.Heap(new(x, -0.6f + 2.2f * middle, z), clouds.Random(2.0f, 2.7f), 1, 4);
            }
        }

        return [.. clouds.Puffs];
    }

    /// <summary>Mist where water ends.</summary>
    public static Puff[] Mist(float size, int seed = 2)
    {
        var clouds = new CloudBuilder(seed);
        clouds.Heap(Vector3.Zero, size, 0.8f, 8);
        return [.. clouds.Puffs];
    }
}
