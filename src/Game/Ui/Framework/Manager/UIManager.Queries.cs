/// <summary>What is open.</summary>
public partial class UIManager
{
    public bool IsOpen(E_UIType uiType) => _uiOpenCache.ContainsKey(uiType);

    /// <summary>Open and neither hidden nor closing.</summary>
    public bool IsActivated(E_UIType uiType) => _uiOpenCache.TryGetValue(uiType, out var screen) && screen.IsActivated;

    public bool IsOpenPopup()
    {
        _popupQueue.RemoveAll(static screen => !screen.Alive());
        return _popupQueue.Count > 0;
    }

    /// <summary>Also finds a screen that is closed, if it was open once.</summary>
    public SceneObject? GetUI(E_UIType uiType) => _uiCache.GetValueOrDefault(uiType)?.Object;

    /// <inheritdoc cref="GetUI(E_UIType)"/>
    public T? GetUI<T>(E_UIType uiType) where T : class => _uiCache.GetValueOrDefault(uiType)?.Get<T>();

    public List<UIBase> GetAllUI() => [.. _uiCache.Values];

    public List<UIBase> GetAllActivatedUI() => [.. _uiOpenCache.Values.Where(static screen => screen.IsActivated)];

    /// <summary>True when no screen is shown but those of the list.</summary>
    public bool IsExistActivatedUIExceptsParam(List<E_UIType> exceptList)
    {
        foreach (var (type, screen) in _uiOpenCache)
        {
            if (screen.IsActivated && !exceptList.Contains(type))
            {
                return false;
            }
        }

        return true;
    }
}
