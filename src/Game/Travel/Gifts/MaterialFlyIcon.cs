/*
 * Carries one pooled picture from start to end and reports when it has landed. The public start
 * methods differ in fluff parts, end point and curve, and all lead to _AniStart, which resets the
 * icon and builds a sequence for delay, scale and fade. That sequence sets _bPlay after the delay;
 * from then on Execute, called with the elapsed time, moves the icon along a Bezier curve. On
 * landing it calls the pool's action, then the caller's. ReturnObject ends any flight and clears
 * both actions, so that the icon can be used again.
 */
using Brambleworks;

/// <summary>A picture on its way over the close look: a gift, a letter, or fluff that has come off. Places are those of the screen.</summary>
public partial class MaterialFlyIcon : Component, IPoolObject
{
    /// <summary>One for each <see cref="FlyItemType"/>.</summary>
    internal FlightStyle[] styles =
    [
        new(0.7f, EaseType.easeOutQuart, 2, 0.5f, Ease.OutQuart), new(0.7f, EaseType.easeOutQuart, 2, 0.5f, Ease.OutQuart),
        new(0.7f, EaseType.easeOutQuart, 2, 1, Ease.OutQuart), new(0.5f, EaseType.easeOutCirc, 1.2f, 1, Ease.OutCirc),
    ];

    /// <summary>Fluff rises so far.</summary>
    internal Vector3 endPosOffset = new(0, 150, 0);
    internal Image aniIcon = null!;
    internal Group canvasGroup = null!;

    /// <summary>How many pieces of fluff, when there are several.</summary>
    internal SceneObject amountObj = null!;
    internal Label amountText = null!;
    internal SceneObject? hairBallEffectObj;

    private Vector3 _vStartPosition, _vMiddlePosition01, _vMiddlePosition02, _vEndPosition;
    private Sequence? _sequence;
    private Tween? _fade;
    private Action<MaterialFlyIcon>? _poolingEndAction;
    private Action? _endAction;
    private bool _bPlay;

    // 0 to 1.
    private float _time;

    public FlyItemType flyType { get; private set; }

    /// <summary>
    /// The number of the enum value is the index, so the array must keep the enum's order and have
    /// an entry for each value.
    /// </summary>
    private FlightStyle Style => styles[(int)flyType];

    public void HairBallAniStart(FlyItemType itemType, int amount, Sprite? sprite, Vector3 start, Action<MaterialFlyIcon> poolingEndAction, Action? endAction)
    {
        amountText.Text = $"x{amount}";
        ShowFluff(true);
        // The end is reckoned from the start: with the default offset, fluff from (100, 200) ends
        // at (100, 350).
        _AniStart(false, itemType, sprite, start, start + endPosOffset, poolingEndAction, endAction);
    }

    public void MaterialAniStart(FlyItemType itemType, Sprite? sprite, Vector3 start, Vector3 end, Action<MaterialFlyIcon> poolingEndAction, Action? endAction)
    {
        // The icon may have carried fluff on its last flight, so the amount and the effect must be
        // put away.
        ShowFluff(false);
        _AniStart(false, itemType, sprite, start, end, poolingEndAction, endAction);
    }

    /// <summary>Letters take a turn on their way.</summary>
    public void LetterAniStart(FlyItemType itemType, Sprite? sprite, Vector3 start, Vector3 end, Action<MaterialFlyIcon> poolingEndAction, Action? endAction)
    {
        ShowFluff(false);
        _AniStart(true, itemType, sprite, start, end, poolingEndAction, endAction);
    }

    public void InvenAniStart(FlyItemType itemType, Sprite? sprite, Vector3 start, Vector3 end, Action<MaterialFlyIcon> poolingEndAction, Action? endAction) =>
        MaterialAniStart(itemType, sprite, start, end, poolingEndAction, endAction);

    public void Execute(float fElapsed)
    {
        if (!_bPlay)
        {
            return;
        }

        // Time is counted as a share of the flight: 0.07 seconds of 0.7 add 0.1. A long frame can
        // push it past 1, hence the Min below, which lands the picture exactly on its end.
        _time += fElapsed / Style.Duration;
        var share = EaseFunctions.GetEasingFunction(Style.Move)(0, 1, Math.Min(1, _time));
        Object.Position = Bezier.GetPoint(_vStartPosition, _vMiddlePosition01, _vMiddlePosition02, _vEndPosition, share) with { Z = 0 };
        if (_time < 1)
        {
            return;
        }

        _bPlay = false;
        // Both actions are copied and cleared before either runs. The pool's action may call
        // ReturnObject, which clears the fields, or start a new flight that sets them; the copies
        // keep this flight's end action from being lost or mixed up.
        var (pool, end) = (_poolingEndAction, _endAction);
        (_poolingEndAction, _endAction) = (null, null);
        pool?.Invoke(this);
        end?.Invoke();
    }

    /// <summary>
    /// Drops only the pool's action: a flight under way goes on and still calls its end action.
    /// </summary>
    public void Remove() => _poolingEndAction = null;

    public void ReturnObject(SceneObject parent)
    {
        Stop();
        (_poolingEndAction, _endAction) = (null, null);
        ShowFluff(false);
        Object.Active = false;
        Object.SetParent(parent);
    }

    private void Stop()
    {
        _sequence?.Kill();
        // The fade is made inside the sequence's callback and runs on its own, so it has to be
        // stopped separately.
        _fade?.Kill();
        _bPlay = false;
    }

    private void ShowFluff(bool shown)
    {
        amountObj.Active = shown;
        hairBallEffectObj?.Active = shown;
    }

    private void _AniStart(bool isCurve, FlyItemType itemType, Sprite? sprite, Vector3 start, Vector3 end, Action<MaterialFlyIcon> poolingEndAction, Action? endAction)
    {
        // Before anything is set, so that a leftover callback or fade cannot touch the new flight.
        Stop();
        (flyType, _poolingEndAction, _endAction) = (itemType, poolingEndAction, endAction);
        (_vStartPosition, _vEndPosition) = (start, end);
        (_vMiddlePosition01, _vMiddlePosition02) = isCurve ? Bend(start, end) : (start, end);
        // Style depends on flyType and is therefore read after it has been set. Without a curve
        // the middle points equal the ends, and the path is a straight line.
        var (style, picture) = (Style, aniIcon.Object);
        Object.Position = start with { Z = 0 };
        picture.Rect!.Size = new Vector2(style.Size);
        (aniIcon.Sprite, picture.LocalScale, canvasGroup.Alpha) = (sprite, new Vector3(style.StartScale), 0);
        // During the delay the picture waits unseen at its start with alpha 0. The callback shows
        // it and starts the movement at the moment the scaling begins.
        _sequence = this.Sequence().Interval(style.Delay).Call(() =>
        {
            (_time, _bPlay, canvasGroup.Alpha) = (0, true, 1);
            // A sequence of its own, so that the fade runs beside the scaling instead of after it;
            // it starts when half the duration has passed.
            _fade = this.Sequence().Interval(style.Duration / 2).Append(canvasGroup.FadeTo(style.EndAlpha, style.Duration, Ease.Linear));
        }).Append(picture.ScaleTo(style.EndScale, style.Duration, style.Scale));
    }

    /// <summary>To one side all the way.</summary>
    private static (Vector3 First, Vector3 Second) Bend(Vector3 start, Vector3 end)
    {
        // One toss for both middle points, so the path bulges to one side and does not form an S.
        var right = Chance.Range(0, 2) == 1;
        return (Aside(start, right ? 150 : 200), Aside(end, 150));

        // Moves a point 50 to 200 sideways and up to below downwards: X 100 becomes 150 to 300 on
        // the right, or -100 to 50 on the left.
        Vector3 Aside(Vector3 place, float below) =>
            new(place.X + Chance.Range(50f, 200f) * (right ? 1 : -1), place.Y - Chance.Range(0f, below), 0);
    }
}
