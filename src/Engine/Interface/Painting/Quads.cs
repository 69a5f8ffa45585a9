using System.Numerics;

namespace Tindra.Engine;

/// <summary>One picture on the screen.</summary>
internal struct Quad
{
    public Picture? Picture;

    /// <summary>What a camera draws, instead of a picture.</summary>
    public CameraPicture? Live;

    /// <summary>From pixels of the picture, y down, to pixels of the window, y down.</summary>
    public Matrix3x2 Matrix;

    /// <summary>The part of the picture that shows, in its pixels: left, top, right, bottom.</summary>
    public Vector4 Part;

    public Color Tint;

    /// <summary>What may be drawn on, in window pixels: left, top, right, bottom.</summary>
    public Vector4 Clip;
}

/// <summary>Collects what the interface shows in this frame, lowest first. Only elements that changed are painted.</summary>
internal sealed class Quads(Host host)
{
    // No drawing reaches further beyond its element.
    private static readonly Edges MostMargin = new(64);
    private Quad[] _quads = new Quad[256];
    private float _scale;

    /// <summary>Screen pixels to a unit of the canvas that is looked at.</summary>
    private float _density = 1;
    private float _height;

    public ReadOnlySpan<Quad> All => _quads.AsSpan(0, Count);

    public int Count { get; private set; }

    public void Collect()
    {
        Count = 0;
        _scale = host.Pictures.Scale;
        _height = host.Device.View.Y;
        var screen = new Vector4(0, 0, host.Device.View.X * _scale, _height * _scale);
        foreach (var canvas in host.Layout.Canvases)
        {
            _density = canvas.PixelsPerUnit;
            Visit(canvas.Object, Color.White, screen);
        }

        host.Overlay.Draw(this);
        host.Pictures.PaintNew();
    }

    /// <summary>A picture of the overlay; its corner and the clip in units, y down.</summary>
    public void Add(Picture picture, Vector2 corner, Vector4 clip)
    {
        var at = (corner - new Vector2(picture.Margin)) * _scale;
        Add(new Quad { Picture = picture, Matrix = Matrix3x2.CreateTranslation(MathF.Round(at.X), MathF.Round(at.Y)), Part = new Vector4(0, 0, picture.Width, picture.Height), Tint = Color.White, Clip = clip * _scale });
    }

    private void Visit(SceneObject one, Color light, Vector4 clip)
    {
        if (!one.IsLive || one.Rect is not { } rect)
        {
            return;
        }

        if (rect.Group is { Enabled: true } group)
        {
            light = light.Times(group.Tint.WithAlpha(group.Alpha));
        }

        var world = one.World;
        if (light.A <= 0.002f || world.M11 == 0 && world.M12 == 0 || world.M22 == 0 && world.M21 == 0)
        {
            return;
        }

        if (rect.Clip is { Enabled: true } area)
        {
            clip = Cut(clip, rect, area.Room, world);
            if (clip.Z <= clip.X || clip.W <= clip.Y)
            {
                return;
            }
        }

        if (rect.Graphic is { IsRunning: true } graphic)
        {
            Add(graphic, rect, world, light, clip);
        }

        foreach (var kid in one.Kids)
        {
            Visit(kid, light, clip);
        }
    }

    private void Add(Graphic graphic, Rect rect, in Matrix4x4 world, Color light, Vector4 clip)
    {
        if (graphic.Changed && IsFarOutside(rect, world, clip))
        {
            // A long list, or a page that comes from below: painted when it is about to be seen.
            return;
        }

        var live = graphic is LivePicture { Source: { Texture: not 0 } drawn } ? drawn : null;
        if (graphic.Changed || graphic.Picture is { IsFlat: false } old && old.Key.Scale != _scale * _density)
        {
            Repaint(graphic, rect);
        }

        var picture = graphic.Picture;
        var tint = graphic.Tint;
        if (picture is null && live is null || tint.A * light.A <= 0.002f)
        {
            return;
        }

        var source = live is null ? QuadSource.Of(picture!, rect) : QuadSource.Of(live, rect);
        var matrix = Place(source, rect, world);
        if (live is null && !picture!.IsFlat && matrix is { M11: 1, M22: 1, M12: 0, M21: 0 })
        {
            // Unscaled pictures meet whole pixels, so letters stay sharp.
            (matrix.M31, matrix.M32) = (MathF.Round(matrix.M31), MathF.Round(matrix.M32));
        }

        var part = source.Part(graphic.Shown);
        if (!Outside(matrix, part, clip))
        {
            Add(new Quad { Picture = picture, Live = live, Matrix = matrix, Part = part, Tint = tint.Times(light), Clip = clip });
        }
    }

    /// <summary>From pixels of the picture to pixels of the window.</summary>
    private Matrix3x2 Place(in QuadSource source, Rect rect, in Matrix4x4 world)
    {
        var (left, top) = (rect.Low.X, rect.High.Y);
        var corner = new Vector2(world.M11 * left + world.M21 * top + world.M41, _height - (world.M12 * left + world.M22 * top + world.M42)) * _scale;
        var (across, down) = (new Vector2(world.M11, -world.M12) * _scale / source.Density.X, new Vector2(-world.M21, world.M22) * _scale / source.Density.Y);
        return Matrix3x2.CreateTranslation(-source.Inner.X, -source.Inner.Y) * new Matrix3x2(across.X, across.Y, down.X, down.Y, corner.X, corner.Y);
    }

    private void Add(in Quad quad)
    {
        if (Count == _quads.Length)
        {
            Array.Resize(ref _quads, Count * 2);
        }

        _quads[Count++] = quad;
    }

    private void Repaint(Graphic graphic, Rect rect)
    {
        graphic.Changed = false;
        var old = graphic.Picture;
        var look = rect.Width > 0 && rect.Height > 0 ? graphic.Look() : null;
        graphic.Picture = look is null ? null : host.Pictures.Use(look, rect.Width, rect.Height, _scale * _density);
        host.Pictures.Release(old);
    }

    private bool IsFarOutside(Rect rect, in Matrix4x4 world, Vector4 clip)
    {
        var seen = Cut(clip, rect, MostMargin, world);
        return seen.Z <= seen.X || seen.W <= seen.Y;
    }

    private static bool Outside(in Matrix3x2 matrix, Vector4 part, Vector4 clip)
    {
        var (low, high) = Bounds(matrix, part);
        return high.X <= clip.X || high.Y <= clip.Y || low.X >= clip.Z || low.Y >= clip.W;
    }

    private static (Vector2 Low, Vector2 High) Bounds(in Matrix3x2 matrix, Vector4 part)
    {
        var a = Vector2.Transform(new Vector2(part.X, part.Y), matrix);
        var b = Vector2.Transform(new Vector2(part.Z, part.Y), matrix);
        var c = Vector2.Transform(new Vector2(part.X, part.W), matrix);
        var d = Vector2.Transform(new Vector2(part.Z, part.W), matrix);
        return (Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }

    private Vector4 Cut(Vector4 clip, Rect rect, Edges room, in Matrix4x4 world)
    {
        var matrix = new Matrix3x2(world.M11 * _scale, -world.M12 * _scale, -world.M21 * _scale, world.M22 * _scale, world.M41 * _scale, (_height - world.M42) * _scale);
        var (low, high) = Bounds(matrix, new Vector4(rect.Low.X - room.Left, -rect.High.Y - room.Top, rect.High.X + room.Right, -rect.Low.Y + room.Bottom));
        return new Vector4(Math.Max(clip.X, MathF.Round(low.X)), Math.Max(clip.Y, MathF.Round(low.Y)), Math.Min(clip.Z, MathF.Round(high.X)), Math.Min(clip.W, MathF.Round(high.Y)));
    }
}
