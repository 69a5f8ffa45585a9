using Raylib_cs;

namespace Tindra.Engine;

/// <summary>Pictures of the world for files, without the interface.</summary>
public static class WorldPhoto
{
    /// <summary>Pixels of a picture for the player, unless the window itself has more.</summary>
    private const float Longest = 3840;

    /// <summary>Many photos of one run are quicker with a renderer that stays, and models in pictures of their own can be seen. Null where no window can be opened.</summary>
    public static WorldRenderer? RendererFor(Host host)
    {
        host.Enter();
        return OpenWindow(64, 64, hidden: true) ? new WorldRenderer(host) : null;
    }

    /// <summary>
    /// What the world's camera sees now. Opens a hidden window when there is none; where that is impossible the answer is null and the log says why.
    /// </summary>
    /// <param name="level">As the player sees it at this quality; without one as good as can be.</param>
    public static Sprite? Take(Host host, int width, int height, int? level = null)
    {
        host.Enter();
        if (!OpenWindow(64, 64, hidden: true))
        {
            return null;
        }

        var own = host.Scenery.Renderer is null;
        var renderer = host.Scenery.Renderer ?? new WorldRenderer(host);
        // A still picture may take its time.
        var quality = host.Scenery.Quality;
        var before = (quality.Level, quality.RenderScale);
        (quality.Level, quality.RenderScale) = level is { } shown ? (shown, quality.RenderScale) : (2, 2);
        using var target = DrawTarget.ColorOnly(width, height, PixelFormat.UncompressedR8G8B8A8);
        renderer.Draw(target.Framebuffer, 0, 0, width, height, atOnce: true);
        (quality.Level, quality.RenderScale) = before;
        Rlgl.DisableFramebuffer();
        var photo = Read("World", target);
        if (own)
        {
            renderer.Dispose();
        }

        return photo;
    }

    /// <summary>The same picture that the window shows, drawn anew with up to four times as many points. Nothing while no window draws the world.</summary>
    public static Sprite? OfWindow(Host host, int width, int height)
    {
        if (host.Scenery.Renderer is not { HasPicture: true } renderer)
        {
            return null;
        }

        var finer = Math.Clamp(Longest / Math.Max(width, height), 1, 2);
        using var target = DrawTarget.ColorOnly((int)(width * finer), (int)(height * finer), PixelFormat.UncompressedR8G8B8A8);
        renderer.DrawAgain(target);
        return Read("Picture", target);
    }

    internal static Sprite Read(string name, DrawTarget picture) => Read(name, picture.Color.Id, picture.Width, picture.Height);

    internal static unsafe Sprite Read(string name, uint texture, int width, int height)
    {
        var pixels = (byte*)Rlgl.ReadTexturePixels(texture, width, height, PixelFormat.UncompressedR8G8B8A8);
        var upright = new byte[width * height * 4];
        for (var row = 0; row < height; row++)
        {
            // The card keeps the lowest row first.
            new ReadOnlySpan<byte>(pixels + (height - 1 - row) * width * 4, width * 4).CopyTo(upright.AsSpan(row * width * 4));
        }

        Raylib.MemFree(pixels);
        return Sprite.FromPixels(name, width, height, upright);
    }

    /// <summary>The graphics card can only be used through a window, even if nobody sees it.</summary>
    internal static bool OpenWindow(int width, int height, bool hidden)
    {
        if (Raylib.IsWindowReady())
        {
            return true;
        }

        if (!WindowTrouble.HasDisplay)
        {
            Log.Warn(WindowTrouble.NoDisplay);
            return false;
        }

        WindowTrouble.Open(width, height, "Tindra", hidden ? ConfigFlags.HiddenWindow : 0);
        return Raylib.IsWindowReady();
    }
}
