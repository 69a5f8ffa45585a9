/*
 * Plays the opening of the first area through the real screens, from the sign over the camp to the
 * main screen, and then starts the game again. Steps wait for a screen or text to appear with
 * game.Until, because film and story take their time. Afterwards the test checks the present, the
 * income, the camera and the sounds.
 */
namespace Tindra.Tests;

/// <summary>The first thing that a new player does: the camp is lit, with its film, its story and its present.</summary>
public sealed class FirstLightTests
{
    [Fact]
    public void The_camp_opens_with_a_show_and_play_goes_on()
    {
        using var game = new TestGame().Play();
        game.Wait(3);
        var sign = UIManager.Instance.Object.GetBelow<TravelStatusUI_Open>()!;
        game.Tap(sign.Object);
        game.Until(() => game.Text.Contains("Lamp camp", StringComparison.Ordinal), "the offer");
        game.Wait(1);
        // Looked up while the offer is still open, so that it can be tapped after "Light".
        var cancel = game.Find("Not now");
        game.Tap("Light");
        // A second finger comes too late: the show has begun.
        game.TryTap(cancel);
        Assert.False(UIManager.Instance.IsActivated(E_UIType.MenuUI));
        game.Until(() => UIManager.Instance.IsActivated(E_UIType.NarrationUI), "the story");
        // The condition itself plays: each time it is asked, it waits a second and taps the
        // screen, which moves the story on until the result appears.
        game.Until(
            () =>
            {
                game.Wait(1);
                game.Tap(360, 640);
                return UIManager.Instance.IsActivated(E_UIType.CommonResultUI);
            },
            "the result");
        game.Until(() => game.Text.Contains("All right", StringComparison.Ordinal), "the button");
        game.Wait(1);
        game.Tap("All right");
        game.Until(() => game.Text.Contains("Places", StringComparison.Ordinal), "the main screen");
        game.Wait(3);

        Assert.NotNull(BaseCampController.Instance.BaseCamp);
        Assert.Equal(5, MoneyDataController.Instance.GetTotalRuby());
        // The new area pays 90 gold every five seconds.
        Assert.Contains("18 / s", game.Text, StringComparison.Ordinal);
        Assert.Same(TravelAreaController.Instance.GetTravelElement(1), TravelAreaController.Instance.GetLeastTravelElement());
        Assert.Equal(CameraStateType.Normal, CameraManager.Instance.CurrentCamera!.cameraStateType);
        Assert.Contains("place/1-camp", SoundStage.Heard);

        // From close by the music makes room for it.
        var (fenni, view) = (TravelerController.Instance.GetFirstActor()!, CameraManager.Instance.targetViewController);
        view.StartTargetView(TargetViewTargetType.Traveler, fenni.Object, fenni.targetViewOffset, null);
        // The camera and the volumes need time to get there. Only then is the ambience louder than
        // the music.
        game.Wait(4);
        Assert.True(game.Host.Stage.Find<AmbientSoundArea>()!.ToVolumeRatio > 0.4f);
        Assert.True(SoundManager.Instance.volumeController.AmbientVolume > SoundManager.Instance.volumeController.BGMVolumeRatio);

        // The second game is opened from the first, and must know the area as open without
        // lighting it again.
        using var next = game.Reopen(10).Play();
        Assert.True(TravelAreaController.Instance.GetTravelElement(1)!.IsOpen());
    }
}
