/*
 * Shows name, price, rewards and gains of the island's next part and flies the camera to its
 * preview pose. Opening hides the menu and stores the camera's pose before moving it. There are
 * two ways out: buying closes the page and leaves camera and menu to what follows, while closing
 * flies back, shows the menu and ends the preview. Both check IsActivated, so whichever comes
 * first shuts out the other.
 */
using UI;

/// <summary>Offers the next part of the island. The camera visits it first.</summary>
public class CustomizePlaceExpandUI : UIBase
{
    internal LocalFont _tfName = null!, _tfInviteValue = null!, _tfPointValue = null!;
    internal Image _icon = null!;
    internal BaseUpgradeButton _btnOpenButton = null!;
    internal BaseCampTierRewardSlot[] _listSlot = [];

    // The camera was looking at the world, not at a page of the menu.
    private bool _isDirect;
    private CameraMoveData _returnCameraData;

    private static CameraManager Cameras => CameraManager.Instance;

    private static DecoObjectController Island => DecoObjectController.Instance;

    public override void Init() => _btnOpenButton.Init(E_MoneyType.Heart, OnClickBuyPlace);

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // Read before the camera moves, as the flight to the preview asks for the normal view.
        _isDirect = Cameras.CameraView != CameraViewType.Menu;
        if (Island.GetNextPlaceData() is not { } row)
        {
            return;
        }

        UIManager.Instance.HideUI(E_UIType.MenuUI, true);
        _btnOpenButton.GetButtonState()?.SetValue(new BigInteger(row.open_fee));
        _tfName.SetLocalizedText(row.local_name);
        _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_path, row.icon_name);
        for (var i = 0; i < _listSlot.Length; i++)
        {
            // A slot beyond the last reward is handed the default value, so nothing of an earlier
            // offer stays in it.
            _listSlot[i].SetData(row.ListRewardInfo.ElementAtOrDefault(i));
        }

        _tfInviteValue.SetLocalizedText("local_plus_extend", row.invite_slot_max);
        _tfPointValue.SetLocalizedText("local_plus_extend", row.extend_deco_max);
        _returnCameraData = Cameras.GetCurrentPose();
        if (Island.PreviewPlace?.camPreviewInfo is { } pose)
        {
            Cameras.cameraMoveController.MoveCameraByFixingPosition(new CameraMoveData(pose.pos, pose.rot, pose.fov), CameraViewType.Normal, null);
        }
    }

    /// <summary>The camera stays for the film. A second press finds the screen closing and buys nothing.</summary>
    public void OnClickBuyPlace()
    {
        if (IsActivated)
        {
            // Calls the base on purpose: this class's own Close would fly the camera back, show
            // the menu and end the preview.
            base.Close();
            Island.BuyNextPlace();
        }
    }

    public override void Close()
    {
        if (!IsActivated)
        {
            return;
        }

        base.Close();
        UIManager.Instance.ShowUI(E_UIType.MenuUI);
        // A local copy, because the callback runs when the flight ends, and by then a new opening
        // may have overwritten the field.
        var back = _returnCameraData;
        // Only when the page was opened from the world is the camera's normal state restored on
        // arrival; coming from the menu, the flight is all.
        Cameras.cameraMoveController.MoveCameraByFixingPosition(back, CameraViewType.Normal, _isDirect ? () => Cameras.ChangeCamera(CameraStateType.Normal, back) : null);
        Island.ClosePreviewNextPlace();
    }
}
