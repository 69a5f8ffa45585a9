/*
 * Turns the ids in a request into an account and gives out the session that the player's other
 * requests must show. Login finds or creates the account, binds the platform id, reads the
 * operator's state and ends in BeginSession; NewSession only renews the session. FindPlayer then
 * turns guid and session back into the player's number before a handler runs. Requests come
 * through Handle, under its lock, and their writes are committed only with Answer.Fine.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json.Nodes;
using Tindra.Engine;

namespace Tindra.Server;

public sealed partial class GameServer
{
    private const int LongestId = 128;
    private const int TakeServerCopy = 1;

    /// <summary>Seconds.</summary>
    private const double SessionLife = 24 * 3600;

    private double Seconds => (Now - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>An operator's command. 1: the game takes the server's copy at the next login, once. 2: the account is closed. 0: neither.</summary>
    public void SetState(string guid, int state)
    {
        // The lock of Handle: a command cannot fall between a login's reading of the state and its
        // reset.
        lock (_one)
        {
            _data.Run("UPDATE accounts SET state = ?2 WHERE guid = ?1", guid, state);
        }
    }

    private static string NewId() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    /// <summary>
    /// An id of 128 characters passes, one of 129 becomes empty and counts as none.
    /// </summary>
    private static string Id(Parsed id) => id.Text() is { Length: <= LongestId } text ? text : "";

    private Answer Login(Parsed request, JsonObject reply)
    {
        var (guid, platform) = (Id(request["guid"]), Id(request["platformuserid"]));
        var player = FindAccount(guid, platform);
        if (platform.Length > 0)
        {
            var owner = _data.Ask<long>("SELECT user_idx FROM accounts WHERE platform = ?1", platform);
            // Account A logs in with a platform id of account B: with the wish to change it is
            // refused, without it A goes on and the id stays with B.
            if (request["change_platformId"].Int() == 1 && owner != 0 && owner != player)
            {
                return Answer.PlatformTaken;
            }

            if (owner == 0)
            {
                // Without the wish to change, only an account that has no platform id gets one.
                _data.Run("UPDATE accounts SET platform = ?2 WHERE user_idx = ?1 AND (platform IS NULL OR ?3)", player, platform, request["change_platformId"].Int() == 1);
            }
        }

        var state = (int)_data.Ask<long>("SELECT state FROM accounts WHERE user_idx = ?1", player);
        if (state == TakeServerCopy)
        {
            // Said once: at every login it would throw away what was played since.
            _data.Run("UPDATE accounts SET state = 0 WHERE user_idx = ?1", player);
        }

        // The guid is read back, because the account may have been found by platform id or just
        // got a new guid, and FindPlayer will ask for the stored one.
        reply["account"] = new JsonObject
        {
            ["user_idx"] = player,
            ["guid"] = _data.Ask<string>("SELECT guid FROM accounts WHERE user_idx = ?1", player),
            ["platformuserid"] = _data.Ask<string>("SELECT platform FROM accounts WHERE user_idx = ?1", player) ?? "",
        };
        reply["user"] = new JsonObject { ["state"] = state, ["udata"] = LatestSave(player) };
        reply["attendance_event"] = _options.Attendance;
        reply["session_id"] = BeginSession(player);
        return Answer.Fine;
    }

    /// <summary>By its id, else by its platform id, else a new one. An id that nobody knows is taken over: this file may have been lost, the player's own save was not.</summary>
    private long FindAccount(string guid, string platform)
    {
        var known = guid.Length > 0 ? _data.Ask<long>("SELECT user_idx FROM accounts WHERE guid = ?1", guid) : 0;
        if (known == 0 && platform.Length > 0)
        {
            known = _data.Ask<long>("SELECT user_idx FROM accounts WHERE platform = ?1", platform);
        }

        // The guid goes first. An unknown guid with a known platform id leads to the platform's
        // account, and the new guid is not stored.
        return known != 0 ? known : _data.Ask<long>("INSERT INTO accounts (guid) VALUES (?1) RETURNING user_idx", guid.Length > 0 ? guid : NewId());
    }

    private string BeginSession(long player)
    {
        var session = NewId();
        // One session for each account: a new one ends the last. FindPlayer does not prolong it,
        // so it lasts 86400 seconds from here.
        _data.Run("UPDATE accounts SET session = ?2, session_at = ?3 WHERE user_idx = ?1", player, session, Seconds);
        return session;
    }

    private Answer NewSession(Parsed request, JsonObject reply)
    {
        var player = _data.Ask<long>("SELECT user_idx FROM accounts WHERE guid = ?1 AND user_idx = ?2", Id(request["guid"]), request["user_idx"].Long());
        if (player == 0)
        {
            return Answer.UnknownAccount;
        }

        reply["session_id"] = BeginSession(player);
        return Answer.Fine;
    }

    /// <summary>Nothing without the session of the last login.</summary>
    private long? FindPlayer(Parsed request) =>
        _data.Ask<long>("SELECT user_idx FROM accounts WHERE guid = ?1 AND session = ?2 AND session_at > ?3", Id(request["guid"]), Id(request["session_id"]), Seconds - SessionLife) is not 0 and var player ? player : null;

    private Answer FindPlatform(long player, Parsed request, JsonObject reply)
    {
        var platform = Id(request["platformuserid"]);
        var owner = platform.Length > 0 ? _data.Ask<long>("SELECT user_idx FROM accounts WHERE platform = ?1", platform) : 0;
        // An unknown or empty platform id is no error: the reply is Fine, without a "user".
        reply["is_user"] = owner != 0;
        if (owner != 0)
        {
            reply["user"] = new JsonObject { ["guid"] = _data.Ask<string>("SELECT guid FROM accounts WHERE user_idx = ?1", owner), ["udata"] = LatestSave(owner) };
        }

        return Answer.Fine;
    }

    /// <summary>
    /// Year first, so that KeepSave can compare days as text.
    /// </summary>
    private string Day() => Now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
