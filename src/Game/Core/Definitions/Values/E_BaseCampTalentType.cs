/*
 * Numbers the talents from 0 in the order written, so one inserted in the middle shifts the values
 * after it.
 */
namespace DefsValue;

/// <summary>Talents of the base camp.</summary>
public enum E_BaseCampTalentType
{
    IncreaseProductGold,
    IncreaseProductHeart,
    DiscountAreaUpgradeFee,
    IncreaseGoldGiftReward,
    IncreaseOfflineReward,
    IncreaseHeartGiftReward,
    DiscountTravelerInviteFee,
    IncreaseCameraMissionReward,
}
