using Brambleworks;
using UI;

/// <summary>Offers the next area: the camera flies there, the clouds make room, and what can be made out of it shows.</summary>
public class TravelAreaOpenPopupUI : UIBase
{
    internal LocalFont _tfName = null!, _tfSecValue = null!, _tfTindraBonusValue = null!;
    internal Image _icon = null!;
    internal Label _tfValue = null!;

    /// <summary>What the keeper says while the place is too dear for today.</summary>
    internal LocalFont _tfLater = null!;

    /// <summary>Room for more guests, when there is any.</summary>
    internal SceneObject _objTindraBonus = null!;
    internal BaseUpgradeButton _btnOpenButton = null!;

    /// <summary>Not now. In a lesson it is now.</summary>
    internal SceneObject _btnLeave = null!;
    internal BaseCampTierRewardSlot[] _listSlot = [];

    private TravelElement? _element;

    // The camera was looking at the world, not at a page of the menu.
    private bool _isDirect;
    private CameraMoveData _returnCameraData;

    // The camera's way back from the last offer.
    private Routine? _return;

    private static CameraManager Cameras => CameraManager.Instance;

    private static TravelAreaController Areas => TravelAreaController.Instance;

    public override void Init() => _btnOpenButton.Init(E_MoneyType.Gold, OnClickOpenArea);

    public override void Remove() => _element = null;

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        if (_return is null || _return != Cameras.cameraMoveController.Flight)
        {
            _isDirect = Cameras.CameraView != CameraViewType.Menu;
            _returnCameraData = Cameras.CurrentCamera?.GetCurrentOriginalCameraData() ?? default;
        }

        UIManager.Instance.HideUI(E_UIType.MenuUI, true);
        if (data is not UIParamTravelOpenPopup { element: var element })
        {
            return;
        }

        _element = element;
        _btnLeave.Active = !UIManager.Instance.IsTutorialOn;
        ShowOffer(element);
        Areas.ActiveTravelAreaPreview();
        if (element.GetTravelObject() is { camPreviewInfo: var pose })
        {
            Cameras.cameraMoveController.MoveCameraByFixingPosition(new CameraMoveData(pose.pos, pose.rot, pose.fov), CameraViewType.Normal, null);
        }

        Cameras.ChangeBasicCloudPos(Areas.OpenTravelPlaceCount + 1);
    }

    /// <summary>Opens the area. The screen goes and the camera stays, for the show that follows. When it cannot be, everything goes back.</summary>
    public void OnClickOpenArea()
    {
        if (!IsActivated || _element is not { } element)
        {
            return;
        }

        if (!element.IsOpenAble() || !element.IsUpgradeAble())
        {
            Close();
            return;
        }

        base.Close();
        var play = GamePlayManager.Instance;
        if (play.PlayMode == GamePlayMode.DecoObject)
        {
            play.SetPlayMode(GamePlayMode.Normal);
        }

        Areas.DeactiveTravelAreaPreview();
        element.OpenTravel();
        UIManager.Instance.menuUI?.OnClickCloseMainMenu(false);
        UIManager.Instance.HideTopUI();
    }

    public override void Close()
    {
        if (!UIManager.Instance.IsOpen(uiType))
        {
            // A finger that was too late: the screen goes already, perhaps for the show of the new area.
            return;
        }

        base.Close();
        UIManager.Instance.ShowUI(E_UIType.MenuUI);
        Areas.DeactiveTravelAreaPreview();
        var back = _returnCameraData;
        // The page that led here may be gone: a guest has arrived meanwhile.
        var isHome = _isDirect || UIManager.Instance.menuUI is { IsMainMenuOpen: false };
        Cameras.cameraMoveController.MoveCameraByFixingPosition(back, CameraViewType.Normal, isHome ? () => Cameras.ChangeCamera(CameraStateType.Normal, back) : null);
        _return = Cameras.cameraMoveController.Flight;
        Cameras.ChangeBasicCloudPos(Areas.OpenTravelPlaceCount);
    }

    private void ShowOffer(TravelElement element)
    {
        var row = element.GetTravelTableData();
        _tfName.SetLocalizedText(row.local_name);
        _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_assets, row.icon_name);
        _tfValue.Text = $"+{NumericalFormatter.Format(element.GetTotalGold())}";
        _tfSecValue.SetLocalizedText("local_travel_sec", row.product_gold_term);
        _tfTindraBonusValue.SetLocalizedText("local_plus_extend", row.invite_add_count);
        _tfLater.Object.Active = element.IsForLater;
        _tfLater.SetLocalizedText(row.local_later);
        _objTindraBonus.Active = row.invite_add_count > 0;
        _btnOpenButton.GetButtonState()?.SetValue(element.GetLevelUpgradeFee());
        var rewards = element.GetRewardInfos();
        for (var i = 0; i < _listSlot.Length; i++)
        {
            _listSlot[i].SetData(rewards.ElementAtOrDefault(i));
        }
    }
}
