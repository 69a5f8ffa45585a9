/// <summary>Steps aside when the camera comes close or zooms in, and returns when it has gone.</summary>
public class MoveByCameraDistance : Component
{
    /// <summary>Of the way that is left, so many times all in a second.</summary>
    internal float moveSpeed = 1;

    internal bool isMoveByDistance = true;
    internal bool isMoveByZoom = true;

    /// <summary>World units.</summary>
    internal float moveChecker = 100;

    /// <summary>Degrees closer than at the start.</summary>
    internal float zoomChecker = 5;

    /// <summary>So far from its place zooming can push it.</summary>
    internal float zoomMoveMax = 50;

    private Camera? _mainCam;
    private float _originFov;
    private Vector3 _originPos;

    protected override void OnUpdate()
    {
        if (_mainCam is null && CameraManager.Instance.mainCamera is { } camera)
        {
            // Nobody has the camera before all things of the world have started.
            (_mainCam, _originFov, _originPos) = (camera, camera.FieldOfView, Object.Position);
        }

        if (!_mainCam.Alive())
        {
            return;
        }

        var (place, eye) = (Object.Position, _mainCam.Object);
        var way = place - eye.Position;
        var (distance, zoom, step) = (way.Length(), _originFov - _mainCam.FieldOfView, Math.Min(1, moveSpeed * TimeManager.Instance.deltaTime));
        var isNear = distance < moveChecker;
        if (isMoveByDistance && isNear || isMoveByZoom && zoom > zoomChecker && Vector3.Distance(place, _originPos) <= zoomMoveMax)
        {
            var amount = MathF.Max(0, isNear ? moveChecker - distance : zoom - zoomChecker);
            var ahead = new Vector2(eye.Forward.X, eye.Forward.Z);
            var right = Vector2.Normalize(new Vector2(ahead.Y, -ahead.X)) * (amount * MathF.Sign(Vector3.Dot(way, eye.Right)));
            Object.Position = Vector3.Lerp(place, new Vector3(place.X + right.X, _originPos.Y, place.Z + right.Y), step);
        }
        else if (place != _originPos && distance > moveChecker && zoom < zoomChecker)
        {
            Object.Position = Vector3.Lerp(place, _originPos, step);
        }
    }
}
