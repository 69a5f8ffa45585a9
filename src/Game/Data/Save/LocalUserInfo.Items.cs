/*
 * Keeps item counts, "new" marks and crafting slots in memory and queues the matching section
 * after a change. Adding or setting a count goes through ItemOrNew and mark changes go through
 * Marks; both add what is missing, while the queries add nothing. Listeners hear of marks through
 * MessageSender. SetCraftData must have made a slot's record before UpdateCraftDataInfo can change
 * it.
 */
using DataObject;

/// <summary>The inventory, its "new" marks and the crafting slots.</summary>
public partial class LocalUserInfo
{
    public LocalInventroyItem? GetInventoryItem(int id) => Inventory.list.Find(item => item.id == id);

    public void AddInventoryData(int id, int count)
    {
        ItemOrNew(id).cnt += count;
        SaveInventoryData();
    }

    public void UpdateInventoryData(int id, int count, bool bNew)
    {
        var item = ItemOrNew(id);
        // Only growth counts, so this must run before the count is replaced: 3 to 5 adds 2, 5 to 3
        // adds nothing.
        if (id is > 20000 and <= 30000)
        {
            Inventory.AccessoryAccumulationCount += Math.Max(0, count - item.cnt);
        }

        item.cnt = count;
        SaveInventoryData();
    }

    /// <summary>
    /// An unknown id changes nothing. At count zero the record stays in the list;
    /// RemoveInventoryItem is what drops it.
    /// </summary>
    public void RemoveInventoryData(int id, int count)
    {
        if (GetInventoryItem(id) is { } item)
        {
            item.cnt -= count;
            SaveInventoryData();
        }
    }

    public void RemoveInventoryItem(int id)
    {
        Inventory.list.RemoveAll(item => item.id == id);
        SaveInventoryData();
    }

    public void AddInventoryNewMark(int category, int id)
    {
        Marks(category)[id] = true;
        SaveInventoryItemNewMarkData();
        MessageSender.Instance.UpdateItemNewMarkCategory(category);
    }

    public void RemoveInventoryNewMark(int category, int id)
    {
        var marks = Marks(category);
        // Listeners are told only when the last mark of the category goes, as
        // IsInventoryNewMarkCategory gives the same answer until then.
        if (marks.Remove(id))
        {
            SaveInventoryItemNewMarkData();
            if (marks.Count == 0)
            {
                MessageSender.Instance.UpdateItemNewMarkCategory(category);
            }
        }
    }

    public void RemoveInventoryNewMarkCategory(int category)
    {
        var marks = Marks(category);
        if (marks.Count > 0)
        {
            marks.Clear();
            SaveInventoryItemNewMarkData();
            MessageSender.Instance.UpdateItemNewMarkCategory(category);
        }
    }

    /// <summary>
    /// Marks can leave an empty category behind, so a key alone proves nothing and the list is
    /// counted.
    /// </summary>
    public bool IsInventoryNewMarkCategory(int category) => InventoryNewMark.category.TryGetValue(category, out var marks) && marks.list.Count > 0;

    public bool IsInventoryNewMarkItem()
    {
        foreach (var marks in InventoryNewMark.category.Values)
        {
            if (marks.list.Count > 0)
            {
                return true;
            }
        }

        return false;
    }

    public bool IsInventoryNewMark(int category, int id) => InventoryNewMark.category.TryGetValue(category, out var marks) && marks.list.GetValueOrDefault(id);

    /// <summary>One record for every slot of the table; slots that need no key are open and ready.</summary>
    public void SetCraftData()
    {
        foreach (var row in CSVDataManager.Instance.CraftSlotData)
        {
            var slot = Craft.infoList.Find(slot => slot.slotIdx == row.slot_idx);
            if (slot is null)
            {
                slot = new LocalCraftInfoItem { slotIdx = row.slot_idx };
                slot.data.id = CSVDataManager.Instance.GetRandomCraftData(row.slot_idx)?.id ?? 0;
                Craft.infoList.Add(slot);
            }

            // A slot can open here but not close: one that is already open stays open although the
            // table asks for a key.
            slot.isOpen |= row.unlock_condition == UnlockCondition.None;
            // Slots past NotOpen are left alone, or work in progress would lose its state and
            // start time at each load.
            if (slot.isOpen && slot.data.currentState == CraftSlotState.NotOpen)
            {
                slot.data.currentState = CraftSlotState.ReadyCraft;
                slot.data.craftStartTime = 0;
            }
        }

        SaveCraftData();
    }

    public void UpdateCraftDataInfo(int slotIdx, CraftSlotState newState)
    {
        if (Craft.infoList.Find(slot => slot.slotIdx == slotIdx) is not { } slot)
        {
            Log.Error($"The save has no crafting slot {slotIdx}");
            return;
        }

        slot.data.currentState = newState;
        // Only Crafting has a start time; a change to another state clears it.
        slot.data.craftStartTime = newState == CraftSlotState.Crafting ? GameTimer.Instance.CurrentTime : 0;
        if (newState == CraftSlotState.ReadyCraft)
        {
            // The next piece is drawn as soon as the slot is ready. Without a draw the old id
            // stays.
            slot.data.id = CSVDataManager.Instance.GetRandomCraftData(slotIdx)?.id ?? slot.data.id;
        }

        SaveCraftData();
    }

    private LocalInventroyItem ItemOrNew(int id)
    {
        if (GetInventoryItem(id) is not { } item)
        {
            item = new LocalInventroyItem { id = id };
            Inventory.list.Add(item);
        }

        return item;
    }

    private LocalInventoryItemNewDictionary Marks(int category)
    {
        if (!InventoryNewMark.category.TryGetValue(category, out var marks))
        {
            InventoryNewMark.category[category] = marks = new LocalInventoryItemNew();
        }

        return marks.list;
    }
}
