/*
 * Checks which quest terms offer a shortcut and which page of the main menu a shortcut asks for.
 * The test runner makes a new instance for each case, so the controllers are put on a fresh stage
 * before the static DefsShortcut is asked.
 */
namespace Tindra.Tests;

public sealed class ShortcutTests : IDisposable
{
    private readonly EmptyStage _stage = new();

    public ShortcutTests()
    {
        _stage.Add(new PhotoMissionController());
        _stage.Add(new DecoObjectController());
        _stage.Add(new MoneyDataController());
    }

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(E_QuestTermType.TravelAreaOpen, true)]
    [InlineData(E_QuestTermType.GetMaterial, false)] // Nowhere to go: travelers turn it up.
    [InlineData(E_QuestTermType.DecoMaking, false)] // The Carpenter's station does not stand yet.
    public void Quests_offer_a_way_only_where_there_is_one(E_QuestTermType type, bool isOffered) => Assert.Equal(isOffered, DefsShortcut.IsShorcutQuest(type, 0));

    /// <summary>
    /// The content 7 goes in each time, but only TravelAreaUpgrade hands it on; the others open
    /// their page with 0.
    /// </summary>
    [Theory]
    [InlineData(E_QuestTermType.TravelAreaUpgrade, E_MainMenuType.TravelArea, 7)]
    [InlineData(E_QuestTermType.TravelAreaUpgradeCount, E_MainMenuType.TravelArea, 0)]
    [InlineData(E_QuestTermType.EnvironmentLevel, E_MainMenuType.BaseCamp, 0)]
    [InlineData(E_QuestTermType.TalentLevelCount, E_MainMenuType.Talent, 0)]
    public void Some_lead_to_a_page_of_the_main_menu(E_QuestTermType type, E_MainMenuType page, int content)
    {
        Message.MainMenuOpen? opened = null;
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MainMenuOpen, message => opened = (Message.MainMenuOpen)message);
        // No frame is stepped before the check, so the message has to arrive within this call.
        DefsShortcut.ShorcutQuest(type, 7);
        Assert.Equal(new Message.MainMenuOpen(page, content), opened);
    }
}
