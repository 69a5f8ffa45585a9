/*
 * Builds a body with a fine and a coarse model in a detail group and checks which level a child
 * belongs to and which one a camera sees. The hat is in neither level and therefore gives -1.
 */
using Brambleworks;

namespace Tindra.Tests;

public sealed class DetailTests
{
    [Fact]
    public void A_body_is_seen_coarser_from_further_away()
    {
        using var stage = new EmptyStage();
        var (fine, coarse) = (Model(), Model());
        var group = new DetailGroup(new DetailLevel(0.5f, fine), new DetailLevel(0.1f, coarse));
        var body = stage.Host.Scenes.Add(new SceneObject("body", group).Add(new SceneObject("fine", fine), new SceneObject("coarse", coarse), new SceneObject("hat")));
        body.LocalScale = new Vector3(1, 2, 1);
        var camera = stage.Add(new Camera { FieldOfView = 90 });

        Assert.Equal((0, 1, -1), (Detail(0), Detail(1), Detail(2)));
        Assert.Same(body, LODExtendedUtility.GetParentLODGroupComponent(body.Children[1])?.Object);
        // The body is 2 * 2 = 4 units tall, and at 90 degrees the view is twice the distance high.
        // That makes 4 / 6 = 0.67 at distance 3, above 0.5, and 0.2 at distance 10, above 0.1. At
        // 500 it is below both limits, and the coarse level stays.
        Assert.Equal([0, 1, 1], new[] { 3f, 10f, 500f }.Select(Seen));

        int Detail(int child) => LODExtendedUtility.GetLODid(body.Children[child]);

        int Seen(float distance)
        {
            camera.Object.Position = new Vector3(0, 0, -distance);
            return LODExtendedUtility.GetVisibleLOD(group, camera);
        }
    }

    /// <summary>Two units tall.</summary>
    private static MeshModel Model()
    {
        var builder = new MeshBuilder();
        builder.Block(2, 2, 2, default);
        return new MeshModel(builder.Build());
    }
}
