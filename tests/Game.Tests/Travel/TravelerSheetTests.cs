/*
 * Plays one visit to a traveler through taps and the back key: the camera moves in, the sheet
 * opens, and back leads to the camp again. The camera's first position is kept at the start and
 * compared at the end, so nothing on the way may shift it for good.
 */
namespace Tindra.Tests;

/// <summary>A player takes a closer look at the first traveler in the camp.</summary>
public sealed class TravelerSheetTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    private static CameraManager Cameras => CameraManager.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_tap_on_a_traveler_tells_its_name_and_escape_leads_back()
    {
        _game.Wait(4);
        var (eye, fenni) = (Cameras.mainCamera!.Object, TravelerController.Instance.GetFirstActor()!);
        var home = eye.Position;
        // One unit above the actor's position, so that the tap meets the body and not the ground.
        var chest = Cameras.mainCamera.WorldToScreen(fenni.Object.Position + new Vector3(0, 1, 0));
        _game.Tap(chest.X, chest.Y);
        _game.Wait(3);
        Assert.Contains("Fenni", _game.Text);
        Assert.DoesNotContain("Places", _game.Text);
        // The last argument is a tolerance: distances from 9.5 to 10.5 pass.
        Assert.Equal(10, Vector3.Distance(eye.Position, fenni.Object.Position + fenni.targetViewOffset), 0.5f);

        _game.Tap("Favorite");
        Assert.Equal(fenni.actorId, _game.Host.Stores.Protected.Get("TARGET_FAVORITES_ACTOR_ID", 0));
        // A popup comes and goes, as the reward for the time away does.
        UIManager.Instance.Show(E_UIType.OptionUI);
        _game.Wait(1);
        // The first press may close only the popup; the sheet below it has to survive until the
        // second.
        _game.Host.Pointer.PressBack();
        _game.Wait(1);
        Assert.Contains("Fenni", _game.Text);
        Assert.DoesNotContain("0 / s", _game.Text);

        _game.Host.Pointer.PressBack();
        _game.Wait(3);
        Assert.DoesNotContain("Fenni", _game.Text);
        Assert.Contains("Places", _game.Text);
        Assert.Equal(home, eye.Position);
        Assert.Equal(CameraStateType.Normal, Cameras.CurrentCamera!.cameraStateType);
    }
}
