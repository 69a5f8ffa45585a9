/*
 * Checks the geometry that models are built from: vertices that can be lit and bones within the
 * limit, ground where travelers may walk, and the number of triangles per place. Meshes are taken
 * from the builders of travelers and clothes and from every template the assets know, and all go
 * through Check.
 */
using Tindra.Content;
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Tests;

public class ModelTests
{
    /// <summary>One corner that is not a number shows as a flat gray face, not as an error.</summary>
    [Fact]
    public void Every_corner_of_every_model_can_be_lit()
    {
        // Rain gear changes the mesh, so each traveler is checked in both outfits.
        foreach (var (id, look) in Cast.All)
        {
            Check($"traveler {id}", TravelerModels.Mesh(look));
            Check($"traveler {id} in rain", TravelerModels.Mesh(Cast.ForRain(id)));
        }

        foreach (var name in Wardrobe.Names)
        {
            var mesh = new MeshBuilder();
            Wardrobe.Find(name).Build(mesh);
            Check(name, mesh.Build());
        }

        // Everything that can be seen in the world comes out of some template.
        using var host = new Host(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch), Content = [typeof(Root).Assembly], Seed = 1 });
        // Templates can share a mesh; each one is checked only the first time it turns up.
        var seen = new HashSet<Mesh>();
        foreach (var path in host.Assets.TemplatePaths)
        {
            foreach (var model in Assets.Load<SceneObject>(path)!.AllBelow<MeshModel>())
            {
                if (model.Mesh is { } mesh && seen.Add(mesh))
                {
                    Check($"{path}, {model.Object.Path}", mesh);
                }
            }
        }

        // Without this the test would also pass if hardly any templates were found.
        Assert.True(seen.Count > 300, $"Only {seen.Count} models");
    }

    [Fact]
    public void Travelers_walk_on_the_land_and_not_through_what_stands_there()
    {
        // Spots are picked by hand: open land, two that are blocked or off the land, and a raised
        // one.
        var camp = LampCamp.Model;
        Assert.True(camp.IsWalkable(0.2f, -4));
        Assert.False(camp.IsWalkable(0, 2));
        Assert.False(camp.IsWalkable(14, 0));
        Assert.All(camp.WalkableOutline(), point => Assert.InRange(camp.Land.Part(point.X, point.Z), 0.85f, 0.95f));
        Assert.True(camp.Height(-5.4f, 9.4f) > 1.5f);
    }

    /// <summary>As players see it at medium quality. Twelve places have to be drawn together.</summary>
    [Fact]
    public void No_place_has_more_triangles_than_it_may()
    {
        // Three indices make a triangle, so every third one is counted, and only where that
        // corner's Luxury is below 2.
        foreach (var place in PlaceMap.All)
        {
            var triangles = place.Model().Meshes.Sum(static mesh => mesh.Indices.Where((index, i) => i % 3 == 0 && mesh.Vertices[index].Luxury < 2).Count());
            Assert.True(triangles <= 21_000, $"{place.Name} has {triangles}");
        }
    }

    private static void Check(string name, Mesh mesh)
    {
        Assert.NotEmpty(mesh.Vertices);
        foreach (var vertex in mesh.Vertices)
        {
            // A normal that is not a number fails too, as any comparison with NaN is false.
            Assert.True(float.IsFinite(vertex.Position.LengthSquared()) && MathF.Abs(vertex.Normal.Length() - 1) < 0.01f, $"{name}: {vertex}");
            Assert.True(vertex.Bone < Skeleton.MostBones, name);
        }
    }
}
