/*
 * Keeps the column of shortcuts in step with the QuickMenuAdd and QuickMenuRemove messages. A
 * shortcut is known by kind and id, and each button is in exactly one of two lists: in use or
 * spare. Every add or removal ends in SortQuickButton, which orders those in use, shows the first
 * few and lays out the column. Init must run before shortcuts are posted, and Remove ends the
 * listening.
 */
using Message;

/// <summary>Shortcuts that any part of the game adds and takes away. Some are shown; the others wait.</summary>
public class QuickMenuButtonContainer : BaseQuickMenu
{
    internal Rect _container = null!;

    /// <summary>Hidden; the first that is used.</summary>
    internal QuickMenuButton _originQuick = null!;

    /// <summary>So many are shown.</summary>
    internal int _slotCount = 5;

    /// <summary>
    /// Holds all that were added, also those beyond _slotCount that are not shown at the moment.
    /// </summary>
    private readonly List<QuickMenuButton> _listActiveQuickButton = [];
    private readonly List<QuickMenuButton> _listDeactiveQuickButton = [];
    private readonly QuickMenuButtonHelper _quickHelper = new();

    public void Init()
    {
        // Subscribed before the helper starts, because its Init posts shortcuts that this
        // container has to hear.
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.QuickMenuAdd, _OnAdd);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.QuickMenuRemove, _OnRemove);
        _originQuick.Object.Active = false;
        // The original goes in as the first spare, so copies are made only once it is in use.
        _listDeactiveQuickButton.Add(_originQuick);
        _quickHelper.Init();
    }

    public void Remove()
    {
        _quickHelper.Remove();
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.QuickMenuAdd, _OnAdd);
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.QuickMenuRemove, _OnRemove);
    }

    /// <summary>
    /// True also for a shortcut that waits beyond the shown ones.
    /// </summary>
    public bool IsActiveQuickButton(E_QuickMenuType type, int id) => Find(type, id) is not null;

    /// <summary>Nothing while it is there already.</summary>
    public void AddShortcutButton(QuickMenuParam param)
    {
        if (IsActiveQuickButton(param.QuickMenuType, param.QuickId))
        {
            return;
        }

        var button = TakeButton();
        // Sorting shows it.
        button.Object.Active = false;
        _listActiveQuickButton.Add(button);
        button.SetData(param);
        SortQuickButton();
    }

    public void RemoveShortcutButton(E_QuickMenuType type, int id)
    {
        if (Find(type, id) is not { } button)
        {
            return;
        }

        _listActiveQuickButton.Remove(button);
        // Kept as a spare for the next shortcut instead of being destroyed. The sort below then
        // lets a waiting one move up.
        _listDeactiveQuickButton.Add(button);
        button.Object.Active = false;
        SortQuickButton();
    }

    private QuickMenuButton? Find(E_QuickMenuType type, int id)
    {
        foreach (var button in _listActiveQuickButton)
        {
            if (button.QuickMenuType == type && button.QuickId == id)
            {
                return button;
            }
        }

        return null;
    }

    private QuickMenuButton TakeButton()
    {
        // The column has no upper limit: when no spare is left, another copy of the original is
        // made.
        if (_listDeactiveQuickButton.Count == 0)
        {
            return _originQuick.Copy(_container.Object);
        }

        var button = _listDeactiveQuickButton[0];
        _listDeactiveQuickButton.RemoveAt(0);
        return button;
    }

    /// <summary>By kind; among equals the older one first.</summary>
    private void SortQuickButton()
    {
        // OrderBy is stable, which keeps equal kinds in the order they were added. List.Sort would
        // not promise that.
        var sorted = _listActiveQuickButton.OrderBy(static button => button.QuickMenuType).ToList();
        _listActiveQuickButton.Clear();
        _listActiveQuickButton.AddRange(sorted);
        for (var i = 0; i < sorted.Count; i++)
        {
            // Each one in turn is sent to the end, so after the loop the siblings stand in sorted
            // order.
            sorted[i].Object.SiblingIndex = int.MaxValue;
            // With 5 slots and 7 shortcuts, indexes 0 to 4 are shown while 5 and 6 wait.
            sorted[i].Object.AppearInTurn(i < _slotCount);
        }

        _container.LayOutNow();
    }

    private void _OnAdd(IMessage message)
    {
        var add = (QuickMenuAdd)message;
        AddShortcutButton(new QuickMenuParam(add.QuickMenuType, add.QuickId, add.IconPath, add.IconName, add.ColorBg, add.OnClickEvent));
    }

    private void _OnRemove(IMessage message)
    {
        var remove = (QuickMenuRemove)message;
        RemoveShortcutButton(remove.QuickMenuType, remove.QuickId);
    }
}
