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
        Assert.True(Sight.Reach(head, head + new Vector3(0, 3, 9), fenni.Object) < 3);
        view.StartTargetView(TargetViewTargetType.Traveler, fenni.Object, fenni.targetViewOffset, null);
        for (var frame = 0; frame < 150; frame++)
        {
            (fenni.Object.Position, fenni.Object.LocalEuler) = (place, default);
            game.Step();
        }

        Assert.Equal(float.PositiveInfinity, Sight.Reach(head, CameraManager.Instance.mainCamera!.Object.Position, fenni.Object));
    }
}
