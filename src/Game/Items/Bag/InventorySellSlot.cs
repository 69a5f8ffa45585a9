/// <summary>A thing that is to be traded, and how many copies of it. A press takes one back.</summary>
public class InventorySellSlot : Component, IPoolObject, IPointerDown
{
    // Seconds.
    private const double Moment = 0.1;

    internal Label _tfName = null!, _tfCount = null!;
    internal Image _icon = null!;

    /// <summary>The bench makes it, or it is on sale today.</summary>
    internal SceneObject _notiShortcut = null!;

    /// <summary>Only one traveler can wear it.</summary>
    internal SceneObject _onlyTargetItem = null!;
    internal SceneObject _tweenGroup = null!;

    /// <summary>Of the number: at rest, and for a moment when it changes.</summary>
    internal Color _normalColor = Color.White, _motionColor = Color.White;

    private TweenPart[]? _sellOpenTween, _sellCloseTween;
    private Action<IPoolObject>? _onReturnSlot;
    private Sequence? _openSeq;
    private int _itemId;

    public void Init(Action<IPoolObject> onReturnSlot) => _onReturnSlot = onReturnSlot;

    public void SetData(AccessoryElement accessory)
    {
        _itemId = accessory.Id;
        (_icon.Sprite, _tfName.Text) = (accessory.GetIcon(), DefsString.ShortName(accessory.GetName()));
        (_notiShortcut.Active, _onlyTargetItem.Active) = (accessory.IsNotiMakingNpc || accessory.IsNotiShopBuy, accessory.IsOnlyItem());
        (_sellOpenTween ??= Object.FindTweens("Open")).Restart();
    }

    public void SetCount(int count)
    {
        _openSeq?.Kill();
        (_tfCount.Text, _tfCount.Color) = ($"{count}", _normalColor);
        if (count > 0)
        {
            _openSeq = this.Sequence().Append(_tfCount.ColorTo(_motionColor, Moment)).Append(_tfCount.ColorTo(_normalColor, Moment));
            _tweenGroup.Punch(0.1, Moment * 2);
            return;
        }

        (_sellCloseTween ??= Object.FindTweens("Close")).Restart();
        _openSeq = this.Sequence().Interval(_sellCloseTween.Length()).Call(OnCompleteRemoveMotion);
    }

    public void OnPointerDown(PointerData data) => OnSelectItem();

    public void OnSelectItem() => InventoryController.Instance.AccessoryHandler.RemoveSellItem(_itemId);

    public void OnCompleteRemoveMotion() => _onReturnSlot?.Invoke(this);

    public void Execute(float fElapsed) { }

    public void Remove() => Object.DestroyNow();

    public void ReturnObject(SceneObject parent)
    {
        _openSeq?.Kill();
        Object.Active = false;
        Object.SetParent(parent);
    }
}
