/// <summary>Small records that scenes are filled with.</summary>
public static partial class DefsCustomDics
{
    /// <summary>Where the preview camera of an area or a place stands. Rotations are in degrees.</summary>
    public record struct CamPreviewInfo(Vector3 pos, Vector3 rot, float fov);

    public record struct CamBaseInfo(Vector3 pos, Vector3 rot, float fov);

    public record struct CamInfo(CamBaseInfo baseInfo)
    {
        public CamInfo(Vector3 pos, Vector3 rot, float fov) : this(new CamBaseInfo(pos, rot, fov)) { }
    }

    public record struct CamZoomInfo(float yPos, float xRot);

    public record struct BasicCloudInfo(Vector3 pos, Vector3 rot, Vector3 scale);

    /// <summary>One line that the narrator says. Times are in seconds.</summary>
    public sealed class NarrationDialogueInfo
    {
        public int narrationId;
        public int fontSize = 40;
        public Color color = Color.White;
        public float startDelay;
        public float minShowTime = 2;
    }
}
