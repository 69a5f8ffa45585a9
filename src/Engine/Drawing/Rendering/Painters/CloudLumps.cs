/*
 * Builds a tile on the CPU and hands it over as a texture. Heights sums three weighted layers of
 * bumps and smooths the sum twice with Soften; Upload then packs each height and its differences
 * to the next texels into bytes through Level. Each neighbour lookup wraps modulo Size, in step
 * with the repeating filter, so an unwrapped one would show as a seam. The seed is fixed, so
 * repeated calls give the same pattern.
 */
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>A small tile of soft lumps: height in red, its slope in green and blue. Breaks up the round outlines of clouds.</summary>
internal static class CloudLumps
{
    private const int Size = 128;

    public static unsafe Texture Upload()
    {
        var heights = Heights();
        var texels = new Raylib_cs.Color[Size * Size];
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                float here = heights[x, y], right = heights[(x + 1) % Size, y], up = heights[x, (y + 1) % Size];
                // Level ground gives 0.5, stored as 127. The factor 8 spreads small slopes over
                // the byte, and differences beyond 0.0625 either way are clamped.
                texels[y * Size + x] = new Raylib_cs.Color(Level(here), Level(0.5f + (right - here) * 8), Level(0.5f + (up - here) * 8), (byte)255);
            }
        }

        fixed (Raylib_cs.Color* data = texels)
        {
            var texture = Texture.Load(Size, Size, PixelFormat.UncompressedR8G8B8A8, data);
            texture.Filter(smooth: true, repeats: true);
            return texture;
        }
    }

    /// <summary>Round bumps of three sizes, laid over the tile's edges so that it repeats without a seam.</summary>
    private static float[,] Heights()
    {
        var random = new Random(9);
        var heights = new float[Size, Size];
        // The weights add up to 1 and no bump is higher than 1, so the sum stays within 0 to 1.
        foreach (var (count, radius, weight) in ((int, float, float)[])[(26, 24, 0.55f), (90, 12, 0.30f), (320, 6, 0.15f)])
        {
            var layer = new float[Size, Size];
            for (var bump = 0; bump < count; bump++)
            {
                int centerX = random.Next(Size), centerY = random.Next(Size);
                var size = radius * (0.7f + 0.6f * random.NextSingle());
                var reach = (int)size + 1;
                for (var dy = -reach; dy <= reach; dy++)
                {
                    for (var dx = -reach; dx <= reach; dx++)
                    {
                        if (1 - (dx * dx + dy * dy) / (size * size) is > 0 and var inside)
                        {
                            // Adding Size once is enough, since reach is at most 32. The larger
                            // height wins, so overlapping bumps don't pile up.
                            ref var height = ref layer[(centerX + dx + Size) % Size, (centerY + dy + Size) % Size];
                            height = MathF.Max(height, MathF.Sqrt(inside));
                        }
                    }
                }
            }

            for (var i = 0; i < Size * Size; i++)
            {
                heights[i % Size, i / Size] += layer[i % Size, i / Size] * weight;
            }
        }

        // Sharp creases between the bumps would look like cracks.
        return Soften(Soften(heights));
    }

    private static float[,] Soften(float[,] heights)
    {
        var soft = new float[Size, Size];
        for (var i = 0; i < Size * Size * 9; i++)
        {
            // Nine steps for each texel: near 5 gives offsets 1 and 0, the neighbour at x + 1.
            var (x, y, near) = (i / 9 % Size, i / 9 / Size, i % 9);
            soft[x, y] += heights[(x + near % 3 - 1 + Size) % Size, (y + near / 3 - 1 + Size) % Size] / 9;
        }

        return soft;
    }

    private static byte Level(float value) => (byte)(Math.Clamp(value, 0, 1) * 255);
}
