using Brambleworks;

/// <summary>How high the camera is, and how it is turned, follows columns that the open places bring.</summary>
public partial class CameraManager
{
    private const float HeightWithoutColumns = 10;
    private static readonly Vector3 TurnWithoutColumns = new(0, -1, 0);

    // By their x.
    private readonly List<CameraColumnParam> _columns = [];
    private PlaceCameraData? _currentPlaceCameraData;

    /// <summary>That of the place opened last. Without one the camera's home is where the scene has put it.</summary>
    public PlaceCameraData CurrentPlaceCameraData => _currentPlaceCameraData ??= StayHere();

    /// <summary>Height and turn at a position; its own height does not matter.</summary>
    public void UpdateCameraParam(Vector3 cameraPosition, EaseType easeType, out float height, out Vector3 rotation)
    {
        if (_columns.Count == 0)
        {
            (height, rotation) = (HeightWithoutColumns, TurnWithoutColumns);
            return;
        }

        var next = 0;
        while (next < _columns.Count && _columns[next].positionX <= cameraPosition.X)
        {
            next++;
        }

        if (next == 0 || next == _columns.Count)
        {
            _columns[Math.Max(0, next - 1)].GetParam(cameraPosition.Z, out rotation, out height);
            return;
        }

        CameraColumnParam left = _columns[next - 1], right = _columns[next];
        var share = Math.Clamp((cameraPosition.X - left.positionX) / (right.positionX - left.positionX), 0, 1);
        left.GetParam(cameraPosition.Z, out var leftTurn, out var leftHeight);
        right.GetParam(cameraPosition.Z, out var rightTurn, out var rightHeight);
        var ease = EaseFunctions.GetEasingFunction(easeType);
        height = ease(leftHeight, rightHeight, share);
        rotation = Vector3.Lerp(leftTurn, rightTurn, ease(0, 1, share));
    }

    public void AddPlaceCameraData(PlaceCameraData data)
    {
        data.paramInfoList.Sort(CameraColumnParam.ByX);
        AddPlaceCameraData(data.paramInfoList);
    }

    public void AddPlaceCameraData(List<CameraColumnParam> columns)
    {
        foreach (var column in columns)
        {
            AddCameraColumnParam(column);
        }
    }

    /// <summary>A column where one stands already takes over from its own first point on.</summary>
    public void AddCameraColumnParam(CameraColumnParam column)
    {
        column.points.Sort(CameraColumInfo.ByZ);
        if (_columns.Find(one => one.positionX == column.positionX) is not { } standing)
        {
            _columns.Add(column);
            _columns.Sort(CameraColumnParam.ByX);
        }
        else if (standing != column && column.points.Count > 0)
        {
            standing.points.RemoveAll(point => point.z >= column.points[0].z);
            standing.points.AddRange(column.points);
        }
    }

    /// <summary>Home view, reach and columns of the place opened last count from now on.</summary>
    public void UpdateCameraDataByOpenPlace()
    {
        _currentPlaceCameraData = TravelAreaController.Instance?.GetCurrentPlace()?.placeCameraData;
        AddPlaceCameraData(CurrentPlaceCameraData);
        GetDefaultCameraMoveBase()?.UpdateInfoByOpenPlace();
    }

    private PlaceCameraData StayHere()
    {
        var pose = (_currentCamera ?? GetDefaultCameraMoveBase())?.GetCurrentOriginalCameraData() ?? new CameraMoveData(default, default, 33);
        return new PlaceCameraData
        {
            baseCameraInfo = new CamInfo(pose.cameraPos, pose.cameraRot, pose.cameraFov),
            paramInfoList = [new CameraColumnParam { positionX = pose.cameraPos.X, points = [new CameraColumInfo(pose.cameraRot, pose.cameraPos.Y, pose.cameraPos.Z)] }],
        };
    }
}
