using Brambleworks;

/// <summary>
/// Tells the world what the pointer does where no screen element lies above it, in units of a picture 1280 high, with the origin in the lower left corner.
/// It lives for the whole run; without a Game scene it is silent.
/// </summary>
public partial class TouchManager : Singleton<TouchManager>
{
    private const int NoFinger = -666;

    // Units that two fingers must move apart or together for one step of zooming.
    private const float PinchStep = 10;
    private const float inchToCm = 2.54f;

    /// <summary>A press that moves further than this, in centimeters, is a drag.</summary>
    internal float dragThresholdCM = 0.5f;

    private bool _zoomCheckOn;
    private int _currentTouchId = NoFinger;
    private Vector2 _deltaPos;
    private float _prevTouchDistance;
    private MouseState _mouseState;

    /// <param name="type">What happened.</param>
    /// <param name="x">Where it happened.</param>
    /// <param name="y">Where it happened.</param>
    /// <param name="dx">The way since the touch began, not since the last frame.</param>
    /// <param name="dy">The way since the touch began, not since the last frame.</param>
    public delegate void Listener(TouchType type, float x, float y, float dx, float dy);

    public delegate void ZoomListener(TouchType type, float dt);

    public event Listener? TouchBegin;

    public event Listener? TouchMove;

    public event Listener? TouchEnd;

    /// <summary>Never raised: this game has no double tap.</summary>
    public event Listener? TouchDouble
    {
        add { }
        remove { }
    }

    public event ZoomListener? TouchZoom;

    /// <summary>Pixels of a unit. Both ways the same: the ground stays under the finger in a window of any shape.</summary>
    private static float TouchRate => App.Device.View.Y / ConstantValue.DEFAULT_HEIGHT;

    private enum MouseState { None, Down, Pressed, Up }

    public TouchType currentTouchType { get; private set; }

    /// <summary>A film drives the camera: nothing can be touched.</summary>
    public bool isCutSceneCameraOn { get; set; }

    /// <summary>Off while a screen is open that travelers must not disturb. Boxes can still be taken.</summary>
    public bool isTravelerCanTouch { get; set; } = true;

    public void SetTouchOnOff(bool canTouch) => isTravelerCanTouch = canTouch;

    public void SetTouchOnOffByCutSceneCamera(bool isOn) => isCutSceneCameraOn = isOn;

    protected override void OnEnabled()
    {
        Host.Current.Pointer.DragThreshold = (int)(dragThresholdCM * App.Device.Dpi / inchToCm);
        TouchBegin += OnTouch;
        TouchMove += OnTouch;
        TouchEnd += OnTouch;
        TouchZoom += OnZoom;
    }

    protected override void OnDisabled()
    {
        TouchBegin -= OnTouch;
        TouchMove -= OnTouch;
        TouchEnd -= OnTouch;
        TouchZoom -= OnZoom;
    }

    protected override void OnUpdate()
    {
        if (HitTr is { IsLive: false })
        {
            // A box that went back to its pool comes again as another one.
            HitTr = null;
        }

        if (isCutSceneCameraOn || !GamePlayManager.Instance.Alive() || !Tutor.MayTouchWorld())
        {
            return;
        }

        var pointer = Host.Current.Pointer;
        if (!IsInside(pointer.Position))
        {
            Raise(TouchEnd, TouchType.End, _deltaPos);
        }
        else if (!(_mouseState == MouseState.None && IsOverInterface(pointer)) && !Zoom(pointer))
        {
            Touch(pointer);
        }
    }

    private static void Raise(Listener? listeners, TouchType type, Vector2 at, Vector2 moved = default) => listeners?.Invoke(type, at.X, at.Y, moved.X, moved.Y);

    private static bool IsInside(Vector2 pixel) => pixel.X >= 0 && pixel.Y >= 0 && pixel.X < App.Device.View.X && pixel.Y < App.Device.View.Y;

    /// <summary>Asked only between touches: a drag that began in the world goes on above a button. The wheel means the world also above what floats in it.</summary>
    private bool IsOverInterface(Pointer pointer)
    {
        if (pointer.OverInterface && !(pointer.Wheel != 0 && pointer.Over?.GetAbove<WorldPositionFollow>() is not null))
        {
            return true;
        }

        foreach (var finger in pointer.Fingers)
        {
            if (finger.OverInterface)
            {
                return true;
            }

            if (!IsInside(finger.Position))
            {
                Raise(TouchEnd, TouchType.End, finger.Position / TouchRate);
                return true;
            }
        }

        return false;
    }

    private bool Zoom(Pointer pointer)
    {
        if (pointer.Wheel != 0)
        {
            TouchZoom?.Invoke(TouchType.ZoomOut, pointer.Wheel * 100);
            return true;
        }

        if (pointer.Fingers.Count == 2)
        {
            Pinch(Vector2.Distance(pointer.Fingers[0].Position / TouchRate, pointer.Fingers[1].Position / TouchRate));
            return true;
        }

        _mouseState = MouseState.None;
        if (currentTouchType is not (TouchType.ZoomOut or TouchType.ZoomIn))
        {
            return false;
        }

        // After zooming nothing else begins before the last finger is lifted.
        _zoomCheckOn = false;
        if (pointer.Fingers.Count == 0)
        {
            TouchZoom?.Invoke(TouchType.End, 0);
        }

        return true;
    }

    private void Pinch(float distance)
    {
        if (!_zoomCheckOn)
        {
            _zoomCheckOn = true;
            _prevTouchDistance = distance;
            TouchZoom?.Invoke(TouchType.End, 0);
        }

        if (MathF.Abs(distance - _prevTouchDistance) <= PinchStep)
        {
            return;
        }

        var apart = distance > _prevTouchDistance;
        _prevTouchDistance = distance;
        TouchZoom?.Invoke(apart ? TouchType.ZoomOut : TouchType.ZoomIn, distance * (apart ? -0.01f : 0.01f));
    }

    private void Touch(Pointer pointer)
    {
        var at = pointer.Position / TouchRate;
        if (pointer.Fingers.Count == 1 && pointer.Fingers[0].Id != _currentTouchId)
        {
            Raise(TouchEnd, TouchType.End, at);
            _currentTouchId = pointer.Fingers[0].Id;
        }

        if (pointer.Pressed)
        {
            _deltaPos = at;
            _mouseState = MouseState.Down;
            Raise(TouchBegin, TouchType.Begin, at);
        }
        else if (pointer.Held)
        {
            _mouseState = MouseState.Pressed;
            Raise(TouchMove, TouchType.Move, at, at - _deltaPos);
        }
        else if (pointer.Released)
        {
            _mouseState = MouseState.Up;
            Raise(TouchEnd, TouchType.End, at, at - _deltaPos);
        }
    }
}
