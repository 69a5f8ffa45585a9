/// <summary>The screen of play: buttons, quick menu and the sliding main menu.</summary>
public partial class MenuUI : UIBase
{
    /// <summary>Parts that can be shown and hidden together.</summary>
    [Flags]
    public enum E_MenuComponent
    {
        AllHide = 0,
        WorldPosition = 1,
        TopMenu = 2,
        LeftSideMenu = 4,
        QuickButton = 8,
        BottomMenuButton = 16,
        NoticeInfo = 32,
        NoticeClearInfo = 64,
        AllShow = 127,
    }

    /// <summary>Where icons of found things fly to.</summary>
    internal SceneObject? inventoryBtnTr;

    public override void Init() { }

    public override void Remove() { }

    public void ShowMenuComponent(E_MenuComponent showMenu, bool forceHide) { }

    public void OnClickCloseMainMenu(bool bKeepState) { }

    public bool IsOpenBaseMenu(E_MainMenuType type) => false;

    public void SetActiveMainMenuSlide(bool active) { }

    public void ForceUpdateTravelerBookMenu() { }

    /// <summary>The button of the announcements shows while there are some.</summary>
    public void SetBannerBtnOpen() { }

    public void OnClickOpenShop() { }

    public void SetAllEventBtnActive(bool active) { }

    public void SetOpenEventBtn(EventData eventData, bool isOn, bool isNew) { }
}
