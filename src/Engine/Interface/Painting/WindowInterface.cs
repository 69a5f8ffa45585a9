using System.Numerics;
using Raylib_cs;
using SkiaSharp;

namespace Tindra.Engine;

/// <summary>Lays the interface over what raylib has drawn. The graphics card only copies pictures.</summary>
public sealed class WindowInterface(Host host) : IWindowLayer
{
    private readonly List<Picture> _loaded = [];

    public void Draw(WindowFrame frame)
    {
        host.Pictures.Scale = frame.Scale;
        host.Quads.Collect();
        DeleteUnused();
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        var clip = new Vector4(-1);
        foreach (ref readonly var quad in host.Quads.All)
        {
            if (quad.Clip != clip)
            {
                clip = quad.Clip;
                Rlgl.DrawRenderBatchActive();
                Rlgl.EnableScissorTest();
                Rlgl.Scissor(frame.Left + (int)clip.X, frame.WindowHeight - frame.Top - (int)clip.W, (int)(clip.Z - clip.X), (int)(clip.W - clip.Y));
            }

            Draw(quad);
        }

        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableScissorTest();
        Rlgl.SetTexture(0);
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose()
    {
        foreach (var picture in _loaded)
        {
            if (picture.Texture != 0)
            {
                Rlgl.UnloadTexture(picture.Texture);
                picture.Texture = 0;
            }
        }

        _loaded.Clear();
    }

    private void Draw(in Quad quad)
    {
        var (texture, size, upside) = quad.Live is { } live ? (live.Texture, new Vector2(live.PixelWidth, live.PixelHeight), true) : (Load(quad.Picture!), new Vector2(quad.Picture!.Width, quad.Picture.Height), false);
        var (part, matrix, tint) = (quad.Part, quad.Matrix, quad.Tint);
        Rlgl.SetTexture(texture);
        Rlgl.Begin(DrawMode.Quads);
        Rlgl.Color4f(tint.R * tint.A, tint.G * tint.A, tint.B * tint.A, tint.A);
        Corner(part.X, part.Y);
        Corner(part.X, part.W);
        Corner(part.Z, part.W);
        Corner(part.Z, part.Y);
        Rlgl.End();

        void Corner(float x, float y)
        {
            var at = Vector2.Transform(new Vector2(x, y), matrix);
            Rlgl.TexCoord2f(x / size.X, upside ? 1 - y / size.Y : y / size.Y);
            Rlgl.Vertex2f(at.X, at.Y);
        }
    }

    private unsafe uint Load(Picture picture)
    {
        if (picture.Texture != 0)
        {
            return picture.Texture;
        }

        using (var pixels = picture.GetImage().PeekPixels())
        {
            picture.Texture = Rlgl.LoadTexture((void*)pixels.GetPixels(), picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        }

        Rlgl.TextureParameters(picture.Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(picture.Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(picture.Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(picture.Texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        picture.DropImage();
        _loaded.Add(picture);
        return picture.Texture;
    }

    private void DeleteUnused()
    {
        if (host.Pictures.Unused.Count == 0)
        {
            return;
        }

        foreach (var texture in host.Pictures.Unused)
        {
            Rlgl.UnloadTexture(texture);
        }

        host.Pictures.Unused.Clear();
        _loaded.RemoveAll(static picture => picture.Texture == 0);
    }
}
