/// <summary>Where the camera may go once a place is open.</summary>
public class PlaceCameraData : Component
{
    internal List<CameraColumnParam> paramInfoList = [];

    /// <summary>The place's own view.</summary>
    internal CamInfo baseCameraInfo;

    /// <summary>World units from that view: x to the left, y backwards, z to the right, w forwards.</summary>
    internal Vector4 camPosRange;

    /// <summary>The column that <see cref="AddPointInfo"/> adds to.</summary>
    internal int selectIndex;

    private CameraMoveData? _cameraBaseData;

    public CameraMoveData cameraBaseData => _cameraBaseData ??= new CameraMoveData(baseCameraInfo);

    /// <summary>For tools: the main camera stands where a point shall be, in the column there.</summary>
    public void AddColumnInfo()
    {
        if (Camera.Main?.Object is not { } eye)
        {
            return;
        }

        if (paramInfoList.Find(one => one.positionX == eye.Position.X) is not { } column)
        {
            paramInfoList.Add(column = new CameraColumnParam { positionX = eye.Position.X });
        }

        AddPoint(column, eye);
    }

    /// <summary>For tools: a point where the main camera stands, in the chosen column.</summary>
    public void AddPointInfo()
    {
        if (Camera.Main?.Object is not { } eye)
        {
            return;
        }

        if (selectIndex >= paramInfoList.Count)
        {
            Log.Error("ParamInfoList[selectIndex] is null");
            return;
        }

        AddPoint(paramInfoList[selectIndex], eye);
    }

    private static void AddPoint(CameraColumnParam column, SceneObject eye)
    {
        column.points.Add(new CameraColumInfo(eye));
        column.points.Sort(CameraColumInfo.ByZ);
    }
}
