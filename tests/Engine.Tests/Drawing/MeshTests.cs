/*
 * Checks geometry by building small meshes with MeshBuilder and asking about the result: how far
 * Coarse thins them out, which triangles BackSide calls turned away, where the parts of a Vertex
 * lie in memory, and when a MeshModel counts as moved. The tests share no state. The mesh tests
 * get their shapes from Built, and only the last one needs a Host.
 */
using System.Runtime.InteropServices;

namespace Tindra.Tests;

public sealed class MeshTests
{
    [Fact]
    public void From_afar_a_hill_needs_few_corners_a_post_still_stands_and_a_pebble_is_gone()
    {
        var hill = Built(static mesh => mesh.Blob(new Vector3(8, 3, 8), static _ => 0xA5D68C, null, 200));
        var far = Coarse.Of(hill);
        Assert.True(far.Vertices.Length < hill.Vertices.Length / 2, $"{far.Vertices.Length} of {hill.Vertices.Length}");
        Assert.True(Vector3.Distance(far.Bounds.Size, hill.Bounds.Size) < 0.8f);
        Assert.All(far.Vertices, static vertex => Assert.Equal(1, vertex.Normal.Length(), 0.01f));

        // Thinning must not lose what is slim but tall: the bar keeps its height of 3 within 0.2,
        // while the small ball leaves no triangle.
        Assert.Equal(3, Coarse.Of(Built(static mesh => mesh.Bar(new Vector3(0.1f, 0, 0.1f), new Vector3(0.1f, 3, 0.1f), 0.05f, 0xC08F69))).Bounds.Size.Y, 0.2f);
        Assert.Equal(0, Coarse.Of(Built(static mesh => mesh.Ball(new Vector3(0.18f), 0.1f, 0xCDC3C9))).Triangles);
    }

    [Theory]
    [InlineData(0, 34, -55, 0, true)]
    [InlineData(20, 34, -55, 0, true)]
    [InlineData(0, 34, -55, 180, false)]
    [InlineData(0, 34, 55, 0, false)]
    [InlineData(0, 3, -6, 0, false)]
    public void Only_faces_that_are_turned_away_are_left_out_and_only_for_an_eye_in_front(float x, float y, float z, float turn, bool hidden)
    {
        var rock = Built(static mesh => mesh.Blob(new Vector3(6, 5, 4), static _ => 0xCDC3C9, null, 200));
        var (world, eye) = (Matrix4x4.CreateRotationY(turn * MathF.PI / 180), new Vector3(x, y, z));
        // From far in front, at z -55, the back may be left out; half a turn of the rock, an eye
        // behind it or one as near as z -6 forbids it.
        Assert.Equal(hidden, BackSide.IsHidden(rock.Bounds, world, eye));
        var back = 0;
        for (var i = 0; i < rock.Indices.Length; i += 3)
        {
            var (a, b, c) = (rock.Vertices[rock.Indices[i]], rock.Vertices[rock.Indices[i + 1]], rock.Vertices[rock.Indices[i + 2]]);
            if (BackSide.Has(a, b, c))
            {
                back++;
                // The cross product is the normal of the face, so a dot product of zero or less
                // means that the eye cannot see its front. Where nothing may be hidden, the
                // triangle is only counted.
                Assert.True(!hidden || Vector3.Dot(Vector3.Cross(b.Position - a.Position, c.Position - a.Position), eye - a.Position) <= 0);
            }
        }

        Assert.True(back > rock.Triangles / 8, $"{back} of {rock.Triangles}");
    }

    /// <summary>Nothing without a window draws, so nobody else would notice.</summary>
    [Fact]
    public void The_graphics_card_finds_the_parts_of_a_corner_where_it_looks_for_them()
    {
        Vertex[] corner = [new(new Vector3(1, 2, 3), -Vector3.UnitY, 0x102030, sway: 4, glow: 1, Flow.Falling, bone: 7, luxury: 2) { Thing = 9 }];
        var bytes = MemoryMarshal.AsBytes<Vertex>(corner);
        Assert.Equal([1, 2, 3], MemoryMarshal.Cast<byte, float>(bytes[..12]).ToArray());
        // -511 in ten bits is 513, so the downward normal fills bits 10 to 19, and luxury 2 takes
        // the top two bits.
        Assert.Equal(2u << 30 | (-511 & 0x3FF) << 10, MemoryMarshal.Read<uint>(bytes[12..]));
        Assert.Equal([0x10, 0x20, 0x30, 9, 255, 127, 2, 7], bytes[16..].ToArray());
        Assert.Equal((-Vector3.UnitY, 2), (corner[0].Normal, corner[0].Luxury));
    }

    [Fact]
    public void What_breathes_or_swings_has_not_left_its_place()
    {
        using var host = new Host();
        var tent = host.Scenes.Add(new SceneObject("Tent", new MeshModel(Built(static mesh => mesh.Block(4, 3, 4, 0xF08E78)))));
        var model = tent.Get<MeshModel>()!;
        var before = model.Places;
        tent.LocalScale = new Vector3(1.01f, 0.99f, 1.01f);
        tent.LocalEuler = new Vector3(0, 2, 0);
        // One percent of scale and two degrees of turn leave Places equal, but a step of one unit
        // must change it.
        Assert.Equal(before, model.Places);

        tent.LocalPosition = new Vector3(1, 0, 0);
        Assert.NotEqual(before, model.Places);
    }

    private static Mesh Built(Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder();
        build(mesh);
        return mesh.Build();
    }
}
