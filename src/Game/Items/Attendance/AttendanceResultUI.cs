using UI;

/// <summary>What the morning has brought.</summary>
public class AttendanceResultUI : UIBase
{
    // Icons that fly to the counter.
    private const int Icons = 5;

    internal Image _itemImg = null!;
    internal LocalFont _itemNameText = null!;
    internal Label _itemCount = null!;

    /// <summary>Only one traveler may wear it.</summary>
    internal SceneObject[] _privateMarks = [];
    internal LocalFont _privateNameTxt = null!;

    private AttendanceResultUIData _resultData = null!;

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        _resultData = (AttendanceResultUIData)data!;
        var (type, id) = (_resultData.RewardType, _resultData.ItemId);
        _itemImg.Sprite = DefsFunc.GetRewardIcon(type, id);
        _itemCount.Text = _resultData.Amount > 0 ? $"{_resultData.Amount}" : "";
        _itemNameText.SetChangeLocalText(() => _itemNameText.text = type == E_RewardType.Item ? DefsFunc.GetRewardName(type, id) : "");
        var owner = type == E_RewardType.Item ? InventoryController.Instance.GetAccessoryItem(id) is { } thing && thing.IsOnlyItem() ? thing.GetOwnerOnlyItem() : null : null;
        Array.ForEach(_privateMarks, mark => mark.Active = owner is not null);
        _privateNameTxt.Object.Active = owner is not null;
        if (owner is not null)
        {
            _privateNameTxt.SetChangeLocalText(() => _privateNameTxt.text = Localization.Instance.GetLocalTextFormat("local_acc_only_item", Localization.Instance.GetLocalText(owner.local_name)) ?? "");
        }
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        if (_resultData.RewardType == E_RewardType.Ruby)
        {
            MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Ruby, _resultData.Amount, default, Icons, true, false, false);
        }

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
