using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>All shaders, each loaded when it is first needed, and what they share.</summary>
internal sealed unsafe class ShaderSet : IDisposable
{
    private readonly uint _screen = Rlgl.LoadVertexArray();
    private readonly uint _corners;
    private readonly Dictionary<(bool Lamps, bool Water, bool Fades, int Shadows, int Waves), ShaderProgram> _worlds = [];
    private readonly Dictionary<FinishKind, ShaderProgram> _finishes = [];
    private readonly ShaderProgram?[] _bokeh = new ShaderProgram?[2];
    private readonly List<ShaderProgram> _loaded = [];
    private PictureLevel? _level;
    private int _rehearsed;

    public ShaderSet()
    {
        Rlgl.EnableVertexArray(_screen);
        ReadOnlySpan<Vector3> corners = [new(-1, -1, 0), new(3, -1, 0), new(-1, 3, 0)];
        fixed (Vector3* data = corners)
        {
            _corners = Rlgl.LoadVertexBuffer(data, corners.Length * sizeof(Vector3), false);
        }

        CornerLayout.Set<Vector3>(0, 3, CornerNumber.Float, 0);
        Rlgl.DisableVertexArray();
    }

    public ShaderProgram Shadow => field ??= Load("shadow.vert", "shadow.frag");

    public ShaderProgram Sky => field ??= Load("screen.vert", "sky.frag");

    public ShaderProgram StarrySky => field ??= Load("screen.vert", "sky.frag", "STARS");

    public ShaderProgram Cloud => field ??= Load("cloud.vert", "cloud.frag");

    /// <summary>For soft round spots.</summary>
    public ShaderProgram Spots => field ??= Load("particle.vert", "particle.frag");

    /// <summary>For particles with an outline.</summary>
    public ShaderProgram Shapes => field ??= Load("particle.vert", "particle.frag", "SHAPED");

    public ShaderProgram Pool => field ??= Load("pool.vert", "pool.frag");

    public ShaderProgram Paste => field ??= Load("screen.vert", "paste.frag");

    public ShaderProgram Blur => field ??= Load("screen.vert", "blur.frag");

    public ShaderProgram Outline => field ??= Load("screen.vert", "outline.frag");

    public Texture Lumps => field.Id == 0 ? field = CloudLumps.Upload() : field;

    /// <summary>One of the two steps of depth of field before the last pass.</summary>
    public ShaderProgram Bokeh(int step) => _bokeh[step] ??= Load("screen.vert", "bokeh.frag", $"STEP {step}");

    /// <param name="lamps">Lamp light falls somewhere.</param>
    /// <param name="water">For surfaces that flow.</param>
    /// <param name="fades">For what is half dissolved.</param>
    public ShaderProgram World(PictureLevel level, bool lamps, bool water = false, bool fades = false)
    {
        // Each takes drivers some megabytes. What covers little of the picture, or is seldom seen, asks for lamps by day, too, and finds none.
        lamps |= water || fades;
        var key = (lamps, water, fades, level.ShadowTaps, water ? level.Waves : 0);
        if (!_worlds.TryGetValue(key, out var shader))
        {
            _worlds[key] = shader = Load(
                "world.vert", "world.frag", lamps ? "LAMPS" : "DARK", water ? "WATER" : "LAND", fades ? "FADES" : "SOLID", $"SHADOW_TAPS {level.ShadowTaps}", $"WAVES {level.Waves}");
        }

        return shader;
    }

    /// <summary>
    /// Drivers translate a shader when it first draws, which would hold up the picture at dusk or when something dissolves.
    /// So whatever may be needed is drawn once soon after the start, one in each frame.
    /// </summary>
    /// <returns>Null when all have had their turn.</returns>
    public ShaderProgram? NextToRehearse(PictureLevel level)
    {
        (_rehearsed, _level) = (level == _level ? _rehearsed + 1 : 0, level);
        return _rehearsed switch
        {
            < 2 => World(level, lamps: _rehearsed == 1),
            2 => World(level, lamps: true, water: true),
            3 => World(level, lamps: true, fades: true),
            _ => null,
        };
    }

    public ShaderProgram Finish(FinishKind kind)
    {
        if (!_finishes.TryGetValue(kind, out var shader))
        {
            _finishes[kind] = shader = Load(
                "screen.vert", "finish.frag", kind.Rain ? "RAIN" : "DRY", kind.Drops ? "DROPS" : "CLEAR", kind.Smooth ? "SMOOTH" : "PLAIN", kind.Depth ? "DEPTH" : "FLAT",
                kind.CutOut ? "CUT_OUT" : "WHOLE", kind.Grain ? "GRAIN" : "EVEN", kind.Soft ? "SOFT" : "SHARP");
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
        foreach (var shader in _loaded)
        {
            shader.Dispose();
        }

        Lumps.Free();
        Rlgl.UnloadVertexBuffer(_corners);
        Rlgl.UnloadVertexArray(_screen);
    }

    private ShaderProgram Load(string vertexFile, string fragmentFile, params ReadOnlySpan<string> with)
    {
        var shader = new ShaderProgram(vertexFile, fragmentFile, with);
        _loaded.Add(shader);
        return shader;
    }
}

/// <summary>What the last pass has to do.</summary>
/// <param name="Rain">Strokes fall.</param>
/// <param name="Drops">Drops run down the lens.</param>
/// <param name="Smooth">Edges are found and smoothed well.</param>
/// <param name="Depth">Only one distance is sharp.</param>
/// <param name="CutOut">Nothing is behind the models.</param>
/// <param name="Grain">As of film.</param>
/// <param name="Soft">This part of the picture lies above or below the sharp band.</param>
internal readonly record struct FinishKind(bool Rain, bool Drops, bool Smooth, bool Depth, bool CutOut, bool Grain, bool Soft);
