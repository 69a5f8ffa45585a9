/// <summary>
/// Shows a model inside a screen, through a camera of its own. Dragging turns it. Meanwhile the world behind stands still: its camera rests, and shade has the view's color.
/// </summary>
public class ModelView : Component, IBeginDrag, IDrag, IEndDrag
{
    internal Camera modelCamera = null!;

    /// <summary>Where the model stands.</summary>
    internal SceneObject pivot = null!;
    internal Vector2 rotationSensitivity = Vector2.One;
    internal float rotationSpeed = 10;
    internal Color ambientColor = Color.White;

    protected bool _isInit;
    protected SceneObject? _model;

    /// <summary>Row of the table that the model belongs to.</summary>
    protected int _modelId;

    // Parts of the way that a finger goes.
    private const float Turning = 0.01f;

    private Vector2 _rotationSensitivityByResolution;
    private bool _touchOn;

    /// <summary>Pitch and yaw in degrees. Only the yaw is used.</summary>
    private Vector2 _rotateGap;
    private Vector2 _touchPrevRotGap;
    private bool _isBokehActive;

    private Vector2 _dragStart;

    /// <summary>A picture of the interface keeps the pointer from the world, which would turn the model otherwise.</summary>
    public void OnBeginDrag(PointerData data)
    {
        _dragStart = data.Position;
        _OnTouchBegin(TouchType.Begin, data.Position.X, data.Position.Y, 0, 0);
    }

    public void OnDrag(PointerData data)
    {
        var moved = data.Position - _dragStart;
        _OnTouchMove(TouchType.Move, data.Position.X, data.Position.Y, moved.X, moved.Y);
    }

    public void OnEndDrag(PointerData data) => _OnTouchEnd(TouchType.End, data.Position.X, data.Position.Y, 0, 0);

    public virtual void Init(int modelId, SceneObject modelTemplate)
    {
        _CreateModel(modelId, modelTemplate);
        if (_isInit)
        {
            return;
        }

        _AddTouchListener();
        _isInit = true;
        var cameras = CameraManager.Instance;
        _isBokehActive = cameras.IsBokeh;
        cameras.ToggleBokeh(false, -1);
        cameras.CurrentCamera?.EndCamera();
    }

    protected virtual void _CreateModel(int modelId, SceneObject modelTemplate)
    {
        _DestroyModel();
        _modelId = modelId;
        _model = modelTemplate.Copy(pivot);
        _model.ResetPlacement();
        _model.SetLayer(Layers.ModelView, withChildren: true);
        _rotateGap = default;
    }

    /// <summary>Keeps the direction that the model has now, until a finger turns it.</summary>
    protected void _KeepDirection()
    {
        var angles = _model?.LocalEuler ?? default;
        _rotateGap = new Vector2(angles.X, angles.Y);
    }

    protected virtual void _DestroyModel()
    {
        if (_model.Alive())
        {
            _model.Destroy();
        }

        _model = null;
    }

    protected virtual void _AddTouchListener()
    {
        if (TouchManager.Instance is { } touches)
        {
            touches.TouchBegin += _OnTouchBegin;
            touches.TouchMove += _OnTouchMove;
            touches.TouchEnd += _OnTouchEnd;
        }
    }

    protected virtual void _RemoveSetTouchListener()
    {
        if (TouchManager.CheckInstance)
        {
            TouchManager.Instance.TouchBegin -= _OnTouchBegin;
            TouchManager.Instance.TouchMove -= _OnTouchMove;
            TouchManager.Instance.TouchEnd -= _OnTouchEnd;
        }
    }

    protected virtual void _OnTouchBegin(TouchType type, float x, float y, float dx, float dy)
    {
        _touchOn = true;
        _KeepDirection();
    }

    protected virtual void _OnTouchMove(TouchType type, float x, float y, float dx, float dy)
    {
        if (!_touchOn)
        {
            return;
        }

        var moved = (new Vector2(dx, dy) - _touchPrevRotGap) * Turning * rotationSpeed * _rotationSensitivityByResolution;
        _rotateGap -= new Vector2(moved.Y, moved.X);
        _touchPrevRotGap = new Vector2(dx, dy);
    }

    protected virtual void _OnTouchEnd(TouchType type, float x, float y, float dx, float dy) => (_touchOn, _touchPrevRotGap) = (false, default);

    protected override void OnCreated() =>
        _rotationSensitivityByResolution = rotationSensitivity * App.Device.Screen / new Vector2(ConstantValue.DEFAULT_WIDTH, ConstantValue.DEFAULT_HEIGHT);

    protected override void OnAfterUpdate()
    {
        if (_isInit && _model.Alive())
        {
            var turned = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(_rotateGap.Y));
            _model.LocalRotation = Quaternion.Slerp(_model.LocalRotation, turned, Math.Min(1, TimeManager.Instance.deltaTime * rotationSpeed));
            Scenery.Current.Values.Set("_AmbientColor", ambientColor.ToLinear());
        }
    }

    protected override void OnDisabled()
    {
        if (!_isInit)
        {
            return;
        }

        _isInit = _touchOn = false;
        _RemoveSetTouchListener();
        if (CameraManager.CheckInstance)
        {
            CameraManager.Instance.ToggleBokeh(_isBokehActive, -1);
            CameraManager.Instance.CurrentCamera?.StartCamera();
        }

        if (WeatherController.CheckInstance)
        {
            // Brings the hour's own shade back.
            WeatherController.Instance.UpdateTime(WeatherController.Instance.dayTime);
        }
    }

    protected override void OnDestroyed() => _DestroyModel();
}
