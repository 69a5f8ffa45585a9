/*
 * Runs the decorating page from opening to closing and ties its parts together by messages. Init
 * wires the tabs and the back button once, while each opening resets the selection, the counter
 * and the page size before the page begins to listen. Selecting a piece on the island comes back
 * as a message, which hands the piece to the tools, sinks the page and renews the quest marks;
 * letting go of it undoes all three. The main tabs switch between the list of pieces and the
 * grounds. Closing signs off from the same messages that opening signed on to.
 */
using UI;

/// <summary>The island as a toy box: the world itself, tools at the piece in the hand, and the lists of pieces and grounds.</summary>
public class DecoModeUI : UIBase
{
    private const int Pieces = 0;

    internal MenuTab _menuTab = null!;
    internal DecoCustomUI _decoCustomUI = null!;
    internal DecoObjectUI _decoObjectUI = null!;
    internal CustomizeThemeUI _customizeThemeUI = null!;
    internal DynamicBackButtonPanel _backButtonPanel = null!;

    /// <summary>How many pieces stand, and how many may.</summary>
    internal Label _decoBuildCOunt = null!;

    internal Color _fullColor = Color.White;
    internal DecoNoticeAlarmUI _noticeMessage = null!;
    internal DecoModeSizeController _decoModeGroup = null!;

    /// <summary>
    /// The tab shown last, or -1 right after opening, when none counts as shown yet.
    /// </summary>
    private int _currentSelectIndex;

    private static DecoObjectController Island => DecoObjectController.Instance;

    public override void Init()
    {
        _menuTab.Init(_OnSelectMainMenu);
        _customizeThemeUI.Init();
        _decoObjectUI.Init();
        _backButtonPanel.Init(OnClickClose);
        _decoCustomUI.Hide();
    }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        Island.FinishArrival();
        // No tab has this index, so the choice of Pieces below is not taken for a repeat by
        // _OnSelectMainMenu, even if that tab was open when the page last closed.
        _currentSelectIndex = -1;
        _menuTab.Open();
        _menuTab.SelectTab(Pieces);
        _decoCustomUI.Init();
        _backButtonPanel.DoShowBackButton();
        _UpdateBuildCount();
        // Goes through SelectMenu even if this category is chosen already, because that also sorts
        // the list again by what one has now.
        _decoObjectUI.SelectMenu(DecoObjectType.Npc);
        _decoModeGroup.InitSize();
        // Has its counterpart in OnCloseStart. Without that, every further opening would add the
        // handlers once more.
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        _decoCustomUI.Execute(fElapsed);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        _menuTab.Close();
        _backButtonPanel.DoHideBackButton();
        // Done by hand, since the page stops listening just below and would not hear of a later
        // unselect.
        _decoCustomUI.RemoveTarget();
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    /// <summary>What is in the hand goes back first; what was set down stays.</summary>
    public override bool BackKey()
    {
        if (Island.SelectDecoElement is not null)
        {
            Island.UnSelectDecoObject(false);
        }
        else
        {
            OnClickClose();
        }

        // The key counts as used in both cases, whether a piece was put back or the page was left.
        return true;
    }

    public void OnClickClose()
    {
        GamePlayManager.Instance.SetPlayMode(GamePlayMode.Normal);
        CameraManager.Instance.targetViewController.StopTargetView();
    }

    public void OnClickDecoQuest() => UIManager.Instance.Show(E_UIType.DecoQuestUI);

    /// <summary>To the Carpenter, where a finished piece waits.</summary>
    public void OnClickFinished() => UIManager.Instance.Show(E_UIType.DecoMakingUI);

    /// <summary>
    /// Called with the add method on opening and the remove method on closing. A message added here
    /// is therefore signed off as well.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.SelectDecoObject, _OnSelectDecoObject);
        how(eMESSAGE_CODE.UnSelectDecoObject, _OnUnSelectDecoObject);
        how(eMESSAGE_CODE.BuildDecoObject, _OnBuildDecoObject);
        // Shares the handler with building, which reads the current count afresh instead of adding
        // or taking away one.
        how(eMESSAGE_CODE.UnBuildDecoObject, _OnBuildDecoObject);
        how(eMESSAGE_CODE.DecoObjectNoticeTotalBuild, _DecoObjectNoticeTotalBuild);
        how(eMESSAGE_CODE.DecoObjectNoticeNotHave, _DecoObjectNoticeNotHave);
        how(eMESSAGE_CODE.DecoCustomMenuSelect, _DecoCustomMenuSelect);
    }

    private void _OnSelectMainMenu(int index)
    {
        // A repeated choice changes nothing. In particular, choosing the grounds again does not
        // run the unselect below a second time.
        if (index == _currentSelectIndex)
        {
            return;
        }

        _currentSelectIndex = index;
        if (index == Pieces)
        {
            _customizeThemeUI.Close();
            _decoObjectUI.Open();
        }
        else
        {
            _decoObjectUI.Close();
            _customizeThemeUI.Open();
            // The tools and the sunk page belong to a piece in the hand, so it is let go when the
            // grounds come up.
            Island.UnSelectDecoObject(false);
        }
    }

    private void _OnSelectDecoObject(IMessage message)
    {
        // An index that the inventory does not know leaves tools and page as they are.
        if (Island.DecoObjectInventory.GetDecoObjectElement(((Message.SelectDecoObject)message).DecoIdx) is { } element)
        {
            _decoCustomUI.SetTarget(element);
            _decoModeGroup.DoMinSize();
            // The marks depend on whether the hand is empty, so they are worked out again here and
            // after letting go.
            _decoObjectUI.MarkForQuest();
        }
    }

    private void _OnUnSelectDecoObject(IMessage message)
    {
        _decoCustomUI.RemoveTarget();
        _decoModeGroup.DoMaxSize();
        _decoObjectUI.MarkForQuest();
    }

    private void _OnBuildDecoObject(IMessage message) => _UpdateBuildCount();

    private void _DecoObjectNoticeTotalBuild(IMessage message) => _noticeMessage.Play("local_deco_notice_total_build");

    private void _DecoObjectNoticeNotHave(IMessage message) => _noticeMessage.Play("local_deco_notice_havenot");

    private void _DecoCustomMenuSelect(IMessage message) => _menuTab.SelectTab(((Message.DecoCustomMenuSelect)message).selectMenu);

    private void _UpdateBuildCount()
    {
        // Only the first number takes the colour. With 30 of 30 standing, the first 30 is coloured
        // and the "/ 30" stays plain; with 29 the whole text is plain.
        _decoBuildCOunt.Text = Island.IsMaxBuild
            ? $"<color=#{_fullColor.ToHex()}>{Island.CurrentBuildCount}</color> / {Island.MaxtBuildCount}"
            : $"{Island.CurrentBuildCount} / {Island.MaxtBuildCount}";
    }
}
