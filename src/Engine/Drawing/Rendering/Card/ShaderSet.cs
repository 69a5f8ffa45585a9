using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>All shaders, and what they share.</summary>
internal sealed unsafe class ShaderSet : IDisposable
{
    private readonly uint _screen = Rlgl.LoadVertexArray();
    private readonly uint _corners;
    private readonly Dictionary<(bool Lamps, bool Water, bool Fades, int Shadows, int Waves), ShaderProgram> _worlds = [];
    private readonly Dictionary<(bool Rain, bool Drops, bool Smooth, bool CutOut), ShaderProgram> _finishes = [];

    public ShaderSet()
    {
        Rlgl.EnableVertexArray(_screen);
        ReadOnlySpan<Vector3> corners = [new(-1, -1, 0), new(3, -1, 0), new(-1, 3, 0)];
        fixed (Vector3* data = corners)
        {
            _corners = Rlgl.LoadVertexBuffer(data, corners.Length * sizeof(Vector3), false);
        }

        Rlgl.SetVertexAttribute(0, 3, 0x1406, false, 0, 0);
        Rlgl.EnableVertexAttribute(0);
        Rlgl.DisableVertexArray();
    }

    public ShaderProgram Shadow { get; } = new("shadow.vert", "shadow.frag");

    public ShaderProgram Sky { get; } = new("screen.vert", "sky.frag");

    public ShaderProgram Cloud { get; } = new("cloud.vert", "cloud.frag");

    public ShaderProgram Particle { get; } = new("particle.vert", "particle.frag");

    public ShaderProgram Pool { get; } = new("pool.vert", "pool.frag");

    public ShaderProgram Paste { get; } = new("screen.vert", "paste.frag");

    public ShaderProgram Blur { get; } = new("screen.vert", "blur.frag");

    public ShaderProgram Outline { get; } = new("screen.vert", "outline.frag");

    public ShaderProgram Bokeh { get; } = new("screen.vert", "bokeh.frag");

    public Texture Lumps { get; } = CloudLumps.Upload();

    /// <param name="lamps">Lamp light falls somewhere.</param>
    /// <param name="water">For surfaces that flow.</param>
    /// <param name="fades">For what is half dissolved.</param>
    public ShaderProgram World(PictureLevel level, bool lamps, bool water = false, bool fades = false)
    {
        var key = (lamps, water, fades, level.ShadowTaps, water ? level.Waves : 0);
        if (!_worlds.TryGetValue(key, out var shader))
        {
            _worlds[key] = shader = new ShaderProgram(
                "world.vert", "world.frag", lamps ? "LAMPS" : "DARK", water ? "WATER" : "LAND", fades ? "FADES" : "SOLID", $"SHADOW_TAPS {level.ShadowTaps}", $"WAVES {level.Waves}");
        }

        return shader;
    }

    /// <param name="rain">Strokes fall.</param>
    /// <param name="drops">Drops run down the lens.</param>
    /// <param name="smooth">Edges are found and smoothed well.</param>
    /// <param name="cutOut">Nothing is behind the models.</param>
    public ShaderProgram Finish(bool rain, bool drops, bool smooth, bool cutOut)
    {
        if (!_finishes.TryGetValue((rain, drops, smooth, cutOut), out var shader))
        {
            shader = new ShaderProgram("screen.vert", "finish.frag", rain ? "RAIN" : "DRY", drops ? "DROPS" : "CLEAR", smooth ? "SMOOTH" : "PLAIN", cutOut ? "CUT_OUT" : "WHOLE");
            _finishes[(rain, drops, smooth, cutOut)] = shader;
        }

        return shader;
    }

    /// <summary>One triangle that covers the whole picture.</summary>
    public void DrawScreen()
    {
        Rlgl.EnableVertexArray(_screen);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        foreach (var shader in (ReadOnlySpan<ShaderProgram>)[Shadow, Sky, Cloud, Particle, Pool, Paste, Blur, Outline, Bokeh, .. _worlds.Values, .. _finishes.Values])
        {
            shader.Dispose();
        }

        Rlgl.UnloadTexture(Lumps.Id);
        Rlgl.UnloadVertexBuffer(_corners);
        Rlgl.UnloadVertexArray(_screen);
    }
}
