/*
 * Builds the island's quest page in Init, with one slot per quest copied from a template, and
 * gives the slots and the total line the same reward window. Opening refreshes line and slots,
 * lays them out, scrolls to where the player has got to and starts listening; closing stops that.
 * Slots follow their own quest through its update event, while the messages refresh the line,
 * whose present depends on all quests together. Remove takes the slots off their quests before
 * destroying them.
 */
using UI;

/// <summary>All quests of the island below each other, and a line that shows how far one has come.</summary>
public class DecoQuestUI : UIBase
{
    private const int HelpPage = 20;

    internal DecoQuestUI_Slot _originSlot = null!;
    internal SceneObject _contentParent = null!;
    internal ScrollView _scrollRect = null!;
    internal MoveFuncButton _backButton = null!;
    internal DecoQuestUI_TotalReward _totalReward = null!;
    internal DecoQuestUI_Reward _rewardUI = null!;

    private readonly Dictionary<int, DecoQuestUI_Slot> _dicDecoQuestSlot = [];

    private static CustomizeQuestHandler Quests => QuestController.Instance.CustomizeQuestHandler;

    public override void Init()
    {
        _backButton.Init();
        foreach (var (id, element) in Quests.GetDicQuestElement)
        {
            var slot = _dicDecoQuestSlot[id] = _originSlot.Object.Copy(_contentParent).Get<DecoQuestUI_Slot>()!;
            slot.Object.Active = true;
            slot.Init(element, _rewardUI);
        }

        // Switched off only now that the copies are made; the template itself never shows a quest.
        _originSlot.Object.Active = false;
        _totalReward.Init(_rewardUI);
    }

    public override void Remove()
    {
        foreach (var slot in _dicDecoQuestSlot.Values)
        {
            // The quest holds the slot's handler, and the slot doesn't take it off when destroyed,
            // so this must come first.
            slot.Release();
            slot.Object.DestroyNow();
        }

        _dicDecoQuestSlot.Clear();
    }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        IslandPage.Opened();
        _backButton.DoShowBackButton(true);
        _totalReward.UpdateQuestElement();
        foreach (var slot in _dicDecoQuestSlot.Values)
        {
            slot.UpdateInfo();
        }

        // What is done lies above.
        Object.Rect!.LayOutNow();
        // 1 is the top and 0 the bottom. With 10 quests and 4 done this gives 1 - 3/9, about 0.67,
        // which leaves the last finished quest in reach. A list of one or none stays at the top,
        // which also avoids dividing by zero.
        _scrollRect.VerticalPosition = Quests is { AllQuestCount: > 1 } quests ? 1 - Math.Max(0, quests.CompleteQuestCount - 1) / (quests.AllQuestCount - 1f) : 1;
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        _rewardUI.Close();
        _backButton.DoHideBackButton();
        IslandPage.Closed();
        // Undoes the listening begun in OnOpenStart; without it each opening would add another set
        // of handlers.
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    /// <summary>First the reward, then the page.</summary>
    public override bool BackKey()
    {
        if (!_rewardUI.IsOpen)
        {
            return base.BackKey();
        }

        _rewardUI.Close();
        return false;
    }

    public void OnClickQuestHelp()
    {
        if (Tutor.MayOpen(E_UIType.GuidePopUpUI))
        {
            UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(HelpPage, null));
        }
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.DecoQuestRewardComplete, _onDecoQuestChange);
        how(eMESSAGE_CODE.DecoQuestAllClear, _onDecoQuestChange);
        how(eMESSAGE_CODE.DecoQuestAllClearRewardComplete, _onDecoQuestChange);
    }

    private void _onDecoQuestChange(IMessage message) => _totalReward.UpdateQuestElement();
}
