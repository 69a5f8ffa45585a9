using Brambleworks;

/// <summary>Travelers who ask for a photo. Nobody asks.</summary>
public class PhotoMissionController : SingletonMB<PhotoMissionController>
{
    public bool IsActiveMission => false;

    public void OpenPhotoMission() { }

    public BigInteger GetRewardValue() => 0;
}
