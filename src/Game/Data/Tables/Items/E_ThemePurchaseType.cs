/// <summary>
/// Ways to get an island theme, held by a CustomizeThemeData row beside its purchase_value.
/// </summary>
public enum E_ThemePurchaseType
{
    Ruby = 0,
    Event = 1,
    InApp = 2,
}
