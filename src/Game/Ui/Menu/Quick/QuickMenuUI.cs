/*
 * Ties the shortcut container and the self-acting panels of the main screen to the game's
 * messages. Init starts the container, brings the panels up to date and only then subscribes;
 * Remove undoes the listening. Changes of gold, rubies or tickets refresh the panels through
 * UpdateMenu, while the opening of the first guests' area also reveals the ways to the travelers.
 */
using Message;

/// <summary>The shortcuts of the main screen: those that others post, and panels that look after the game themselves.</summary>
public class QuickMenuUI : BaseQuickMenu
{
    // With this area the first travelers come.
    internal const int FirstGuestsArea = 2;

    /// <summary>
    /// The invitation panels and the book may be missing from a screen, so they are called only
    /// where they exist; the level panel and the container are required.
    /// </summary>
    internal QuickMenu_InviteTraveler? _quickInviteTraveler;
    internal QuickMenu_InviteVipTraveler? _quickInviteVipTraveler;
    internal QuickMenu_AreaLevelUp _quickAreaLevelUp = null!;
    internal QuickMenuButtonContainer _quickMenu = null!;
    internal QuickMenu_TravelerBook? _quickTravelerBook;

    /// <summary>Ways to all travelers, shown when the first can come.</summary>
    internal List<SceneObject> _btnTravelerOpen = [];

    /// <summary>
    /// An area that cannot be found counts as closed.
    /// </summary>
    internal static bool AreGuestsOpen => TravelAreaController.Instance.GetTravelElement(FirstGuestsArea) is { } area && area.IsOpen();

    public void Init()
    {
        _quickMenu.Init();
        UpdateMenu();
        // The area may have been opened long ago, and then no message will come to show these
        // buttons.
        ShowTravelerButtons(AreGuestsOpen);
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public void Remove()
    {
        _quickMenu.Remove();
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    public void UpdateMenu()
    {
        _quickInviteTraveler?.UpdateMenu();
        _quickInviteVipTraveler?.UpdateMenu();
        _quickAreaLevelUp.UpdateMenu();
    }

    public void UpdateTravelerBookMenu() => _quickTravelerBook?.ForceShow();

    private void ShowTravelerButtons(bool shown) => _btnTravelerOpen.ForEach(button => button.Active = shown);

    /// <summary>
    /// Adding and removing go through the same list, so the two cannot drift apart.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.ChangeGold, _OnChangeMoney);
        how(eMESSAGE_CODE.UpdateVipTicket, _OnChangeRuby);
        how(eMESSAGE_CODE.ChangeRuby, _OnChangeRuby);
        how(eMESSAGE_CODE.TravelObjectAppear, _OnTravelObjectAppear);
    }

    private void _OnChangeMoney(IMessage message) => UpdateMenu();

    /// <summary>Who can be invited depends on it.</summary>
    private void _OnChangeRuby(IMessage message)
    {
        // The list comes first, since the panels ask the controller who can be invited when they
        // are updated.
        TravelerController.Instance.UpdateInviteAbleList();
        UpdateMenu();
    }

    private void _OnTravelObjectAppear(IMessage message)
    {
        // Any other area changes nothing here: only area 2 opens the guests.
        if (((TravelObjectAppear)message).id != FirstGuestsArea)
        {
            return;
        }

        ShowTravelerButtons(true);
        _quickInviteTraveler?.UpdateMenu();
        _quickInviteVipTraveler?.UpdateMenu();
        _quickTravelerBook?.UpdateMenu();
    }
}
