/// <summary>The page of the main menu that lists all areas: open ones to raise, the next one to open, and those behind the clouds.</summary>
public partial class Menu_TravelArea : BaseMenu
{
    // Units of one row with its gap.
    private const float RowHeight = 170;

    // Units above the row that is scrolled to: nothing of the one before it.
    private const float RoomAbove = 4;

    /// <summary>A hidden row to copy.</summary>
    internal TravelSlot _originTravelSlot = null!;
    internal LayoutGroup _contentParent = null!;

    private readonly List<TravelSlot> _TravelList = [];

    public override E_MainMenuType MenuType => E_MainMenuType.TravelArea;

    /// <summary>The row of an area.</summary>
    public TravelSlot? GetTravelSlot(int nTravelId) => _TravelList.Find(row => row.Element?.GetTravelTableData().id == nTravelId);

    public override void Init()
    {
        _originTravelSlot.Object.Active = false;
        foreach (var element in TravelAreaController.Instance.GetTravelList())
        {
            var row = _originTravelSlot.Copy(_contentParent.Object);
            row.Object.Active = true;
            row.SetData(element);
            row.SetInOutOffset(1 - 0.05f * _TravelList.Count);
            _TravelList.Add(row);
        }

        base.Init();
    }

    public override void Release()
    {
        base.Release();
        foreach (var row in _TravelList)
        {
            row.Object.DestroyNow();
        }

        _TravelList.Clear();
    }

    /// <summary>Begins with the next place when it can be paid: its row may lie far down.</summary>
    public override void Open(bool bOpenAnim)
    {
        base.Open(bOpenAnim);
        if (TravelAreaController.Instance.GetNextTravelElement() is { } next && next.IsUpgradeAble())
        {
            OpenSellInfoSlotWithPosition(next.GetTravelTableData().id);
        }
    }

    /// <summary>Scrolls to the area.</summary>
    public void OpenSellInfoSlotWithPosition(int nTravelId)
    {
        if (GetTravelSlot(nTravelId) is { } row)
        {
            Run(_contentParent.Object.GetAbove<ScrollView>()!.BringUp(row.Object.Rect!, RoomAbove));
        }
    }

    protected override void Stagger()
    {
        for (var i = 0; i < _TravelList.Count; i++)
        {
            _TravelList[i].SetInOutOffset(RowDelay(i, _contentParent, RowHeight));
        }
    }
}
