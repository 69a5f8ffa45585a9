/// <summary>One kind of piece: how many lie in the bag, of how many.</summary>
public class DecoObjectUI_Slot : Component
{
    // Pages of the tutorial point at these.
    private const int FirstMade = 12, Workshop = 1, Gate = 2;

    internal SceneObject _objNormal = null!, _objNotHave = null!;
    internal Button _btnSlot = null!;
    internal Color _haveColor = Color.White, _notHaveColor = Color.White;

    /// <summary>Of the number, when all of them stand.</summary>
    internal Color _usedColor = Color.White;

    internal Label _count = null!;
    internal Image _icon = null!;
    internal SceneObject _selectObject = null!;

    /// <summary>One lies in the bag that could stand.</summary>
    internal QuestHighlightComponent? _questMark;

    /// <summary>The quest needs somebody who still lies in the bag: the Carpenter or the Gatekeeper.</summary>
    internal QuestHighlightComponent? _helperMark;

    /// <summary>
    /// Null while the slot waits for use. As long as it is set, UpdateSlot hangs on its
    /// onChangeUpdate.
    /// </summary>
    private DecoObjectInventoryWithID? _decoInventory;

    /// <summary>
    /// 0 while the slot is empty.
    /// </summary>
    public int Id => _decoInventory?.ID ?? 0;

    public bool IsDeco => _decoInventory is { TotalCount: > 0 };

    public void SetSlot(DecoObjectInventoryWithID entry)
    {
        // Slots are used again. Without this, one would go on listening to its former entry as
        // well.
        Remove();
        _decoInventory = entry;
        _icon.Sprite = DefsFunc.GetRewardIcon(E_RewardType.Deco, entry.ID);
        Object.Tag = entry.ID switch { FirstMade => "Tag_DecoTutorialBuildBtn", Workshop => "Tag_DecoMakeSlotBtn", _ => "" };
        // Each slot gets a quest type, but MarkForQuest lights this mark only for Workshop and
        // Gate.
        _helperMark?.SetQuestType(entry.ID == Gate ? E_QuestTermType.DecoInviteTraveler : E_QuestTermType.DecoMaking, 0);
        entry.onChangeUpdate += UpdateSlot;
        // The event reports changes only, so the first look is drawn by hand.
        UpdateSlot();
    }

    public void UpdateSlot()
    {
        // An empty slot has nothing to draw.
        if (_decoInventory is not { } entry)
        {
            return;
        }

        (_objNormal.Active, _objNotHave.Active, _count.Object.Active, _btnSlot.Interactable) = (IsDeco, !IsDeco, IsDeco, IsDeco);
        _icon.Color = IsDeco ? _haveColor : _notHaveColor;
        // Shows what is left in the bag, then what is owned: 5 owned with 2 standing gives "3/5".
        // When none can be built any more, the first number takes _usedColor, as in "0/5" with all
        // 5 standing.
        _count.Text = entry.IsBuildAbleObject
            ? $"{entry.TotalCount - entry.BuildCount}/{entry.TotalCount}"
            : $"<color=#{_usedColor.ToHex()}>{entry.TotalCount - entry.BuildCount}</color>/{entry.TotalCount}";
        _selectObject.Active = entry.IsSelect;
        MarkForQuest();
    }

    public void MarkForQuest()
    {
        // IsDeco is asked first and rules out a null entry, so the access after it holds. A piece
        // in the hand turns the marks off.
        var canStand = IsDeco && _decoInventory!.IsBuildAbleObject && DecoObjectController.Instance.SelectDecoElement is null;
        _questMark?.Object.Active = canStand;
        // The pattern covers both numbers, so the line reads as canStand and either Workshop or
        // Gate.
        _helperMark?.Object.Active = canStand && Id is Workshop or Gate;
    }

    public void OnClickSelectDeco()
    {
        var island = DecoObjectController.Instance;
        if (!IsDeco)
        {
            return;
        }

        // The bag is checked before the limit. If nothing is left of this kind, the piece in the
        // hand is let go and the player told so, even when the island is full.
        if (_decoInventory!.GetFirstDecoObjectElement() is not { } piece)
        {
            island.UnSelectDecoObject(false);
            MessageSender.Instance.DecoObjectNoticeNotHave();
        }
        else if (island.IsMaxBuild)
        {
            // At the limit nothing is selected, and what is in the hand stays there.
            MessageSender.Instance.DecoObjectNoticeTotalBuild();
        }
        else
        {
            // The slot changes nothing on itself; its selected look follows IsSelect when the
            // entry reports a change.
            island.SelectDecoObject(piece);
        }
    }

    public void Remove()
    {
        // May be called repeatedly: the list calls it on return, SetSlot before refilling and
        // OnDestroyed at the end, and only the first call after filling has an effect.
        if (_decoInventory is { } entry)
        {
            entry.onChangeUpdate -= UpdateSlot;
            _decoInventory = null;
        }
    }

    protected override void OnDestroyed() => Remove();
}
