/// <summary>One shortcut at the side.</summary>
public class QuickMenuButton : Component
{
    internal Image _imgBg = null!;
    internal Image _imgIcon = null!;

    private Action? _onAction;

    public E_QuickMenuType QuickMenuType { get; private set; }

    public int QuickId { get; private set; }

    public void SetData(QuickMenuParam param)
    {
        (QuickMenuType, QuickId, _onAction) = (param.QuickMenuType, param.QuickId, param.onClickEvent);
        _imgIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(param.IconPath, param.IconName);
    }

    public void OnClickQuickButton() => _onAction?.Invoke();
}
