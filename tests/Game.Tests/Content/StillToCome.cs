namespace Tindra.Tests;

/// <summary>Templates and pictures that the tables and the code name already, by the feature that will bring them. The list only shrinks.</summary>
internal static class StillToCome
{
    private static readonly (string WaitsFor, string Folder, string[] Names)[] Groups =
    [
        ("treasure", "Prefabs/ActionObject", ["RecipeBox", "TreasureBox"]),
        ("treasure", "prefabs/ui/menu", ["TreasureUI"]),
        ("the decoration island", "Prefabs/Deco",
        [
            "Deco_01_Carpenter", "Deco_02_Gatekeeper", "Deco_03_FlowerPot", "Deco_04_Stool", "Deco_05_Lamp", "Deco_06_Fence", "Deco_07_BlossomTree", "Deco_08_BerryBush", "Deco_09_HerbBed",
            "Deco_10_TeaTable", "Deco_11_Vase", "Deco_12_LittleStraw", "Deco_13_Fiddler", "Deco_14_Gardener", "Deco_15_Sleeper", "Deco_16_LilyPond", "Deco_17_Pine", "Deco_18_GreatPumpkin",
            "Deco_19_Hammock", "Deco_20_Rug", "Deco_21_Stove", "Deco_22_BookTree", "Deco_23_ArchBridge", "Deco_24_Swing", "Deco_25_Tent", "Deco_26_Well", "Deco_27_Balloon", "Deco_28_SmallLighthouse",
            "Deco_29_WindOrgan", "Deco_30_WhaleFountain",
        ]),
        ("the decoration island", "Prefabs/DecoPlace", ["DecoPlace_01_Doorstep", "DecoPlace_02_Orchard", "DecoPlace_03_Lookout"]),
        ("the decoration island", "Prefabs/DecoPlace/Preview", ["DecoPlace_01_Doorstep_Preview", "DecoPlace_02_Orchard_Preview", "DecoPlace_03_Lookout_Preview"]),
        ("the decoration island", "Prefabs/DecoTheme/Blossom", ["Ground_01", "Ground_02", "Ground_03"]),
        ("the decoration island", "Prefabs/DecoTheme/Harvest", ["Ground_01", "Ground_02", "Ground_03"]),
        ("the decoration island", "Prefabs/DecoTheme/Meadow", ["Ground_01", "Ground_02", "Ground_03"]),
        ("the decoration island", "Prefabs/DecoTheme/Snow", ["Ground_01", "Ground_02", "Ground_03"]),
        ("the decoration island", "prefabs/ui/menu", ["CustomizePlaceExpandUI", "DecoMakingUI", "DecoModeUI", "DecoQuestUI", "TravelerInviteUI"]),
        ("whales and rainbows in the world", "Prefabs/EnvironmentObject", ["Rainbow_A01", "WhaleCloudExplodeEffect", "Whale_Big", "Whale_Cloud"]),
        ("landmarks", "Prefabs/Landmark", ["Landmark_01_Mill", "Landmark_02_Bell", "Landmark_03_Bench", "Landmark_04_Frame", "Landmark_05_Clock", "Landmark_06_Echo", "Landmark_07_Harp", "Landmark_08_Net"]),
        ("limited visits", "prefabs/ui/event", ["EventPreviewPopupUI", "Event_1_UI", "Event_2_UI"]),
        ("limited visits", "prefabs/ui/menu", ["GachaDropProbabilityUI", "GachaOpenUI"]),
        ("quests, achievements and attendance", "prefabs/ui/menu", ["AchievementUI", "AttendanceResultUI", "AttendanceUI", "QuestUI"]),
        ("the shop", "prefabs/ui/menu", ["AdBoostingUI", "PackagePopupUI", "ShopUI", "SubscribePopupUI"]),
        ("finds, crafts and things to wear", "prefabs/ui/menu", ["CraftUI", "InventoryUI", "ItemAccessoryUI"]),
        ("help pages", "prefabs/ui/menu", ["GuidePopUpUI"]),
        ("help pages", "UI/Guide",
        [
            "Guide_01", "Guide_02", "Guide_03", "Guide_04", "Guide_05", "Guide_06", "Guide_07", "Guide_08", "Guide_09", "Guide_10", "Guide_11", "Guide_12", "Guide_13", "Guide_14", "Guide_15",
            "Guide_16", "Guide_17", "Guide_18", "Guide_19", "Guide_20", "Guide_21",
        ]),
        ("letters, wishes and the guest book", "prefabs/ui/menu", ["LetterUI", "TravelerBookUI", "TravelerDetailUI"]),
        ("pictures", "prefabs/ui/menu", ["PictureUI"]),
        ("the tutorial", "prefabs/ui/menu", ["TutorialUI"]),
    ];

    /// <summary>What each path waits for.</summary>
    public static Dictionary<string, string> All => Groups.SelectMany(static group => group.Names.Select(name => (Path: $"{group.Folder}/{name}", group.WaitsFor))).ToDictionary(static one => one.Path, static one => one.WaitsFor, StringComparer.OrdinalIgnoreCase);
}
