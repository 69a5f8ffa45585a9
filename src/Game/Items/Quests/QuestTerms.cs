/*
 * Holds one QuestTerm for each kind of quest, in a table keyed by the kind. Callers fetch a term
 * with Of and run its delegates: Start and Count for progress, CanBeDone for whether the quest can
 * be finished, Way and IsWayOpen for the shortcut. A term with State reads its progress from the
 * game each time; one without adds up reports, beginning at Before. The delegates take the save
 * and the tables from their singletons when they run, so nothing is cached here but the terms
 * themselves.
 */
using static E_QuestTermType;

/// <summary>All kinds of quests.</summary>
public static class QuestTerms
{
    // The making station and the gate of the island.
    private const int MakingStation = 1;
    /// <summary>
    /// Both numbers are ids of deco pieces that Stands looks up. They decide only whether a way is
    /// open: the gate for DecoInviteTraveler, the station for DecoMaking and GetDecoMakingCount.
    /// Counting does not depend on them.
    /// </summary>
    private const int InvitationGate = 2;

    // Everybody writes so many letters.
    private const int HappyLevels = 5;

    /// <summary>
    /// Built once, when the class is first used. Each kind may have one row only, because
    /// ToDictionary throws on a second with the same key and the class could then not be used. What
    /// a row leaves out keeps the default of QuestTerm: AcquisitionOfHearts sets nothing, so it
    /// adds up from 0, may be asked for from quest 1, never runs out and has no way.
    /// </summary>
    private static readonly IReadOnlyDictionary<E_QuestTermType, QuestTerm> All = new QuestTerm[]
    {
        new(TravelAreaOpen)
        {
            // State takes precedence in Start and Count, so the reported amount is ignored: an
            // open place gives 1, a closed or unknown one 0. IsAboutOne therefore changes nothing
            // in the counting here, but it still makes QuestTexts.Fill return an empty goal when
            // no name is found.
            State = static place => Save.GetLocalTravelData(place) is { isOpen: true } ? 1 : 0, IsAboutOne = true, Most = One,
            IsThere = HasPlace,
            Way = DefsShortcut.TravelAreaOpenWithCondtionId,
        },
        new(TravelAreaUpgrade)
        {
            State = static place => Save.GetLocalTravelData(place)?.level ?? 0, IsAboutOne = true, Most = static _ => Tables.constantData.area_level_max,
            IsThere = HasPlace,
            Way = DefsShortcut.TravelAreaUpgradeWithCondtionId,
        },
        new(EnvironmentLevel)
        {
            State = static _ => BaseCampController.Instance.EnvLevel, Most = static places => Tables.EnvironmentLevelData.TakeWhile(level => level.area_id <= places.Count).Count(),
            Way = static _ => DefsShortcut.OpenBaseCamp(),
        },
        new(TravelerInvitation)
        {
            State = static _ => TravelerController.Instance.NormalTravelerCount, Most = Guests,
            Way = static _ => DefsShortcut.OpenTravelerInvite(),
        },
        new(MoreHappyLevel1)
        {
            State = static _ => TravelerController.Instance.GetAchieveSpecificHappyLevelTravelerCount(1), Most = static places => Guests(places) + 1,
            Since = 9,
        },
        new(TravelAreaOpenCount)
        {
            State = static _ => Save.Travel.TravelAreaList.Count, Most = static places => places.Count,
            Way = static _ => DefsShortcut.OpenTravelAreaOpenPopup(),
        },
        new(TravelAreaUpgradeCount)
        {
            State = static _ => Save.Travel.TravelAccumulationLevel, Most = static places => places.Count * Tables.constantData.area_level_max,
            Way = static _ => DefsShortcut.TravelAreaUpgradeWithCondtionId(0),
        },
        new(TalentLevelCount)
        {
            State = static _ => Save.BaseCamp.TalentAccumulationLevel, Most = static _ => Tables.BaseCampTalentInfo.Sum(static talent => Tables.GetBaseCampMaxLevel(talent.talent_type)),
            Since = 10,
            Way = static _ => DefsShortcut.OpenMenuTalent(),
        },
        new(GetAccessoryCount)
        {
            State = static _ => Save.Inventory.AccessoryAccumulationCount,
            Since = 17,
        },
        new(HappyLevel)
        {
            State = static _ => TravelerController.Instance.GetAchieveSpecificHappyLevelTravelerTotalLevel(), Most = static places => (Guests(places) + 1) * HappyLevels,
            Since = 9,
        },
        new(AcquisitionOfHearts),
        new(CameraMission)
        {
            Since = 7,
            Way = static _ => PhotoMissionController.Instance.OpenPhotoMission(), IsWayOpen = static () => PhotoMissionController.Instance.IsActiveMission,
        },
        new(ObservationMission)
        {
            Since = 11,
            Way = static _ => DefsShortcut.OpenHeartBoosting(),
        },
        new(OpenGoldBox)
        {
            Since = 4,
            Way = static _ => MoneyDataController.Instance.giftGold?.OpenUI(), IsWayOpen = IsGiftGoldHere,
        },
        new(CraftSuccess)
        {
            Since = 17,
            Way = static _ => OpenBench(),
        },
        new(GetMaterial)
        {
            Since = 8,
        },
        new(UseTimeTicket)
        {
            Since = 5,
            Way = static _ => DefsShortcut.OpenShop(ShopCategoryType.TimeTicket),
        },
        new(OpenMaterialBox)
        {
            Since = 18,
            Way = static _ => DefsShortcut.OpenShop(ShopCategoryType.RandomItemBox),
        },
        new(IncreaseHappyLevelPoint)
        {
            Since = 9,
            Way = static _ => DefsShortcut.OpenHappiness(),
        },
        new(DecoInviteTraveler)
        {
            State = static _ => TravelerInviteController.Instance.travelerDic.Count, Most = static _ => Tables.DecoPlaceData.Sum(static place => place.invite_slot_max),
            Since = 25,
            Way = static _ => UIManager.Instance.Show(E_UIType.TravelerInviteUI), IsWayOpen = static () => Stands(InvitationGate),
        },
        new(DecoMaking)
        {
            Since = 25,
            Way = static _ => UIManager.Instance.Show(E_UIType.DecoMakingUI), IsWayOpen = static () => Stands(MakingStation),
        },
        new(DecoPlacement)
        {
            State = static _ => DecoObjectController.Instance.CurrentBuildCount, Most = static _ => Tables.DecoPlaceData.Sum(static place => place.extend_deco_max),
            Since = 25,
            Way = static _ => DefsShortcut.OpenDecoMode(tab: 0),
        },
        new(GetNewDecoRecipe)
        {
            State = static _ => InventoryController.Instance.GetRecipeAllCount(), Most = static _ => Tables.DecoRecipeData.Length,
            Since = 25,
            Way = static _ => DefsShortcut.OpenShop(ShopCategoryType.None),
        },
        new(DecoPlaceExpand)
        {
            State = static _ => DecoObjectController.Instance.CustomPlaceLevel, Most = static _ => Tables.DecoPlaceData.Length,
            Since = 25,
            Way = static _ => DecoObjectController.Instance.ShowPreviewNextPlace(),
        },
        new(ApplyNewTheme)
        {
            Before = static look => Save.DecoObjectInventory.theme == look ? 1 : 0, IsAboutOne = true, Most = One,
            Since = 25,
            Way = static _ => DefsShortcut.OpenDecoMode(tab: 1),
        },
        new(GetDecoMakingCount)
        {
            State = static _ => Save.DecoMaking.makingTotalCount,
            Since = 25,
            Way = static _ => UIManager.Instance.Show(E_UIType.DecoMakingUI), IsWayOpen = static () => Stands(MakingStation),
        },
    }.ToDictionary(static term => term.Type);

    /// <summary>
    /// Fetched at each access instead of being kept in a field, so building the table needs no
    /// save.
    /// </summary>
    private static LocalUserInfo Save => LocalUserInfo.Instance;

    /// <summary>
    /// Fetched at each access like Save, so the limits come from the tables as they are when Most
    /// is asked.
    /// </summary>
    private static CSVDataManager Tables => CSVDataManager.Instance;

    /// <summary>Null for numbers that name no kind.</summary>
    public static QuestTerm? Of(E_QuestTermType type) => All.GetValueOrDefault(type);

    /// <summary>
    /// The limit for kinds that are either done or not, whatever places there are. A quest of such
    /// a kind that asks for 2 fails CanBeDone.
    /// </summary>
    private static int One(IReadOnlyCollection<TravelAreaData> places) => 1;

    /// <summary>
    /// Adds up the guests that the places bring. Places with 2, 3 and 1 give 6; the happiness kinds
    /// add one more traveler, so MoreHappyLevel1 can reach 7 and HappyLevel 7 * 5 = 35. No places
    /// give 0.
    /// </summary>
    private static int Guests(IReadOnlyCollection<TravelAreaData> places) => places.Sum(static place => place.invite_add_count);

    // Without the maker, the way leads to the maker's ticket.
    private static void OpenBench()
    {
        // The call does the opening and also tells whether it worked, so it is made once and not
        // as a test beforehand.
        if (!DefsShortcut.OpenCraftUI())
        {
            DefsShortcut.OpenTravelerInvite();
        }
    }

    /// <summary>
    /// Serves as IsThere for the two kinds that name a place. CanBeDone asks it before Most, so an
    /// id without a place rules the quest out whatever its count.
    /// </summary>
    private static bool HasPlace(int id) => TravelAreaController.Instance.GetTravelElement(id) is not null;

    /// <summary>
    /// Asked anew each time the way is checked, so the shortcut follows what is built at that
    /// moment.
    /// </summary>
    private static bool Stands(int piece) => DecoObjectController.Instance.CheckDecoObjectBuild(piece);

    /// <summary>
    /// The connection comes first; without it the gift is not looked at. Comparing with true turns
    /// a missing gift into false. The way itself checks for null again, because the gift can go
    /// between this answer and the click.
    /// </summary>
    private static bool IsGiftGoldHere() => WASServerClient.Instance.IsConnectNetwork() && MoneyDataController.Instance.giftGold?.IsRewardAble() == true;
}
