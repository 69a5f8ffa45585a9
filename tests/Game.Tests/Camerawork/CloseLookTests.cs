/*
 * Checks where the target view camera ends up around a traveler in a running game. The tests hold
 * the friend in a known pose, open a close look and let frames pass. Then they measure two things:
 * the level angle between friend and camera, and whether Sight.Reach finds anything between the
 * watched point and the lens. Positive infinity means a free line. The pose has to be written
 * again before each step, because the measured points are computed from it once.
 */
using Brambleworks.Actor;
using UI;

namespace Tindra.Tests;

public sealed class CloseLookTests
{
    [Fact]
    public void Nobody_hides_behind_a_tent()
    {
        using var game = new TestGame(Player.AfterFirstChapter).Play();
        var view = CameraManager.Instance.targetViewController;
        var fenni = TravelerController.Instance.GetFirstActor()!;
        fenni.Reset();
        // Its nose almost touches the canvas: a camera before the face would be in the tent.
        var place = Walk.Nearest(new Vector3(0.4f, 0.5f, 4.9f));
        (fenni.Object.Position, fenni.Object.LocalEuler) = (place, default);
        var head = fenni.Object.Position + fenni.targetViewOffset;
        // Makes sure of the trap first: something has to stand less than 3 from the head on the
        // side the face looks to, or the last assertion would prove nothing.
        Assert.True(Sight.Reach(head, head + new Vector3(0, 3, 9), fenni.Object) < 3);
        view.StartTargetView(TargetViewTargetType.Traveler, fenni.Object, fenni.targetViewOffset, null);
        for (var frame = 0; frame < 150; frame++)
        {
            (fenni.Object.Position, fenni.Object.LocalEuler) = (place, default);
            game.Step();
        }

        Assert.Equal(float.PositiveInfinity, Sight.Reach(head, CameraManager.Instance.mainCamera!.Object.Position, fenni.Object));
    }

    /// <summary>Whoever has turned the camera looks at a back for as long as he likes.</summary>
    [Fact]
    public void The_camera_goes_round_to_the_face_for_a_letter()
    {
        using var game = new TestGame(Player.WithFullBag with { Happiness = 1 }).Play();
        var fenni = TravelerController.Instance.GetFirstActor()!;
        var eye = CameraManager.Instance.mainCamera!.Object;
        UIManager.Instance.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, fenni, null));
        Stand(3);
        Assert.InRange(FromFace(), 0, 45);
        // The close look turns 0.2 degrees for each unit dragged, so 180 / 0.2 = 900 units make
        // half a turn and bring the back into view.
        game.Drag(new Vector2(360, 900), new Vector2(360 + 180 / 0.2f, 900), 1);
        Stand(4);
        Assert.InRange(FromFace(), 100, 180);
        UIManager.Instance.Show(E_UIType.LetterUI, new UIParamLetterData(fenni, 1));
        Stand(3);
        Assert.InRange(FromFace(), 0, 45);

        // The class name is needed here: the local function hides the static method of the same
        // name.
        void Stand(double seconds) => CloseLookTests.Stand(game, fenni, seconds, Quaternion.Identity);

        // The camera's direction is reversed and flattened, so 0 means it looks straight into the
        // face and 180 at the back. The sign, which tells left from right, is dropped.
        float FromFace() => MathF.Abs(Maths.SignedAngle(fenni.Object.Forward, -eye.Forward with { Y = 0 }, Vector3.UnitY));
    }

    /// <summary>Friends turn round, and what they ride on carries them behind things that stay.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_camera_goes_after_a_face(bool isHidden)
    {
        using var game = new TestGame(Player.AfterFirstChapter).Play();
        var fenni = TravelerController.Instance.GetFirstActor()!;
        var eye = CameraManager.Instance.mainCamera!.Object;
        UIManager.Instance.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, fenni, null));
        Stand(game, fenni, 3.5, Quaternion.Identity);
        var face = fenni.Object.Position + fenni.targetViewOffset;
        if (isHidden)
        {
            // As wide as a hill.
            var wall = new MeshBuilder();
            wall.Block(Vector3.Zero, 15, 12, 0.5f, 0xA5D68C);
            // The wall goes halfway along the line of sight and takes the camera's own heading, so
            // its broad side lies across the view.
            var middle = Vector3.Lerp(eye.Position, face, 0.5f);
            game.Host.Scenes.Add(new SceneObject("Hill", new MeshModel(wall.Build())) { Position = middle with { Y = -4 }, LocalEuler = new Vector3(0, eye.Euler.Y, 0) });
        }

        // One trouble at a time: either the wall hides a friend who keeps still, or the friend
        // turns his back and nothing is in the way.
        Stand(game, fenni, 3, isHidden ? Quaternion.Identity : Turn.Euler(0, 180, 0));
        Assert.InRange(MathF.Abs(Maths.SignedAngle(fenni.Object.Forward, -eye.Forward with { Y = 0 }, Vector3.UnitY)), 0, 85);
        Assert.Equal(float.PositiveInfinity, Sight.Reach(face, eye.Position, fenni.Object));
    }

    /// <summary>Whoever chooses wings wants to see them.</summary>
    [Fact]
    public void The_camera_looks_at_a_back_past_what_stands_behind_it()
    {
        using var game = new TestGame(Player.AfterFirstChapter).Play();
        var fenni = TravelerController.Instance.GetFirstActor()!;
        var eye = CameraManager.Instance.mainCamera!.Object;
        UIManager.Instance.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, fenni, null));
        Stand(game, fenni, 3.5, Quaternion.Identity);
        var back = fenni.Object.Position + fenni.targetViewOffset;
        var wall = new MeshBuilder();
        wall.Block(Vector3.Zero, 3, 12, 0.2f, 0xA5D68C);
        // An unturned friend faces positive Z, so 1.5 less is close behind his back, where the
        // camera wants to go.
        game.Host.Scenes.Add(new SceneObject("Wall", new MeshModel(wall.Build())) { Position = back with { Y = -4, Z = back.Z - 1.5f } });

        CameraManager.Instance.targetViewController.ShowSide(fromBehind: true);
        Stand(game, fenni, 3, Quaternion.Identity);
        // The camera's direction is not reversed here: a small angle means that both look the same
        // way, so the back is seen.
        Assert.InRange(MathF.Abs(Maths.SignedAngle(fenni.Object.Forward, eye.Forward with { Y = 0 }, Vector3.UnitY)), 0, 85);
        Assert.Equal(float.PositiveInfinity, Sight.Reach(back, eye.Position, fenni.Object));
    }

    /// <summary>
    /// Holds the friend still while the game runs. Reset comes before Place, so the wanted pose has
    /// the last word before the step. The time is added up in frames, so a part of a frame at the
    /// end counts as a whole one.
    /// </summary>
    private static void Stand(TestGame game, BaseActor friend, double seconds, Quaternion turn)
    {
        for (var time = 0.0; time < seconds; time += game.Frame)
        {
            friend.Reset();
            friend.Object.Place(Walk.Nearest(new Vector3(0, 0.5f, -2)), turn);
            game.Step();
        }
    }
}
