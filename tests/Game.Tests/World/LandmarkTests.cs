/*
 * Checks how the landmarks owed for camp levels arrive: one by one, not while the camp's page is
 * open, and without loss when the game is killed. The shared game starts from Early, with four
 * camp levels not yet paid out. Kill and Reopen return another game, so a test stores the result
 * in _game, and Dispose ends whichever is current. Next waits for the result window of a landmark
 * and closes it; without it the following taps would meet that window.
 */
namespace Tindra.Tests;

public sealed class LandmarkTests : IDisposable
{
    /// <summary>Bought levels of the camp before there were landmarks.</summary>
    private static readonly Player Early = Player.WithSixPlaces with { Pages = ConstantValue.TUTORIAL_END_ID, Also = static save => save.Landmark = new DataObject.LocalLandmark() };

    private TestGame _game = new TestGame(Early) { Frame = 0.05 }.Play();

    private static LandmarkController Landmarks => LandmarkController.Instance;

    /// <summary>
    /// Owed and Levels move against each other: here their sum stays 4 from the first landmark to
    /// the last.
    /// </summary>
    private static int Levels => LocalUserInfo.Instance.Landmark.LandmarkInventory.Sum(static landmark => landmark.lv);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_early_levels_owe_comes_at_home_one_after_the_other_and_survives_a_kill()
    {
        Assert.Equal((4, 0), (Landmarks.Owed, Levels));
        _game.Tap("BaseCamp");
        // Ten seconds with the camp's page open bring nothing; delivery begins only after the page
        // is left.
        _game.Wait(10);
        Assert.Equal(0, Levels);
        _game.Tap("BackButton");

        Next();
        Assert.Equal((3, 1), (Landmarks.Owed, Levels));
        // The film leaves the player's view as it was.
        var home = CameraManager.Instance.GetOriginDataByDefaultCamera();
        _game.Wait(2);
        Assert.Equal(home.cameraFov, CameraManager.Instance.GetCurrentPose().cameraFov, 0.1f);
        _game.Until(static () => Levels == 2, "the second one");
        // The level is saved before its film is over, so a kill now must neither lose it nor bring
        // it twice.
        _game.Wait(1.1);

        // In the middle of its film.
        _game = _game.Kill();
        _game.Play();
        Assert.Equal((2, 2), (Landmarks.Owed, Levels));
        Next();
        Next();
        _game.Wait(30);
        Assert.Equal((0, 4), (Landmarks.Owed, Levels));
        Assert.Equal(Levels, Landmarks.GetAcquireLandmark.Sum(static landmark => landmark.level));
    }

    /// <summary>Until the last lamp burns each level of the camp has something to bring. Then landmarks are full sooner than the camp, and the short word over it takes over.</summary>
    [Fact]
    public void Camp_levels_bring_landmarks_until_the_last_place()
    {
        var tables = CSVDataManager.Instance;
        var last = tables.LandmarkDatas.Max(static landmark => landmark.unlock_condition_area_id);
        // The last entry is left out, as there is no further level to raise the camp to from
        // there.
        var levels = tables.EnvironmentLevelData[..^1];
        Assert.All(levels.Where(level => level.area_id < last), level => Assert.True(level.level < Room(level.area_id), $"Camp level {level.level + 1} finds nothing to bring"));
        // The lower bound gives each camp level before the last place its landmark level, plus one
        // to spare. The upper bound keeps landmarks from lasting beyond half of the camp levels.
        Assert.InRange(Room(last), levels.Count(level => level.area_id < last) + 1, levels.Length / 2);

        int Room(int area) => tables.LandmarkDatas.Where(landmark => landmark.unlock_condition_area_id <= area).Sum(landmark => tables.GetLandmarkMaxLevel(landmark.id));
    }

    [Fact]
    public void A_level_that_finds_nothing_to_bring_is_not_owed_to_a_later_landmark()
    {
        var save = LocalUserInfo.Instance;
        foreach (var landmark in CSVDataManager.Instance.LandmarkDatas)
        {
            // An older game had more levels.
            save.OpenLandMark(landmark.id, 40);
        }

        _game = _game.Reopen().Play();
        // Level 40 lies above the tables, so loading has to settle on the highest known level,
        // with an effect that still counts.
        Assert.All(Landmarks.GetAcquireLandmark, static landmark => Assert.True(landmark is { IsMaxLevel: true, skillElement.effectValue: > 0 }));
        Assert.False(Landmarks.BringOne());
        _game.Wait(20);
        Assert.Equal(0, Landmarks.Owed);
    }

    [Fact]
    public void The_camps_page_is_open_again_after_a_landmark_has_grown_and_the_camera_where_it_was()
    {
        // The game from the field is not wanted here and has to end before another one starts.
        _game.Dispose();
        _game = new TestGame(Player.WithSixPlaces with { CampLevel = 5 }).Play();
        _game.Wait(2);
        var before = CameraManager.Instance.GetCurrentPose();
        _game.Tap("Camp");
        _game.Wait(1);
        _game.Tap("Raise the camp");
        Next();
        _game.Wait(1);
        // Level 6 shows that the raise went through, and the page must have come back without a
        // tap.
        Assert.Equal((6, true), (BaseCampController.Instance.EnvLevel, UIManager.Instance.menuUI!.IsOpenBaseMenu(E_MainMenuType.BaseCamp)));
        _game.Tap("BackButton");
        _game.Wait(3);
        Assert.False(UIManager.Instance.menuUI!.IsMainMenuOpen);
        var after = CameraManager.Instance.GetCurrentPose();
        Assert.Equal(0, Vector3.Distance(before.cameraPos, after.cameraPos), 0.1f);
        Assert.Equal(before.cameraFov, after.cameraFov, 0.1f);
    }

    private void Next()
    {
        _game.Until(static () => UIManager.Instance.IsActivated(E_UIType.CommonResultUI), "a landmark");
        _game.Wait(3);
        _game.Tap("All right");
        _game.Wait(1);
    }
}
