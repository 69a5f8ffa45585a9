/// <summary>The button over a piece that can do something.</summary>
public class DecoObjectFuncUI_Slot : WorldPositionFollow
{
    private const string Sheet = "lobby";

    internal Image _icon = null!;
    internal SceneObject newMarkObj = null!;
    internal QuestHighlightComponent? _questMark;

    /// <summary>
    /// Null while the slot serves no piece. SetElement fills it and Forget empties it, and Forget
    /// also reads it to see whether there is anything to undo.
    /// </summary>
    public DecoObjectElement? Element { get; private set; }

    /// <summary>
    /// Decides tag, height, icon and target page. Whatever is not MakeAnvil is treated as an
    /// invitation.
    /// </summary>
    private bool IsWorkshop => Element?.TableData.func_type == DecoObjectFuncType.MakeAnvil;

    public void SetElement(DecoObjectElement element)
    {
        // Comes first, because IsWorkshop below reads the function from Element.
        Element = element;
        Object.Tag = IsWorkshop ? "Tag_DecoMakeBtn" : "Tag_DecoInviteBtn";
        // Height above the piece, added to its position in _UpdatePosition.
        _positionOffset = new Vector3(0, IsWorkshop ? 3.1f : 3.5f, 0);
        newMarkObj.Active = false;
        _questMark?.SetQuestType(IsWorkshop ? E_QuestTermType.DecoMaking : E_QuestTermType.DecoInviteTraveler, 0);
        // Stays for an invitation. For a workshop, _MakingIconUpdate replaces it a few lines on.
        _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(Sheet, DefsIcon.ICON_DECO_INVITE);
        if (IsWorkshop)
        {
            MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.UpdateDecoMakingState, _OnUpdateMakingState);
            // The message only tells of later changes, so the present state is fetched once by
            // hand.
            _MakingIconUpdate();
        }

        // Puts the button over its new piece at once, not where the slot was last used.
        _UpdatePosition();
    }

    public void OnClickSlot()
    {
        if (Element is not null)
        {
            UIManager.Instance.Show(IsWorkshop ? E_UIType.DecoMakingUI : E_UIType.TravelerInviteUI);
        }
    }

    public override void ReturnObject(SceneObject parent)
    {
        // Before the slot goes back to be used again, so that a waiting one no longer answers to
        // messages.
        Forget();
        base.ReturnObject(parent);
    }

    /// <summary>The piece may be on its way, or in the hand.</summary>
    protected override void _UpdatePosition()
    {
        // Read from the piece on every call, because it can move. Without an object in the world,
        // the last target stays.
        if (Element?.Object is { } piece)
        {
            SetTargetPosition(piece.Object.Position + _positionOffset);
        }

        base._UpdatePosition();
    }

    protected override void OnDestroyed() => Forget();

    private void Forget()
    {
        // A slot can be returned first and destroyed later; the second call finds Element null and
        // leaves the manager alone.
        if (Element is not null && MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.UpdateDecoMakingState, _OnUpdateMakingState);
        }

        Element = null;
    }

    private void _OnUpdateMakingState(IMessage message) => _MakingIconUpdate();

    private void _MakingIconUpdate()
    {
        // With nobody making anything the state is null, which counts as neither finished nor in
        // production: no mark, alarm at 0 and the plain making icon.
        var state = DecoMakingDataController.Instance.CurrentMakingHandler?.makingInfoItem.currentState;
        newMarkObj.Active = state == DecoMakingSlotState.Complete;
        // The alarm is a count here: 1 for a finished piece, 0 takes it away.
        GamePlayManager.Instance.GameAlarmController?.UpdateAlarm(E_AlarmType.DecoMaking, state == DecoMakingSlotState.Complete ? 1 : 0);
        _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(Sheet, state == DecoMakingSlotState.InProduction ? DefsIcon.ICON_DECO_MAKING_IN_PRODUCTION : DefsIcon.ICON_DECO_MAKING);
    }
}
