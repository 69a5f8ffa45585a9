namespace DefsValue;

/// <summary>Numbers and keys that hold for the whole game.</summary>
public static partial class ConstantValue
{
    // Travelers above the first are epic, above the second VIP.
    public const int CHECK_EPIC_ID = 5000;
    public const int CHECK_VIP_ID = 10000;

    // Items above these are recipes of decorations and materials of events.
    public const int CHECK_DECO_RECIPE_ID = 40000;
    public const int CHECK_EVENT_MATERIAL_ID = 90000;
    public const int EVENT_2_MATERIAL_ID = 90001;
    public const int CHECK_EVENT_2_END_MATERIAL_ID = 90004;

    public const int FIRST_ACTOR_ID = 1;

    /// <summary>The traveler who comes with a subscription.</summary>
    public const int SUBSCRIBE_ACTOR_ID = 10004;

    /// <summary>Travelers can be invited once this area is open.</summary>
    public const int TRAVELER_INVITE_OPEN_AREA_ID = 2;

    // Groups of connected ground. Nobody walks in the group of the registry itself.
    public const int START_NAV_GROUP_ID = 1;
    public const int DECO_ISLAND_GROUP_ID = 99;
    public const int INTERACTIVE_MANGER_GROUP_ID = -10000;

    public const float LIMIT_WANDERING_RESERVED_RATE = 0.6f;
    public const int FORCE_ACOTR_LOD_LEVEL = 2;
    public const int MAX_LOD_COUNT = 3;

    /// <summary>Units from its goal at which a traveler has arrived.</summary>
    public const float ARRIVAL_DISTANCE = 0.05f;

    /// <summary>Degrees from its goal at which a traveler has turned.</summary>
    public const float ARRIVAL_ANGLE = 1;

    public const float MIN_TO_SEC = 60;
    public const int INDEX_NONE = -1;
    public const int INDEX_ZERO = 0;
    public const int INDEX_ONE = 1;
    public const int INDEX_EXCEPTION = 99;
    public const float MIN_PERCENTAGE = 0;
    public const float MAX_PERCENTAGE = 100;

    public static bool IS_RANDSCAPE => false;
    public const float DEFAULT_WIDTH = 720;
    public const float DEFAULT_HEIGHT = 1280;

    /// <summary>The lowest system level whose safe area can be trusted.</summary>
    public const int STANDARD_API_VERSION = 28;

    /// <summary>Seconds between two looks at a text that may have changed.</summary>
    public const float TEXT_CHANGE_CHECK_TIME = 0.05f;

    // Scale of the drawing for each graphic option.
    public const float LOW_ANDROID_RES = 1.1f;
    public const float MEDIUM_ANDROID_RES = 1.1f;
    public const float HIGH_ANDROID_RES = 1.2f;

    public const string TAG_TREASUREBOX = "Tag_TreasureBox";

    // Keys of stored settings.
    public const string TARGET_VIEW_ACTOR_ID = "TARGET_VIEW_ACTOR_ID";
    public const string TARGET_FAVORITES_ACTOR_ID = "TARGET_FAVORITES_ACTOR_ID";
    public const string TARGET_VIEW_MATERIAL_TOOLTIP = "TARGET_VIEW_MATERIAL_TOOLTIP";
    public const string midnightNotification = "midnightNotification";
    public const string push_token = "push_token";
    public const string push_noti = "push_noti";
    public const string term_agree = "term_agree";
}
