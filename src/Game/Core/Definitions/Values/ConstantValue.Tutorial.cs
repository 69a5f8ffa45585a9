namespace DefsValue;

/// <summary>Pages of the tutorial that the game asks for by number.</summary>
public static partial class ConstantValue
{
    public const int TUTORIAL_INTRO_END_ID = 2;
    public const int TUTORIAL_FLOWER_UP_ID = 4;
    public const int TUTORIAL_TRAIN_ID = 5;
    public const int TUTORIAL_INVITE_FIRIEND_ID = 6;
    public const int TUTORIAL_GET_HEART_ID = 7;
    public const int TUTORIAL_BASECAMP_ID = 8;
    public const int TUTORIAL_OPEN_TREASURE_BOX_END_ID = 11;
    public const int TUTORIAL_HAPPY_LEVEL_UP_ID = 12;
    public const int TUTORIAL_INVITE_CRAFT_FRIENT_ID = 13;
    public const int TUTORIAL_DO_CRAFT_ID = 14;
    public const int TUTORIAL_EQUIP_ACCESSORY_ID = 15;
    public const int TUTORIAL_LEVEL_UP_TALENT = 16;
    public const int TUTORIAL_DECO_START = 19;
    public const int TUTORIAL_DECO_CRAFT = 23;
    public const int TUTORIAL_DECO_END = 25;
    public const int TUTORIAL_END_ID = 26;

    /// <summary>The accessory that the tutorial has the player craft and put on. Drawn anew whenever a save is loaded.</summary>
    public static int TUTORIAL_ACCESSORY_ID
    {
        get => Host.Current.Own<Accessory>().Id;
        set => Host.Current.Own<Accessory>().Id = value;
    }

    private sealed class Accessory
    {
        public int Id = 26009;
    }
}
