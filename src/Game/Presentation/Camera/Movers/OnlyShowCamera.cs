/// <summary>Holds the camera still while flights and films move it.</summary>
public class OnlyShowCamera : CameraMoveBase;
