/*
 * Builds one mesh of two trees, a jetty and the ground, and looks at somebody from behind a tree
 * to see which parts Clearing takes away. Only the tree in the line of sight may go, along with
 * the loose part on it, and Sight.Reach must then agree. Looking at nobody brings everything back.
 */
namespace Tindra.Tests;

public sealed class ClearingTests
{
    [Fact]
    public void What_hides_somebody_goes_as_a_whole_and_comes_back()
    {
        using var host = new Host();
        var builder = new MeshBuilder();
        Tree(0, -4);
        Tree(5, -4);
        // Both blocks share this scope and so make one part. The roof crosses the line of sight,
        // yet stays together with its floor.
        using (builder.At(0, 0, 0))
        {
            // A jetty below the feet, whose roof hangs before the face.
            builder.Block(new Vector3(0, -0.2f, 0), 4, 0.2f, 4, 0xC08F69);
            builder.Block(new Vector3(0, 1.5f, -1.6f), 3, 1.5f, 0.2f, 0xC08F69);
        }

        var ground = builder.Vertices.Count;
        builder.Block(new Vector3(0, -1.5f, 0), 12, 1, 12, 0xA5D68C);
        var place = new MeshModel(Assert.Single(builder.BuildParts(40, ground)));
        var somebody = new SceneObject("Somebody");
        host.Scenes.Add(new SceneObject("Place", place));
        host.Scenes.Add(somebody);
        // Two parts that move, one on the tree that hides somebody.
        var (hand, other) = (Part(new Vector3(0.3f, 1, -4.55f)), Part(new Vector3(5, 1, -4.55f)));
        var clearing = new Clearing();
        Look(somebody);
        // The tree at x 0 was built first but has index 1, so parts are not numbered in the order
        // of building.
        Assert.Equal([0, 1, 0, 0], place.Gone.ToArray());
        Assert.Equal((1, 0), (hand.Left, other.Left));
        // Whoever looks for a free side knows that the roof stays, and the tree does not.
        Assert.True(float.IsFinite(Sight.Reach(new Vector3(0, 2, 0), new Vector3(0, 2, -9), somebody, clearing)));
        // A line at 3.5 passes over the roof, which ends at 3, but would meet the tree, which is 4
        // high, if that still counted.
        Assert.Equal(float.PositiveInfinity, Sight.Reach(new Vector3(0, 3.5f, 0), new Vector3(0, 3.5f, -9), somebody, clearing));
        Look(null);
        Assert.True(place.Gone.IsEmpty);

        void Look(SceneObject? whom)
        {
            // One second of steps, enough for the values to arrive at exactly 0 or 1.
            for (var frame = 0; frame < 60; frame++)
            {
                host.Step(1 / 60.0);
                clearing.Step(new Vector3(0, 5, -9), whom, new Vector3(0, 1.2f, 0), Vector3.Zero);
            }
        }

        MeshModel Part(Vector3 at)
        {
            var part = new MeshBuilder();
            part.Block(Vector3.Zero, 0.1f, 0.5f, 0.04f, 0x5F4B4B);
            var model = new MeshModel(part.Build());
            host.Scenes.Add(new SceneObject("Part", model) { LocalPosition = at });
            return model;
        }

        void Tree(float x, float z)
        {
            // The scope ends when Tree returns, which makes each tree a part of its own.
            using var _ = builder.At(x, 0, z);
            builder.Block(new Vector3(0, 0, 0), 1, 4, 1, 0x9FD27F);
        }
    }
}
