/*
 * Lists the achievement chains, one row for each quest type, and brings a row with a waiting
 * reward into view. Each opening runs _CreateSlot, which copies the hidden origin slot for a type
 * it has not met before and binds every row to its current element again. Rows stay in the
 * dictionary when the screen closes and are released and destroyed only in Remove. While the
 * screen is open it listens for changes of the server state and closes itself once the network is
 * gone.
 */
using UI;

/// <summary>All achievements, one row a chain.</summary>
public class AchievementUI : UIBase
{
    internal SceneObject _waveBack = null!;
    internal SceneObject _normalBack = null!;
    internal AchievementUI_Slot _originSlot = null!;
    internal ScrollView _list = null!;
    internal SceneObject _contentParent = null!;
    internal MoveFuncButton _backButton = null!;

    // Units.
    private const float RoomAbove = 20;

    private readonly Dictionary<E_QuestTermType, AchievementUI_Slot> _dicAchievementSlot = [];
    private Sequence? _sequence;

    public override void Init()
    {
        _backButton.Init();
        // The origin only serves as a pattern for copies, so it stays hidden; _CreateSlot has to
        // switch each copy on.
        _originSlot.Object.Active = false;
    }

    public override void Remove()
    {
        foreach (var slot in _dicAchievementSlot.Values)
        {
            // Release comes before Destroy, because the element would otherwise go on calling
            // _onUpdateInfo on a row that no longer exists.
            slot.Release();
            slot.Object.Destroy();
        }

        _dicAchievementSlot.Clear();
    }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllHide);
        _backButton.DoShowBackButton(true);
        this.Wave(ref _sequence, _waveBack, _normalBack);
        _CreateSlot();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, _onServerStateChange);
        MessageSender.Instance.MusicButtonUpdate(false);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllShow);
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ServerStateChange, _onServerStateChange);
        _backButton.DoHideBackButton();
    }

    private void _CreateSlot()
    {
        foreach (var (type, element) in QuestController.Instance.AchivementHandler.GetAchivementElementList())
        {
            // A type seen at an earlier opening keeps its row, so opening the screen again adds no
            // duplicates.
            if (!_dicAchievementSlot.TryGetValue(type, out var slot))
            {
                _dicAchievementSlot[type] = slot = _originSlot.Object.Copy(_contentParent).Get<AchievementUI_Slot>()!;
                slot.Object.Active = true;
            }

            slot.Init(element);
        }

        _list.Position = new Vector2(0, 1);
        // The list is put at its start first, and moves on only if some row is ready; with no
        // reward waiting it stays there.
        if (_dicAchievementSlot.Values.FirstOrDefault(static slot => slot.IsReady) is { } ready)
        {
            Run(_list.BringUp(ready.Object.Rect!, RoomAbove));
        }
    }

    private void _onServerStateChange(IMessage message)
    {
        if (!WASServerClient.Instance.IsConnectNetwork())
        {
            Close();
        }
    }
}
