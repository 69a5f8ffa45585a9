/// <summary>One idea in the list: the piece that comes out of it, and how many of them there are.</summary>
public class DecoObjectSlot : Component, IPoolObject
{
    internal SceneObject notOpenObj = null!, openObj = null!;
    internal Image openObjectIcon = null!;
    internal Color _notOpenColor = Color.White;
    internal Label itemCountText = null!;
    internal SceneObject selectLineObj = null!;

    /// <summary>It can be begun now.</summary>
    internal SceneObject PossibleIconObj = null!;
    internal SceneObject inProductionObj = null!, completeObj = null!;

    /// <summary>The same for the main quest.</summary>
    internal QuestHighlightComponent? _questMark;

    private Action<DecoObjectSlot>? _select;

    public DecoMakingHandler? decoMakingHandler { get; private set; }

    public bool IsOpen => decoMakingHandler is { makingInfoItem.currentState: not DecoMakingSlotState.NotOpen };

    public void Init(DecoMakingHandler making, Action<DecoObjectSlot> select)
    {
        (decoMakingHandler, _select) = (making, select);
        var piece = making.decoObjectData;
        // The lesson about making points at it.
        Object.Tag = piece.id == 12 ? "Tag_TutorialMakeFirstObj" : "";
        openObjectIcon.Sprite = DefsFunc.GetRewardIcon(E_RewardType.Deco, piece.id);
        Close();
        OnClickBtnOpen();
        UpdateState();
    }

    /// <summary>An idea that the player has got can be made from now on.</summary>
    public void OnClickBtnOpen()
    {
        if (decoMakingHandler is { makingInfoItem: { currentState: DecoMakingSlotState.NotOpen } idea } making && InventoryController.Instance.IsHaveItem(idea.recipeId))
        {
            making.UpdateState(DecoMakingSlotState.Ready, 0);
        }
    }

    public void OnClickSelect() => _select?.Invoke(this);

    /// <summary>Chosen: the sheet below tells of it.</summary>
    public void Open(DecoMakingSlot makingSlot)
    {
        selectLineObj.Active = true;
        makingSlot.Open(decoMakingHandler!);
    }

    public void Close() => selectLineObj.Active = false;

    public void UpdateState()
    {
        if (decoMakingHandler is not { } making)
        {
            return;
        }

        var (state, piece) = (making.makingInfoItem.currentState, making.decoObjectData);
        (openObj.Active, notOpenObj.Active) = (IsOpen, !IsOpen);
        openObjectIcon.Color = IsOpen ? Color.White : _notOpenColor;
        itemCountText.Text = $"{making.OwnedCount} / {piece.stack_limit}";
        (PossibleIconObj.Active, inProductionObj.Active, completeObj.Active) =
            (state == DecoMakingSlotState.Ready && making.IsPossibleMaking(), state == DecoMakingSlotState.InProduction, state == DecoMakingSlotState.Complete);
        _questMark?.Object.Active = PossibleIconObj.Active || completeObj.Active;
    }

    public void Execute(float fElapsed) { }

    public void Remove() => Object.Destroy();

    public void ReturnObject(SceneObject parent)
    {
        decoMakingHandler = null;
        Object.SetParent(parent);
        Object.Active = false;
    }
}
