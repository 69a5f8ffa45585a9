/// <summary>Who moves the camera.</summary>
public enum CameraStateType
{
    Normal = 0,
    TargetView = 1,
    OnlyShow = 2,
}
