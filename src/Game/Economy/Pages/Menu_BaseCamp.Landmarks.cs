using Message;

/// <summary>The list of landmarks below the camp's level.</summary>
public partial class Menu_BaseCamp
{
    // Units of one row with its gap.
    private const float RowHeight = 208;

    // Seconds.
    private const float RowDelay = 0.05f;
    private const float LongestDelay = 0.3f;

    /// <summary>A hidden row to copy.</summary>
    internal Menu_LandMarkSlot _orinSlot = null!;
    internal LayoutGroup _parentTransform = null!;

    private readonly List<Menu_LandMarkSlot> _listLandMarkSlot = [];

    // The landmark whose tooltip is open, 0 for none.
    private int _selectLandMarkToolTip;

    private void MakeRows()
    {
        _orinSlot.Object.Active = false;
        foreach (var _ in CSVDataManager.Instance.LandmarkDatas)
        {
            var row = _orinSlot.Copy(_parentTransform.Object);
            row.Object.Active = true;
            _listLandMarkSlot.Add(row);
        }
    }

    private void _UpdateList()
    {
        var landmarks = LandmarkController.Instance;
        var i = 0;
        foreach (var landmark in landmarks.GetAcquireLandmark.Concat(landmarks.GetUnacquireLandmark).Take(_listLandMarkSlot.Count))
        {
            var row = _listLandMarkSlot[i++];
            row.Object.SiblingIndex = int.MaxValue;
            row.SetData(landmark);
        }
    }

    /// <summary>Rows that are seen follow each other; those above the window start at once.</summary>
    protected override void Stagger()
    {
        var above = (int)(_parentTransform.Object.Rect!.AnchoredPosition.Y / RowHeight) - 1;
        for (var i = 0; i < _listLandMarkSlot.Count; i++)
        {
            _listLandMarkSlot[i].SetInOutOffset(i <= above ? 0 : Math.Min((i - above) * RowDelay, LongestDelay));
        }
    }

    private Menu_LandMarkSlot? _GetSlot(int id) => _listLandMarkSlot.Find(row => row.LandElement?.tableData.id == id);

    private void _OnLandMarkOpen(IMessage message) => _UpdateList();

    private void _OnLandMarkLevelUp(IMessage message) => _GetSlot(((LandMarkLevelUp)message).LandMarkId)?.UpdateData();

    /// <summary>One tooltip at a time.</summary>
    private void _OnSelectLandMarkToolTip(IMessage message)
    {
        var tooltip = (SelectLandMarkToolTip)message;
        _GetSlot(_selectLandMarkToolTip)?.ActiveToolTip(false);
        _selectLandMarkToolTip = tooltip.Active ? tooltip.LandMarkId : 0;
    }
}
