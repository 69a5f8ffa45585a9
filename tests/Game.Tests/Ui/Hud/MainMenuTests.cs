/*
 * Opens the main menu with taps, tabs, swipes and the back button, and checks which page is live,
 * where the camera looks and which buttons are back. Open, Swipe and Escape each wait until the
 * movement is over, so a test that wants to see the middle of a change must step the game itself.
 * Positions count from the bottom of a screen 720 wide, so a larger second number lies higher. The
 * last theory moves a single part by hand, without the menu.
 */
namespace Tindra.Tests;

/// <summary>The menu that slides up over the world, played with fingers. Its pages may be blank: only how they change is looked at.</summary>
public sealed class MainMenuTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    private static MenuUI Hud => UIManager.Instance.menuUI!;

    private static MainMenu Menu => Hud._mainMenu;

    /// <summary>The shown pages.</summary>
    private static string Pages => string.Join(' ', Menu._mainMenus.Where(static page => page.Object.IsLive).Select(static page => page.MenuType));

    [Fact]
    public void Touching_the_world_closes_the_menu_and_brings_the_buttons_back()
    {
        Open();
        Assert.Equal("BaseCamp", Pages);
        Assert.Equal(CameraViewType.Menu, CameraManager.Instance.CameraView);
        Assert.False(Hud._topMenuGroup.Object.Active);

        // On the sheet nothing happens, above it the world lies.
        _game.Tap(360, 1040);
        _game.Wait(1.5);
        Assert.True(Menu.IsOpen);
        // The upper edge of the sheet lies between 1040 and 1120, so the two taps fall on either
        // side of it.
        _game.Tap(360, 1120);
        _game.Wait(1.5);

        Assert.False(Menu.IsOpen);
        Assert.Equal("", Pages);
        Assert.Equal(CameraViewType.Normal, CameraManager.Instance.CameraView);
        Assert.All(Hud._menuComponents, static part => Assert.True(part.Object.Active, part.Object.Name));
    }

    [Fact]
    public void Escape_closes_the_menu_before_it_asks_whether_to_leave()
    {
        _game.Tap("More");
        Escape();
        // The first press only folds the list behind More. Neither the list nor the question may
        // be open afterwards.
        Assert.False(Hud._topMenuGroup.IsOpen || UIManager.Instance.IsOpen(E_UIType.CommonPopUpUI));

        Open();
        Escape();
        Assert.False(Menu.IsOpen);
        Assert.False(UIManager.Instance.IsOpen(E_UIType.CommonPopUpUI));

        // Nothing is left to close, so only this third press brings the question.
        Escape();
        Assert.True(UIManager.Instance.IsOpen(E_UIType.CommonPopUpUI));
    }

    [Fact]
    public void Tabs_change_the_page_and_locked_ones_do_not()
    {
        Open();
        // The test sets both locks itself, so it does not depend on how far the player has come.
        Menu._menuTab.Lock(1);
        Menu._menuTab.Unlock(3);

        _game.Tap(Menu._menuTab._menuButtonList[1]!);
        _game.Wait(2);
        Assert.Equal("BaseCamp", Pages);
        _game.Tap(Menu._menuTab._menuButtonList[3]!);
        // Five steps in, the old page is still sliding out while the new one slides in, so both
        // are live. Two seconds later only the new one may remain.
        _game.Step(5);
        Assert.Equal("BaseCamp LandMark", Pages);
        _game.Wait(2);
        Assert.Equal("LandMark", Pages);
        Assert.True(Hud.IsOpenBaseMenu(E_MainMenuType.LandMark));
    }

    [Theory]
    [InlineData(-60, 0, "BaseCamp")] // Not far enough: it springs back.
    [InlineData(-300, 0, "Talent")]
    [InlineData(-300, 400, "BaseCamp")] // Up and down belongs to lists.
    [InlineData(300, 0, "BaseCamp")] // There is nothing before the first page.
    public void Swipes_change_the_page(float across, float up, string page)
    {
        Open();
        Menu._menuTab.Unlock(1);
        // Swiping has to be allowed and the second tab unlocked. Otherwise the page would stay for
        // another reason than the one each row is about.
        Hud.SetActiveMainMenuSlide(true);

        Swipe(across, up);

        Assert.Equal(page, Pages);
        Assert.True(Hud.IsOpenBaseMenu(Enum.Parse<E_MainMenuType>(page)));
        // Swiping right leads back from Talent, and changes nothing where BaseCamp was still
        // shown. Every row therefore ends on the first page.
        Swipe(300, 0);
        Assert.Equal("BaseCamp", Pages);
    }

    [Fact]
    public void The_page_is_kept_while_the_screen_is_hidden()
    {
        Open();
        // bPreKeepState asks for the open page to be kept. Showing the screen again must bring
        // back the page and the menu's camera without a new tap.
        UIManager.Instance.HideUI(E_UIType.MenuUI, bPreKeepState: true);
        _game.Wait(1);
        Assert.False(Hud.Object.Active);

        UIManager.Instance.ShowUI(E_UIType.MenuUI);
        _game.Wait(1.5);
        Assert.Equal("BaseCamp", Pages);
        Assert.Equal(CameraViewType.Menu, CameraManager.Instance.CameraView);
    }

    [Fact]
    public void A_page_that_was_open_in_a_narrow_window_stands_right_in_a_wide_one()
    {
        // The first height is measured in a wide window with the menu freshly opened. Then the
        // menu is opened at 560, stays open while the window grows to 1600, and is closed and
        // opened once more. The pages must stand within half a unit of the first height, so
        // nothing of the narrow layout may remain.
        Resize(1600);
        var height = Come();
        Escape();
        Resize(560);
        Come();
        Resize(1600);
        Escape();
        Assert.Equal(height, Come(), 0.5f);

        void Resize(int width)
        {
            _game.Host.Resize(width, 900);
            _game.Wait(1);
        }

        float Come()
        {
            Open();
            return Hud.Object.FindBelow("Pages")!.Position.Y;
        }
    }

    /// <summary>One part waits for 0.2 of the screen's width: what goes starts late, what comes arrives late.</summary>
    [Theory]
    [InlineData(BaseMenu.E_InOutState.In, -0.5f, -0.3f, 0.7f)]
    [InlineData(BaseMenu.E_InOutState.In, -0.1f, 0, 1)]
    [InlineData(BaseMenu.E_InOutState.Out, 0.5f, 0.7f, 0.6f)]
    public void Parts_of_a_page_follow_one_after_another(BaseMenu.E_InOutState state, float moved, float place, float alpha)
    {
        // The offset is added to the movement. Coming in at -0.5 the part stands at -0.3, which is
        // -216 on a width of 720, with an alpha of 0.7. At -0.1 the sum would be 0.1, but a part
        // that comes in stops at 0. Going out at 0.5 it stands at 0.7, which is 504.
        var part = new MainMenuInOutSlot { _offset = 0.2f };
        var one = new SceneObject("Part", part);
        // The part needs a Rect for its place to be read, and hangs below the UIManager to be
        // measured against the screen.
        Rect.On(one);
        UIManager.Instance.Object.Add(one);

        part.UpdateSlot(moved, state);

        Assert.Equal(720 * place, one.Rect!.AnchoredPosition.X, 0.01);
        // A part without a Group has nothing to fade it and counts as fully visible.
        Assert.Equal(alpha, one.Get<Group>()?.Alpha ?? 1, 0.001);
    }

    public void Dispose() => _game.Dispose();

    private void Open()
    {
        _game.Tap("BaseCamp");
        _game.Wait(1.5);
        Assert.True(Menu.IsOpen);
    }

    private void Swipe(float across, float up)
    {
        // The drag starts from the same point each time, so only the two distances decide. The
        // wait covers both a change of page and a spring back.
        _game.Drag(new Vector2(360, 400), new Vector2(360 + across, 400 + up));
        _game.Wait(2);
    }

    private void Escape()
    {
        _game.Host.Pointer.PressBack();
        _game.Wait(1.5);
    }
}
