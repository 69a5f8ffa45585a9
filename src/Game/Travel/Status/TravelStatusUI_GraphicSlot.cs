/// <summary>The ring over one area.</summary>
public class TravelStatusUI_GraphicSlot : WorldPositionFollow
{
    /// <summary>Filled by how much of the term has passed.</summary>
    internal Image _slider = null!;

    private TravelElement? _travelElement;

    public void Init(TravelElement element)
    {
        _travelElement = element;
        SetTargetPosition(element.GetTravelPosition() + _positionOffset);
        _UpdatePosition();
    }

    public override void Execute(float fElapsed)
    {
        if (_travelElement is not null)
        {
            // An area that waits has no term that runs.
            _slider.Object.Active = _travelElement.IsCooltime();
            _slider.Fill = _travelElement.GetCooltimeRate();
            base.Execute(fElapsed);
        }
    }

    /// <summary>Wakes an area that waits.</summary>
    public void OnClickChangeCoolTime() => _travelElement?.ChangeState(TravelElement.E_State.Cooltime);

    public override void Remove()
    {
        base.Remove();
        _travelElement = null;
    }
}
