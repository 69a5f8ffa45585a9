using Brambleworks;

/// <summary>An open area: what it makes, and the button that raises it for as long as it is held.</summary>
public class TravelSlot_Open : TravelSlotPanel
{
    /// <summary>Gold at the end of a term.</summary>
    internal Label _tfProductInfo = null!;
    internal LocalFont _tfProductSecInfo = null!;

    /// <summary>More gold per second with the next level.</summary>
    internal Label _tfNextUpgradeBonus = null!;
    internal LocalFont _tfNextUpgradeSecBonus = null!;
    internal LocalFont _tfLevel = null!;
    internal BaseUpgradeButton _btnUpgradeButton = null!;
    internal QuestHighlightComponent? _questMark;

    /// <summary>Shown in the place of the button when there is no next level.</summary>
    internal SceneObject _objMaxLevel = null!;

    /// <summary>The level button: pays, and lets the area and the button cheer.</summary>
    public void OnUpdateLevel()
    {
        if (_travelElement is not { } element)
        {
            return;
        }

        element.UpgradeLevel();
        MessageSender.Instance.TravelAreaLevelUpEffectToWorld(element.GetTravelPosition());
        MessageSender.Instance.TravelAreaLevelUpEffect(_btnUpgradeButton.Object.Position);
    }

    /// <summary>Flies to the area.</summary>
    public void OnClickFocusTravelArea()
    {
        if (_travelElement?.GetTravelObject() is { camPreviewInfo: var pose })
        {
            CameraManager.Instance.cameraMoveController.MoveCameraByFixingPosition(new CameraMoveData(pose.pos, pose.rot, pose.fov), CameraViewType.Normal, null);
        }
    }

    public override void Release()
    {
        base.Release();
        _btnUpgradeButton.Release();
    }

    public override void UpdateInfo()
    {
        if (_travelElement is not { } element)
        {
            return;
        }

        _questMark?.SetQuestType(E_QuestTermType.TravelAreaUpgrade, element.GetTravelTableData().id);
        _tfLevel.SetChangeLocalText(ShowLevel);
        _tfProductInfo.Text = $"+{NumericalFormatter.Format(element.GetTotalGold())}";
        _tfProductSecInfo.SetLocalizedText("local_travel_sec", element.GetTravelTableData().product_gold_term);
        _tfNextUpgradeBonus.Text = $"+{NumericalFormatter.Format(element.GetIncreaseProductGoldPerSecond())}";
        _tfNextUpgradeSecBonus.SetLocalizedText("local_travel_sec", "");
        _btnUpgradeButton.GetButtonState()?.SetValue(element.GetLevelUpgradeFee());
        (_objMaxLevel.Active, _btnUpgradeButton.Object.Active) = (element.IsMaxLevel(), !element.IsMaxLevel());
    }

    protected override void OnStarted() => _btnUpgradeButton.Init(E_MoneyType.Gold, OnUpdateLevel);

    private void ShowLevel() => _tfLevel.text = $"{Localization.Instance.GetLocalText("local_common_ui_level")} {_travelElement?.GetLevel()}";
}
