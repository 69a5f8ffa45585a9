/// <summary>One shortcut at the side.</summary>
public class QuickMenuButton : Component
{
    internal Image _imgBg = null!;
    internal Image _imgIcon = null!;

    /// <summary>Only on the jar: a mark, and what lies in it.</summary>
    internal SceneObject[] _jar = [];

    private Action? _onAction;

    public E_QuickMenuType QuickMenuType { get; private set; }

    public int QuickId { get; private set; }

    public void SetData(QuickMenuParam param)
    {
        (QuickMenuType, QuickId, _onAction) = (param.QuickMenuType, param.QuickId, param.onClickEvent);
        _imgIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(param.IconPath, param.IconName);
        foreach (var part in _jar)
        {
            part.Active = QuickMenuType == E_QuickMenuType.MoneyRewardOffline;
        }
    }

    public void OnClickQuickButton() => _onAction?.Invoke();
}
