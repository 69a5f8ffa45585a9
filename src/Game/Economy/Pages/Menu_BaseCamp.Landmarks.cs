using Message;

/// <summary>The list of landmarks below the camp's level.</summary>
public partial class Menu_BaseCamp
{
    /// <summary>A hidden row to copy.</summary>
    internal Menu_LandMarkSlot _orinSlot = null!;
    internal LayoutGroup _parentTransform = null!;

    private List<Menu_LandMarkSlot> _listLandMarkSlot = [];

    // The landmark whose tooltip is open, 0 for none.
    private int _selectLandMarkToolTip;

    /// <summary>The list begins below other parts, so its first row is a second one already.</summary>
    protected override void Stagger()
    {
        for (var i = 0; i < _listLandMarkSlot.Count; i++)
        {
            _listLandMarkSlot[i].SetInOutOffset(RowDelay(i + 1, _parentTransform, Menu_LandMark.RowHeight));
        }
    }

    private Menu_LandMarkSlot? _GetSlot(int id) => _listLandMarkSlot.Find(row => row.LandElement?.tableData.id == id);

    private void _OnLandMarkOpen(IMessage message) => Menu_LandMark.Fill(_listLandMarkSlot);

    private void _OnLandMarkLevelUp(IMessage message) => _GetSlot(((LandMarkLevelUp)message).LandMarkId)?.UpdateData();

    /// <summary>One tooltip at a time.</summary>
    private void _OnSelectLandMarkToolTip(IMessage message)
    {
        var tooltip = (SelectLandMarkToolTip)message;
        _GetSlot(_selectLandMarkToolTip)?.ActiveToolTip(false);
        _selectLandMarkToolTip = tooltip.Active ? tooltip.LandMarkId : 0;
    }
}
