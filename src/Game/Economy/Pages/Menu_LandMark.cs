/*
 * Shows landmarks in a fixed set of rows that are made once and refilled in place. Init copies the
 * template through MakeRows, fills the rows and starts listening; Release stops listening.
 * MakeRows and Fill are static because Menu_BaseCamp builds and fills its own list with them. A
 * row belongs to no landmark for good: each Fill hands them out again in the current order, so a
 * single row is found by the id it holds now.
 */
using Message;

/// <summary>The page of the main menu for landmarks, owned ones first.</summary>
public class Menu_LandMark : BaseMenu
{
    /// <summary>Units of one row with its gap.</summary>
    internal const float RowHeight = 208;

    /// <summary>A hidden row to copy.</summary>
    internal Menu_LandMarkSlot _orinSlot = null!;
    internal LayoutGroup _parentTransform = null!;

    private List<Menu_LandMarkSlot> _listLandMarkSlot = [];

    public override E_MainMenuType MenuType => E_MainMenuType.LandMark;

    public override void Init()
    {
        _listLandMarkSlot = MakeRows(_orinSlot, _parentTransform);
        Fill(_listLandMarkSlot);
        Listen(MessageManager.Instance.AddMessageEvent);
        base.Init();
    }

    public override void Release()
    {
        base.Release();
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    /// <summary>One row for each landmark of the table.</summary>
    internal static List<Menu_LandMarkSlot> MakeRows(Menu_LandMarkSlot template, LayoutGroup list)
    {
        // The template is hidden before it is copied, so each copy has to be switched on by
        // itself.
        template.Object.Active = false;
        var rows = new List<Menu_LandMarkSlot>();
        foreach (var _ in CSVDataManager.Instance.LandmarkDatas)
        {
            var row = template.Copy(list.Object);
            row.Object.Active = true;
            rows.Add(row);
        }

        return rows;
    }

    internal static void Fill(List<Menu_LandMarkSlot> rows)
    {
        var landmarks = LandmarkController.Instance;
        var i = 0;
        // Take keeps the index within the rows: with 10 rows and 12 landmarks, the last 2 are left
        // out.
        foreach (var landmark in landmarks.GetAcquireLandmark.Concat(landmarks.GetUnacquireLandmark).Take(rows.Count))
        {
            rows[i++].SetData(landmark);
        }
    }

    protected override void Stagger()
    {
        for (var i = 0; i < _listLandMarkSlot.Count; i++)
        {
            _listLandMarkSlot[i].SetInOutOffset(RowDelay(i, _parentTransform, RowHeight));
        }
    }

    /// <summary>
    /// Null when no row holds that id, and callers then skip the update.
    /// </summary>
    private Menu_LandMarkSlot? _GetSlot(int id) => _listLandMarkSlot.Find(row => row.LandElement?.tableData.id == id);

    /// <summary>
    /// Init passes the adding method and Release the removing one, so both go through the same
    /// pairs. An opening can move landmarks between the two groups and so refills all rows; a
    /// level-up touches one row only.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.LandMarkOpen, _OnChange);
        how(eMESSAGE_CODE.TravelOpen, _OnChange);
        how(eMESSAGE_CODE.LandMarkLevelUp, _OnLandMarkLevelUp);
    }

    private void _OnChange(IMessage message) => Fill(_listLandMarkSlot);

    private void _OnLandMarkLevelUp(IMessage message) => _GetSlot(((LandMarkLevelUp)message).LandMarkId)?.UpdateData();
}
