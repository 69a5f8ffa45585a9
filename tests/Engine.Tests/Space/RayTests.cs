/*
 * Checks rays, contacts, turns, the tethered body and the steady cost of a frame in small scenes.
 * Show puts a collider into the current host, so each test makes its host first. Rays are asked
 * directly and see moved objects without a step, while contacts are told during Step to the
 * Listener parts on the objects. Most expected numbers follow from the sizes and places given in
 * the test.
 */
namespace Tindra.Tests;

public sealed class RayTests
{
    /// <summary>A square from 0 to its size that rises by a fifth towards x.</summary>
    internal static Mesh Slope(float size)
    {
        // Two triangles share the diagonal from a to c. The height is a fifth of x, so the ground
        // at x = 5 lies at 1.
        Vertex a = At(0, 0), b = At(0, size), c = At(size, size), d = At(size, 0);
        return new Mesh([a, b, c, a, c, d]);

        static Vertex At(float x, float z) => new(new Vector3(x, x * 0.2f, z), Vector3.UnitY, default);
    }

    [Fact]
    public void All_hits_come_sorted_and_moved_things_are_hit_where_they_stand()
    {
        using var host = new Host();
        var ground = Show("ground", new MeshCollider(Slope(20)), default);
        var traveler = Show("traveler", new CapsuleCollider { Radius = 1, Height = 4, Center = new Vector3(0, 2, 0) }, new Vector3(5, 1, 5));
        var box = Show("box", new BoxCollider { Size = new Vector3(2) }, new Vector3(5, 10, 5));
        box.LocalScale = new Vector3(1, 2, 1);
        var hits = new List<RayHit>();
        var down = new Ray(new Vector3(5, 100, 5), -Vector3.UnitY);
        Rays.All(down, hits);
        Assert.Equal([box, traveler, ground], hits.Select(hit => hit.Object));
        // The box reaches 10 + 2, as its half height of 1 is doubled by the scale. The capsule
        // stands from 1 to 5, and the slope is at 1.
        Assert.Equal([12f, 5f, 1f], hits.Select(hit => MathF.Round(hit.Point.Y, 3)));

        // The capsule now covers x from 7 to 9 and leaves the ray at 5; with the box switched off,
        // the ground alone is left.
        traveler.LocalPosition += new Vector3(3, 0, 0);
        box.Active = false;
        ground.Layer = Layers.ModelView;
        Rays.All(down, hits);
        Assert.Equal(ground, Assert.Single(hits).Object);
        Assert.False(Rays.Nearest(down, out _, mask: 1 << Layers.Default));
        // The ground is 99 below the start of the ray, just out of reach.
        Assert.False(Rays.Nearest(down, out _, length: 98));
        Assert.True(Rays.Nearest(new Ray(new Vector3(0, 3, 5), Vector3.UnitX), out var side, 200));
        // The capsule's middle is at x = 8 with a radius of 1, so the ray enters at 7 and the
        // bounds end at 9.
        Assert.Equal((traveler, 7f), (side.Object, MathF.Round(side.Distance, 3)));
        Assert.Equal(9, side.Bounds.Max.X, 3);
    }

    [Fact]
    public void Contacts_are_told_once_to_both_sides()
    {
        using var host = new Host();
        var (piece, other) = (new Listener(), new Listener());
        var first = Show("piece", new BoxCollider { IsTrigger = true }, default);
        first.Attach(piece);
        var second = Show("other", new BoxCollider(), new Vector3(5, 0, 0));
        second.Attach(other);
        host.Step(0.02);
        Assert.Empty(piece.Heard);

        // Turned by 45 degrees the corner reaches 0.707 far: the boxes touch although their sides are 1.1 apart.
        first.LocalEuler = new Vector3(0, 45, 0);
        second.LocalPosition = new Vector3(1.1f, 0, 0);
        host.Step(0.02);
        Assert.Equal(["+other"], piece.Heard);
        Assert.Equal(["+piece"], other.Heard);
        // The boxes still touch, and a lasting contact must not be told again.
        host.Step(0.02);
        // Now the corner of the second box points at a flat side of the turned one. Together they
        // reach 0.5 + 0.707 = 1.207, but the centers are 1.273 apart, so the contact ends although
        // the upright bounds still overlap.
        second.LocalPosition = new Vector3(0.9f, 0, 0.9f);
        host.Step(0.02);
        Assert.Equal(["+other", "-other"], piece.Heard);
        second.LocalPosition = default;
        host.Step(0.02);
        second.Active = false;
        host.Step(0.02);
        Assert.Equal(["+other", "-other", "+other", "-other"], piece.Heard);
        // The object that was switched off does not hear the end of the contact; only its partner
        // does.
        Assert.Equal(["+piece", "-piece", "+piece"], other.Heard);
    }

    [Theory]
    [InlineData(0.9f, true)]
    [InlineData(1.3f, false)]
    public void Round_bodies_touch_by_their_shape_not_by_their_box(float away, bool touches)
    {
        using var host = new Host();
        var ear = new Listener();
        Show("one", new CapsuleCollider { Radius = 0.7f, IsTrigger = true }, default).Attach(ear);
        // The radii add up to 1.4. For 0.9 the distance is about 1.15, a touch; for 1.3 it is
        // about 1.66, none, although 1.3 and 1.04 along the axes would still let the bounds
        // overlap.
        Show("two", new CapsuleCollider { Radius = 0.7f }, new Vector3(away, 0, away * 0.8f));
        Show("ground", new MeshCollider(Slope(4)), new Vector3(-2, -5, -2));
        host.Step(0.02);
        Assert.Equal(touches ? ["+two"] : [], ear.Heard);
    }

    [Fact]
    public void Turns_and_sums_follow_the_games_space()
    {
        var old = Turn.Euler(0, 30, 0);
        // A direction of zero length has no turn, so the given one comes back. The same holds
        // below for LookLevel, as straight up has no level part.
        Assert.Equal(old, Turn.Look(default, old));
        Assert.Equal(new Vector3(45, 90, 0), Vector3.Round(Turn.ToEuler(Turn.Look(new Vector3(1, -1, 0), old))));
        Assert.Equal(30, Turn.ToEuler(Turn.LookLevel(Vector3.UnitY, old)).Y, 3);
        Assert.Equal(90, Maths.SignedAngle(Vector3.UnitZ, Vector3.UnitX, Vector3.UnitY), 3);
        Assert.Equal(-90, Maths.SignedAngle(Vector3.UnitX, Vector3.UnitZ, Vector3.UnitY), 3);
        // The way from 30 to 170 degrees is 140, of which one call may go 20.
        Assert.Equal(20, Turn.Angle(old, Turn.Towards(old, Turn.Euler(0, 170, 0), 20)), 2);
        // With a length of 2 the value runs up and back down: 3 gives 1, 4 gives 0, and -1 is
        // mirrored to 1.
        Assert.Equal([0f, 1f, 2f, 1f, 0f, 1f], new float[] { 0, 1, 2, 3, 4, -1 }.Select(value => Maths.PingPong(value, 2)));
        Assert.Equal(1.5f, Maths.Repeat(-0.5f, 2));
    }

    [Fact]
    public void A_tethered_body_swings_and_comes_home()
    {
        using var host = new Host();
        var body = new TetheredBody();
        host.Scenes.Add(new SceneObject("lantern", body) { LocalPosition = new Vector3(1, 2, 3) });
        body.Push(new Vector3(60, 0, 0));
        host.Step(0.1);
        Assert.InRange(body.Object.LocalPosition.X, 1.1f, 3);
        // These are forty seconds, long enough for the swing to die down to within two decimals of
        // its home.
        for (var i = 0; i < 400; i++)
        {
            host.Step(0.1);
        }

        Assert.Equal(1, body.Object.LocalPosition.X, 2);
    }

    [Fact]
    public void Steady_frames_allocate_nothing()
    {
        using var host = new Host();
        Walk.Replace(WalkData.From(Slope(20), 1));
        Show("ground", new MeshCollider(Slope(20)), default);
        var walkers = Enumerable.Range(0, 30).Select(i => Show("walker", new CapsuleCollider(), new Vector3(i % 6 * 3, 2, i / 6 * 3))).ToArray();
        for (var i = 0; i < 50; i++)
        {
            Show("thing", new BoxCollider { IsTrigger = true }, new Vector3(i % 10 * 2, 1, i / 10 * 2));
        }

        var hits = new List<RayHit>();
        // Lists and buffers may grow in the first 200 frames. The count is even, so the walkers
        // are back at their places when the measurement starts.
        Frames(200);
        Steady.AllocatesNothing(() => Frames(100));

        void Frames(int count)
        {
            for (var i = 0; i < count; i++)
            {
                foreach (var walker in walkers)
                {
                    // Walkers go to and fro by 0.3, so that moved colliders are part of each
                    // measured frame.
                    walker.LocalPosition += new Vector3(i % 2 == 0 ? 0.3f : -0.3f, 0, 0);
                }

                Rays.All(new Ray(new Vector3(5, 50, 5), -Vector3.UnitY), hits);
                Walk.Nearest(new Vector3(5, 0, 50));
                host.Step(0.01);
            }
        }
    }

    private static SceneObject Show(string name, Collider shape, Vector3 place)
    {
        var shown = new SceneObject(name, shape) { LocalPosition = place };
        Host.Current.Scenes.Add(shown);
        return shown;
    }

    private sealed class Listener : Component, IContactListener
    {
        public readonly List<string> Heard = [];

        public void ContactBegan(Contact contact) => Heard.Add("+" + contact.Other.Object.Name);

        public void ContactEnded(Contact contact) => Heard.Add("-" + contact.Other.Object.Name);
    }
}
