using Brambleworks.Actor;

/// <summary>What screens, quests and hearts ask about travelers.</summary>
public partial class TravelerController
{
    // Fluff is what travelers give, not what they wish for.
    internal const int Fluff = 10001;

    // Every heart asks who is free: the list keeps its room.
    private readonly List<BaseActor> _free = [];

    /// <summary>Everybody in the game is here.</summary>
    public bool IsMaxInviteTraveler =>
        TotalTravelerCount >= CSVDataManager.Instance.NormalTravelerDataCount + CSVDataManager.Instance.VipTravelerDataCount - 1;

    /// <summary>Anybody of the normal grade who is not on the list; null when all are.</summary>
    public BaseActor? GetEmptyTraveler(List<SceneObject> listInfos)
    {
        _free.Clear();
        foreach (var (id, actor) in travelerDic)
        {
            if (id <= ConstantValue.CHECK_EPIC_ID && !listInfos.Contains(actor.Object))
            {
                _free.Add(actor);
            }
        }

        return _free.Count > 0 ? _free[Chance.Range(0, _free.Count)] : null;
    }

    /// <summary>Shows the button of the traveler who crafts.</summary>
    public void CheckSpecialTravelers()
    {
        if (GetActor(CSVDataManager.Instance.constantData.craft_traveler_id) is { } crafter)
        {
            SpecialTravelerUI.Instance?.ShowSpecialTravelerUI(crafter);
        }
    }

    /// <summary>A letter waits to be read.</summary>
    public bool IsTravelerLetterAlarm(BaseActor actor)
    {
        if (!HasHappiness(actor) || LocalUserInfo.Instance.GetLocalTravelerData(actor.actorId) is not { } saved)
        {
            return false;
        }

        var written = Math.Min(actor.HappinessLevel.GetHappinessLevel, saved.letters.Count);
        return saved.letters.FindIndex(0, written, static letter => letter == 0) >= 0;
    }

    /// <summary>The material in the bag that would make the traveler happiest, the one it names first among equals. Nobody can be happier than happy.</summary>
    public ItemElement? GetTravelerMaterialAlarmItem(BaseActor actor)
    {
        if (!HasHappiness(actor) || actor.HappinessLevel.IsMaxLevel)
        {
            return null;
        }

        MaterialElement? best = null;
        foreach (var id in actor.PrivateData!.tableData.wantedMaterialIds)
        {
            if (id != Fluff && InventoryController.Instance.GetMaterialItem(id) is { Count: > 0 } item
                && (best is null || item.GetGainHappyPoint() > best.GetGainHappyPoint()))
            {
                best = item;
            }
        }

        return best;
    }

    /// <summary>Of all who like it and can still be happier, the one who is nearest to the next level. Null before gifts are known, and when nobody does.</summary>
    public BaseActor? WhoWishesFor(int materialId)
    {
        var tables = CSVDataManager.Instance;
        return travelerDic.Values
            .Where(actor => TargetViewDetailUI_HappinessLevel.CanGrow(actor) && !actor.HappinessLevel.IsMaxLevel
                && (actor.PrivateData!.tableData.wantedMaterialIds.Contains(materialId) || actor.PrivateData.tableData.wanted_special_material_id == materialId))
            .MinBy(actor => (tables.GetHappyLevelData(actor.HappinessLevel.GetHappinessLevel)?.exp_for_next_level ?? int.MaxValue) - (actor.HappinessLevel.localTravelerData?.hexp ?? 0));
    }

    /// <summary>Something in the bag would fit into an empty place of the traveler's wardrobe.</summary>
    public bool EquipItem(BaseActor actor)
    {
        foreach (var part in LocalUserInfo.Instance.GetLocalTravelerData(actor.actorId)?.accParts ?? [])
        {
            if (part is { open: true, id: 0 } && InventoryController.Instance.AccessoryHandler.IsEquippedToWearAccesrroy(part.type, actor.actorId))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>How many are at least that happy.</summary>
    public int GetAchieveSpecificHappyLevelTravelerCount(int checkLevel)
    {
        var count = 0;
        foreach (var actor in travelerDic.Values)
        {
            count += actor.HappinessLevel.GetHappinessLevel >= checkLevel ? 1 : 0;
        }

        return count;
    }

    /// <summary>The happiness levels of all travelers together.</summary>
    public int GetAchieveSpecificHappyLevelTravelerTotalLevel()
    {
        var sum = 0;
        foreach (var actor in travelerDic.Values)
        {
            sum += actor.HappinessLevel.GetHappinessLevel;
        }

        return sum;
    }

    public Sprite? GetGradeMarkImage(E_TravelerGrade grade) =>
        ResourceManager.Instance.LoadSpriteFromAtlas(DefsPath.lobby_atlas, grade == E_TravelerGrade.Vip ? "Icn_Rating_Vip" : "Icn_Rating_normal");

    private static bool HasHappiness(BaseActor actor) => actor.PrivateData is { tableData.happy_level_max: > 0 };
}
