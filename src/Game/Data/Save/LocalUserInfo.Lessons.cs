/// <summary>Before the tutorial was written, new players had it behind them.</summary>
public partial class LocalUserInfo
{
    // No lesson ever clears these: whose save has them has never learned anything.
    internal static bool IsNeverLearned(int page) => page is 9 or 10 or 17 or 18;

    /// <summary>Gives back every page about something that the player has not met yet. What they know stays known.</summary>
    private void RepairLessons()
    {
        if (Tutorial.ClearTutorials.Exists(IsNeverLearned))
        {
            Tutorial.ClearTutorials.RemoveAll(page => IsNeverLearned(page) || !IsKnown(page));
            SaveTutorialData();
        }
    }

    private bool IsKnown(int page) => page switch
    {
        <= ConstantValue.TUTORIAL_INTRO_END_ID => true,
        < ConstantValue.TUTORIAL_FLOWER_UP_ID => LevelOf(1) > 0,
        ConstantValue.TUTORIAL_FLOWER_UP_ID => LevelOf(1) >= 5,
        ConstantValue.TUTORIAL_TRAIN_ID => LevelOf(3) > 0,
        ConstantValue.TUTORIAL_INVITE_FIRIEND_ID => Traveler.Travelers.Count > 1,
        // Who has paid with hearts has picked some up.
        ConstantValue.TUTORIAL_GET_HEART_ID or ConstantValue.TUTORIAL_BASECAMP_ID => BaseCamp.envLevel > 0,
        ConstantValue.TUTORIAL_HAPPY_LEVEL_UP_ID => Traveler.HappyAccumulationLevel > 0,
        ConstantValue.TUTORIAL_INVITE_CRAFT_FRIENT_ID => GetLocalTravelerData(CSVDataManager.Instance.constantData.craft_traveler_id) is not null,
        ConstantValue.TUTORIAL_LEVEL_UP_TALENT => BaseCamp.TalentAccumulationLevel > 0,
        ConstantValue.TUTORIAL_DECO_END => DecoInviteTraveler.Travelers.Count > 0,
        // The Carpenter stands, or has made the first piece.
        >= ConstantValue.TUTORIAL_DECO_START => DecoObjectInventory.listObject.Exists(piece => piece.id == 12 || piece is { id: 1, isBuild: true } && page < ConstantValue.TUTORIAL_DECO_CRAFT),
        _ => false,
    };

    private int LevelOf(int area) => GetLocalTravelData(area)?.level ?? 0;
}
