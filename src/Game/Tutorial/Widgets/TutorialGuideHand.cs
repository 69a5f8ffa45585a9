namespace Stillwater.Tutorial;

/// <summary>Points at one thing, wherever that goes. The hand's own origin is the tip of its finger.</summary>
public sealed class TutorialGuideHand : Component, IGameRoutineLateUpdate
{
    private const float Speed = 15;
    private const float SmallestShare = 0.5f;
    private const float MostAside = 50;

    // Seconds and degrees of a nod.
    private const float NodTime = 0.45f;
    private const float NodAngle = 16;

    internal Group canvasGroup = null!;

    /// <summary>The picture.</summary>
    internal Rect handRectTr = null!;
    internal float fadeTime = 0.5f;

    /// <summary>How far it beckons, in units, and for how long one way.</summary>
    internal Vector2 handMoveVec = new(-10, -10);
    internal float handMoveTime = 0.8f;
    internal Ease handMoveEase = Ease.InOutSine;

    /// <summary>How much smaller it gets with the distance of what it points at; 0 keeps its size.</summary>
    internal float _scaleOffset = 0.015f;

    private SceneObject? _target;
    private Tween? _fade;
    private Vector3 _offSet;
    private Vector2 _nextPos, _originScale;
    private float _shownAlpha, _handMovePassedTime, _nod;
    private bool _isLive, _handMoveAdd;

    /// <summary>The target stands in the world.</summary>
    public bool is3DUI { get; private set; }

    /// <summary>Where it points, in pixels of the screen.</summary>
    internal Vector2? Meant => _target is { IsLive: true } target ? Place(target) : null;

    /// <summary>Of an element, in pixels of the screen.</summary>
    public static Vector2 Middle(SceneObject element) => element.Rect?.Middle ?? new Vector2(element.Position.X, element.Position.Y);

    public void Init()
    {
        (_isLive, canvasGroup.Alpha) = (false, 0);
        Object.Active = false;
    }

    /// <inheritdoc cref="TutorialUI.ShowGuideHand"/>
    public void Show(bool is3D, SceneObject target, Vector3 offset, (int X, int Y) inverse, float waitTime)
    {
        StopAll();
        Object.Active = true;
        if (!_isLive)
        {
            GamePlayManager.Instance.AddRegistRoutine(this);
        }

        (_isLive, _target, _offSet, is3DUI) = (true, target, offset, is3D);
        _originScale = new Vector2(inverse.X == 1 ? -1 : 1, inverse.Y == 1 ? -1 : 1);
        _nextPos = Place(target);
        (_handMovePassedTime, _handMoveAdd, _nod) = (0, true, 0);
        _fade?.Kill();
        (canvasGroup.Alpha, _shownAlpha) = (0, 0);
        if (waitTime > 0)
        {
            After(waitTime, () => _ChangeAlpha(1));
        }
        else
        {
            _ChangeAlpha(1);
        }

        _UpdateHand(0);
    }

    public void Close()
    {
        if (!_isLive)
        {
            return;
        }

        StopAll();
        Forget();
        _ChangeAlpha(0);
        After(fadeTime, () => UIManager.Instance.tutorialUI?.PushGuideHand(this));
    }

    /// <summary>Here, not there.</summary>
    public void Nod() => _nod = _nod > 0 ? _nod : NodTime;

    public void Execute(float elapsed)
    {
        if (!_target.Alive())
        {
            return;
        }

        if (_shownAlpha != (_target.IsLive ? 1 : 0) && canvasGroup.Alpha == _shownAlpha)
        {
            _ChangeAlpha(_target.IsLive ? 1 : 0);
        }

        if (Host.Current.Pointer is { Pressed: true, OverInterface: false } && TouchManager.Instance.TouchedObj != _target)
        {
            // The world beside it was meant. What lies on screens tells of such touches itself.
            Nod();
        }

        _nextPos = Vector2.Lerp(_nextPos, Place(_target), Math.Clamp(elapsed * Speed, 0, 1));
        _UpdateHand(elapsed);
    }

    protected override void OnDestroyed() => Forget();

    private void Forget()
    {
        if (_isLive && GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        (_isLive, _target) = (false, null);
    }

    private void _ChangeAlpha(float endAlpha)
    {
        _fade?.Kill();
        _shownAlpha = endAlpha;
        _fade = canvasGroup.FadeTo(endAlpha, fadeTime);
    }

    private Vector2 Place(SceneObject target)
    {
        if (!is3DUI)
        {
            return Middle(target);
        }

        var place = Camera.Main?.WorldToScreen(target.Position + _offSet) ?? default;
        return new Vector2(place.X, place.Y);
    }

    /// <summary>At the window's edges the hand turns round, so that all of it is seen. What lies outside makes it smaller.</summary>
    private void _UpdateHand(float elapsed)
    {
        Object.Position = new Vector3(_nextPos, 0);
        if (!is3DUI)
        {
            Object.Rect!.AnchoredPosition += new Vector2(_offSet.X, _offSet.Y);
        }

        var view = Host.Current.Device.View;
        var unit = view.Y / UIManager.Instance.WindowSize.Y;
        var size = handRectTr.Size * unit;
        var tip = new Vector2(Object.Position.X, Object.Position.Y);
        var inside = Vector2.Clamp(tip, Vector2.Zero, view);
        var share = Math.Max(SmallestShare, 1 - Math.Abs(tip.X - inside.X) / view.X);
        var scale = _originScale * share * DepthScale();
        var turned = new Vector2(inside.X + size.X > view.X ? -scale.X : scale.X, inside.Y - size.Y * 0.8f < 0 ? -scale.Y : scale.Y);
        var aside = Beside(turned) * unit;
        if (turned.Y > 0)
        {
            // Nor does it sink far below the window's lower edge.
            aside.Y = Math.Max(aside.Y, size.Y * 0.8f - inside.Y);
        }

        Object.Position = new Vector3(inside + aside, 0);
        handRectTr.Object.LocalScale = new Vector3(turned, 1);

        _handMovePassedTime += _handMoveAdd ? elapsed : -elapsed;
        _handMoveAdd = _handMovePassedTime <= 0 || _handMovePassedTime < handMoveTime && _handMoveAdd;
        var rate = handMoveEase.At(Math.Clamp(_handMovePassedTime / handMoveTime, 0, 1));
        // Away from what it points at, and back.
        handRectTr.AnchoredPosition = handMoveVec * rate * new Vector2(-MathF.Sign(turned.X), MathF.Sign(turned.Y));

        _nod = Math.Max(0, _nod - elapsed);
        handRectTr.Object.LocalEuler = new Vector3(0, 0, NodAngle * MathF.Sin(_nod / NodTime * MathF.Tau));
    }

    /// <summary>Not on the middle of a button, where its price stands, but at its edge.</summary>
    private Vector2 Beside(Vector2 turned) => is3DUI || _target?.Rect is not { } button
        ? default
        : Vector2.Clamp(button.Size * new Vector2(0.25f, 0.5f) - new Vector2(20, 14), Vector2.Zero, new Vector2(MostAside)) * new Vector2(MathF.Sign(turned.X), -MathF.Sign(turned.Y));

    private float DepthScale()
    {
        if (!is3DUI || _scaleOffset == 0 || Camera.Main is not { } camera)
        {
            return 1;
        }

        var factor = GlobalFactor.Instance;
        var far = camera.FieldOfView - camera.Object.Position.Z - factor.DefalutCameraScaleOffset;
        return _scaleOffset < 0 && far > 0 ? 1 : Math.Clamp(1 - _scaleOffset * MathF.Abs(far), factor.FollowUIScaleMinValue, factor.FollowUIScaleMaxValue);
    }
}
