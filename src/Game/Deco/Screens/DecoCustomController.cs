/// <summary>Tick, bag and the knob that turns the piece in the hand.</summary>
public class DecoCustomController : Component
{
    // Of the whole turn, for one step.
    private const float Step = 0.0027f;

    internal Button _btnCheckOn = null!, _btnCheckOut = null!, _btnClose = null!;

    /// <summary>The angle.</summary>
    internal Label _rotValue = null!;

    internal Slider _rotSlider = null!;
    internal TweenPart[] _selectOpenAnims = [], _selectCloseAnims = [];

    private DecoObjectElement? _element;
    /// <summary>
    /// _isShow keeps the opening motion from replaying when the hand goes from one piece to
    /// another. _bStart is false while SetTarget moves the knob, so that this movement doesn't turn
    /// the piece.
    /// </summary>
    private bool _isShow, _bStart;

    public void InitPosition()
    {
        _isShow = false;
        Array.ForEach(_selectOpenAnims, static motion => motion.ToStart());
    }

    /// <summary>The knob follows the piece; only later the piece follows the knob.</summary>
    public void SetTarget(DecoObjectElement element)
    {
        // Has to come before _element is replaced, since it unsubscribes from whatever that field
        // holds.
        RemoveListener();
        (_bStart, _element) = (false, element);
        element.onUpdateData += _OnUpdateElement;
        // The knob runs against the piece's rotation: 90 degrees sets it to 0.25, which Angle
        // reads as -90, and OnChangeRotation turns the sign again and sends 90.
        _rotSlider.Value = (180 - element.HandRotation) / 360;
        // Written here as well, so the label is right even if the knob already stood at this
        // value.
        ShowAngle();
        _OnUpdateElement();
        if (!_isShow)
        {
            _isShow = true;
            Motions(_selectOpenAnims, _selectCloseAnims);
        }

        _bStart = true;
    }

    public void RemoveTarget()
    {
        RemoveListener();
        _element = null;
        if (_isShow)
        {
            _isShow = false;
            Motions(_selectCloseAnims, _selectOpenAnims);
        }
    }

    /// <summary>
    /// Moves only the knob, by 0.972 of a degree; the piece follows through OnChangeRotation, as it
    /// does with a drag.
    /// </summary>
    public void OnClickRotPlus() => _rotSlider.Value += Step;

    public void OnClickRotMinus() => _rotSlider.Value -= Step;

    public void OnChangeRotation(float value)
    {
        ShowAngle();
        if (_bStart && DecoObjectController.CheckInstance)
        {
            // The minus undoes the mirroring done in SetTarget; without it the piece would turn
            // the wrong way.
            DecoObjectController.Instance.UpdateSelectObjectRotation(-Angle());
        }
    }

    /// <summary>The hand lets go of the knob: what stood before stands again.</summary>
    public void OnEndRotation() => DecoObjectController.Instance.ApplySelectObjectData();

    protected override void OnCreated() => _rotSlider.Changed.Always(OnChangeRotation);

    /// <summary>
    /// The piece may outlive these tools and would go on calling them.
    /// </summary>
    protected override void OnDestroyed() => RemoveListener();

    /// <summary>Whole degrees, -180 to 180.</summary>
    private int Angle() => (int)(_rotSlider.Value * 360 - 180);

    private void ShowAngle() => _rotValue.Text = $"{Angle()}°";

    private void _OnUpdateElement()
    {
        if (_element is { } element)
        {
            // The tick needs a place where the piece can stand. The bag is offered for a piece
            // already set down, the close button for a new one, so only one of them shows. The
            // tutorial can lock the bag.
            _btnCheckOn.Interactable = element.IsBuildAble;
            _btnCheckOut.Object.Active = element.IsBuild;
            _btnClose.Object.Active = !element.IsBuild;
            _btnCheckOut.Interactable = Tutor.MayPutAway;
        }
    }

    private void RemoveListener()
    {
        if (_element is { } element)
        {
            element.onUpdateData -= _OnUpdateElement;
        }
    }

    private static void Motions(TweenPart[] shown, TweenPart[] hidden)
    {
        // The opposite motions are stopped first, or both sets would pull at the tools at once
        // when a piece is dropped and another taken quickly.
        Array.ForEach(hidden, static motion => motion.Pause());
        shown.Restart();
    }
}
