using Brambleworks;

/// <summary>Landmarks of the player. None is built.</summary>
public class LandmarkController : SingletonMB<LandmarkController>
{
    public IEnumerable<LandmarkElement> GetAcquireLandmark => [];

    public IEnumerable<LandmarkElement> GetUnacquireLandmark => [];

    public bool IsAbleGatchaPool => false;

    public LandmarkElement? GetLandmarkElement(int id) => null;

    public LandmarkObject? GetLandmarkObject(int landmarkId) => null;

    public bool IsHaveLandmark(int nId) => false;

    public void AddLandmark(int id, int level) { }

    /// <summary>None is left to win.</summary>
    public LandmarkElement? GatchaLandmark() => null;

    public LandmarkElement? LandMarkRandomLevelUp() => null;

    public void UpdateLandmarkAlarm() { }
}
