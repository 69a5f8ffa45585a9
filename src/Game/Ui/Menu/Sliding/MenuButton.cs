/// <summary>One tab of a bar.</summary>
public class MenuButton : Component
{
    internal SceneObject? _selectTab;
    internal SceneObject? _notselectTab;
    internal SceneObject? _lockObj;
    internal SceneObject? _alarmObj;
    internal List<IconElement> _icons = [];

    private TweenPart[] _selectTween = [];
    private TweenPart[] _notselectTween = [];

    /// <summary>It cannot be chosen.</summary>
    public bool IsLock { get; internal set; }

    public int Index { get; private set; }

    public void Init(int index)
    {
        // The position in the bar's list, handed over by MenuTab.Init.
        Index = index;
        (_selectTween, _notselectTween) = (Object.FindTweens("Open"), Object.FindTweens("Close"));
        SetAlarm(false);
    }

    public void SelectTab(bool bSelect)
    {
        // Holds for choosing and for letting go alike. A locked tab keeps the faces that Lock gave
        // it, and plays no motion.
        if (IsLock)
        {
            return;
        }

        Show(_selectTab, bSelect);
        Show(_notselectTab, !bSelect);
        (bSelect ? _selectTween : _notselectTween).Restart();
    }

    /// <summary>
    /// Unlocking brings back the face of a tab that is not chosen; it chooses nothing.
    /// </summary>
    public void Lock(bool bLock)
    {
        IsLock = bLock;
        if (bLock)
        {
            Show(_selectTab, false);
        }

        // A tab without a lock picture falls back on its unchosen face, or it would show nothing
        // at all. Locked with a picture: hidden. Locked without one: shown. Unlocked: shown.
        Show(_notselectTab, !bLock || _lockObj is null);
        Show(_lockObj, bLock);
    }

    /// <param name="sprite">The same on every face of the tab.</param>
    /// <param name="bNoneIcon">There is nothing behind it: the icon takes its pale color.</param>
    public void SetIcon(Sprite? sprite, bool bNoneIcon)
    {
        // A pale icon gets its color from its own element, so the faces of one tab may differ in
        // it.
        foreach (var icon in _icons)
        {
            icon.Icon.Sprite = sprite;
            icon.Icon.Color = bNoneIcon ? icon.NoneIconColor : Color.White;
        }
    }

    public void SetIcon(string atlasName, string spriteName, bool bNoneIcon) => SetIcon(ResourceManager.Instance.LoadSpriteFromAtlas(atlasName, spriteName), bNoneIcon);

    public void SetAlarm(bool bAlarm) => Show(_alarmObj, bAlarm);

    private static void Show(SceneObject? part, bool shown) => DefsFunc.SetObjectActive(part, shown);
}
