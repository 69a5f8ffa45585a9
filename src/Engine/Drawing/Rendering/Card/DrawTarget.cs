using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>A picture that is drawn into: colour in 16-bit floats, and depth that later passes can read.</summary>
internal sealed class DrawTarget : IDisposable
{
    private readonly uint _framebuffer = Rlgl.LoadFramebuffer();
    private readonly bool _borrowed;

    private DrawTarget(int width, int height, Texture color, Texture depth, bool borrowed = false)
    {
        (Width, Height, Color, Depth, _borrowed) = (width, height, color, depth, borrowed);
        Rlgl.EnableFramebuffer(_framebuffer);
        if (color.Id != 0)
        {
            Rlgl.FramebufferAttach(_framebuffer, color.Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        }

        if (depth.Id != 0)
        {
            Rlgl.FramebufferAttach(_framebuffer, depth.Id, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        }

        Rlgl.DisableFramebuffer();
    }

    public int Width { get; }

    public int Height { get; }

    public Texture Color { get; }

    public Texture Depth { get; }

    public uint Framebuffer => _framebuffer;

    /// <summary>Eight bits are enough: what is drawn into it is softened to stay below 1.</summary>
    public static unsafe DrawTarget WithDepth(int width, int height) => new(width, height, NewColor(width, height, PixelFormat.UncompressedR8G8B8A8), NewDepth(width, height));

    public static unsafe DrawTarget ColorOnly(int width, int height, PixelFormat format = PixelFormat.UncompressedR16G16B16A16) => new(width, height, NewColor(width, height, format), default);

    public static DrawTarget DepthOnly(int size) => new(size, size, default, NewDepth(size, size));

    /// <summary>The same colour picture without its depth, so that a pass can read the depth while it paints.</summary>
    public DrawTarget ReadingDepth() => new(Width, Height, Color, default, borrowed: true);

    /// <summary>What stands in front in another picture stands in front here, too. Sizes may differ.</summary>
    public void CopyDepth(DrawTarget from)
    {
        const uint read = 0x8CA8, write = 0x8CA9;
        const int depth = 0x100;
        Rlgl.BindFramebuffer(read, from._framebuffer);
        Rlgl.BindFramebuffer(write, _framebuffer);
        BlitFramebuffer(0, 0, from.Width, from.Height, 0, 0, Width, Height, depth);
        Rlgl.DisableFramebuffer();
    }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_framebuffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    public void Dispose()
    {
        // The depth picture goes with its frame.
        Rlgl.UnloadFramebuffer(_framebuffer);
        if (Color.Id != 0 && !_borrowed)
        {
            Rlgl.UnloadTexture(Color.Id);
        }
    }

    public static unsafe Texture NewColor(int width, int height, PixelFormat format, void* data = null)
    {
        var texture = new Texture(Rlgl.LoadTexture(data, width, height, format, 1));
        SetFilter(texture, linear: true);
        return texture;
    }

    public static void SetFilter(Texture texture, bool linear, bool repeat = false)
    {
        const int magnify = 0x2800, minify = 0x2801, wrapS = 0x2802, wrapT = 0x2803, clamp = 0x812F, again = 0x2901, nearest = 0x2600, smooth = 0x2601;
        Rlgl.TextureParameters(texture.Id, magnify, linear ? smooth : nearest);
        Rlgl.TextureParameters(texture.Id, minify, linear ? smooth : nearest);
        Rlgl.TextureParameters(texture.Id, wrapS, repeat ? again : clamp);
        Rlgl.TextureParameters(texture.Id, wrapT, repeat ? again : clamp);
    }

    /// <summary>The binding's own version has lost its arguments.</summary>
    [DllImport("raylib", EntryPoint = "rlBlitFramebuffer", CallingConvention = CallingConvention.Cdecl)]
    private static extern void BlitFramebuffer(int fromX, int fromY, int fromWidth, int fromHeight, int toX, int toY, int toWidth, int toHeight, int what);

    private static Texture NewDepth(int width, int height)
    {
        var texture = new Texture(Rlgl.LoadTextureDepth(width, height, false));
        SetFilter(texture, linear: false);
        return texture;
    }
}
