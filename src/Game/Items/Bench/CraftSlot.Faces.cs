/*
 * Draws a bench slot by showing one of four boxes, chosen by the slot's state, and filling it from
 * the save record and the craft row. SetData is the way in: it stops the old countdown, binds the
 * new record, turns a craft whose time is up into Complete, and then fills the face for the state.
 * While something is being made, the routine _DoCrafting refreshes the bar, time and price frame
 * by frame. At the end it calls _CompleteCraft, which comes back to SetData through Step.
 */
using DataObject;

/// <summary>What one sees of a place on the bench: one face for each state.</summary>
public partial class CraftSlot
{
    /// <summary>By <see cref="CraftSlotState"/>.</summary>
    internal SceneObject notOpenBox = null!, readyCraftBox = null!, craftingBox = null!, completeBox = null!;

    /// <summary>Not yet, and what it waits for; or what it costs.</summary>
    internal SceneObject notOpenSlotObj = null!, canOpenSlotObj = null!;
    internal Label lockSetNameTxt = null!, lockInfoTxt = null!, unlockTitleTxt = null!, unlockElementTxt = null!, _unlockNeedTxt = null!;
    internal Image unlockElementImg = null!;
    internal Button lockSlotOpenBtn = null!;

    /// <summary>What can be made, of what.</summary>
    internal Image readyCraftTypeImg = null!;
    internal Label readySetNameTxt = null!;
    /// <summary>
    /// The four arrays share one index, the part number that Need takes, and ShowReady walks them
    /// together up to Parts, so each needs at least that many entries.
    /// </summary>
    internal SceneObject[] elementBoxs = [];
    internal Image[] elementIcons = [];
    internal Label[] elementCountTxts = [], _elementNeedTxts = [];
    internal Button craftBtn = null!;

    /// <summary>Of what is there: short of it, and enough.</summary>
    internal Color[] craftMaterialColor = [Color.White, Color.White];

    /// <summary>It is being made.</summary>
    internal CraftingAniBox aniBox = null!;
    internal Image _busyTypeImg = null!;
    internal Label _busyNameTxt = null!, remainTimeTxt = null!;
    internal Slider _remainBar = null!;
    internal BaseUpgradeButton rubyCompleteBtn = null!;
    internal SceneObject adCompleteBtn = null!, adItemObj = null!, adFreeObj = null!;
    internal Label adItemAmountText = null!;

    /// <summary>It is done.</summary>
    internal Image completeCraftTypeImg = null!;
    internal Label completeSetNameTxt = null!;

    /// <summary>
    /// Set only while a countdown runs. Both _StopCrafting and the end of _DoCrafting put it back
    /// to null.
    /// </summary>
    private Routine? _crafting;

    /// <summary>
    /// Only a craft with an accessory id above 0 adds the accessory's own name. Without a craft row
    /// the type falls back to Type_ALL, so a name can be asked for in the NotOpen state too.
    /// </summary>
    private string Name
    {
        get
        {
            var thing = _craftData is { accessory_id: > 0 } craft ? CSVDataManager.Instance.GetAccessoryData(craft.accessory_id)?.GetLocalName() : null;
            return DefsString.GetCraftTypeText(_craftData?.craft_type ?? CraftType.Type_ALL, thing ?? "");
        }
    }

    /// <summary>
    /// Only a targeted craft shows the icon of the accessory itself. The others use the number of
    /// the craft type as an index, so craftTypeIcons must follow the order of the enum.
    /// </summary>
    private Sprite? Picture => _craftData is { craft_type: CraftType.Type_Accessory_Target } craft
        ? CSVDataManager.Instance.GetAccessoryData(craft.accessory_id)?.GetIcon()
        : _craftUI.craftTypeIcons[(int)(_craftData?.craft_type ?? CraftType.Type_ALL)];

    public void SetData(LocalCraftInfoItem slotData)
    {
        // The countdown reads Left and Price through the fields replaced below. If it were not
        // stopped first, it would go on with the new record beside a second routine.
        _StopCrafting();
        (_slotData, _craftData) = (slotData, CSVDataManager.Instance.GetCraftDataById(slotData.data.id));
        // Time also passes while no slot shows the record. With a craft time of 600 and a start
        // 700 seconds ago Left is -100, so the record is moved on here, before the boxes and the
        // switch read State again.
        if (State == CraftSlotState.Crafting && Left <= 0)
        {
            Save.UpdateCraftDataInfo(slotData.slotIdx, CraftSlotState.Complete);
        }

        (notOpenBox.Active, readyCraftBox.Active) = (State == CraftSlotState.NotOpen, State == CraftSlotState.ReadyCraft);
        (craftingBox.Active, completeBox.Active) = (State == CraftSlotState.Crafting, State == CraftSlotState.Complete);
        switch (State)
        {
            case CraftSlotState.NotOpen:
                ShowNotOpen(slotData.slotIdx);
                break;
            case CraftSlotState.ReadyCraft:
                ShowReady();
                break;
            case CraftSlotState.Crafting:
                (_busyNameTxt.Text, _busyTypeImg.Sprite) = (Name, Picture);
                aniBox.StartAni();
                _crafting = Run(_DoCrafting());
                break;
            case CraftSlotState.Complete:
                (completeSetNameTxt.Text, completeCraftTypeImg.Sprite) = (Name, Picture);
                // Ends the mark that ShowReady set in the bag. The Crafting face leaves it as it
                // is.
                MarkOffer(false);
                break;
        }
    }

    /// <summary>
    /// False means payment in ruby. The charge is worked out at the click, not taken from the
    /// number on the button.
    /// </summary>
    protected override void OnCreated() => rubyCompleteBtn.Init(E_MoneyType.Ruby, () => _ForceCompleteCraft(false));

    private void ShowNotOpen(int index)
    {
        var (tables, texts) = (CSVDataManager.Instance, Localization.Instance);
        // The index must have a row in the slot table, since the row is used below without a null
        // check.
        var (row, canOpen) = (tables.GetCraftSlotData(index)!, tables.CanOpenCraftSlot(index));
        (canOpenSlotObj.Active, notOpenSlotObj.Active) = (canOpen, !canOpen);
        if (!canOpen)
        {
            lockSetNameTxt.Text = Name;
            // Only the Area_Open condition has a text. Any other leaves the line blank.
            lockInfoTxt.Text = row.unlock_condition == UnlockCondition.Area_Open
                ? texts.GetLocalTextFormat("local_open", texts.GetLocalText(tables.GetTravelAreaDataDontCheckShowing(row.condition_value)?.local_name ?? "")) ?? ""
                : "";
            return;
        }

        var owned = Bag.GetMaterialItem(row.unlock_fee_value);
        // With no entry in the bag the comparison with null gives false, so the button stays off
        // and the count reads 0. With 3 owned and a fee of 5 the labels read "3" in the first
        // colour and "/5".
        var isEnough = owned?.Count >= row.unlock_fee_amount;
        unlockTitleTxt.Text = texts.GetLocalTextFormat("local_craft_slot_open", Name) ?? "";
        unlockElementImg.Sprite = owned?.GetIcon();
        (unlockElementTxt.Text, unlockElementTxt.Color) = ($"{owned?.Count ?? 0}", craftMaterialColor[isEnough ? 1 : 0]);
        _unlockNeedTxt.Text = $"/{row.unlock_fee_amount}";
        lockSlotOpenBtn.Interactable = isEnough;
    }

    private void ShowReady()
    {
        (readySetNameTxt.Text, readyCraftTypeImg.Sprite) = (Name, Picture);
        MarkOffer(true);
        for (var i = 0; i < Parts; i++)
        {
            var (id, amount) = Need(i);
            // An amount of 0 means that the craft does not use this place, so its box is hidden.
            elementBoxs[i].Active = amount > 0;
            if (amount > 0 && Bag.GetMaterialItem(id) is { } part)
            {
                elementIcons[i].Sprite = part.GetIcon();
                (elementCountTxts[i].Text, elementCountTxts[i].Color) = ($"{part.Count}", craftMaterialColor[part.Count >= amount ? 1 : 0]);
                _elementNeedTxts[i].Text = $"/{amount}";
            }
        }

        // Asks the same question that StartCraft asks again at the click, so the button and the
        // action go by one rule.
        craftBtn.Interactable = IsEnough();
    }

    private void MarkOffer(bool isOffered)
    {
        // Only a targeted craft names an accessory beforehand, so only that kind can be marked in
        // the bag.
        if (_craftData is { craft_type: CraftType.Type_Accessory_Target } craft)
        {
            Bag.GetAccessoryItem(craft.accessory_id)?.SetNotiMakingNpc(isOffered);
        }
    }

    private IEnumerable<Wait> _DoCrafting()
    {
        // Neither value can occur inside the loop, where time and price are not negative, so the
        // first pass fills both labels.
        var (second, price) = (-1, -1);
        adCompleteBtn.Active = false;
        while (Left > 0)
        {
            var left = Left;
            // Runs from 0 to 1 as time passes: with 150 of 600 seconds left the bar stands at
            // 0.75.
            _remainBar.Value = (float)(1 - left / _craftData!.craft_time);
            // The loop runs once a frame, but the text and the offer are only renewed when the
            // whole second changes.
            if ((int)left != second)
            {
                second = (int)left;
                remainTimeTxt.Text = TimeManager.Instance.TimeLeft(second);
                OfferTip(second / 60);
            }

            // The price falls in steps, so the button is only touched when the rounded number
            // differs.
            if (Price != price)
            {
                price = Price;
                rubyCompleteBtn.GetButtonState()?.SetValue(price);
            }

            yield return Next.Frame;
        }

        // Must come before _CompleteCraft. That leads to SetData and _StopCrafting, which would
        // otherwise stop this routine from inside itself.
        _crafting = null;
        _CompleteCraft();
    }

    /// <summary>So little is left that a tip finishes it.</summary>
    private void OfferTip(int minutes)
    {
        // Compares minutes, with the seconds already cut off by the caller. With a limit of 300
        // seconds, 299 gives 4 < 5 and shows the button, while 300 gives 5 < 5 and hides it.
        adCompleteBtn.Active = !_isTutorialSlot && minutes < Constants.craft_immediate_commit_time_by_ads / 60;
        AdManager.ShowWay(adFreeObj, adItemObj, adItemAmountText);
    }

    private void _StopCrafting()
    {
        // Can be called when nothing runs. SetData does so for whatever state comes next, which
        // also puts the box's small parts to rest.
        _crafting?.Stop();
        _crafting = null;
        aniBox.StopAni();
    }
}
