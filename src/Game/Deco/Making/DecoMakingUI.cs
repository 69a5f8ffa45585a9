/*
 * Lists the ideas of one kind of piece at a time and lets the player work on a chosen one in a
 * single shared sheet. Selecting a tab rebuilds the list from the saved ideas with pooled slots; a
 * click on a slot goes through Select, which has the slot open the sheet with its own handler.
 * While the page is open, messages about making, recipes and materials repaint the slots, the
 * sheet and the marks on the tabs. Opening registers for these messages and closing unregisters,
 * so the two must stay paired.
 */
using UI;

/// <summary>The Carpenter's ideas: what can be built, what is being built, and what is done.</summary>
public class DecoMakingUI : UIBase
{
    // Seconds until the island is in view.
    private const float ViewTime = 1;

    internal MenuTab menuTab = null!;

    /// <summary>By kind of piece: the marks on the tabs.</summary>
    internal SceneObject[] tabCompleteObj = [], tabInProductionObj = [];

    /// <summary>On other tabs that have something for the main quest.</summary>
    internal QuestHighlightComponent[] _tabQuestMarks = [];

    internal UIObjectPool slotObjectPool = null!;

    /// <summary>Ideas that one has, and those still to find.</summary>
    internal SceneObject contentTr = null!, _lockedTr = null!, _lockedTitle = null!;

    /// <summary>Said when there is no idea.</summary>
    internal SceneObject _emptyObj = null!;
    internal DecoMakingSlot decoMakingSlot = null!;
    internal DecoMakingCompletePopup completePopup = null!;
    internal MoveFuncButton _backButton = null!;

    /// <summary>
    /// The slots now borrowed from the pool. It is cleared whenever they are returned, since a
    /// returned slot has lost its handler.
    /// </summary>
    private readonly List<DecoObjectSlot> _slotList = [];
    private DecoObjectSlot? _selected;
    /// <summary>
    /// The tab on show; -1 stands for none, so that any first selection counts as a change.
    /// </summary>
    private int _currentSelectMenuIndex = -1;

    private static DecoMakingHandler? Current => DecoMakingDataController.Instance.CurrentMakingHandler;

    public override void Init()
    {
        _backButton.Init();
        menuTab.Init(_OnSelectMainMenu);
        for (var i = 0; i < tabCompleteObj.Length; i++)
        {
            // A tab's index is the number of its DecoObjectType, here and wherever tabs are filled
            // or marked.
            menuTab.SetIcon(i, DefsFunc.GetDecoTypeSprite((DecoObjectType)i), false);
        }
    }

    public override void Remove() => slotObjectPool.RemoveAll();

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // Closing has emptied the list. Without this reset, opening on the tab shown last would
        // pass for no change and leave it empty.
        _currentSelectMenuIndex = -1;
        _backButton.DoShowBackButton(true);
        menuTab.Open();
        // Starts at the kind of the piece being made, or at Npc when there is none.
        menuTab.SelectTab((int)(Current?.decoObjectData.parts ?? DecoObjectType.Npc));
        Listen(MessageManager.Instance.AddMessageEvent);
        IslandPage.Opened();
    }

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        decoMakingSlot.Execute(fElapsed);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        // Comes before the slots go back, so that the chosen one is unmarked while it still
        // belongs to this page.
        Select(null);
        slotObjectPool.ReturnAll();
        _slotList.Clear();
        menuTab.Close();
        _backButton.DoHideBackButton();
        Listen(MessageManager.Instance.RemoveMessageEvent);
        IslandPage.Closed();
    }

    /// <summary>First the finished piece, then the page.</summary>
    public override void Close()
    {
        if (completePopup.Object.Active)
        {
            completePopup.OnClickBtnClose();
        }
        else
        {
            base.Close();
        }
    }

    /// <summary>To the island, with the finished piece in the hand.</summary>
    public void OnClickPlace()
    {
        // Has to come before Close, which shuts only the popup as long as that is active.
        completePopup.OnClickBtnClose();
        Select(null);
        Close();
        GamePlayManager.Instance.SetPlayMode(GamePlayMode.DecoObject);
        GamePlayManager.Instance.CallAfterDelay(ViewTime, () =>
        {
            var island = DecoObjectController.Instance;
            // Much can change during the delay: nothing is taken up if the player has left the
            // mode, already holds a piece or has no room to build. Otherwise the first piece of
            // this kind that is not standing is taken.
            if (GamePlayManager.Instance.PlayMode == GamePlayMode.DecoObject && island.SelectDecoElement is null && !island.IsMaxBuild
                && island.DecoObjectInventory.GetDicDecoElements().Values.FirstOrDefault(piece => piece.TableData.id == completePopup.PieceId && !piece.IsBuild) is { } made)
            {
                island.SelectDecoObject(made);
            }
        });
    }

    /// <summary>
    /// Takes either the adding or the removing method, so both work through the same list of
    /// messages.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.UpdateDecoMakingGetReward, _OnUpdateDecoMakingGetReward);
        how(eMESSAGE_CODE.UpdateDecoMakingState, _OnUpdateMakingState);
        how(eMESSAGE_CODE.RecipeChange, _OnThingChange);
        how(eMESSAGE_CODE.MaterialChange, _OnThingChange);
    }

    private void _OnSelectMainMenu(int index)
    {
        if (index != _currentSelectMenuIndex)
        {
            // Set before the list is built, because _AlramUpdate at its end leaves out the tab on
            // show.
            _currentSelectMenuIndex = index;
            _CreateSlot((DecoObjectType)index);
        }
    }

    private void _CreateSlot(DecoObjectType category)
    {
        Select(null);
        slotObjectPool.ReturnAll();
        _slotList.Clear();
        foreach (var entry in LocalUserInfo.Instance.DecoMaking.infoList)
        {
            // Saved ideas without a handler are skipped, as are those of another kind.
            if (DecoMakingDataController.Instance.GetMakingData(entry.recipeId) is { } making && making.decoObjectData.parts == category)
            {
                // Each slot starts among the locked ones. Init may turn an idea whose recipe the
                // player holds from NotOpen to Ready, so IsOpen can be asked only after it.
                var slot = slotObjectPool.GetObject<DecoObjectSlot>(_lockedTr);
                slot.Init(making, OnClickBtnSlotSelect);
                if (slot.IsOpen)
                {
                    // The latest idea comes first.
                    slot.Object.SetParent(contentTr);
                    // Putting each at the front reverses the saved order: A, B, C are shown as C,
                    // B, A.
                    slot.Object.SiblingIndex = 0;
                }

                _slotList.Add(slot);
            }
        }

        // With 5 slots and none open, both the empty notice and the locked title appear; with all
        // 5 open, neither does.
        var open = _slotList.Count(static slot => slot.IsOpen);
        (_emptyObj.Active, _lockedTitle.Active) = (open == 0, open < _slotList.Count);
        _AlramUpdate();
    }

    /// <summary>
    /// A second click on the chosen slot lets go of it.
    /// </summary>
    private void OnClickBtnSlotSelect(DecoObjectSlot slot) => Select(slot == _selected ? null : slot);

    /// <summary>
    /// Every change of choice runs through here, null meaning none. The old slot loses its line
    /// first; from slot to slot the sheet is not closed, only given the new idea.
    /// </summary>
    private void Select(DecoObjectSlot? slot)
    {
        _selected?.Close();
        _selected = slot;
        if (slot is null)
        {
            decoMakingSlot.Close();
        }
        else
        {
            slot.Open(decoMakingSlot);
        }

        // Lifts the back button by the height of the sheet while that is open.
        _backButton.DoSetOffsetY(slot is null ? 0 : decoMakingSlot.Object.Rect!.Height);
    }

    private void _AlramUpdate()
    {
        for (var i = 0; i < tabCompleteObj.Length; i++)
        {
            // Only the tab of the current piece can carry a mark; for the others the state counts
            // as NotOpen, which switches both marks off.
            var state = Current is { } making && (int)making.decoObjectData.parts == i ? making.makingInfoItem.currentState : DecoMakingSlotState.NotOpen;
            (tabCompleteObj[i].Active, tabInProductionObj[i].Active) = (state == DecoMakingSlotState.Complete, state == DecoMakingSlotState.InProduction);
        }

        // Ideas that nobody has looked at yet count, too.
        var useful = LocalUserInfo.Instance.DecoMaking.infoList.Select(static entry => DecoMakingDataController.Instance.GetMakingData(entry.recipeId)).OfType<DecoMakingHandler>()
            .Where(static making => making.makingInfoItem.currentState == DecoMakingSlotState.Complete || InventoryController.Instance.IsHaveItem(making.decoRecipeData.id) && making.IsPossibleMaking())
            .Select(static making => (int)making.decoObjectData.parts).ToHashSet();
        for (var i = 0; i < _tabQuestMarks.Length; i++)
        {
            _tabQuestMarks[i].Object.Active = i != _currentSelectMenuIndex && useful.Contains(i);
        }
    }

    private void _OnUpdateDecoMakingGetReward(IMessage message)
    {
        // An id that the table does not know opens no popup.
        if (CSVDataManager.Instance.GetDecoObjectData(((Message.UpdateDecoMakingGetReward)message).objectId) is { } piece)
        {
            completePopup.Open(piece);
        }
    }

    private void _OnUpdateMakingState(IMessage message)
    {
        // What one piece does decides whether the others can be begun.
        _slotList.ForEach(static slot => slot.UpdateState());
        decoMakingSlot.UpdateState();
        _AlramUpdate();
    }

    private void _OnThingChange(IMessage message) => _slotList.ForEach(static slot => slot.UpdateState());
}
