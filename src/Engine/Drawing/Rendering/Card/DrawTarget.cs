using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>A picture that is drawn into: color, depth that later passes can read, or both.</summary>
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
    public static DrawTarget WithDepth(int width, int height) => new(width, height, Texture.Empty(width, height, PixelFormat.UncompressedR8G8B8A8), Texture.ForDepth(width, height));

    public static DrawTarget ColorOnly(int width, int height, PixelFormat format = PixelFormat.UncompressedR16G16B16A16) => new(width, height, Texture.Empty(width, height, format), default);

    public static DrawTarget DepthOnly(int width, int height) => new(width, height, default, Texture.ForDepth(width, height));

    /// <summary>The same color picture without its depth, so that a pass can read the depth while it paints.</summary>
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

    /// <summary>Into a part of the window, point by point.</summary>
    public void CopyToWindow(int x, int y)
    {
        const uint read = 0x8CA8, write = 0x8CA9;
        const int color = 0x4000;
        Rlgl.BindFramebuffer(read, _framebuffer);
        Rlgl.BindFramebuffer(write, 0);
        BlitFramebuffer(0, 0, Width, Height, x, y, x + Width, y + Height, color);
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
        if (!_borrowed)
        {
            Color.Free();
        }
    }

    /// <summary>The binding's own version has lost its arguments.</summary>
    [DllImport("raylib", EntryPoint = "rlBlitFramebuffer", CallingConvention = CallingConvention.Cdecl)]
    private static extern void BlitFramebuffer(int fromX, int fromY, int fromWidth, int fromHeight, int toX, int toY, int toWidth, int toHeight, int what);
}
