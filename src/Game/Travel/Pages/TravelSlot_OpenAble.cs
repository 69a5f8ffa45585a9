/*
 * Shows the price and yield of an area on offer, in colours that tell whether IsUpgradeAble holds.
 * SetElement in the base class binds the area and fills the texts; after that UpdateInfo runs
 * again on the area's own event, on enabling, and on each ChangeGold message while enabled. A
 * click changes nothing here: it hands the area to a popup.
 */
using Brambleworks;
using UI;

/// <summary>The next area: what it costs and what it will bring. It looks warm once the gold reaches.</summary>
public class TravelSlot_OpenAble : TravelSlotPanel
{
    internal Label _tfInfo = null!, _tfPrice = null!;
    internal LocalFont _tfInfoSec = null!, _tfOpenDesc = null!;
    internal SceneObject _objAbleBg = null!, _objDisableBg = null!;
    internal Color _openAbleFontColor = Color.White, _openAblePriceColor = Color.White;
    internal Color _openDisbleFontColor = Color.White, _openDisblePriceColor = Color.White;

    // Null before the first look.
    private bool? _bCurrentOpenState;

    /// <summary>Looks at the place and asks whether to open it.</summary>
    public void OnClickOpenTravelSellInfo()
    {
        if (_travelElement is { } element)
        {
            UIManager.Instance.Show(E_UIType.TravelAreaOpenPopupUI, new UIParamTravelOpenPopup(element));
        }
    }

    public override void UpdateInfo()
    {
        // OnEnabled calls this even before SetElement or after Release, when no area is bound.
        if (_travelElement is not { } element)
        {
            return;
        }

        // Null equals neither true nor false, so the first look dresses the panel either way;
        // later, false after false skips Dress, and true after false runs it.
        if (element.IsUpgradeAble() is var able && able != _bCurrentOpenState)
        {
            Dress(able);
        }

        _tfOpenDesc.SetLocalizedText(element.IsForLater ? element.GetTravelTableData().local_later : "local_place_next");
        _tfPrice.Text = NumericalFormatter.Format(element.GetLevelUpgradeFee());
        _tfInfo.Text = $"+{NumericalFormatter.Format(element.GetTotalGold())}";
        _tfInfoSec.SetLocalizedText("local_travel_sec", element.GetTravelTableData().product_gold_term);
    }

    protected override void OnEnabled()
    {
        // Gold that changes while the panel is disabled goes unheard, so the UpdateInfo that
        // follows catches up.
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ChangeGold, _OnChangeGold);
        UpdateInfo();
    }

    protected override void OnDisabled()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ChangeGold, _OnChangeGold);
        }
    }

    private void _OnChangeGold(IMessage message) => UpdateInfo();

    private void Dress(bool able)
    {
        _bCurrentOpenState = able;
        _tfName.font!.Color = _tfOpenDesc.font!.Color = able ? _openAbleFontColor : _openDisbleFontColor;
        _tfPrice.Color = able ? _openAblePriceColor : _openDisblePriceColor;
        (_objAbleBg.Active, _objDisableBg.Active) = (able, !able);
    }
}
