using Raylib_cs;

namespace Tindra.Engine;

/// <summary>The name of a picture on the graphics card. Whoever made it frees it.</summary>
internal readonly record struct Texture(uint Id)
{
    /// <summary>To be drawn into.</summary>
    public static unsafe Texture Empty(int width, int height, PixelFormat format) => Load(width, height, format, null);

    /// <summary>Smooth, and the same beyond its edges as at them.</summary>
    public static unsafe Texture Load(int width, int height, PixelFormat format, void* pixels)
    {
        var texture = new Texture(Rlgl.LoadTexture(pixels, width, height, format, 1));
        texture.Filter(smooth: true);
        return texture;
    }

    public static Texture ForDepth(int width, int height)
    {
        var texture = new Texture(Rlgl.LoadTextureDepth(width, height, false));
        texture.Filter(smooth: false);
        return texture;
    }

    /// <param name="smooth">Mixes neighboring pixels.</param>
    /// <param name="repeats">Beyond its edges it begins anew.</param>
    public void Filter(bool smooth, bool repeats = false)
    {
        var filter = smooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST;
        var wrap = repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, filter);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, filter);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, wrap);
    }

    /// <summary>Harmless for one that was never made.</summary>
    public void Free()
    {
        if (Id != 0)
        {
            Rlgl.UnloadTexture(Id);
        }
    }
}
