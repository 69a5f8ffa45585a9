/*
 * Turns a change of the camera into the set of running groups and eases the drawing load between
 * changes. Both public view checks end in one test against the group circles, which hands its
 * result to UpdateActivateNavGroup, sets the frame interval to 1 and starts a countdown. OnUpdate
 * serves two deadlines, the detail check and the end of that countdown, and infinity means that
 * none is pending. The circles must be built from the wandering areas beforehand, as a group
 * without one cannot be found.
 */
namespace Brambleworks.Interaction;

/// <summary>What the camera sees: which groups run, how finely travelers are drawn, and how often the picture is.</summary>
public partial class InteractiveObjectManager
{
    private const double LodInterval = 0.5;
    private const float NarrowestView = 30;

    /// <summary>Seconds after the last move of the camera.</summary>
    private const double RestsAfter = 1;

    private readonly Dictionary<int, NavGroupArea> _navGroupAreas = [];
    private double _nextLodCheck = double.PositiveInfinity;
    /// <summary>
    /// Measured on Time.Now, whereas _nextLodCheck is on the clock of TimeManager, so the two must
    /// not be compared.
    /// </summary>
    private double _lowersInterval = double.PositiveInfinity;

    /// <summary>The view has changed.</summary>
    public void CheckIntersectArea(CameraMoveBase camera)
    {
        if (camera.mainCamera.Alive())
        {
            var eye = camera.Object;
            _CheckIntersectArea(eye.Forward, eye.Position, eye.Up, camera.mainCamera.FieldOfView);
        }
    }

    /// <summary>The camera is about to take that pose.</summary>
    public void CheckIntersectArea(CameraMoveData pose) => _CheckIntersectArea(pose.cameraFoward, pose.cameraPos, Vector3.UnitY, pose.cameraFov);

    /// <summary>Travelers beside the picture are drawn coarsely from now on.</summary>
    /// <param name="startDelay">Seconds of game time until the first look.</param>
    public void StartCheckActorLOD(float startDelay) => _nextLodCheck = TimeManager.Instance.time + startDelay;

    public void StopCheckActorLOD() => _nextLodCheck = double.PositiveInfinity;

    protected override void OnUpdate()
    {
        if (TimeManager.Instance.time >= _nextLodCheck)
        {
            // Counted from now, not from the missed deadline, so a long frame causes one check and
            // no burst of them.
            _nextLodCheck = TimeManager.Instance.time + LodInterval;
            CheckActorLOD();
        }

        LookAgain(TimeManager.Instance.time);
        if (Time.Now >= _lowersInterval)
        {
            // Cleared before the quality is looked at: it fires once per rest, and other qualities
            // stay at 1.
            _lowersInterval = double.PositiveInfinity;
            if (GraphicManager.Instance.QualityType is QualityType.Medium or QualityType.High)
            {
                _UpdateRenderInterval(2);
            }
        }
    }

    private static void _UpdateRenderInterval(int frames) => Scenery.Current.Quality.FrameInterval = frames;

    private void CheckActorLOD()
    {
        if (!CameraManager.CheckInstance || CameraManager.Instance.mainCamera is not { } camera || !camera.Alive())
        {
            return;
        }

        // A view of 20 is tested as 30, so zooming in does not narrow the test further.
        var (eye, fov) = (camera.Object, Camera.WiderAngle(MathF.Max(NarrowestView, camera.FieldOfView)));
        foreach (var group in _currentActivatedGroups)
        {
            var actors = ListOf(_navGroupActors, group);
            // Backwards, because RemoveAt shifts the later entries.
            for (var i = actors.Count - 1; i >= 0; i--)
            {
                if (actors[i].Alive())
                {
                    actors[i].CheckCameraVolume(eye.Forward, eye.Position, eye.Up, fov);
                }
                else
                {
                    actors.RemoveAt(i);
                }
            }
        }
    }

    private void _CheckIntersectArea(Vector3 forward, Vector3 position, Vector3 up, float fov)
    {
        var tall = fov;
        fov = Camera.WiderAngle(fov);
        _intersectedGroups.Clear();
        foreach (var area in _navGroupAreas.Values)
        {
            var to = area.position - position;
            var (beside, distance) = (MathF.Abs(Maths.SignedAngle(forward, to, up)) - fov / 2, to.Length());
            // Degrees past the edge of the picture. The circle may reach in by its own half angle:
            // range 10 at distance 20 gives about 26.6, so with a fov of 90 a centre up to 71.6
            // off the axis counts. A camera inside the circle counts whatever its direction.
            if (beside < 0 || distance < area.range || beside < MathF.Atan(area.range / distance) * (180 / MathF.PI))
            {
                _intersectedGroups.Add(area.navGroupId);
            }
        }

        UpdateActivateNavGroup(_intersectedGroups);
        LookAround(forward, position, up, tall, fov);
        _lowersInterval = Time.Now + RestsAfter;
        _UpdateRenderInterval(1);
    }

    /// <summary>Circles only ever grow.</summary>
    private void _ReconstructCameraArea()
    {
        foreach (var area in _wanderingAreas)
        {
            var circle = new NavGroupArea(area.groupIndex, area.range, area.Object.Position);
            // Areas of one group merge into one circle. Removing an area does not shrink it.
            _navGroupAreas[area.groupIndex] = _navGroupAreas.TryGetValue(area.groupIndex, out var known) ? known.With(circle) : circle;
        }
    }
}
