using Brambleworks.Actor;
using DataObject;

/// <summary>How happy one traveler is. Gifts are points, points are levels, and with every level comes a letter.</summary>
public partial class HappinessLevel
{
    private BaseActor? _baseActor;
    private TravelerData? _tableData;
    private LocalTravelerData? _saved;
    private double _giftStartCooltime;

    /// <summary>What is saved of the traveler; nothing while it has not moved in.</summary>
    public LocalTravelerData? localTravelerData => _saved ??= _baseActor is { actorId: > 0 and var id } ? LocalUserInfo.Instance?.GetLocalTravelerData(id) : null;

    /// <summary>Seconds of the meal that it is at; 0 when it has finished.</summary>
    public double giftCooltime { get; set; }

    public int GetHappinessLevel => localTravelerData?.hlv ?? 0;

    public bool IsMaxLevel => _tableData is { } row && GetHappinessLevel >= row.happy_level_max;

    /// <summary>Seconds until it can eat again.</summary>
    public double RemainCoolTime => _giftStartCooltime - Now;

    /// <summary>The same as a share of the whole meal.</summary>
    public double FillValueRemainCoolTime => RemainCoolTime / giftCooltime;

    private static double Now => GameTimer.Instance.CurrentTime;

    private static ConstantData Rules => CSVDataManager.Instance.constantData;

    /// <summary>Points that a gift brings now, with all that makes gifts please more.</summary>
    public static int Worth(MaterialData gift) => (int)(gift.gain_happy_point * SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.Increase_Happy_Point));

    public void Init(BaseActor baseActor) => (_baseActor, _tableData) = (baseActor, baseActor.PrivateData?.tableData);

    /// <summary>There is one to give. Whoever eats takes nothing else to eat meanwhile.</summary>
    public bool IsGiftable(int id) =>
        InventoryController.Instance.GetMaterialItem(id) is { Count: > 0 } item && item.TableData() is { } row && (row.gift_cooltime == 0 || RemainCoolTime <= 0);

    /// <summary>The same, and the main quest would count it.</summary>
    public bool IsAskedFor(int id) => IsGiftable(id) && QuestController.Instance.QuestHandler.GetQuest()?.QuestType switch
    {
        E_QuestTermType.MoreHappyLevel1 => GetHappinessLevel == 0,
        E_QuestTermType.HappyLevel => !IsMaxLevel,
        _ => true,
    };

    /// <summary>Hearts of gifts lead to the next level, or the main quest counts them.</summary>
    public bool CountsHearts => !IsMaxLevel || QuestController.Instance.QuestHandler.GetQuest()?.QuestType == E_QuestTermType.IncreaseHappyLevelPoint;

    /// <param name="id">The material.</param>
    /// <param name="giftAction">It is on its way.</param>
    /// <param name="hairballAction">Gets how many pieces of fluff have come off.</param>
    public void GiftMaterial(int id, Action? giftAction, Action<int>? hairballAction)
    {
        if (!IsGiftable(id) || localTravelerData is null || InventoryController.Instance.GetMaterialItem(id)!.TableData() is not { } gift)
        {
            return;
        }

        giftAction?.Invoke();
        if (gift.gift_cooltime > 0)
        {
            (giftCooltime, _giftStartCooltime) = (gift.gift_cooltime, Now + gift.gift_cooltime);
        }

        InventoryController.Instance.RemoveItem(id, 1);
        _AddPoint(Worth(gift));
        _CreateHairBall(gift.gain_happy_point, hairballAction);
        _PlayReaction(gift);
        LocalUserInfo.Instance.SaveTravelerData();
        MessageSender.Instance.TravelerHappinessGiftMaterial(_baseActor!.actorId, gift);
    }

    /// <summary>What a new level brings: more gold everywhere, a letter, and perhaps a place for something to wear.</summary>
    public void LevelUp()
    {
        if (localTravelerData is not { } saved || _tableData is not { } row)
        {
            return;
        }

        TravelerController.Instance.GetHappinessBonus();
        UIManager.Instance.OpenPowerUP("Money_gold", Localization.Instance.GetLocalText("local_powerup_gold"), DefsString.Growth(Rules.happiness_bonus_scale_by_happiness_level), false);
        UIManager.Instance.GetUI<TargetViewDetailUI>(E_UIType.TargetViewDetailUI)?.targetViewUI_HappinessLevel.OpenLetterOfMindIcon(_baseActor!);
        OpenWardrobe(saved, row);
        LocalUserInfo.Instance.SaveTravelerData();
        MessageSender.Instance.TravelerHappinessLevelUp(row.id);
        QuestController.Instance.UpdateQuest(E_QuestTermType.MoreHappyLevel1, 0);
        QuestController.Instance.UpdateQuest(E_QuestTermType.HappyLevel, 0);
        var all = TravelerController.Instance.GetAchieveSpecificHappyLevelTravelerTotalLevel();
        LogManager.Milestone(AttributionLogToken.HAPPY_LEVEL_LEVEL_UP, AnalyticsLogToken.HAPPY_LEVEL_LEVEL_UP, all - 1);
    }

    private static void OpenWardrobe(LocalTravelerData saved, TravelerData row)
    {
        foreach (var (part, level) in row.WardrobeLevels())
        {
            if (level == saved.hlv)
            {
                saved.OpenAcc(part);
                return;
            }
        }
    }

    private void _AddPoint(int point)
    {
        QuestController.Instance.UpdateQuest(E_QuestTermType.IncreaseHappyLevelPoint, point, 0);
        if (IsMaxLevel || localTravelerData is not { } saved)
        {
            return;
        }

        saved.hexp += point;
        var before = saved.hlv;
        var levels = CSVDataManager.Instance.HappyLevelData;
        while (!IsMaxLevel && saved.hlv < levels.Length && levels[saved.hlv] is var level && saved.hexp >= level.exp_for_next_level)
        {
            saved.hexp -= level.exp_for_next_level;
            saved.hlv++;
            LocalUserInfo.Instance.Traveler.HappyAccumulationLevel++;
            LevelUp();
        }

        if (saved.hlv > before)
        {
            WASServerClient.Instance.UpdateUserInfo(null);
        }
    }
}
