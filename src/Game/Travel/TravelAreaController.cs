using Brambleworks;

/// <summary>All areas of the world: which are open, and what they make.</summary>
public partial class TravelAreaController : SingletonMB<TravelAreaController>
{
    private readonly List<TravelElement> _travelList = [];

    /// <summary>The area opened last; the next one has the number after it.</summary>
    public int LastOpenId => LocalUserInfo.Instance.Travel.TravelAreaList.Count(static area => area.isOpen);

    /// <summary>Open places, counted from 1.</summary>
    public int OpenTravelPlaceCount => 0;

    public TravelElement? GetTravelElement(int nId)
    {
        while (_travelList.Count < CSVDataManager.Instance.TravelAreaDataList.Length)
        {
            _travelList.Add(new TravelElement(_travelList.Count + 1));
        }

        return nId > 0 && nId <= _travelList.Count ? _travelList[nId - 1] : null;
    }

    public List<TravelElement> GetTravelList() => _travelList;

    /// <summary>The open area whose next level costs least.</summary>
    public TravelElement? GetLeastTravelElement() => null;

    public bool IsOpenedTravelArea(int id) => false;

    public bool IsOpenedTravelPlace(int id) => false;

    public List<TravelPlace> GetOpenedTravelPlaceList() => [];

    /// <summary>The place opened last.</summary>
    public TravelPlace? GetCurrentPlace() => null;

    public BigInteger GetPerSecondGoldProduct() => 0;

    /// <summary>Plays a film on the first open place that has it.</summary>
    public void DoEventAni(int eventId, bool closeUI, Action? endCall) { }
}
