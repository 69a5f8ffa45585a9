using DefsValue;

namespace Tindra.Content.Screens;

/// <summary>What buttons, tabs and shortcuts would lead to, but nobody has made yet. The template catalog knows: whatever leads to a screen appears with the screen's template.</summary>
internal static class NotYet
{
    /// <summary>Templates of the main menu's pages, by <see cref="E_MainMenuType"/>.</summary>
    public const string Pages = "prefabs/ui/menu/page/";

    /// <summary>Shortcuts to pages that are missing.</summary>
    public static E_QuickMenuType[] Shortcuts => Lacks(E_MainMenuType.Talent) ? [E_QuickMenuType.TalentLevelUp] : [];

    public static bool Lacks(E_UIType screen) => UIPath.Of(screen) is { } path && !Assets.Exists(path.Path);

    public static bool Lacks(E_MainMenuType page) => !Assets.Exists(Pages + page);

    /// <summary>The button, or nothing while its screen is missing: <c>PlainButton("Shop", OpenShop).To(E_UIType.ShopUI)</c>.</summary>
    public static T? To<T>(this T button, E_UIType screen) where T : Component => Lacks(screen) ? null : button;
}
