/*
 * Shows one present after it has been given, and decides on closing what comes next. OnOpenStart
 * picks between two layouts, name with count or one whole name, and adds a line on the owner or
 * the shop where it applies. OnCloseEnd sends rubies flying to the counter, then either runs the
 * Then of its data, which may open this screen again for the special reward, or lets the first
 * screens of the day go on.
 */
using UI;

/// <summary>What the morning has brought.</summary>
public class AttendanceResultUI : UIBase
{
    // Icons that fly to the counter.
    private const int Icons = 5;

    internal Image _itemImg = null!;
    internal LocalFont _itemNameText = null!;
    internal Label _itemCount = null!;

    /// <summary>In place of name and count: what hours are hours of.</summary>
    internal LocalFont _wholeNameText = null!;

    /// <summary>Only one traveler may wear it.</summary>
    internal SceneObject[] _privateMarks = [];

    /// <summary>For whom it is, or where it waits.</summary>
    internal LocalFont _privateNameTxt = null!;

    /// <summary>
    /// Set at each opening and read again in OnCloseEnd, so the screen has to be opened before it
    /// is closed.
    /// </summary>
    private AttendanceResultUIData _resultData = null!;

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // The data is required here, although the parameter may be null: the next line reads from
        // it.
        _resultData = (AttendanceResultUIData)data!;
        var (type, id) = (_resultData.RewardType, _resultData.ItemId);
        _itemImg.Sprite = DefsFunc.GetRewardIcon(type, id);
        // An amount of 0 or less shows no number at all.
        _itemCount.Text = _resultData.Amount > 0 ? $"{_resultData.Amount}" : "";
        _itemNameText.SetChangeLocalText(() => _itemNameText.text = type == E_RewardType.Item ? DefsFunc.GetRewardName(type, id) : "");
        // Only items are looked up, since the id of another type does not name an item; rubies,
        // for one, come with 0. Anything that is not an accessory for one traveler leaves the
        // owner null.
        var owner = type == E_RewardType.Item ? InventoryController.Instance.GetAccessoryItem(id) is { } thing && thing.IsOnlyItem() ? thing.GetOwnerOnlyItem() : null : null;
        Array.ForEach(_privateMarks, mark => mark.Active = owner is not null);
        var hours = type == E_RewardType.Item && CSVDataManager.Instance.GetItemData(id) is ItemData { WaitsInShop: true } row ? row : null;
        (_itemNameText.Object.Active, _itemCount.Object.Active, _wholeNameText.Object.Active) = (hours is null, hours is null, hours is not null);
        _privateNameTxt.Object.Active = owner is not null || hours is not null;
        if (hours is not null)
        {
            // A single one shows just its name; from 2 on the amount is joined to it, because the
            // separate count label is hidden in this layout.
            _wholeNameText.SetChangeLocalText(() => _wholeNameText.text = _resultData.Amount > 1 ? Localization.Instance.Join(DefsString.WholeName(hours), _resultData.Amount) : DefsString.WholeName(hours));
            _privateNameTxt.SetLocalizedText("local_find_in_shop");
        }

        // Comes after the shop hint and uses the same label, so the owner's line is the one set
        // last if both apply.
        if (owner is not null)
        {
            _privateNameTxt.SetChangeLocalText(() => _privateNameTxt.text = Localization.Instance.GetLocalTextFormat("local_acc_only_item", Localization.Instance.GetLocalText(owner.local_name)) ?? "");
        }
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        // Only the effect starts here; the controller gave out the rubies before this screen was
        // opened.
        if (_resultData.RewardType == E_RewardType.Ruby)
        {
            MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Ruby, _resultData.Amount, default, Icons, true, false, false);
        }

        // ShowFirstOpenUIs is left to the last result in the chain, or those screens would come up
        // over the next present.
        if (_resultData.Then is { } next)
        {
            next();
        }
        else
        {
            UIManager.Instance.ShowFirstOpenUIs(true);
        }
    }
}
