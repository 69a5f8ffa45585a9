/// <summary>An element of the interface that stays over a place in the world. It shrinks with the distance and fades when the camera comes too close.</summary>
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

    private const double FadeTime = 0.3;

    private Vector3 _targetPosition;
    private Group? _canvasGroup;
    private Tween? _seq;
    private bool _bPlay;
    private bool _bActive;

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
            _UpdateDistance(camera);
        }
    }

    public virtual void Remove() => Object.DestroyNow();

    public virtual void ReturnObject(SceneObject parent)
    {
        Object.SetParent(parent);
        Object.Active = false;
        RemoveTarget();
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
        if (_canvasGroup is not null && _fadeOn)
        {
            _canvasGroup.Alpha = 0;
        }
    }

    private void _UpdateDistance(Camera camera)
    {
        if (_canvasGroup is null || !_fadeOn)
        {
            return;
        }

        var (depth, view) = (Depth(camera), camera.FieldOfView);
        var shown = depth + view >= GlobalFactor.Instance.DefalutCameraAlphaValue && depth >= _zPositionDistance && view > _fovDistance;
        if (shown != _bActive)
        {
            _bActive = shown;
            _seq?.Kill();
            _seq = _canvasGroup.FadeTo(shown ? 1 : 0, FadeTime);
        }
    }

    private float Depth(Camera camera) => _targetPosition.Z - camera.Object.Position.Z;
}
