/// <summary>What levels of the camp bring. Some were bought before there were landmarks; theirs come by themselves while the player is at home.</summary>
public partial class LandmarkController
{
    // Seconds of quiet before something comes by itself.
    private const float Quiet = 3;

    // World units around the home view.
    private const float Home = 14;

    private float _quiet;

    /// <summary>Levels of the camp that have brought nothing so far.</summary>
    public int Owed => BaseCampController.Instance.EnvLevel - LocalUserInfo.Instance.Landmark.drawn;

    /// <summary>It drifts in with a level of the camp, and is to be looked at.</summary>
    private static bool IsIslandComing => DecoObjectController.Instance is { IsCustomOpen: true, HasArrived: false };

    /// <summary>One level of the camp brings a landmark, or lets one grow.</summary>
    /// <returns>False when there was nothing to bring. No later landmark makes up for it.</returns>
    public bool BringOne()
    {
        if (IsIslandComing)
        {
            // One after the other: the landmark is owed until the island is there.
            UIManager.Instance.menuUI?.BackKey();
            return true;
        }

        // In the same section of the save as the landmark: both are written, or neither.
        LocalUserInfo.Instance.Landmark.drawn++;
        var isSomethingNew = GatchaLandmark() is not null;
        var growing = isSomethingNew ? null : LandMarkRandomLevelUp();
        growing?.LevelUp();
        LocalUserInfo.Instance.SaveLandmarkData();
        return isSomethingNew || growing is not null;
    }

    private void BringOwed(float elapsed)
    {
        if (Owed <= 0 || !IsQuietAtHome())
        {
            _quiet = 0;
        }
        else if ((_quiet += elapsed) >= Quiet)
        {
            _quiet = 0;
            BringOne();
        }
    }

    private bool IsQuietAtHome()
    {
        var cameras = CameraManager.Instance;
        var away = cameras.GetCurrentPose().cameraPos - cameras.GetOriginDataByDefaultCamera().cameraPos;
        return !IsIslandComing && new Vector2(away.X, away.Z).Length() < Home && cameras.IsQuiet;
    }
}
