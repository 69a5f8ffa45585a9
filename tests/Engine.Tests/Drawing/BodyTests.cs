/*
 * Checks bones, things hung on them and levels of detail against results worked out by hand. Two
 * tests turn the arm of the same small skeleton, the third switches between three models of a
 * block. Close allows 0.001, as turning leaves rounding behind.
 */
namespace Tindra.Tests;

public class BodyTests
{
    /// <summary>
    /// The number is the parent's index, -1 for none. The places are those in the body at rest, not
    /// offsets from the parent: the hand lies 1 below the arm.
    /// </summary>
    private static readonly Skeleton Arm = new(
        new Bone("Body", -1, default), new Bone("Arm", 0, new(1, 2, 0)), new Bone("Hand", 1, new(1, 1, 0)) { StaysUpright = true });

    [Fact]
    public void A_hand_goes_with_its_arm_and_what_it_holds_stays_upright()
    {
        var pose = new Pose(Arm);
        pose.Turns[1] = Turn.Euler(-90, 0, 0);
        pose.Solve();

        // The arm hung down and points ahead now.
        Close(new(1, 2, 1), Vector3.Transform(new(1, 1, 0), pose.Bones[1]));
        Close(new(1, 2, 1), Vector3.Transform(new(1, 1, 0), pose.Bones[2]));
        // 1 above the hand before and after. Turned along with the arm, this point would come to
        // (1, 2, 0).
        Close(new(1, 3, 1), Vector3.Transform(new(1, 2, 0), pose.Bones[2]));
    }

    [Fact]
    public void Things_on_a_socket_follow_the_bone()
    {
        using var host = new Host();
        var body = new BodyModel(new Mesh([]), Arm);
        var traveler = host.Scenes.Add(new SceneObject("Traveler", body) { LocalPosition = new(10, 0, 0) });
        var hat = body.Hang(new SceneObject("Hat"), "Arm", new(1, 1, 0));
        body.Pose.Turns[1] = Turn.Euler(-90, 0, 0);
        // The step also solves the pose, which this test does not do itself. The arm takes (1, 1,
        // 0) to (1, 2, 1), and the traveler adds 10 to X.
        host.Step(0.01);
        Close(new(11, 2, 1), hat.Position);
        Assert.Equal(traveler, hat.Parent);
    }

    [Fact]
    public void A_forced_level_of_detail_holds_until_it_is_given_back()
    {
        using var host = new Host();
        MeshModel[] models = [Model(), Model(), Model()];
        var group = new DetailGroup(new DetailLevel(0.1f, models[0]), new DetailLevel(0.02f, models[1]), new DetailLevel(0, models[2]));
        host.Scenes.Add(new SceneObject("Group", group).Add([.. models.Select(static model => model.Object)]));
        Assert.Equal([true, false, false], models.Select(static model => model.Chosen));

        group.Force(2);
        group.Choose(new Lens(new(0, 0, -3), Quaternion.Identity, 33, 1));
        Assert.Equal([false, false, true], models.Select(static model => model.Chosen));

        group.Force(-1);
        // If 33 is the angle of view, the view is about 30 high at this distance, and a block of 1
        // fills some 0.034 of it: below 0.1 but above 0.02, so the middle model.
        group.Choose(new Lens(new(0, 0, -50), Quaternion.Identity, 33, 1));
        Assert.Equal([false, true, false], models.Select(static model => model.Chosen));

        static MeshModel Model()
        {
            var mesh = new MeshBuilder();
            mesh.Block(1, 1, 1, 0xFFFFFF);
            return new SceneObject("Model", new MeshModel(mesh.Build())).Get<MeshModel>()!;
        }
    }

    private static void Close(Vector3 expected, Vector3 found) => Assert.True(Vector3.Distance(expected, found) < 0.001f, $"{found} is not {expected}");
}
