/*
 * Keeps single values and lists in two separate tables, so one name may stand in both; numbers and
 * colors are stored as Vector4, a number in X.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>Numbers, colors and vectors by name, as shaders read them. Unknown names answer 0.</summary>
public class ShaderValues
{
    private readonly Dictionary<string, Vector4> _values = [];
    private readonly Dictionary<string, Vector4[]> _lists = [];

    /// <summary>
    /// Looks at single values only: a name that has just a list gives false.
    /// </summary>
    public bool Has(string name) => _values.ContainsKey(name);

    public void Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));

    public void Set(string name, int value) => Set(name, (float)value);

    public void Set(string name, Color value) => Set(name, (Vector4)value);

    public void Set(string name, Vector4 value) => _values[name] = value;

    /// <summary>The list itself is kept, not a copy.</summary>
    public void Set(string name, Vector4[] values) => _lists[name] = values;

    public float Float(string name) => Vector(name).X;

    /// <summary>
    /// The cast drops the fraction: 2.7 gives 2.
    /// </summary>
    public int Int(string name) => (int)Float(name);

    public Color Color(string name) => Vector(name) is var value ? new Color(value.X, value.Y, value.Z, value.W) : default;

    public Vector4 Vector(string name) => _values.GetValueOrDefault(name);

    /// <summary>
    /// Null for an unknown name, where a single value would be zero.
    /// </summary>
    public Vector4[]? Vectors(string name) => _lists.GetValueOrDefault(name);

    public void CopyFrom(ShaderValues other)
    {
        _values.Clear();
        _lists.Clear();
        foreach (var (name, value) in other._values)
        {
            _values[name] = value;
        }

        foreach (var (name, values) in other._lists)
        {
            // Copies only the reference, so a later change to an element shows in both objects.
            _lists[name] = values;
        }
    }
}
