/*
 * Moves a bench slot from NotOpen to ReadyCraft, Crafting, Complete and back to ReadyCraft, taking
 * parts, ruby or fees on the way. The state is read from the bound save record and never kept
 * here. Changes of a running slot go through Step, which writes the save and then has SetData look
 * up the craft row and redraw. The player's actions check the state first, so a second click finds
 * nothing to do. Init and then SetData must run before the slot is used.
 */
using DataObject;

/// <summary>One place on the bench. What it does next depends on the state in the save; every step is asked for again when it is taken.</summary>
public partial class CraftSlot : Component, IPoolObject
{
    /// <summary>
    /// The craft row has three pairs of material and amount. Need and the arrays of the ready face
    /// depend on this number.
    /// </summary>
    private const int Parts = 3;

    /// <summary>The lesson's place: it costs no ruby and goes when its thing is taken.</summary>
    internal bool _isTutorialSlot;

    private CraftUI _craftUI = null!;
    private LocalCraftInfoItem? _slotData;
    private CraftData? _craftData;

    private static InventoryController Bag => InventoryController.Instance;

    private static LocalUserInfo Save => LocalUserInfo.Instance;

    private static ConstantData Constants => CSVDataManager.Instance.constantData;

    /// <summary>
    /// A slot without a record counts as NotOpen, so pause and ruby events pass it by.
    /// </summary>
    private CraftSlotState State => _slotData?.data.currentState ?? CraftSlotState.NotOpen;

    /// <summary>Seconds that are left, by the clock that goes on while nobody plays.</summary>
    private double Left => _craftData!.craft_time - Math.Max(0, GameTimer.Instance.CurrentTime - _slotData!.data.craftStartTime);

    /// <summary>Ruby for the time that is left.</summary>
    private int Price => _isTutorialSlot ? 0 : Math.Max(0, (int)Math.Ceiling(Left / Constants.craft_exchange_time_by_ruby));

    /// <summary>
    /// Must come before SetData, because Picture reads the type icons from this screen.
    /// </summary>
    public void Init(CraftUI craftUI) => _craftUI = craftUI;

    /// <summary>For a lesson that somebody has left in the middle: the parts lie there again.</summary>
    public void BeginAnew(LocalCraftInfoItem slotData)
    {
        // Asked before the state is overwritten. In both of these states StartCraft has already
        // taken the parts, so they are owed back; in ReadyCraft nothing is.
        var isBegun = slotData.data.currentState is CraftSlotState.Crafting or CraftSlotState.Complete;
        slotData.data.currentState = CraftSlotState.ReadyCraft;
        // Loads the craft row that Needs reads below. Without it there would be no parts to give
        // back.
        SetData(slotData);
        if (isBegun)
        {
            foreach (var (id, amount) in Needs())
            {
                Bag.AddMaterialItem(id, amount, false);
            }

            Save.SaveCraftData();
            // Draws a second time, because the counts and the button from the first time were made
            // before the parts came back.
            SetData(slotData);
        }
    }

    /// <summary>Takes the parts and begins.</summary>
    public void StartCraft()
    {
        // Asked again at the click, since the bag may have changed after the button was drawn.
        if (State != CraftSlotState.ReadyCraft || !IsEnough())
        {
            return;
        }

        foreach (var (id, amount) in Needs())
        {
            Bag.RemoveMaterialItem(id, amount);
        }

        Step(CraftSlotState.Crafting);
        _SaveToServer();
    }

    /// <summary>Ends it before its time.</summary>
    /// <param name="isAd">For a tip; otherwise for ruby.</param>
    public void _ForceCompleteCraft(bool isAd)
    {
        if (State != CraftSlotState.Crafting)
        {
            return;
        }

        if (!isAd)
        {
            // The price is read once, so the log and the charge agree although time runs on. With
            // 150 seconds left and 60 seconds to a ruby it is 2.5 rounded up, 3. In the lesson it
            // is 0, which any wallet can pay.
            var (wallet, price) = (MoneyDataController.Instance, Price);
            if (wallet.GetTotalRuby() >= price)
            {
                LogManager.OnAnalyticsLogEvent("Ruby_Use", "Craft", price);
                wallet.UseRuby(price, true);
                _CompleteCraft();
            }

            return;
        }

        // The answer may come when this row shows another place, or when all is done already.
        var (asked, started) = (_slotData!, _slotData!.data.craftStartTime);
        LogManager.SimpleEvent(AttributionLogToken.ADS_TRADE_BOOSTING_TRY, AnalyticsLogToken.ADS_TRADE_BOOSTING_TRY);
        AdManager.Instance.ShowRewardedVideoAd(AdType.Craft, end =>
        {
            // The start time tells one craft from the next in the same record. If the first was
            // finished and another begun while the video ran, the state is Crafting again but the
            // start differs, and the reward is not spent on it.
            if (end.resultType != AdResultType.SUCCESS_REWARD || asked.data.currentState != CraftSlotState.Crafting || asked.data.craftStartTime != started)
            {
                return;
            }

            LogManager.SimpleEvent(AttributionLogToken.ADS_TRADE_BOOSTING_SUCCESS, AnalyticsLogToken.ADS_TRADE_BOOSTING_SUCCESS);
            // If the row still shows the asked record, it is stepped on and redrawn. Otherwise
            // only the save is changed, because Step would act on the record shown now.
            if (asked == _slotData)
            {
                _CompleteCraft();
            }
            else
            {
                Save.UpdateCraftDataInfo(asked.slotIdx, CraftSlotState.Complete);
            }
        });
    }

    /// <summary>Takes what is done. The place has a new idea then.</summary>
    public void Collect()
    {
        if (State != CraftSlotState.Complete || _craftData is not { } craft)
        {
            return;
        }

        var tables = CSVDataManager.Instance;
        // A fixed accessory id decides what comes out; without one it is found by craft type and
        // grade. If neither gives a row, the slot stays Complete and nothing is handed out.
        if ((craft.accessory_id > 0 ? tables.GetAccessoryData(craft.accessory_id) : tables.GetCraftAccessory(craft.craft_type, craft.grade_select_id)) is not { } made)
        {
            Log.Error($"Nothing can come out of the craft {craft.id}");
            return;
        }

        // Puts the accessory into the bag as well as showing it, so it must run once for each
        // finished craft. The state check above and the Step below see to that.
        _craftUI.ShowCompleteCraftPop(craft.craft_type, made);
        // SetData looks up the craft row again by the id in the record. The local craft still
        // holds the one that was collected.
        Step(CraftSlotState.ReadyCraft);
        QuestController.Instance.UpdateQuest(E_QuestTermType.CraftSuccess, 0);
        if (_isTutorialSlot)
        {
            Object.Active = false;
        }

        _SaveToServer();
    }

    /// <summary>Pays for a new place on the bench.</summary>
    public void OnClickUnlockSlot()
    {
        // Checks all conditions again at the click: the slot is closed, its condition is met, the
        // fee is an item, and the bag holds enough of it.
        if (State != CraftSlotState.NotOpen || _slotData is not { } slot || !CSVDataManager.Instance.CanOpenCraftSlot(slot.slotIdx)
            || CSVDataManager.Instance.GetCraftSlotData(slot.slotIdx) is not { unlock_fee_type: UnlockConditionFeeType.Item } row || !Bag.IsHaveItem(row.unlock_fee_value, row.unlock_fee_amount))
        {
            return;
        }

        slot.isOpen = true;
        Bag.RemoveMaterialItem(row.unlock_fee_value, row.unlock_fee_amount);
        Save.SetCraftData();
        // Comes after the fee is taken and the save is set, since the redraw reads the state and
        // the counts in the bag.
        SetData(slot);
        _SaveToServer();
    }

    public void UpdateMaterialInfo(int materialId)
    {
        // A closed slot redraws for whatever material changes, as its fee stands in the slot row
        // and not in Needs. An open one redraws only when the material is among its parts.
        if (_slotData is { } slot && (State == CraftSlotState.NotOpen || Needs().Any(need => need.Id == materialId)))
        {
            SetData(slot);
        }
    }

    public void UpdateRubyInfo()
    {
        if (State == CraftSlotState.Crafting)
        {
            // Starts the countdown anew, which is harmless to the progress because Left is worked
            // out from the clock and the start time.
            SetData(_slotData!);
        }
    }

    public void Close() => _StopCrafting();

    public void Execute(float fElapsed) { }

    public void Remove() => Object.DestroyNow();

    public void ReturnObject(SceneObject parent)
    {
        Close();
        // With no record the state reads NotOpen, and a late answer to a video no longer matches
        // this row, so it only touches the save.
        _slotData = null;
        Object.Active = false;
        Object.SetParent(parent);
    }

    /// <summary>Things that the bench offers to make are marked in the bag.</summary>
    internal static void MarkOffers()
    {
        // Goes through the save and not through the rows, so it needs no open bench. Records with
        // a negative index are left out.
        foreach (var slot in Save.Craft.infoList)
        {
            if (slot is { slotIdx: >= 0, data.currentState: CraftSlotState.ReadyCraft } && CSVDataManager.Instance.GetCraftDataById(slot.data.id) is { craft_type: CraftType.Type_Accessory_Target } craft)
            {
                Bag.GetAccessoryItem(craft.accessory_id)?.SetNotiMakingNpc(true);
            }
        }
    }

    protected override void OnPaused(bool paused)
    {
        // On return SetData measures the time by the clock, so a craft that ended during the pause
        // becomes Complete at once.
        if (State == CraftSlotState.Crafting && Object.IsLive)
        {
            if (paused)
            {
                _StopCrafting();
            }
            else
            {
                SetData(_slotData!);
            }
        }
    }

    private static void _SaveToServer() => WASServerClient.Instance.UpdateUserInfo(null);

    private void _CompleteCraft()
    {
        // The craft may have been ended by another way in the meantime, and a Complete or
        // collected slot must not be set to Complete again.
        if (State == CraftSlotState.Crafting)
        {
            Step(CraftSlotState.Complete);
        }
    }

    private void Step(CraftSlotState next)
    {
        // The save is written first, because SetData chooses the face from the state it finds in
        // the record.
        Save.UpdateCraftDataInfo(_slotData!.slotIdx, next);
        SetData(_slotData);
    }

    /// <summary>
    /// A craft that needs no parts counts as enough.
    /// </summary>
    private bool IsEnough() => Needs().All(static need => Bag.IsHaveItem(need.Id, need.Amount));

    private IEnumerable<(int Id, int Amount)> Needs()
    {
        for (var i = 0; i < Parts; i++)
        {
            // Places with an amount of 0 are skipped, so callers only see parts that are really
            // taken.
            if (Need(i) is { Amount: > 0 } need)
            {
                yield return need;
            }
        }
    }

    /// <summary>
    /// Without a craft row, or past the third part, the result is (0, 0), which Needs leaves out.
    /// </summary>
    private (int Id, int Amount) Need(int part) => (part, _craftData) switch
    {
        (0, { } craft) => (craft.material_id1, craft.material_amount1),
        (1, { } craft) => (craft.material_id2, craft.material_amount2),
        (2, { } craft) => (craft.material_id3, craft.material_amount3),
        _ => default,
    };
}
