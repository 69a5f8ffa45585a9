/*
 * Loads the shader programs, the texture of cloud lumps and one triangle for passes over the whole
 * screen, and frees them together. All of it is made during construction, so a window with its
 * graphics context must be open before. Passes bind a program built on screen.vert, set its values
 * and then call DrawScreen.
 */
using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>All shaders, and what they share.</summary>
internal sealed unsafe class ShaderSet : IDisposable
{
    private readonly uint _screen = Rlgl.LoadVertexArray();

    public ShaderSet()
    {
        Rlgl.EnableVertexArray(_screen);
        // The picture spans -1 to 1. The long side runs from (3, -1) to (-1, 3) and just touches
        // the corner (1, 1), so everything is covered without a seam.
        ReadOnlySpan<Vector3> corners = [new(-1, -1, 0), new(3, -1, 0), new(-1, 3, 0)];
        fixed (Vector3* data = corners)
        {
            Rlgl.LoadVertexBuffer(data, corners.Length * sizeof(Vector3), false);
        }

        // Describes the buffer loaded just above, which is still bound: three numbers for each
        // corner, without gaps.
        Rlgl.SetVertexAttribute(0, 3, 0x1406, false, 0, 0);
        Rlgl.EnableVertexAttribute(0);
        Rlgl.DisableVertexArray();
    }

    public ShaderProgram World { get; } = new("world.vert", "world.frag");

    public ShaderProgram Shadow { get; } = new("shadow.vert", "shadow.frag");

    public ShaderProgram Sky { get; } = new("screen.vert", "sky.frag");

    public ShaderProgram Cloud { get; } = new("cloud.vert", "cloud.frag");

    public ShaderProgram Particle { get; } = new("particle.vert", "particle.frag");

    public ShaderProgram Lamp { get; } = new("lamp.vert", "lamp.frag");

    public ShaderProgram Paste { get; } = new("screen.vert", "paste.frag");

    public ShaderProgram Blur { get; } = new("screen.vert", "blur.frag");

    public ShaderProgram Outline { get; } = new("screen.vert", "outline.frag");

    public ShaderProgram Bokeh { get; } = new("screen.vert", "bokeh.frag");

    public ShaderProgram Finish { get; } = new("screen.vert", "finish.frag");

    public Texture Lumps { get; } = CloudLumps.Upload();

    /// <summary>One triangle that covers the whole picture.</summary>
    public void DrawScreen()
    {
        Rlgl.EnableVertexArray(_screen);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        // Listed by hand: a program added above must be added here too, or it is not freed.
        foreach (var shader in (ReadOnlySpan<ShaderProgram>)[World, Shadow, Sky, Cloud, Particle, Lamp, Paste, Blur, Outline, Bokeh, Finish])
        {
            shader.Dispose();
        }

        Rlgl.UnloadTexture(Lumps.Id);
        Rlgl.UnloadVertexArray(_screen);
    }
}
