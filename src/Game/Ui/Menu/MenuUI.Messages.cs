/*
 * Receives messages for the main screen and turns them into changes of its parts, their alpha, the
 * top menu and the favorite's face. Init and Remove both go through Listen, so one list serves
 * subscribing and unsubscribing.
 */
using Brambleworks.Actor;
using Message;

/// <summary>What the main screen is told by others.</summary>
public partial class MenuUI
{
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.MenuTweenUpdate, _OnMotionsChanged);
        how(eMESSAGE_CODE.MailGetMailList, _OnMotionsChanged);
        how(eMESSAGE_CODE.MenuComponentUpdate, _OnComponentUpdate);
        how(eMESSAGE_CODE.MenuComponenetAlphaUpdate, _OnAlphaUpdate);
        how(eMESSAGE_CODE.MenuOpenShowInfo, _OnOpenShowInfo);
        how(eMESSAGE_CODE.TravelerFavoritesUpdate, _OnFavoritesUpdate);
    }

    private void _OnMotionsChanged(IMessage message) => _UpdateShowHideTween();

    private void _OnComponentUpdate(IMessage message)
    {
        var parts = ((MenuComponentUpdate)message).MenuComponentType;
        ShowMenuComponent(parts, false);
        // Needs all seven flags, 127; a message with fewer leaves the music note alone.
        if (parts == E_MenuComponent.AllShow)
        {
            // The music note belongs to the whole main screen, whoever had put it away.
            MessageSender.Instance.MusicButtonUpdate(true);
        }
    }

    private void _OnAlphaUpdate(IMessage message)
    {
        var fade = (MenuComponenetAlphaUpdate)message;
        foreach (var part in _menuComponents)
        {
            // All of a part's flags must be in the message: 6 fades a part with 2, but not one
            // with 12. Wanted stays unchanged.
            if (fade.MenuComponentType.HasFlag(part.MenuComponentType))
            {
                part.SetAlpha(fade.Alpha);
            }
        }
    }

    private void _OnOpenShowInfo(IMessage message) => _topMenuGroup.ShowUpdateTopMenu();

    private void _OnFavoritesUpdate(IMessage message) => ShowFavorite(((TravelerFavoritesUpdate)message).baseActor);

    private void ShowFavorite(BaseActor? traveler)
    {
        // Without an icon, traveler or private data the former face stays.
        if (targetViewIcon is not null && traveler?.PrivateData is { tableData: var row })
        {
            targetViewIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.ui_icon_path, row.ui_icon_name);
        }
    }
}
