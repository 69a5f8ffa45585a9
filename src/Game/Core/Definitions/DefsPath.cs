/// <summary>Where templates and pictures are found. {0} stands for the name of the template.</summary>
public static class DefsPath
{
    /// <summary>
    /// Filled with string.Format, so "Shop" would give "prefabs/ui/common/Shop".
    /// </summary>
    public const string ui_common = "prefabs/ui/common/{0}";
    public const string ui_account = "prefabs/ui/Account/{0}";
    public const string ui_menu = "prefabs/ui/menu/{0}";
    public const string ui_menu_page = "prefabs/ui/menu/page/{0}";
    public const string ui_event = "prefabs/ui/event/{0}";
    /// <summary>
    /// Has no {0}: formatting it would return it unchanged and drop the name, so a name has to be
    /// appended.
    /// </summary>
    public const string outGameDefaultUI = "assets/contents/defaultoutgame/ui/uipopup";
    public const string ui_targetView = "prefabs/ui/targetviewdetail";
    /// <summary>
    /// The argument is only what follows "Album_", so 3 gives "StoryBook/Album_3".
    /// </summary>
    public const string StoryBookPath = "StoryBook/Album_{0}";
    public const string cutScene_Path = "Prefabs/CutScene";
    public const string environment_object_path = "Prefabs/EnvironmentObject";
    public const string treasure_object_path = "Prefabs/ActionObject";
    /// <summary>
    /// A bare name without a folder, unlike the paths above; it doesn't lead to a template until it
    /// is joined to one.
    /// </summary>
    public const string treasure_material_object = "TreasureBox";
    public const string treasure_recipe_object = "RecipeBox";
    public const string whale_big_object = "Whale_Big";
    public const string whale_cloud_object = "Whale_Cloud";
    public const string rainbow_object = "Rainbow_A01";
    public const string whale_cloud_explode = "WhaleCloudExplodeEffect";
    public const string travel_area_effect_path = "Effect/TravelArea";
    public const string landmark_level_up = "TravelArea_LvUp";
    /// <summary>
    /// The name of a sheet, not a path; the pictures in DefsIcon belong to this one.
    /// </summary>
    public const string lobby_atlas = "lobby";
    public const string shop_atlas = "shop";
}
