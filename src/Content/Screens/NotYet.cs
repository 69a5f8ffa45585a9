using DefsValue;

namespace Tindra.Content.Screens;

/// <summary>What buttons and tabs would lead to, but nobody has made yet. Such buttons are not shown, such tabs are locked. The list only shrinks.</summary>
internal static class NotYet
{
    public static readonly E_UIType[] Screens =
    [
        E_UIType.AchievementUI,
        E_UIType.AttendanceUI,
        E_UIType.CraftUI,
        E_UIType.DecoModeUI,
        E_UIType.DecoQuestUI,
        E_UIType.EventUI,
        E_UIType.InventoryUI,
        E_UIType.ItemAccessoryUI,
        E_UIType.LetterUI,
        E_UIType.PictureUI,
        E_UIType.QuestUI,
        E_UIType.ShopUI,
        E_UIType.TravelerBookUI,
        E_UIType.TravelerDetailUI,
    ];

    /// <summary>Pages of the main menu.</summary>
    public static readonly E_MainMenuType[] Pages = [E_MainMenuType.Talent, E_MainMenuType.LandMark];

    /// <summary>Shortcuts to those pages.</summary>
    public static E_QuickMenuType[] Shortcuts => Pages.Contains(E_MainMenuType.Talent) ? [E_QuickMenuType.TalentLevelUp] : [];

    /// <summary>The button, or nothing while its screen is missing: <c>PlainButton("Shop", OpenShop).To(E_UIType.ShopUI)</c>.</summary>
    public static T? To<T>(this T button, E_UIType screen) where T : Component => Screens.Contains(screen) ? null : button;
}
