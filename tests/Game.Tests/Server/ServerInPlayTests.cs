/*
 * Runs the complete game and watches its start, its login and its restart while the server is
 * absent, comes back or demands that its copy be taken. Until waits for a condition and names what
 * it waits for, while Wait lets a fixed time of play pass. The order of steps matters: the state
 * of the store, the web or the server is set before the action that is to meet it.
 */
using Tindra.Content;
using Tindra.Server;

namespace Tindra.Tests;

/// <summary>The whole game with its server: the first start, and a server that comes and goes.</summary>
public sealed class ServerInPlayTests
{
    [Fact]
    public void A_new_player_agrees_to_the_terms_once()
    {
        using var game = new TestGame();
        // Taken out before Root.Start, so that the start finds no agreement and has to ask.
        game.Host.Stores.Protected.Delete(ConstantValue.term_agree);
        Root.Start(game.Host);
        game.Until(() => game.Text.Contains("Before you come in"), "the terms");
        game.Wait(1);
        // Coming in without having agreed must leave the terms on the screen.
        game.Tap("Come in");
        game.Wait(0.5);
        Assert.Contains("Before you come in", game.Text);
        game.Tap("Yes to both");
        game.UntilBooted();
        Assert.True(LocalUserInfo.Instance.isTerms);
    }

    [Fact]
    public void The_game_goes_on_without_a_server_and_catches_up_with_it()
    {
        using var game = new TestGame();
        // Cut off before the game starts, so that its first login already fails.
        game.Host.Web.Reachable = false;
        game.Play();
        game.Wait(3);
        Assert.False(GameTimer.Instance.IsSyncTimeServer);
        Assert.False(WASServerClient.Instance.IsConnectNetwork());
        UIManager.Instance.Show(E_UIType.MailBoxUI);
        game.Until(() => game.Text.Contains("The line is quiet"), "the news that mails have to wait");
        game.Host.Web.Reachable = true;
        game.Until(() => WASServerClient.Instance.IsConnectNetwork(), "the login");
        Assert.True(GameTimer.Instance.IsSyncTimeServer);
        Assert.Equal(1, LocalUserInfo.Instance.User.first_login);

        // Listening begins after the first login, so the list holds just the later loss and
        // return: one false, one true.
        var news = new List<bool>();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, message => news.Add(((Message.ServerStateChange)message).bConnectNetwork));
        game.Host.Web.Reachable = false;
        game.Wait(1);
        game.Host.Web.Reachable = true;
        game.Wait(1);
        Assert.Equal([false, true], news);
        Assert.True(WASServerClient.Instance.IsConnectNetwork());
    }

    [Fact]
    public void A_copy_that_must_be_taken_during_play_starts_the_game_anew_with_it()
    {
        using var game = new TestGame();
        using var server = new GameServer(new ServerOptions { Clock = game.Clock });
        server.Join(game.Host, ServerInfo.OwnServer);
        game.Play();
        game.Until(() => WASServerClient.Instance.IsConnectNetwork(), "the login");
        var save = LocalUserInfo.Instance;
        MoneyDataController.Instance.AddGold(4321, true);
        save.SaveLocalMoneyData();
        // Sends the save with the 4321 gold to the server. The million that follows is added only
        // on this side, so it tells the two copies apart.
        WASServerClient.Instance.UpdateUserInfo(null);
        game.Wait(1);
        var uploaded = save.User.gold;

        MoneyDataController.Instance.AddGold(1_000_000, true);
        // Set before the logout, so that the next login meets it.
        server.SetState(save.User.guid, 1);
        WASServerClient.Instance.ServerLogout();
        // The end is awaited first, since the old play could otherwise pass for the second start.
        game.Until(() => !GamePlayManager.Instance.Alive() || !GamePlayManager.Instance.IsGamePlay, "the end of the play");
        game.Until(() => GamePlayManager.Instance is { } play && play.Alive() && WASServerClient.Instance.IsConnectNetwork(), "the second start");
        Assert.Equal(uploaded, save.User.gold);
    }
}
