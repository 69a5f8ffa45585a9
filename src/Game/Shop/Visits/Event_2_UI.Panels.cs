/// <summary>Errands that pay in moon, and the ladle that cooks with what the pot gives.</summary>
public sealed partial class Event_2_UI
{
    /// <summary>Draws both errands anew: free after a while, sooner for ruby.</summary>
    internal ButtonEX refreshBtn = null!;
    internal Label refreshRemainTimeTxt = null!;
    internal Label refreshRubyTxt = null!;
    internal SceneObject refreshRubyObj = null!;
    internal Label refreshFreeTxt = null!;
    /// <summary>
    /// Its length limits how many errands can be shown, as SetQuestSlot fills no more than there
    /// are slots.
    /// </summary>
    internal EventQuestSlot[] eventQuestSlots = [];

    internal SceneObject craftContentsTr = null!;

    /// <summary>Copied for each dish.</summary>
    internal EventCraftSlot basicSlot = null!;

    /// <summary>What has been cooked.</summary>
    internal SceneObject completeCraftPop = null!;
    internal Image accessoryImg = null!;
    internal Label accessoryNameTxt = null!;
    internal Label privateNameTxt = null!;

    /// <summary>
    /// Slots now in the list, in the order they are drawn. A slot is either here or in _slotPool;
    /// _ShowCraftItemPanel moves them between the two, so copies are reused instead of destroyed.
    /// </summary>
    private readonly List<EventCraftSlot> _currentCraftSlotList = [];
    private readonly Queue<EventCraftSlot> _slotPool = [];
    private TweenPart[] _showCompleteAnis = [];
    private TweenPart[] _hideCompleteAnis = [];

    public override void SetQuestSlot()
    {
        // A missing list counts as empty, so no slot is touched. Slots past the last errand keep
        // what they showed: with two errands and three slots, the third stays as it was.
        var quests = Visits.GetCurrentEventQuests(GetEventId()) ?? [];
        for (var i = 0; i < Math.Min(quests.Count, eventQuestSlots.Length); i++)
        {
            eventQuestSlots[i].Init(quests[i], CSVDataManager.Instance.GetEventQuestData(quests[i].QuestId)!);
        }
    }

    /// <summary>
    /// The errand passed in is not looked at; the slots all read their own state again.
    /// </summary>
    public override void UpdateEventQuest(QuestElement questElement) => Array.ForEach(eventQuestSlots, static slot => slot.UpdateInfo());

    public void OnClickRefreshEventQuest()
    {
        if (!MayPress())
        {
            return;
        }

        // What is shown is what it costs.
        if (!refreshFreeTxt.Object.Active)
        {
            // The price follows from the label, not from a fresh look at the clock. If the wait
            // ends while the ruby price is still on the button, ruby is charged until
            // _SetRefreshButton has run again.
            if (Wallet.GetTotalRuby() < constantData.cooltime_skip_ruby)
            {
                return;
            }

            Wallet.UseRuby(constantData.cooltime_skip_ruby, true);
        }

        // What is done already is paid before it goes.
        foreach (var done in Visits.GetCurrentEventQuests(GetEventId())!.ToArray())
        {
            // No filter stands here, so errands are handed over whatever their state. The loop
            // walks a copy, which lets the list change meanwhile. It has to come before
            // SetNewEventQuest, which puts new errands in place.
            Visits.GetEventQuestReward(done);
        }

        Visits.SetNewEventQuest(GetEventId());
        // Reads the waiting time again after the draw, so that the label, and with it the price of
        // the next press, fits the new errands.
        _SetRefreshButton();
    }

    /// <summary>
    /// Slots resting in the pool are left out, because SetData fills them anew before they are
    /// shown again.
    /// </summary>
    public override void UpdateEventCraft(int id) => _currentCraftSlotList.ForEach(slot => slot.UpdateMaterialInfo(id));

    public override void ShowCompleteCraftPop(EventCraftData craftData)
    {
        var (tables, id) = (CSVDataManager.Instance, craftData.result_item_id);
        if (craftData.craft_type == CraftType.Type_Traveler)
        {
            // A guest gets no popup: tickets to the amount of the guest's own invite fee are added
            // first, then Invite runs. An id without a row does nothing.
            if (tables.GetTravelerData(id) is { } guest)
            {
                Wallet.AddVipTicket(guest.invite_fee_value);
                Invite(guest);
            }

            return;
        }

        // Added before it is looked up, so that a thing owned for the first time is found for the
        // picture and the name below.
        Bag.AddItem(id, craftData.result_item_amount, true);
        var thing = Bag.GetItem(id);
        (accessoryImg.Sprite, accessoryNameTxt.Text) = (thing?.GetIcon(), thing?.GetName() ?? "");
        // Null for anything that is no accessory and for accessories without an owner; the owner's
        // line is then hidden and emptied.
        var owner = (thing as AccessoryElement)?.GetOwnerOnlyItem();
        privateNameTxt.Object.Active = owner is not null;
        privateNameTxt.Text = owner is null ? "" : Texts.GetLocalTextFormat("local_acc_only_item", Texts.GetLocalText(owner.local_name)) ?? "";
        completeCraftPop.Active = true;
        // Holds back presses until the tweens have run their length, so the popup cannot be
        // dismissed while it is still coming in.
        Block(true);
        _showCompleteAnis.Restart();
        After(_showCompleteAnis.Length(), () => Block(false));
    }

    public void OnClickGetCraftReward()
    {
        if (!MayPress())
        {
            return;
        }

        Block(true);
        _hideCompleteAnis.Restart();
        // The popup must stay active until its tweens are through, or the hiding would not be
        // seen.
        After(_hideCompleteAnis.Length(), () =>
        {
            completeCraftPop.Active = false;
            Block(false);
        });
        // Does not wait for the tweens: the list is rebuilt behind the popup while that still
        // fades.
        _ShowCraftItemPanel();
    }

    private void _SetRefreshButton()
    {
        // Zero or less means free. Either the free label or the ruby price with its countdown is
        // active, and OnClickRefreshEventQuest relies on that to know what to charge.
        var remaining = Visits.GetEventQuestRefreshRemainTime(GetEventId());
        var isFree = remaining <= 0;
        (refreshFreeTxt.Object.Active, refreshRubyObj.Active, refreshRemainTimeTxt.Object.Active) = (isFree, !isFree, !isFree);
        refreshBtn.Interactable = isFree || Wallet.GetTotalRuby() >= constantData.cooltime_skip_ruby;
        if (!isFree)
        {
            refreshRemainTimeTxt.Text = Texts.GetLocalTextFormat("local_event_2_quest_in", DefsFunc.LargestUnit(TimeSpan.FromSeconds(remaining))) ?? "";
        }
    }

    private void _ShowCraftItemPanel()
    {
        (magicPotPanel.Active, craftItemPanel.Active) = (false, true);
        // Slots go back to the pool before any is taken out, so a copy is made just when the pool
        // runs dry: after five dishes, a list of six needs one new copy.
        foreach (var slot in _currentCraftSlotList)
        {
            slot.Object.Active = false;
            _slotPool.Enqueue(slot);
        }

        _currentCraftSlotList.Clear();
        foreach (var row in CSVDataManager.Instance.GetEventCraftDatas(GetEventId()).OrderBy(static row => row.slot_order))
        {
            // Who lives here need not be asked to supper.
            if (row.craft_type == CraftType.Type_Traveler && TravelerController.Instance.IsHaveTraveler(row.result_item_id))
            {
                continue;
            }

            var slot = _slotPool.TryDequeue(out var idle) ? idle : basicSlot.Copy(craftContentsTr);
            slot.Object.Active = true;
            // A reused slot still has its old place among its siblings. Sending each one to the
            // end in loop order makes the screen follow slot_order.
            slot.Object.SiblingIndex = int.MaxValue;
            slot.SetData(this, row);
            _currentCraftSlotList.Add(slot);
        }
    }
}
