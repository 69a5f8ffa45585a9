/// <summary>How the camera frames the world.</summary>
public enum CameraViewType
{
    Normal = 0,
    Menu = 1,
    NeglectMode = 2,
}
