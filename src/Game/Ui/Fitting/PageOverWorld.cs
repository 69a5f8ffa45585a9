/// <summary>A page that hides a part of the world, which makes room for it: see <see cref="UIManager.IsWorldAside"/>.</summary>
public class PageOverWorld : Component
{
    /// <summary>Units of a narrow window where the world stays in view above the page.</summary>
    internal float above;

    private UIBase? _screen;
    private MainMenu? _menu;

    /// <summary>The world comes back while the page is still on its way out.</summary>
    public bool IsOpen => _screen is not { IsActivated: false } && _menu is not { IsOpen: false };

    protected override void OnEnabled()
    {
        (_screen, _menu) = (Object.GetAbove<UIBase>(), Object.GetAbove<MainMenu>());
        UIManager.Instance.Enter(this);
    }

    protected override void OnDisabled()
    {
        if (UIManager.CheckInstance)
        {
            UIManager.Instance.Leave(this);
        }
    }
}
