/*
 * Runs LoadUserInfo on a stage with a made-up platform account and checks whose save the player
 * ends up with. A test prepares the save, signs in and then calls Boot, which enters the step and
 * steps frames until it must be done. For the second device one GameServer serves two stages in
 * turn, so only what was uploaded can pass between them.
 */
using Tindra.Server;

namespace Tindra.Tests;

/// <summary>The boot step that loads the save.</summary>
public sealed class LoadUserInfoTests : IDisposable
{
    /// <summary>
    /// Not read-only, since one test replaces it by a second device. Save goes through this field
    /// and so follows the change.
    /// </summary>
    private SaveStage _stage = new();

    private LocalUserInfo Save => _stage.Save;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_first_start_gives_the_starting_values_and_the_platforms_name()
    {
        SignIn("p1", "Ada");
        Boot();
        Assert.Equal((1, "100", "p1", "Ada"), (Save.User.first_login, Save.User.gold, Save.User.platformuserid, Save.User.nickName));
        // The clock may have moved on since the boot, hence the tolerance.
        Assert.Equal(_stage.Timer.CurrentTime, Save.User.firstLoginTime, 1.0);
        Assert.Equal(0, Save.User.lastUpdate);
    }

    /// <summary>
    /// An empty owner and UnknownID count as nobody, so p1 takes such a save over. Without a
    /// sign-in the owner stays. Only p2 against p1 starts afresh, with level 0.
    /// </summary>
    [Theory]
    [InlineData("p1", "p1", 5, "p1")]
    [InlineData("", "p1", 5, "p1")]
    [InlineData("UnknownID", "p1", 5, "p1")]
    [InlineData("p1", "", 5, "p1")]
    [InlineData("p2", "p1", 0, "p1")]
    public void A_save_stays_unless_it_belongs_to_another_account(string saved, string signedIn, int areaLevel, string owner)
    {
        _stage.Begin();
        Save.User.platformuserid = saved;
        Save.SaveLocalTravelData(1, 5);
        Save.SaveAllData();
        // Taken before the boot, since the backup has to be the very text that the other account
        // had stored.
        var text = _stage["Travel"];
        SignIn(signedIn, "");
        Boot();
        Assert.Equal((areaLevel, owner), (Save.GetLocalTravelData(1)?.level ?? 0, Save.User.platformuserid));
        Assert.Equal(areaLevel == 0 ? text : "", _stage.Store.Get("JsonDev3_Travel.backup", ""));
    }

    [Fact]
    public void The_players_second_device_gets_the_save_of_the_first()
    {
        using var server = new GameServer();
        server.Join(_stage.Host, ServerInfo.OwnServer);
        SignIn("p1", "Ada");
        Boot(online: true);
        Assert.Equal("100", Save.User.gold);
        Save.SaveLocalTravelData(1, 5);
        WASServerClient.Instance.UpdateUserInfo(null);
        // The upload needs some frames to reach the server, and has to be through before the first
        // stage is disposed.
        _stage.Step(5);
        var guid = Save.User.guid;
        _stage.Dispose();

        _stage = new SaveStage();
        server.Join(_stage.Host, ServerInfo.OwnServer);
        SignIn("p1", "Ada");
        Boot(online: true);
        // The same guid shows that the account was found again and not made a second time.
        Assert.Equal((5, guid), (Save.GetLocalTravelData(1)?.level, Save.User.guid));
    }

    /// <summary>
    /// Has to come after the stage is made and before Boot, which asks this platform who is
    /// playing.
    /// </summary>
    private static void SignIn(string id, string name) => PlatformManager.Instance.Platform = new Account(id, name);

    private void Boot(bool online = false)
    {
        _stage.Host.Web.Reachable = online;
        var done = 0;
        _stage.Add(new LoadUserInfo()).Enter(() => done++);
        _stage.Step(20);
        // Zero would mean that the step hangs, two that it went on twice.
        Assert.Equal(1, done);
    }

    /// <summary>
    /// An empty id means not signed in. Callbacks are answered at once, and Save and Load answer
    /// false, so no save comes from the platform itself.
    /// </summary>
    private sealed class Account(string id, string name) : IPlatform
    {
        public string Id() => id;

        public string LegacyId() => "";

        public string NickName() => name;

        public bool IsLogin() => id.Length > 0;

        public void Init()
        {
        }

        public void Login(Action<bool>? onReturnCallback, bool force) => onReturnCallback?.Invoke(IsLogin());

        public void Logout(Action<bool>? onReturnCallback) => onReturnCallback?.Invoke(true);

        public void Save(Action<bool>? onReturnCallback) => onReturnCallback?.Invoke(false);

        public void Load(Action<bool>? onReturnCallback) => onReturnCallback?.Invoke(false);
    }
}
