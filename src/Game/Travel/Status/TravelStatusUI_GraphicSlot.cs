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
            _slider.Fill = _travelElement.GetCooltimeRate();
            base.Execute(fElapsed);
        }
    }

    public override void Remove()
    {
        base.Remove();
        _travelElement = null;
    }
}
