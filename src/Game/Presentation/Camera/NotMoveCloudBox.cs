/// <summary>The clouds that lie on the places, in the order of the camera manager's layouts.</summary>
public class NotMoveCloudBox : Component
{
    internal List<SceneObject> cloudsList = [];

    public SceneObject? GetCloud(int idx) => idx < cloudsList.Count ? cloudsList[idx] : null;
}
