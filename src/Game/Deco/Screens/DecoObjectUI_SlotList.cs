/// <summary>Every kind of piece of a category: first those that one has.</summary>
public class DecoObjectUI_SlotList : Component
{
    internal DecoObjectUI_Slot _originSlot = null!;
    internal SceneObject _transContainer = null!;
    internal ScrollView _scrollRect = null!;

    /// <summary>
    /// Slots in use and slots waiting. They wander between the two lists and are not destroyed when
    /// the category changes.
    /// </summary>
    private readonly List<DecoObjectUI_Slot> _listActiveSlot = [], _listDeactviveSlot = [];
    private DecoObjectType _currentDecoType = DecoObjectType.Max;

    public void SetList(DecoObjectType type)
    {
        // The same category is not built anew. Its slots follow their entries by themselves, but
        // their order needs UpdateSort.
        if (type == _currentDecoType)
        {
            return;
        }

        _currentDecoType = type;
        // Before the new slots are fetched, so that those just freed can serve the new category.
        _ReturnActiveSlot();
        foreach (var entry in DecoObjectController.Instance.DecoObjectInventory.GetDicInventoryToType(type).Values)
        {
            var slot = _CreateSlot();
            slot.Object.Active = true;
            slot.SetSlot(entry);
            _listActiveSlot.Add(slot);
        }

        UpdateSort();
        // Back to the beginning, as the new category may be shorter than the place scrolled to.
        _scrollRect.Content!.AnchoredPosition = default;
    }

    public void MarkForQuest() => _listActiveSlot.ForEach(static slot => slot.MarkForQuest());

    public void UpdateSort()
    {
        // Owned kinds first, then by rising Id. If 2 and 3 are owned and 1 is not, the order
        // becomes 2, 3, 1.
        _listActiveSlot.Sort(static (a, b) => a.IsDeco != b.IsDeco ? b.IsDeco.CompareTo(a.IsDeco) : a.Id.CompareTo(b.Id));
        for (var i = 0; i < _listActiveSlot.Count; i++)
        {
            // The list order alone is not visible; the place among the siblings carries it into
            // the container.
            _listActiveSlot[i].Object.SiblingIndex = i;
        }
    }

    private void _ReturnActiveSlot()
    {
        foreach (var slot in _listActiveSlot)
        {
            // Takes the slot off its entry's event, so that a hidden one is not redrawn.
            slot.Remove();
            slot.Object.Active = false;
            _listDeactviveSlot.Add(slot);
        }

        _listActiveSlot.Clear();
    }

    private DecoObjectUI_Slot _CreateSlot()
    {
        if (_listDeactviveSlot.Count == 0)
        {
            // The template is copied only when no slot is waiting, so the number made follows the
            // largest category shown so far.
            return _originSlot.Copy(_transContainer);
        }

        var slot = _listDeactviveSlot[0];
        _listDeactviveSlot.RemoveAt(0);
        return slot;
    }
}
