/// <summary>Where the template of a screen is found.</summary>
/// <param name="bundle_name">The folder; {0} stands for the template's name.</param>
/// <param name="asset_name">The template's name.</param>
public readonly record struct UIPath(string bundle_name, string asset_name)
{
    public string Path => string.Format(bundle_name, asset_name);

    /// <summary>All screens but the visit, whose template is named when it opens.</summary>
    internal static Dictionary<E_UIType, UIPath> CreateTable()
    {
        var table = new Dictionary<E_UIType, UIPath>();
        foreach (var type in Enum.GetValues<E_UIType>())
        {
            if (FolderOf(type) is { } folder)
            {
                table[type] = new UIPath(folder, type == E_UIType.TermsPopupUI ? "TermsUI" : type.ToString());
            }
        }

        return table;
    }

    /// <summary>Nothing for the visit, and for screens that are none.</summary>
    private static string? FolderOf(E_UIType type) => type switch
    {
        E_UIType.StoryBookUI or E_UIType.NeglectModeUI or E_UIType.InductionIDFAPopupUI or E_UIType.EventUI => null,
        E_UIType.BTSLoadingUI or E_UIType.TitleUI or E_UIType.CommonPopUpUI or E_UIType.LoadingUI => DefsPath.ui_common,
        E_UIType.EventPreviewPopupUI => DefsPath.ui_event,
        E_UIType.TermsPopupUI => DefsPath.ui_account,
        _ => DefsPath.ui_menu,
    };
}
