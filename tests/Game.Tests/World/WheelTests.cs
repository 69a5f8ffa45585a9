/*
 * Measures how many guests sit in the cups of the wheel, at the first look and on average over ten
 * minutes. RidersAt plays one game for a seed, brings all guests to the group of the wheel, and
 * counts them once a second. The test does so for the seeds 1, 2 and 3, and judges the worst first
 * look and the mean of the averages.
 */
using Brambleworks.Interaction;
using Tindra.Content.Places;

namespace Tindra.Tests;

public sealed class WheelTests
{
    [Fact]
    public void Half_of_those_who_are_there_ride_from_the_first_look_on()
    {
        var riders = Enumerable.Range(1, 3).Select(RidersAt).ToArray();
        Assert.True(riders.Min(static riders => riders.First) >= 2, "Whoever comes to look finds it empty");
        Assert.True(riders.Average(static riders => riders.Average) >= 3, string.Join(' ', riders));
    }

    /// <summary>Ten minutes with six guests.</summary>
    private static (int First, double Average) RidersAt(int seed)
    {
        using var game = new TestGame(Player.WithSixPlaces with { Places = WheelLife.Group }, seed: seed) { Frame = 0.1 };
        game.Play();
        var (home, registry) = (PlaceCameras.Home.baseInfo, InteractiveObjectManager.Instance);
        CameraManager.Instance.ChangeCamera(CameraStateType.OnlyShow, new CameraMoveData(PlaceMap.Center(WheelLife.Group) + home.pos, home.rot, home.fov));
        CameraManager.Instance.UpdateCameraView();
        var gates = new List<GateSpotController>();
        game.Host.Stage.FindAll(gates);
        gates.ForEach(registry.RemoveGate);
        var guests = TravelerController.Instance.travelerDic.Values.ToArray();
        foreach (var guest in guests)
        {
            guest.Reset();
            registry.ArrivedNavGroupActor(guest, WheelLife.Group);
            guest.Resume(WheelLife.Group);
        }

        // As after a minute in which nobody has looked.
        registry.Resume(WheelLife.Group, suffle: true);
        // Counted before any further Wait, so guests must already be seated when Resume returns.
        var (first, seconds) = (Riders(), 0);
        for (var second = 0; second < 600; second++)
        {
            game.Wait(1);
            seconds += Riders();
        }

        // Despite its name, seconds adds up the riders of each second: 1800 over 600 seconds is an
        // average of 3.
        return (first, seconds / 600.0);

        int Riders() => guests.Count(static guest => guest.Object.GetAbove<CupSpot>() is not null);
    }
}
