/// <summary>Something that the ladle can cook: what it takes, and what or who comes of it.</summary>
public sealed class EventCraftSlot : Component
{
    internal Image readyCraftTypeImg = null!;

    /// <summary>A traveler's face.</summary>
    internal SceneObject readyCraftCha = null!;
    internal Image readyCraftChaImg = null!;
    internal Label readySetNameTxt = null!;

    /// <summary>Needs in a row; in their place how much has to be cooked before.</summary>
    internal SceneObject readyCraftBox = null!;
    internal Label lockInfoTxt = null!;
    /// <summary>
    /// The element arrays run in parallel by index and may have three entries at most, since
    /// ShowNeeds takes Needs[i] for each box.
    /// </summary>
    internal SceneObject[] elementBoxs = [];
    internal Image[] elementIcons = [];
    internal Label[] elementCountTxts = [];
    internal Label[] elementNeedTxts = [];

    /// <summary>Of the first number: short of it, and enough.</summary>
    internal Color[] craftMaterialColor = [];
    internal ButtonEX craftBtn = null!;
    internal SceneObject previewBtn = null!;

    private EventBaseUI _eventBaseUI = null!;
    /// <summary>
    /// Set by SetData, which has to run before the other methods.
    /// </summary>
    private EventCraftData _craftData = null!;

    private static EventController Visits => EventController.Instance;

    private static InventoryController Bag => InventoryController.Instance;

    /// <summary>
    /// GetEventCraftCount gives 0 once the visit is gone, so then a dish stays open just when its
    /// unlock count is 0 or less.
    /// </summary>
    private bool IsOpen => Visits.GetEventCraftCount(_craftData.event_id) >= _craftData.unlock_craft_count;

    /// <summary>
    /// Built anew from the row at each read and always three long; a need that is not used has an
    /// amount of 0.
    /// </summary>
    private (int Id, int Amount)[] Needs =>
        [(_craftData.need_item_id_1, _craftData.need_item_amount_1), (_craftData.need_item_id_2, _craftData.need_item_amount_2), (_craftData.need_item_id_3, _craftData.need_item_amount_3)];

    /// <summary>There would be enough if nobody wore it.</summary>
    private bool IsNeedWorn => Array.Exists(Needs, static need => Bag.GetItem(need.Id) is AccessoryElement worn && worn.Count < need.Amount && worn.TotalCount >= need.Amount);

    /// <summary>
    /// Draws the slot from the bag and the dish count as they are now. It does not follow them, so
    /// it has to be called again after a change.
    /// </summary>
    public void SetData(EventBaseUI window, EventCraftData row)
    {
        (_eventBaseUI, _craftData) = (window, row);
        var (tables, texts, isGuest) = (CSVDataManager.Instance, Localization.Instance, row.craft_type == CraftType.Type_Traveler);
        (readyCraftCha.Active, readyCraftTypeImg.Object.Active, previewBtn.Active) = (isGuest, !isGuest, isGuest);
        if (isGuest && tables.GetTravelerDataInAll(row.result_item_id) is { } guest)
        {
            readyCraftChaImg.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(guest.ui_icon_path, guest.ui_icon_name);
            readySetNameTxt.Text = texts.GetLocalText(guest.local_name);
        }
        else if (Bag.GetItem(row.result_item_id) is { } thing)
        {
            readyCraftTypeImg.Sprite = thing.GetIcon();
            readySetNameTxt.Text = DefsString.GetCraftTypeText(row.craft_type, thing.GetName());
        }

        ShowNeeds();
        (readyCraftBox.Active, lockInfoTxt.Object.Active) = (IsOpen, !IsOpen || IsNeedWorn);
        // With 5 to unlock and 3 made it asks for 2 more. Once the dish is open the same label
        // serves for needs that are being worn, and is hidden if there are none.
        lockInfoTxt.Text = IsOpen ? texts.GetLocalText("local_event_need_worn") : texts.GetLocalTextFormat("local_event_need_craft_count", row.unlock_craft_count - Visits.GetEventCraftCount(row.event_id)) ?? "";
        // An open dish that lacks something keeps a button that cannot be pressed; a locked one
        // has its button hidden.
        craftBtn.Interactable = EventController.CanCook(row);
        craftBtn.Object.Active = IsOpen;
    }

    public void UpdateMaterialInfo(int needId)
    {
        if (Array.Exists(Needs, need => need.Id == needId))
        {
            SetData(_eventBaseUI, _craftData);
        }
    }

    public void OnClickPreview() => _eventBaseUI.OnClickPreview(_craftData.result_item_id);

    public void _CompleteCraft()
    {
        // The visit may end while the window is open. Nothing has been taken from the bag yet, so
        // the window can close without a loss.
        if (Visits.GetEventLocalData(_craftData.event_id) is not { isEventOn: true })
        {
            _eventBaseUI.Close();
            return;
        }

        // The button shows the state at the last SetData, so both conditions are looked at again
        // before the needs leave the bag.
        if (!IsOpen || !EventController.CanCook(_craftData))
        {
            return;
        }

        foreach (var (id, amount) in Needs)
        {
            if (amount > 0)
            {
                Bag.RemoveItem(id, amount);
            }
        }

        _eventBaseUI.ShowCompleteCraftPop(_craftData);
        // Comes after the needs are removed, because it raises the count and then sends the save
        // to the server.
        Visits.DoEventCraft(_craftData.event_id);
        // The new count may have opened the dish's state further and the bag holds less, so the
        // numbers and the button are worked out again.
        SetData(_eventBaseUI, _craftData);
    }

    private void ShowNeeds()
    {
        for (var i = 0; i < elementBoxs.Length; i++)
        {
            var (id, amount) = Needs[i];
            elementBoxs[i].Active = amount > 0;
            if (amount > 0 && Bag.GetItem(id) is { } need)
            {
                (elementIcons[i].Sprite, elementCountTxts[i].Text, elementNeedTxts[i].Text) = (need.GetIcon(), $"{need.Count}", $"/{amount}");
                // Holding 2 of 3 shows "2" and "/3" in color 0; from 3 on it is color 1.
                elementCountTxts[i].Color = craftMaterialColor[need.Count < amount ? 0 : 1];
            }
        }
    }
}
