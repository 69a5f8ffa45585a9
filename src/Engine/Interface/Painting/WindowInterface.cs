/*
 * Draws the frame's quads through raylib's low-level calls, with textures from an atlas or
 * straight from a camera. Each frame collects quads, gives up unused places, finds places for new
 * pictures, and only then draws, lowest quad first. Upright quads are cut to their clip by
 * arithmetic; turned or mirrored ones need the card's scissor.
 */
using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>Lays the interface over what raylib has drawn. The graphics card only copies pictures.</summary>
public sealed class WindowInterface(Host host) : IWindowLayer
{
    private readonly PictureAtlas _atlas = new();

    public void Draw(WindowFrame frame)
    {
        host.Pictures.Scale = frame.Scale;
        host.Quads.Collect();
        foreach (var place in host.Pictures.Unused)
        {
            _atlas.Remove(place);
        }

        // Otherwise the next frame would remove the same places again.
        host.Pictures.Unused.Clear();
        // Before anything is drawn: a renderer on the processor would have to finish its work before each change of a texture that it uses.
        var isNew = false;
        foreach (ref readonly var quad in host.Quads.All)
        {
            // A picture in several quads is added once: its place is set at the first of them.
            if (quad.Picture is { Place: null } picture)
            {
                isNew = true;
                picture.Place = _atlas.Add(picture);
                picture.DropImage();
            }
        }

        if (!isNew)
        {
            _atlas.KeepRoom();
        }

        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        foreach (ref readonly var quad in host.Quads.All)
        {
            // With both scales positive and no turn, the clip is an upright rectangle in the
            // picture's pixels too.
            if (quad.Matrix is { M12: 0, M21: 0, M11: > 0, M22: > 0 })
            {
                Draw(Cut(quad));
                continue;
            }

            var clip = quad.Clip;
            // Quads still waiting in the batch must go out before the scissor is on, or it would
            // cut them as well.
            Rlgl.DrawRenderBatchActive();
            Rlgl.EnableScissorTest();
            // The scissor counts from the bottom: in a frame 600 high, a clip from 100 to 250
            // starts at 350 and is 150 high.
            Rlgl.Scissor((int)clip.X, frame.Height - (int)clip.W, (int)(clip.Z - clip.X), (int)(clip.W - clip.Y));
            Draw(quad);
            Rlgl.DrawRenderBatchActive();
            Rlgl.DisableScissorTest();
        }

        Rlgl.DrawRenderBatchActive();
        Rlgl.SetTexture(0);
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose() => _atlas.Dispose();

    /// <summary>Only the part within the clip: cheaper than to tell the card, which would end its batch.</summary>
    private static Quad Cut(in Quad quad)
    {
        var (matrix, clip) = (quad.Matrix, quad.Clip);
        // Takes the clip back into picture pixels: at scale 2 and offset 100, a clip edge at 120
        // lies at pixel 10.
        var inner = new Vector4((clip.X - matrix.M31) / matrix.M11, (clip.Y - matrix.M32) / matrix.M22, (clip.Z - matrix.M31) / matrix.M11, (clip.W - matrix.M32) / matrix.M22);
        var (low, high) = (Vector4.Max(quad.Part, inner), Vector4.Min(quad.Part, inner));
        return quad with { Part = new Vector4(low.X, low.Y, high.Z, high.W) };
    }

    private static void Draw(in Quad quad)
    {
        uint texture;
        Vector2 corner;
        Vector2 size;
        if (quad.Live is { } live)
        {
            // Its lowest row comes first.
            (texture, corner, size) = (live.Texture, new Vector2(0, live.Height), new Vector2(live.Width, -live.Height));
        }
        else
        {
            var place = quad.Picture!.Place!;
            var on = place.Texture;
            if (!quad.Picture.IsFlat)
            {
                on.Filter(quad.Matrix is not { M11: 1, M22: 1, M12: 0, M21: 0 });
            }

            (texture, corner, size) = (on.Name.Id, new Vector2(place.X, place.Y), new Vector2(on.Width, on.Height));
        }

        var (part, tint) = (quad.Part, quad.Tint);
        Rlgl.SetTexture(texture);
        Rlgl.Begin(DrawMode.Quads);
        // Color is multiplied by alpha because the blend mode expects it premultiplied.
        Rlgl.Color4f(tint.R * tint.A, tint.G * tint.A, tint.B * tint.A, tint.A);
        Corner(quad.Matrix, part.X, part.Y, corner, size);
        Corner(quad.Matrix, part.X, part.W, corner, size);
        Corner(quad.Matrix, part.Z, part.W, corner, size);
        Corner(quad.Matrix, part.Z, part.Y, corner, size);
        Rlgl.End();
    }

    private static void Corner(in Matrix3x2 matrix, float x, float y, Vector2 corner, Vector2 size)
    {
        var at = Vector2.Transform(new Vector2(x, y), matrix);
        // A negative height marks a camera's picture, whose rows count from below: y 30 of 100
        // reads at 0.7. In the atlas the place is added first: x 16 at place 64 in a width of 256
        // reads at 0.3125.
        var from = size.Y < 0 ? new Vector2(x, corner.Y - y) / new Vector2(size.X, -size.Y) : (corner + new Vector2(x, y)) / size;
        Rlgl.TexCoord2f(from.X, from.Y);
        Rlgl.Vertex2f(at.X, at.Y);
    }
}
