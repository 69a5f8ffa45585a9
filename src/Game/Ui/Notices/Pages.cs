using UI;

/// <summary>Doors to pages outside the game.</summary>
public static class Pages
{
    /// <summary>Without an address, says so instead of doing nothing.</summary>
    public static void Open(string address)
    {
        if (address.Length == 0 || !App.Open(address))
        {
            UIManager.Instance.Show(E_UIType.SystemMessageUI, new SystemMessageUIData(Localization.Instance.GetLocalText("local_page_not_opened"), null));
        }
    }
}
