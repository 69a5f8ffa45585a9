/// <summary>A landmark in the world.</summary>
public class LandmarkObject : SWLandObject
{
    /// <summary>Cameras and buttons aim at it.</summary>
    internal SceneObject landmarkCenter = null!;

    public override E_LandObjectType LandObjectType => E_LandObjectType.LandMark;
}
