namespace DefsValue;

/// <summary>Kinds of buttons in the quick menu.</summary>
public enum E_QuickMenuType
{
    BaseCampLevelUp,
    TalentLevelUp,
    MoneyRewardGiftGold,
    HeartBoostingAds,
    PhotoMission,
    MoneyRewardOffline,
    LandmarkSkill,
}
