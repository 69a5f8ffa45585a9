/*
 * Turns a fixed table of star pictures into scene objects, and gives the bare stars and lines by
 * name to code that wants to lay a picture elsewhere. Build sends each entry through Draw, which
 * makes one object per star, one for the lines and a parent over them. The stars share a single
 * mesh built on first use, while the lines are meshed anew for each picture. Parent and children
 * start inactive, and a OneByOne on the parent holds the same children in the order they should
 * appear.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Pictures that somebody has seen between the stars. In the darkest hour everybody sees them.</summary>
internal static class Constellations
{
    /// <summary>Seconds from one star to the next.</summary>
    private const double Step = 0.22;

    /// <summary>
    /// Shared by the stars of all pictures, so a change here shows in each of them. What differs
    /// from star to star, such as place and turn, belongs on the scene object.
    /// </summary>
    private static readonly Lazy<Mesh> Star = new(static () => PlaceBuilder.Prop(static mesh =>
    {
        mesh.Glow = 1.95f;
        mesh.Ball(0.085f, 0xFFF3C4, 7);
        for (var ray = 0; ray < 4; ray++)
        {
            // Quarter turns give the four rays. For ray 1, sin is 1 and cos 0: the tip lies at (0,
            // 0.21) and the foot runs from (-0.035, 0) to (0.035, 0).
            var (sin, cos) = MathF.SinCos(ray * MathF.PI / 2);
            var tip = new Vector3(cos, sin, 0) * 0.21f;
            mesh.TwoSided(new Vector3(-sin, cos, 0) * 0.035f, tip, new Vector3(sin, -cos, 0) * 0.035f, 0xFFE9A8);
        }

        mesh.Glow = 0;
    }));

    /// <summary>Stars in the plane of the sky, and the lines between them by their numbers.</summary>
    private static readonly (string Name, Vector2[] Stars, (int From, int To)[] Lines)[] All =
    [
        ("Kettle", [new(-1.6f, -1.2f), new(1.3f, -1.2f), new(1.8f, 0.2f), new(1, 1.2f), new(-1.2f, 1.2f), new(-1.9f, 0.1f), new(3, 1.2f), new(-0.1f, 2.3f)], [(0, 1), (1, 2), (2, 3), (3, 4), (4, 5), (5, 0), (2, 6), (4, 7), (7, 3)]),
        ("Other Boot", [new(-1, 2.1f), new(-1.1f, -0.5f), new(-1.3f, -1.6f), new(2.1f, -1.6f), new(1.9f, -0.7f), new(0.4f, -0.2f), new(0.3f, 2.1f)], [(0, 1), (1, 2), (2, 3), (3, 4), (4, 5), (5, 6), (6, 0)]),
        ("Late Train", [new(-2.8f, -1), new(-2.8f, 0.7f), new(-1, 0.7f), new(-1, 1.6f), new(0.2f, 1.6f), new(0.2f, 0.6f), new(2, 0.6f), new(2.2f, -1), new(1.5f, 1.7f), new(-4.2f, -0.2f)], [(0, 1), (1, 2), (2, 3), (3, 4), (4, 5), (5, 6), (6, 7), (7, 0), (6, 8)]),
        ("Bun", [new(-2.2f, -0.9f), new(2.2f, -0.9f), new(1.9f, 0.4f), new(0.9f, 1.3f), new(-0.9f, 1.3f), new(-1.9f, 0.4f), new(-0.5f, 0.2f), new(0.5f, 0.5f)], [(0, 1), (1, 2), (2, 3), (3, 4), (4, 5), (5, 0), (6, 7)]),
        ("Snail", [new(-0.1f, 0.2f), new(0.6f, 0.5f), new(0.4f, 1.3f), new(-0.7f, 1.4f), new(-1.4f, 0.4f), new(-1, -0.8f), new(-2.2f, -1.2f), new(1.6f, -1.1f), new(2.4f, 0.1f), new(3, 1)], [(0, 1), (1, 2), (2, 3), (3, 4), (4, 5), (5, 6), (5, 7), (7, 8), (8, 9)]),
        ("Open Door", [new(0.9f, -1.9f), new(0.9f, 1.9f), new(-0.8f, 1.9f), new(-0.8f, -1.9f), new(-2.3f, 1.3f), new(-2.3f, -2.5f), new(-1.95f, -0.4f)], [(0, 1), (1, 2), (2, 3), (3, 0), (2, 4), (4, 5), (5, 3)]),
        ("Spoon", [new(-2.9f, -1.7f), new(-0.9f, -0.6f), new(1, 0.5f), new(1.5f, 1.5f), new(2.5f, 1.7f), new(2.9f, 0.9f), new(2.1f, 0.1f)], [(0, 1), (1, 2), (2, 3), (3, 4), (4, 5), (5, 6), (6, 2)]),
        ("Fox Looking Back", [new(1.9f, 0.3f), new(0.7f, 1), new(0.8f, 2.2f), new(1.5f, 1.5f), new(2.2f, 1.7f), new(2.8f, 2.3f), new(2.7f, 1), new(-0.9f, 0.6f), new(-1.5f, -1.5f), new(0.9f, -1.5f), new(-3, -0.6f), new(-3.6f, 0.9f)], [(0, 1), (1, 2), (2, 3), (3, 4), (4, 5), (5, 6), (6, 0), (1, 7), (7, 8), (9, 0), (7, 10), (10, 11)]),
    ];

    /// <summary>Its stars, and the lines between them by their numbers.</summary>
    public static (Vector2[] Stars, (int From, int To)[] Lines) Of(string name)
    {
        // The name must match the table exactly, capitals included. For an unknown one Find
        // returns the default tuple, so both arrays come back null.
        var (_, stars, lines) = Array.Find(All, one => one.Name == name);
        return (stars, lines);
    }

    /// <summary>One object for each, switched off.</summary>
    public static SceneObject[] Build() => Array.ConvertAll(All, static one => Draw(one.Name, one.Stars, one.Lines));

    private static SceneObject Draw(string name, Vector2[] stars, (int From, int To)[] lines)
    {
        // The order in this list is the order handed to OneByOne, so whatever should show last
        // must be added last.
        var lit = new List<SceneObject>();
        for (var i = 0; i < stars.Length; i++)
        {
            // Four equal rays look the same after 90 degrees, but steps of 24 repeat only after
            // fifteen stars, so no two in a picture are turned alike.
            lit.Add(new SceneObject("Star", new MeshModel(Star.Value) { CastsShadow = false }) { LocalPosition = new Vector3(stars[i], 0), LocalEuler = new Vector3(0, 0, i * 24), Active = false });
        }

        // The lines come last: by then everybody has guessed.
        var mesh = new MeshBuilder { Glow = 1.5f };
        foreach (var (from, to) in lines)
        {
            // Both ends stop 0.26 short of the star's middle, clear of rays that reach 0.21. A
            // line therefore needs more than 0.52 between its stars; the shortest, in the fox, has
            // about 0.73 and keeps 0.21.
            Vector3 one = new(stars[from], 0), other = new(stars[to], 0), gap = Vector3.Normalize(other - one) * 0.26f;
            mesh.Bar(one + gap, other - gap, 0.026f, 0xB9C9F2, 4);
        }

        // All lines go into one mesh and one object, so they count as a single last step after the
        // stars.
        lit.Add(new SceneObject("Lines", new MeshModel(mesh.Build()) { CastsShadow = false }) { Active = false });
        return new SceneObject(name, new OneByOne(Step, [.. lit])) { Active = false }.Add([.. lit]);
    }
}
