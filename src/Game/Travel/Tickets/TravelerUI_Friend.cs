/*
 * Shows the picture and name from a traveler's table row and, on a click, closes an open main menu
 * and then the ticket window before it hands the remembered actor to
 * TravelerUI_TravelerSlot.LookAt.
 */
using Brambleworks.Actor;

/// <summary>Somebody who got off the train long ago. A touch looks at them.</summary>
public sealed class TravelerUI_Friend : Component
{
    internal Image picture = null!;
    internal Label nameText = null!;

    private BaseActor _actor = null!;

    public void Init(TravelerData row, BaseActor actor)
    {
        _actor = actor;
        (picture.Sprite, nameText.Text) = (ResourceManager.Instance.LoadSpriteFromAtlas(row.ui_icon_path, row.ui_icon_name), Localization.Instance.GetLocalText(row.local_name));
    }

    public void OnClick()
    {
        if (UIManager.Instance.menuUI is { IsMainMenuOpen: true } menu)
        {
            menu.OnClickCloseMainMenu(false);
        }

        UIManager.Instance.Close(E_UIType.TravelerUI);
        TravelerUI_TravelerSlot.LookAt(_actor);
    }
}
