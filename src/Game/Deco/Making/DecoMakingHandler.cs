using DataObject;

/// <summary>
/// One recipe: whether it can be made now, what it takes and what it gives. Each step calls <see cref="UseItem"/> and <see cref="GetReward"/> with the state that is left,
/// then <see cref="UpdateState"/> with the next one.
/// </summary>
public sealed class DecoMakingHandler
{
    private bool _inProduction;
    private double _passedTime;

    public LocalDecoMakingInfoItem makingInfoItem { get; private set; } = null!;

    public DecoRecipeData decoRecipeData { get; private set; } = null!;

    public DecoMakingData decoMakingData { get; private set; } = null!;

    /// <summary>What comes out of it.</summary>
    public DecoObjectData decoObjectData { get; private set; } = null!;

    /// <summary>How many of them the player has, on the island and in the bag.</summary>
    public int OwnedCount => DecoObjectController.Instance.DecoObjectInventory.GetDecoObjectInventoryWithID(decoObjectData.parts, decoObjectData.id).TotalCount;

    /// <summary>Seconds.</summary>
    public double PassedTime => _passedTime;

    /// <summary>Seconds that are left.</summary>
    public float RemainTime => (float)(decoMakingData.making_time - _passedTime);

    /// <summary>Ruby for the time that is left.</summary>
    public int Price => Tutor.IsCarpenterQuick ? 0 : Math.Max(0, (int)MathF.Ceiling(RemainTime / CSVDataManager.Instance.constantData.craft_exchange_time_by_ruby));

    /// <summary>So little is left that a tip finishes it.</summary>
    public bool IsTipEnough => MathF.Floor(RemainTime / 60) < CSVDataManager.Instance.constantData.craft_immediate_commit_time_by_ads / 60;

    public void Init(LocalDecoMakingInfoItem item)
    {
        var tables = CSVDataManager.Instance;
        makingInfoItem = item;
        decoRecipeData = tables.GetDecoRecipeData(item.recipeId)!;
        decoMakingData = tables.GetDecoMakingData(decoRecipeData.linked_making_id)!;
        decoObjectData = tables.GetDecoObjectData(decoMakingData.result_deco_id)!;
        Follow(item.currentState);
    }

    public void Execute()
    {
        if (!_inProduction)
        {
            return;
        }

        CountTime();
        if ((float)_passedTime / decoMakingData.making_time > 1)
        {
            UpdateState(DecoMakingSlotState.Complete, 0);
        }
    }

    public int GetMaterialId(int index) => index switch
    {
        0 => decoMakingData.material_id1,
        1 => decoMakingData.material_id2,
        2 => decoMakingData.material_id3,
        _ => 0,
    };

    public int GetMaterialAmount(int index) => index switch
    {
        0 => decoMakingData.material_amount1,
        1 => decoMakingData.material_amount2,
        2 => decoMakingData.material_amount3,
        _ => 0,
    };

    public bool IsPossibleMakingByMaterial()
    {
        for (var i = 0; i < 3; i++)
        {
            if (GetMaterialId(i) != 0 && !InventoryController.Instance.IsHaveItem(GetMaterialId(i), GetMaterialAmount(i)))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Nothing else is being made or waits to be taken.</summary>
    public bool IsPossibleMakingByAlreadyProduction() => !LocalUserInfo.Instance.IsMaking();

    public bool IsPossibleMakingByExceededCountCheck() => DecoObjectController.Instance.CheckGetDecoObjectAble(decoObjectData.id);

    public bool IsPossibleMaking() => IsPossibleMakingByMaterial() && IsPossibleMakingByAlreadyProduction() && IsPossibleMakingByExceededCountCheck();

    /// <summary>Begins to make it.</summary>
    /// <returns>The key of a text that says why not; nothing when it has begun.</returns>
    public string? Start()
    {
        if (makingInfoItem.currentState != DecoMakingSlotState.Ready || !IsPossibleMakingByExceededCountCheck())
        {
            return "local_deco_exceeded_count";
        }

        if (!IsPossibleMakingByAlreadyProduction())
        {
            return "local_deco_already_production";
        }

        if (!IsPossibleMakingByMaterial())
        {
            return "local_deco_lack_material";
        }

        Step(DecoMakingSlotState.Ready, 0, DecoMakingSlotState.InProduction);
        return null;
    }

    /// <summary>Ends it before its time. An answer that comes when it is done already changes nothing.</summary>
    /// <param name="price">Ruby; 0 when somebody else has paid.</param>
    /// <param name="started">When the making began that is meant.</param>
    public void Finish(int price, double started)
    {
        if (makingInfoItem.currentState == DecoMakingSlotState.InProduction && makingInfoItem.startTime == started && MoneyDataController.Instance.GetTotalRuby() >= price)
        {
            Step(DecoMakingSlotState.InProduction, price, DecoMakingSlotState.Complete);
        }
    }

    /// <summary>Takes the finished piece.</summary>
    public void Collect()
    {
        if (makingInfoItem.currentState == DecoMakingSlotState.Complete)
        {
            Step(DecoMakingSlotState.Complete, 0, DecoMakingSlotState.Ready);
        }
    }

    public void UseItem(DecoMakingSlotState leaving, int value)
    {
        if (leaving == DecoMakingSlotState.Ready)
        {
            for (var i = 0; i < 3; i++)
            {
                if (GetMaterialId(i) != 0 && GetMaterialAmount(i) != 0)
                {
                    InventoryController.Instance.RemoveItem(GetMaterialId(i), GetMaterialAmount(i));
                }
            }
        }
        else if (leaving == DecoMakingSlotState.InProduction && value != 0)
        {
            LogManager.OnAnalyticsLogEvent("Ruby_Use", "Craft", value);
            MoneyDataController.Instance.UseRuby(value, true);
        }
    }

    public void GetReward(DecoMakingSlotState leaving, int value)
    {
        if (leaving != DecoMakingSlotState.Complete)
        {
            return;
        }

        DecoObjectController.Instance.AddDecoObject(decoObjectData.id, 1);
        QuestController.Instance.UpdateQuest(E_QuestTermType.DecoMaking, decoObjectData.id);
        QuestController.Instance.UpdateQuest(E_QuestTermType.GetDecoMakingCount, 0);
        MessageSender.Instance.UpdateDecoMakingGetReward(decoObjectData.id);
    }

    public void UpdateState(DecoMakingSlotState entering, int value)
    {
        LocalUserInfo.Instance.UpdateDecoMakingDataInfo(makingInfoItem.recipeId, entering);
        WASServerClient.Instance.UpdateUserInfo(null);
        Follow(entering);
        DecoMakingDataController.Instance.UpdateDecoMakingState(makingInfoItem.recipeId, entering, value);
    }

    private void Step(DecoMakingSlotState leaving, int value, DecoMakingSlotState entering)
    {
        UseItem(leaving, value);
        GetReward(leaving, value);
        UpdateState(entering, 0);
    }

    private void Follow(DecoMakingSlotState state)
    {
        _inProduction = state == DecoMakingSlotState.InProduction;
        if (_inProduction)
        {
            CountTime();
        }
    }

    /// <summary>By the clock: the Carpenter goes on while the window is minimized and while the computer sleeps.</summary>
    private void CountTime() => _passedTime = GameTimer.Instance.CurrentTime - makingInfoItem.startTime;
}
