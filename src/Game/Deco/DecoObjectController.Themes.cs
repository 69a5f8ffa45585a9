/// <summary>Looks of the island. One is chosen; another one may be tried on while the player decorates.</summary>
public partial class DecoObjectController
{
    private const int DefaultTheme = 1;

    private readonly Dictionary<int, CustomizeThemeElement> _dicThemeElements = [];
    /// <summary>
    /// The look in view, which differs from the equipped one while another is tried on.
    /// _InitCustomizeTheme must set it before a part opens, since _OpenDecoPlaceObject reads its
    /// Id.
    /// </summary>
    private CustomizeThemeElement _currentTheme = null!;

    public CustomizeThemeElement? GetTheme(int id) => _dicThemeElements.GetValueOrDefault(id);

    public bool IsHaveTheme(int id) => GetTheme(id)?.IsHave ?? false;

    public void BuyTheme(int id)
    {
        // Goes on only for a look that is not owned yet and is sold for ruby; a total equal to the
        // price is enough.
        if (GetTheme(id) is not { IsHave: false, TableData: { purchase_type: E_ThemePurchaseType.Ruby, purchase_value: var price } } theme
            || MoneyDataController.Instance.GetTotalRuby() < price)
        {
            return;
        }

        LogManager.OnAnalyticsLogEvent("Ruby_Use", "BuyTheme", price);
        MoneyDataController.Instance.UseRuby(price, true);
        theme.GetTheme();
        Save.GetTheme(id);
        WASServerClient.Instance.UpdateUserInfo(null);
    }

    /// <summary>Tries a look on, owned or not.</summary>
    public void ChangeThemeIsland(int id)
    {
        if (id == _currentTheme.Id || GetTheme(id) is not { } theme)
        {
            return;
        }

        View(theme);
        foreach (var (level, place) in _dicDecoPlaceObject)
        {
            // For the equipped look a part returns to what it had, and nothing is loaded. Another
            // look is loaded as a new copy for each part.
            if (theme.IsEquip)
            {
                place.ReturnOriginTheme();
            }
            else
            {
                place.SetPreveiwThemeObject(_GetThemeObject(id, level));
            }
        }
    }

    /// <summary>Chooses a look that the player has.</summary>
    public void ChangeThemeData(int id)
    {
        if (!IsHaveTheme(id))
        {
            return;
        }

        ChangeThemeIsland(id);
        // Reached when the look was chosen before: at most the view has changed back, and there is
        // nothing to save or report.
        if (_currentTheme.IsEquip)
        {
            return;
        }

        // The old look is released first: with both equipped, this search could find the new one
        // instead.
        _dicThemeElements.Values.FirstOrDefault(static theme => theme.IsEquip)?.Equip(false);
        _currentTheme.Equip(true);
        foreach (var place in _dicDecoPlaceObject.Values)
        {
            place.ChangeThemeObject();
        }

        Save.ChangeTheme(id);
        QuestController.Instance.UpdateQuest(E_QuestTermType.ApplyNewTheme, id);
    }

    private void _InitCustomizeTheme()
    {
        _dicThemeElements.Clear();
        foreach (var row in CSVDataManager.Instance.CustomizeThemeData)
        {
            _dicThemeElements.Add(row.id, new CustomizeThemeElement(row, Save.DecoObjectInventory.listTheme.Contains(row.id)));
        }

        // The first look is granted and chosen before the saved choice is read below. The table
        // must have a row for it, or the indexer throws.
        if (!IsHaveTheme(DefaultTheme))
        {
            _dicThemeElements[DefaultTheme].GetTheme();
            Save.GetTheme(DefaultTheme);
            Save.ChangeTheme(DefaultTheme);
        }

        // A look that the game no longer has gives way to the first one.
        _currentTheme = GetTheme(Save.DecoObjectInventory.theme) ?? _dicThemeElements[DefaultTheme];
        _currentTheme.Equip(true);
        _currentTheme.Select(true);
    }

    private void _ReturnCustomizeOriginTheme()
    {
        if (!_currentTheme.IsEquip)
        {
            // First throws when nothing is equipped, so one look has to stay equipped from
            // _InitCustomizeTheme on.
            ChangeThemeIsland(_dicThemeElements.Values.First(static theme => theme.IsEquip).Id);
        }
    }

    private void View(CustomizeThemeElement theme)
    {
        _currentTheme.Select(false);
        _currentTheme = theme;
        _currentTheme.Select(true);
    }

    /// <summary>
    /// The theme gives the folder and the row of the part gives the prefab. Null when either of
    /// them or the asset is missing; otherwise each call makes another copy.
    /// </summary>
    private DecoThemeObject? _GetThemeObject(int themeId, int id) =>
        CSVDataManager.Instance.GetDecoPlaceData(id) is { } place && GetTheme(themeId) is { } theme
            ? ResourceManager.Instance.LoadAsset(theme.Path, place.island_prefab)?.Copy(Object).Get<DecoThemeObject>()
            : null;
}
