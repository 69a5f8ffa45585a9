using Brambleworks;

/// <summary>Changes of many screens at once.</summary>
public partial class UIManager
{
    /// <summary>Screens that go on in every mode.</summary>
    private readonly List<E_UIType> _normalTypeList = [E_UIType.MenuUI, E_UIType.TopUI];
    private readonly List<E_UIType> _closeInNeglectModeUIList = [];
    private BigInteger _increaseValue;

    public void CloseAll()
    {
        foreach (var screen in GetAllUI())
        {
            screen.Close();
        }

        _uiOpenCache.Clear();
        _popupQueue.Clear();
    }

    /// <summary>Clears the view for one screen; <see cref="ChangeNormalMode"/> brings the others back.</summary>
    public void ChangeAllCloseUI(E_UIType exceptionUIType)
    {
        _closeInNeglectModeUIList.Clear();
        foreach (var (type, screen) in _uiOpenCache.Reverse().ToArray())
        {
            if (type == exceptionUIType)
            {
                continue;
            }

            if (_normalTypeList.Contains(type))
            {
                screen.Hide(false);
            }
            else if (screen.Object.Active)
            {
                screen.Object.Active = false;
                _closeInNeglectModeUIList.Add(type);
            }
        }
    }

    public void ChangeNormalMode()
    {
        foreach (var (type, screen) in _uiOpenCache.ToArray())
        {
            if (_normalTypeList.Contains(type))
            {
                screen.Show();
            }
            else if (_closeInNeglectModeUIList.Contains(type))
            {
                screen.Object.Active = true;
            }
            else
            {
                screen.Close();
            }
        }
    }

    /// <typeparam name="T">Nothing happens for <see cref="E_UIType"/> itself, which names no screen.</typeparam>
    public void ChangeAllShowUI<T>()
    {
        if (typeof(T) != typeof(E_UIType))
        {
            ShowAllUI(null, false);
        }
    }

    /// <summary>Just below the screens that lie above all others.</summary>
    public void CurrentForceTopIndex(UIBase uiBase)
    {
        var above = _uiCache.Values.Where(static screen => screen.forceTop).ToArray();
        uiBase.Object.SiblingIndex = above.Length > 0 ? above[0].Object.SiblingIndex : int.MaxValue;
        foreach (var screen in above)
        {
            screen.Object.SiblingIndex = int.MaxValue;
        }
    }

    /// <summary>Adds up what several levels brought, as long as the notice shows.</summary>
    public void AccureIncreaseAreaLevel(BigInteger increaseValue)
    {
        _increaseValue = powerUpUI is { IsFirstSlotOpen: true } ? _increaseValue + increaseValue : increaseValue;
        OpenPowerUP("Money_gold", Localization.Instance.GetLocalText("local_powerup_gold"), $"+{NumericalFormatter.Format(_increaseValue)}", true);
    }
}
