/// <summary>How one page takes the place of another.</summary>
public partial class MainMenu
{
    // Parts of the screen's width that a swipe must have gone.
    private const float Enough = 0.1f;

    // A tab gives the pages a push: out of the way that its parts wait for.
    private const float Push = 0.01f;

    // That of the current page while no other comes in.
    private int _nextSelectIndex;

    /// <summary>The page that the finger brings in.</summary>
    private BaseMenu? _nextSelectMenu;
    private float _preSlideValue;

    private void _OnSelectMainMenu(int nIndex)
    {
        if (IsOpenBaseMenu((E_MainMenuType)nIndex))
        {
            return;
        }

        var next = _mainMenus[nIndex];
        if (nIndex != _currentSelectIndex && _currentSelectMenu is not null)
        {
            var side = _currentSelectIndex < nIndex ? -1 : 1;
            _currentSelectMenu.In(side * Push);
            _currentSelectMenu.Forward(true);
            next.ResetPosition();
            next.WaitAside(side);
            next.Out(-side * Push);
            next.Forward(true);
        }

        (_currentSelectMenu, _currentSelectIndex, _nextSelectIndex) = (next, nIndex, nIndex);
        next.Open(!IsOpen);
        IsOpen = true;
    }

    private void _UpdateMenuSlide(float value)
    {
        if (value == 0 || _currentSelectMenu is null)
        {
            return;
        }

        var side = value < 0 ? -1 : 1;
        if (_nextSelectIndex != _currentSelectIndex - side)
        {
            BringIn(_currentSelectIndex - side, side);
        }

        _currentSelectMenu.In(value);
        _nextSelectMenu?.Out(value);
        _preSlideValue = value;
    }

    /// <summary>The finger has turned to the other neighbor, or only begun.</summary>
    private void BringIn(int index, int side)
    {
        if (_nextSelectMenu is not null)
        {
            _nextSelectMenu.Object.Active = false;
        }

        _nextSelectIndex = index;
        _nextSelectMenu = index >= 0 && index < _mainMenus.Count ? _mainMenus[index] : null;
        _nextSelectMenu?.ResetPosition();
        _nextSelectMenu?.WaitAside(side);
        _currentSelectMenu!.ResetPosition();
    }

    private void _EndMenuSlide()
    {
        if (_currentSelectMenu is null)
        {
            return;
        }

        if (_nextSelectMenu is null || MathF.Abs(_preSlideValue) <= Enough)
        {
            _currentSelectMenu.Reverse();
            _nextSelectMenu?.Reverse();
            (_nextSelectMenu, _nextSelectIndex) = (null, _currentSelectIndex);
            return;
        }

        _currentSelectMenu.Forward(false);
        _nextSelectMenu.Forward(false);
        (_currentSelectMenu, _currentSelectIndex) = (_nextSelectMenu, _nextSelectIndex);
        _nextSelectMenu = null;
        _menuTab.SelectTab(_currentSelectIndex);
    }

    /// <summary>A second drag begins before the first one ended.</summary>
    private void _ReverseMenuSlide()
    {
        _currentSelectMenu?.ResetPosition();
        _nextSelectMenu?.Reverse();
        (_nextSelectMenu, _nextSelectIndex) = (null, _currentSelectIndex);
    }
}
