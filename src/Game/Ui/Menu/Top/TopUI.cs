/*
 * Switches the top bar between the currency counters and the music player; _toggle records which
 * side is up. Show, a click and the back key all lead to _ApplyToggle, which clears other screens
 * away for the player or brings the menu back for the counters. Init and Remove register and
 * unregister the music button's handler as a pair.
 */
using Message;

/// <summary>The bar at the top: the counters of all currencies, or the music player on its other side.</summary>
public partial class TopUI : UIBase
{
    internal TravelerUI_TravelerCountInfo? travelerCntInfo;
    internal MoneyAcquireIconEffectUI? moneyAcquireIconEffectUi;
    internal SceneObject moneyUI = null!;
    internal BGMPlayerUI BGMPlayerUI = null!;
    internal SceneObject? musicButtonObj;

    /// <summary>The music player is shown.</summary>
    private bool _toggle;

    public override void Init()
    {
        moneyAcquireIconEffectUi?.Init();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MusicButtonUpdate, _OnMusicButtonUpdate);
    }

    public override void Remove() => MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MusicButtonUpdate, _OnMusicButtonUpdate);

    public override void Show()
    {
        // The bar comes back with its counters, even if it was left on the player. The motions are
        // not flipped here, unlike on a click.
        _ApplyToggle(false);
        base.Show();
    }

    public override void Close()
    {
        base.Close();
        UIManager.Instance.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllShow, false);
    }

    public override bool BackKey()
    {
        // With the counters up the key is not used here, and false says so. With the player up it
        // turns the bar back and counts as used.
        if (!_toggle)
        {
            return false;
        }

        OnClickToggle();
        return true;
    }

    public void OnClickToggle()
    {
        _ApplyToggle(!_toggle);
        foreach (var motion in Object.AllBelow<UIMotion>())
        {
            motion.Flip(null);
        }
    }

    public void ShowTravelerCountInfo() => travelerCntInfo?.DoShowInfo();

    public void HideTravelerCountInfo() => travelerCntInfo?.DoHideInfo();

    private void _OnMusicButtonUpdate(IMessage message) => DefsFunc.SetObjectActive(musicButtonObj, ((MusicButtonUpdate)message).isMusic);

    private void _ApplyToggle(bool toggle)
    {
        if (_toggle == toggle)
        {
            return;
        }

        var screens = UIManager.Instance;
        if (toggle)
        {
            HideTravelerCountInfo();
            // Some of them bring this bar back as they close. It still has its usual side then, and leaves the main screen closed.
            screens.CloseAndHideUIs([E_UIType.TopUI, E_UIType.TreasureGetUI, E_UIType.UICameraEffect, E_UIType.TutorialUI], null, false, false);
        }

        // Set only after the other screens have closed. If it were set earlier, a screen that
        // calls Show on this bar while closing would turn it back halfway through.
        _toggle = toggle;
        BGMPlayerUI.Object.Active = toggle;
        moneyUI.Active = !toggle;
        if (toggle)
        {
            BGMPlayerUI.UpdateBGMInfo();
        }
        else
        {
            screens.Show(E_UIType.MenuUI);
        }

        screens.menuUI?.ShowMenuComponent(toggle ? MenuUI.E_MenuComponent.AllHide : MenuUI.E_MenuComponent.AllShow, false);
        // Travelers keep the old touch setting until the frame is over. The call uses the value
        // passed in here, not what the field holds later.
        GamePlayManager.Instance.CallAfterFrame(() => TouchManager.Instance.isTravelerCanTouch = !toggle);
    }
}
