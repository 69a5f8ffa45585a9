/// <summary>Where the camera may go once a place is open.</summary>
public partial class PlaceCameraData
{
    internal CamInfo cameraBaseData;
}
