using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>A shader from the Shaders folder, with its uniforms set by name. It must be in use while they are set.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    // The painter of the interface may leave its own samplers on the first slots; a shadow map read through them is slow and wrong.
    private const int FirstSlot = 8;
    private readonly Shader _shader;
    private readonly Dictionary<string, int> _locations = [];
    private int _slots;

    /// <param name="with">Parts of the shader that are wanted. A renderer on the processor pays for every branch, taken or not, so they are left out of the text.</param>
    public ShaderProgram(string vertexFile, string fragmentFile, params ReadOnlySpan<string> with)
    {
        var wanted = "";
        foreach (var part in with)
        {
            wanted += $"#define {part}\n";
        }

        _shader = Raylib.LoadShaderFromMemory(Wanted(Read(vertexFile)), Wanted(Read(fragmentFile)));
        if (!Raylib.IsShaderValid(_shader) || _shader.Id == Rlgl.GetShaderIdDefault())
        {
            throw new InvalidOperationException($"The graphics driver refuses {vertexFile} and {fragmentFile}");
        }

        // The version line must stay the first one.
        string Wanted(string text) => text.IndexOf('\n') is var end && text.StartsWith("#version", StringComparison.Ordinal) ? text.Insert(end + 1, wanted) : text;
    }

    public void Use()
    {
        Rlgl.EnableShader(_shader.Id);
        _slots = FirstSlot;
    }

    public void Set(string name, float value) => Rlgl.SetUniform(Location(name), &value, (int)ShaderUniformDataType.Float, 1);

    public void Set(string name, int value) => Rlgl.SetUniform(Location(name), &value, (int)ShaderUniformDataType.Int, 1);

    public void Set(string name, Vector2 value) => Rlgl.SetUniform(Location(name), &value, (int)ShaderUniformDataType.Vec2, 1);

    public void Set(string name, Vector3 value) => Rlgl.SetUniform(Location(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    public void Set(string name, Vector4 value) => Rlgl.SetUniform(Location(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values)
        {
            Rlgl.SetUniform(Location(name), first, (int)ShaderUniformDataType.Vec4, values.Length);
        }
    }

    /// <summary>Raylib keeps matrices the other way round than System.Numerics.</summary>
    public void Set(string name, in Matrix4x4 value) => Rlgl.SetUniformMatrix(Location(name), Matrix4x4.Transpose(value));

    /// <summary>Textures take the slots in the order of these calls.</summary>
    public void Set(string name, Texture texture)
    {
        var slot = _slots++;
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture.Id);
        Rlgl.SetUniform(Location(name), &slot, (int)ShaderUniformDataType.Int, 1);
        Rlgl.ActiveTextureSlot(0);
    }

    public void Dispose() => Raylib.UnloadShader(_shader);

    private int Location(string name) =>
        _locations.TryGetValue(name, out var location) ? location : _locations[name] = Raylib.GetShaderLocation(_shader, name);

    /// <summary>Files may pull in common text with a line '#include name'.</summary>
    private static string Read(string file) =>
        string.Join('\n', File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Shaders", file))
            .Select(line => line.StartsWith("#include ", StringComparison.Ordinal) ? Read(line["#include ".Length..].Trim()) : line));
}
