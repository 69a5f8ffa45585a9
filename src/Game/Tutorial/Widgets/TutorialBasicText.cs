/*
 * Shows a tutorial text at a fixed place or lets it trail a target. Show starts the entry
 * animation and registers the component once with GamePlayManager, whose routine then runs Execute
 * to move the text. Leave undoes this and calls back after the exit animation. Derived classes
 * must set the offset, place, alignment and _is3DUI first, since Show and Execute read them.
 */
namespace Stillwater.Tutorial;

public enum TutorialTextAlignment { Middle, Left, Right }

/// <summary>Words of the tutorial. They stand in their place, or follow something.</summary>
public class TutorialBasicText : Component, IGameRoutineLateUpdate
{
    private const float Speed = 10;

    internal LocalFont guideText = null!;

    /// <summary>The paper below the words.</summary>
    internal Rect bgImgRectTr = null!;

    protected Vector3 _positionOffset, _basicPos;
    protected TutorialTextAlignment _textAlignment;
    protected bool _is3DUI;

    private TweenPart[] _showAnis = [], _hideAnis = [];
    private SceneObject? _target;
    private Vector2 _nextPos;
    private Vector3 _changedOffset;
    private bool _isFollowing;

    public virtual void Init()
    {
        (_showAnis, _hideAnis) = (Object.FindTweens("GuideShow"), Object.FindTweens("GuideHide"));
        Object.Active = false;
    }

    public void Show(SceneObject? target)
    {
        // Drops the pending end of an earlier Leave, whose callback would otherwise switch off the
        // text just shown again.
        StopAll();
        Object.Active = true;
        (_target, _changedOffset) = (target, _positionOffset);
        if (target is null && !_is3DUI)
        {
            Object.Rect!.AnchoredPosition = Flat(_basicPos + _changedOffset);
        }

        _showAnis.Restart();
        if (target is not null)
        {
            _nextPos = Place(target);
            Put();
        }

        if (!_isFollowing)
        {
            _isFollowing = true;
            GamePlayManager.Instance.AddRegistRoutine(this);
        }
    }

    public virtual void Close()
    {
        if (Object.Active)
        {
            Leave(() => Object.Active = false);
        }
    }

    public virtual void Execute(float elapsed)
    {
        // Without a target the text stays where Show put it.
        if (!_target.Alive())
        {
            return;
        }

        Object.Active = _target.Active;
        // Shifts by half the paper's width: at 200 wide, Right gives 100, Left -100 and Middle 0.
        var aside = bgImgRectTr.Width / 2 * _textAlignment switch { TutorialTextAlignment.Right => 1, TutorialTextAlignment.Left => -1, _ => 0 };
        _changedOffset = _positionOffset + new Vector3(aside, 0, 0);
        if (Object.Active)
        {
            // Covers a share of the remaining way: 16% in a frame of 0.016 seconds, all of it from
            // 0.1 seconds on. The clamp prevents overshooting.
            _nextPos = Vector2.Lerp(_nextPos, Place(_target), Math.Clamp(elapsed * Speed, 0, 1));
            Put();
        }
    }

    /// <summary>Its exit, and what is to happen after it.</summary>
    protected void Leave(Action left)
    {
        StopFollowing();
        _target = null;
        Array.ForEach(_showAnis, static motion => motion.Pause());
        // An object that is not live skips the exit animation, but the callback still runs, at
        // once.
        if (Object.IsLive)
        {
            _hideAnis.Restart();
            After(_hideAnis.Length(), left);
        }
        else
        {
            left();
        }
    }

    /// <summary>Out of sight for a while.</summary>
    protected void PlayHide() => _hideAnis.Restart();

    protected override void OnDestroyed() => StopFollowing();

    private static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    private void StopFollowing()
    {
        if (_isFollowing && GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        _isFollowing = false;
    }

    private Vector2 Place(SceneObject target) => _is3DUI && Camera.Main is { } camera ? Flat(camera.WorldToScreen(target.Position)) : TutorialGuideHand.Middle(target);

    /// <summary>
    /// Writes the position afresh before adding the offset, so that offsets do not pile up from
    /// frame to frame.
    /// </summary>
    private void Put()
    {
        Object.Position = new Vector3(_nextPos, 0);
        Object.Rect!.AnchoredPosition += Flat(_changedOffset);
    }
}
