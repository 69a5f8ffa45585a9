namespace Stillwater.Tutorial;

/// <summary>How far the player is.</summary>
internal static class TutorialProgress
{
    /// <summary>A level or a number of guests; 0 for what cannot be counted so.</summary>
    /// <param name="check">What is counted.</param>
    /// <param name="id">Area or landmark.</param>
    public static int Of(TutorialConditionCheck check, int id) => check switch
    {
        TutorialConditionCheck.AreaLevel => TravelAreaController.Instance.GetTravelElement(id)?.GetLevel() ?? 0,
        TutorialConditionCheck.LandMarkLevel => LandmarkController.Instance?.GetLandmarkElement(id)?.level ?? 0,
        TutorialConditionCheck.FriendCount => TravelerController.Instance.TotalTravelerCount,
        TutorialConditionCheck.BaseCampLevel => BaseCampController.Instance.EnvLevel,
        TutorialConditionCheck.HappyLevel => TravelerController.Instance.GetFirstActor()?.HappinessLevel.GetHappinessLevel ?? 0,
        _ => 0,
    };

    public static bool IsQuestCleared(int questId) => LocalUserInfo.Instance.Quest.questId > questId;

    public static bool HasItem(int id, bool isDecoItem) =>
        isDecoItem ? DecoObjectController.Instance.IsHaveBuildAbleDecoObject(id) : InventoryController.Instance.IsHaveItem(id);

    public static bool CanInvite() => MoneyDataController.Instance.GetTotalGold() >= TravelerController.Instance.InviteFee;

    /// <summary>The accessory of the lesson is around the first traveler's neck.</summary>
    public static bool IsDressed() => InventoryController.Instance.GetAccessoryItem(ConstantValue.TUTORIAL_ACCESSORY_ID)?.IsEquipActor(ConstantValue.FIRST_ACTOR_ID) == true;

    public static bool IsOnIsland(int travelerId) => TravelerController.Instance.GetActor(travelerId)?.CurNavGroupId == ConstantValue.DECO_ISLAND_GROUP_ID;
}
