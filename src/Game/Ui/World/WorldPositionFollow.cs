/// <summary>
/// An element of the interface that stays over a place in the world. It shrinks with the distance and fades when the camera comes too close.
/// At the window's edges and beside other papers it is whole or not there: it makes way as far as it may, and fades where that is not enough.
/// </summary>
public class WorldPositionFollow : Component, IPoolObject
{
    internal bool _fadeOn = true;

    /// <summary>How much smaller it gets for each unit; 0 keeps its size.</summary>
    internal float _scaleOffset = 0.015f;

    /// <summary>Nearer than this to the camera it hides.</summary>
    internal float _zPositionDistance = 20;

    /// <summary>In degrees. When the camera zooms in as far as this, it hides.</summary>
    internal float _fovDistance = 20;

    /// <summary>From the feet of what it belongs to.</summary>
    internal Vector3 _positionOffset;

    /// <summary>Units that it may stand away from its place to be whole.</summary>
    internal float _reach;

    private const double FadeTime = 0.3;

    // Share of the way in a second.
    private const float YieldSpeed = 10;

    private Vector3 _targetPosition;

    /// <summary>Pixels from its place.</summary>
    private Vector2 _aside;
    private Group? _canvasGroup;
    private Tween? _seq;
    private bool _bPlay;
    private bool _bActive;

    /// <summary>Nobody has seen it where it stands now.</summary>
    private bool _isNew = true;

    /// <summary>It takes touches while it is seen.</summary>
    private bool _takesTouches;

    /// <summary>The place in the world. Following begins with it.</summary>
    public void SetTargetPosition(Vector3 vPosition)
    {
        _targetPosition = vPosition;
        PlayPositionFollow();
    }

    public virtual void PlayPositionFollow() => _bPlay = true;

    /// <summary>Stays where it is.</summary>
    public void RemoveTarget() => _bPlay = false;

    /// <summary>In every frame, once the camera has moved.</summary>
    public virtual void Execute(float fElapsed)
    {
        if (_bPlay && Camera.Main is { } camera)
        {
            _UpdateScale();
            _UpdatePosition();
            _UpdateDistance(camera, MakeWay(fElapsed));
        }
    }

    public virtual void Remove() => Object.DestroyNow();

    public virtual void ReturnObject(SceneObject parent)
    {
        Object.SetParent(parent);
        Object.Active = false;
        RemoveTarget();
        _isNew = true;
    }

    protected virtual void _UpdateScale()
    {
        if (_scaleOffset == 0 || Camera.Main is not { } camera)
        {
            return;
        }

        var factor = GlobalFactor.Instance;
        var near = factor.DefalutCameraScaleOffset - Depth(camera) - camera.FieldOfView;
        var scale = _scaleOffset < 0 && near < 0 ? 1 : Math.Clamp(1 - _scaleOffset * MathF.Abs(near), factor.FollowUIScaleMinValue, factor.FollowUIScaleMaxValue);
        Object.LocalScale = new Vector3(scale, scale, 1);
    }

    protected virtual void _UpdatePosition()
    {
        if (Camera.Main is { } camera)
        {
            var place = camera.WorldToScreen(_targetPosition);
            Object.Position = new Vector3(place.X, place.Y, 0);
        }
    }

    protected override void OnCreated()
    {
        _canvasGroup = Get<Group>();
        _takesTouches = _canvasGroup is { CatchesPointer: true };
        Vanish();
    }

    private void Vanish()
    {
        if (_canvasGroup is not null && _fadeOn)
        {
            _seq?.Kill();
            (_canvasGroup.Alpha, _canvasGroup.CatchesPointer, _bActive) = (0, false, false);
        }
    }

    /// <returns>Whether all of it can be seen.</returns>
    private bool MakeWay(float fElapsed)
    {
        if (_canvasGroup is null || !_fadeOn)
        {
            return true;
        }

        var at = new Vector2(Object.Position.X, Object.Position.Y);
        var way = UIManager.Instance.FreeRoom.WayIn(Object, at, _reach * FreeRoom.Unit);
        _aside = _isNew || _canvasGroup.Alpha == 0 ? way ?? default : Vector2.Lerp(_aside, way ?? _aside, Math.Min(1, fElapsed * YieldSpeed));
        Object.Position += new Vector3(_aside, 0);
        return way is not null;
    }

    private void _UpdateDistance(Camera camera, bool isWhole)
    {
        if (_canvasGroup is null || !_fadeOn)
        {
            return;
        }

        var (depth, view) = (Depth(camera), camera.FieldOfView);
        var shown = isWhole && depth + view >= GlobalFactor.Instance.DefalutCameraAlphaValue && depth >= _zPositionDistance && view > _fovDistance;
        if (_isNew && !shown)
        {
            Vanish();
        }

        _isNew = false;
        if (shown != _bActive)
        {
            _bActive = shown;
            _seq?.Kill();
            _canvasGroup.CatchesPointer = shown && _takesTouches;
            _seq = _canvasGroup.FadeTo(shown ? 1 : 0, FadeTime);
        }
    }

    private float Depth(Camera camera) => _targetPosition.Z - camera.Object.Position.Z;
}
