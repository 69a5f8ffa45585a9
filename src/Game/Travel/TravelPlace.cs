/// <summary>A part of the world that rises out of the clouds as a whole.</summary>
public partial class TravelPlace : SWLandObject
{
    internal PlaceCameraData placeCameraData = new();

    public void AddPlaceCameraData() => CameraManager.Instance.AddPlaceCameraData(placeCameraData);
}
