/// <summary>A thing of a place that films can find.</summary>
public class TravelObject : Component
{
    internal SceneObject? _thisTr;

    public void Init(CutSceneController cutScenes) => _thisTr = Object;
}
