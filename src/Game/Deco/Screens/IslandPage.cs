/// <summary>Pages about the island open over the play and over decorating. Only the play has buttons and counters that make room for them.</summary>
internal static class IslandPage
{
    public static void Opened()
    {
        MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllHide);
        UIManager.Instance.HideTopUI();
    }

    public static void Closed()
    {
        if (GamePlayManager.Instance.PlayMode == GamePlayMode.Normal)
        {
            UIManager.Instance.ShowHome();
        }
    }
}
