/*
 * Shows short progress lines from a fixed set of slots found below the container. A slot is in
 * either the active or the free list: a progress message moves one to the active list, and the
 * slot's callback moves it back when it is done. Other messages switch new lines on and off, or
 * clear the lines once the main quest is finished. Init fills the lists and subscribes, and should
 * run once, as OnStarted does.
 */
using Message;

/// <summary>Says for a moment how far the main quest has come. The oldest line makes room for a new one.</summary>
public class QuestClearNotiUI : Component
{
    /// <summary>Its toasts are below it.</summary>
    internal Rect _container = null!;

    /// <summary>
    /// Oldest first, because slots are taken from the front and added at the end.
    /// </summary>
    private readonly List<QuestClearNotiUI_Slot> _activeList = [];
    private readonly List<QuestClearNotiUI_Slot> _deactiveList = [];
    private bool _bNoticeActive = true;

    public void Init()
    {
        foreach (var slot in _container.Object.AllBelow<QuestClearNotiUI_Slot>())
        {
            slot.Init(_OnReturnNotiSlot);
            slot.Object.Active = false;
            _deactiveList.Add(slot);
        }

        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MenuNoticeQuestClear, _OnMenuNoticeQuestClear);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MenuNoticeQuestActive, _OnMenuNoticeQuestActive);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MenuNoticeQuestComplete, _OnMenuNoticeQuestComplete);
    }

    protected override void OnStarted() => Init();

    protected override void OnDestroyed() => _RemoveEvent();

    private void _OnMenuNoticeQuestClear(IMessage message)
    {
        // A free slot is preferred; with none left, the oldest line is used again. With A and B
        // both active, [A, B] becomes [B, A] and A shows the new text.
        var from = _deactiveList.Count > 0 ? _deactiveList : _activeList;
        // Both lists are empty only when the container holds no slots.
        if (!_bNoticeActive || from.Count == 0)
        {
            return;
        }

        var (slot, news) = (from[0], (MenuNoticeQuestClear)message);
        from.RemoveAt(0);
        _activeList.Add(slot);
        slot.SetText(news.QuestType, news.ConditionId, news.CurCount, news.MaxCount);
    }

    private void _OnMenuNoticeQuestActive(IMessage message) => _bNoticeActive = ((MenuNoticeQuestActive)message).bActive;

    /// <summary>The reward takes the same place. Achievements are told by this message, too.</summary>
    private void _OnMenuNoticeQuestComplete(IMessage message)
    {
        // Each _OnComplete calls back into _OnReturnNotiSlot, which takes the slot out of this
        // list, so the loop ends. While the main quest is unfinished, the lines stay and run out
        // by themselves.
        while (_activeList.Count > 0 && QuestController.Instance.QuestHandler.GetQuest()?.IsClearQuest() == true)
        {
            _activeList[0]._OnComplete();
        }
    }

    private void _OnReturnNotiSlot(QuestClearNotiUI_Slot slot)
    {
        // Only a slot that was active goes back, so none can enter the free list twice.
        if (_activeList.Remove(slot))
        {
            _deactiveList.Add(slot);
        }
    }

    private void _RemoveEvent()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MenuNoticeQuestClear, _OnMenuNoticeQuestClear);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MenuNoticeQuestActive, _OnMenuNoticeQuestActive);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MenuNoticeQuestComplete, _OnMenuNoticeQuestComplete);
        }
    }
}
