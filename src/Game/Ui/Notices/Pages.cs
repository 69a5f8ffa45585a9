using UI;

/// <summary>Doors to pages outside the game.</summary>
public static class Pages
{
    /// <summary>Where nothing can show the page, the player learns where it lies.</summary>
    public static void Open(string address)
    {
        var texts = Localization.Instance;
        var refusal = texts.GetLocalText("local_page_not_opened");
        if (address.Length == 0 || App.Place(address) is not { } place)
        {
            UIManager.Instance.Show(E_UIType.SystemMessageUI, new SystemMessageUIData(refusal, null));
        }
        else if (!App.Open(address))
        {
            UIManager.Instance.Show(E_UIType.CommonPopUpUI, new UIParamCommonData(
                refusal, place, false, texts.GetLocalText("local_common_copy"), "", () => App.Copy(place), null));
        }
    }
}
