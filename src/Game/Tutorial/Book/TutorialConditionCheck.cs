namespace Stillwater.Tutorial;

/// <summary>What a page, a step or a text waits for.</summary>
public enum TutorialConditionCheck
{
    None = -1,
    AreaLevel = 0,
    LandMarkLevel = 1,
    FriendCount = 2,
    HeartProduceCount = 3,
    BaseCampLevel = 4,
    ClearQuest = 5,
    OpenTreasureBox = 6,
    HappyLevel = 7,
    NeedGoldInviteNormalFriend = 8,
    InvitedFriend = 9,
    EquipAccessory = 10,
    IsOpenUI = 11,
    HaveItem = 12,
    BuildDecoObj = 13,
    IsActiveObj = 14,
    IsInDecoIsland = 15,
}
