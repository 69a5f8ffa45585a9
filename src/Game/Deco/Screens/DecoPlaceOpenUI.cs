/*
 * Shows what the next piece of island costs, placed where that piece would lie, and whether the
 * hearts suffice. SetInfo takes over price, icon and position, then has the look worked out. After
 * that each ChangeHeart message repeats the comparison, but colours and motions are touched only
 * when the answer changes. A click spends nothing here; it asks the island for the preview.
 */
using Brambleworks;

/// <summary>The price of more island, where it would lie. It grows lively when the hearts reach.</summary>
public class DecoPlaceOpenUI : WorldPositionFollow
{
    internal Color _ableBgColor = Color.White, _ableFontColor = Color.White;
    internal Color _disableBgColor = Color.White, _disableFontColor = Color.White;
    internal Image _bg = null!, _bgLine = null!, _icon = null!;
    internal Label _tfPrice = null!;

    /// <summary>Run while the hearts reach.</summary>
    internal TweenPart[] _anims = [];

    private BigInteger _price;
    /// <summary>
    /// Null until the first comparison. It equals neither answer, so the first one is always drawn.
    /// </summary>
    private bool? _bCurrentUpgradeAble;

    public void SetInfo(DecoPlaceData tableData)
    {
        _price = new BigInteger(tableData.open_fee);
        _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(tableData.icon_path, tableData.icon_name);
        _tfPrice.Text = NumericalFormatter.Format(_price);
        // Without a preview place the pivot counts as the origin, and only the offset remains.
        SetTargetPosition((DecoObjectController.Instance.PreviewPlace?.UIPivotPosition ?? default) + _positionOffset);
        OnUpdateInfo();
    }

    public void OnUpdateInfo()
    {
        // Exactly enough is enough: a price of 100 with 100 hearts can be paid, with 99 it cannot.
        var able = _price <= MoneyDataController.Instance.GetTotalHeart();
        // Hearts may change often. Without this return, each change would start the running
        // motions from the beginning.
        if (able == _bCurrentUpgradeAble)
        {
            return;
        }

        _bCurrentUpgradeAble = able;
        _bg.Color = _bgLine.Color = able ? _ableBgColor : _disableBgColor;
        _tfPrice.Color = able ? _ableFontColor : _disableFontColor;
        foreach (var motion in _anims)
        {
            if (able)
            {
                motion.Restart();
            }
            else
            {
                // Puts the motion back to its first state, so the panel does not rest in the
                // middle of a movement.
                motion.ToStart();
            }
        }
    }

    public void OnClickOpenPlaceUI() => DecoObjectController.Instance.ShowPreviewNextPlace();

    protected override void OnStarted() => MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ChangeHeart, _OnChangeHeart);

    protected override void OnDestroyed()
    {
        // The manager may be gone already when the panel is destroyed.
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ChangeHeart, _OnChangeHeart);
        }
    }

    private void _OnChangeHeart(IMessage message) => OnUpdateInfo();
}
