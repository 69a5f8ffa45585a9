/// <summary>The row of one area. It shows one of three panels, by how far the player is.</summary>
public class TravelSlot : Component
{
    internal TravelSlot_Lock _lockSlot = null!;
    internal TravelSlot_Open _openSlot = null!;
    internal TravelSlot_OpenAble _openAble = null!;

    private MainMenuInOutSlot? _inOutSlot;

    public TravelElement? Element { get; private set; }

    public void SetData(TravelElement element)
    {
        Element = element;
        element.onChangeState += _OnChangeState;
        _openSlot.SetElement(element);
        _lockSlot.SetElement(element);
        _openAble.SetElement(element);
        _UpdateState();
    }

    /// <summary>How much later than the first row it moves when the page slides.</summary>
    public void SetInOutOffset(float offset) => (_inOutSlot ??= Object.GetBelow<MainMenuInOutSlot>())?.SetOffset(offset);

    protected override void OnDestroyed()
    {
        if (Element is { } element)
        {
            element.onChangeState -= _OnChangeState;
        }
    }

    private void _OnChangeState(TravelElement.E_State state) => _UpdateState();

    private void _UpdateState()
    {
        // Every payment is a change of state, but not one that is seen here.
        var (open, offered) = (Element!.IsOpen(), Element.IsOpenAble());
        if (open && !_openSlot.Object.Active)
        {
            _openSlot.UpdateInfo();
        }
        else if (offered && !_openAble.Object.Active)
        {
            _openAble.UpdateInfo();
        }

        (_openSlot.Object.Active, _openAble.Object.Active, _lockSlot.Object.Active) = (open, offered, !open && !offered);
    }
}
