using Brambleworks.Interaction;

/// <summary>A landmark in the world.</summary>
public class LandmarkObject : SWLandObject
{
    /// <summary>What is celebrated when it has come or grown.</summary>
    internal SceneObject targetViewPivot = null!;

    /// <summary>Cameras and buttons aim at it.</summary>
    internal SceneObject landmarkCenter = null!;

    internal BaseSpot? defaultSpotController;

    /// <summary>Ground that it takes from those who wander.</summary>
    internal WanderingExceptionObject? wanderingExceptionObject;

    /// <summary>Travelers walk on it.</summary>
    internal bool isWalkable;

    internal List<LandMarkConditionActivator> spotActivators = [];

    public override E_LandObjectType LandObjectType => E_LandObjectType.LandMark;

    /// <summary>Number and cameras stay as the scene has them.</summary>
    public override void Init(int id) => defaultSpotController?.Init();

    public void SetLevel(int level) => spotActivators.ForEach(activator => activator.SetLevel(level));
}
