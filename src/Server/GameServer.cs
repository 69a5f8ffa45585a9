using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tindra.Engine;

namespace Tindra.Server;

/// <summary>The number in each reply's "err". All but the first two are shown to the player.</summary>
internal enum Answer
{
    Fine = 200,
    SessionExpired = 20001,
    Senseless = 400,
    UnknownAccount = 404,
    PlatformTaken = 409,
    MailGone = 410,
    NoSave = 422,
}

/// <summary>
/// Accounts, copies of saves, mails and events. The same class answers inside the game and behind a loopback port.
/// It serves the one who owns the machine: it knows no passwords and believes the game about rewards and purchases, so it must never be open to others.
/// </summary>
public sealed partial class GameServer : IDisposable
{
    private static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    private readonly ServerOptions _options;
    private readonly Database _data;
    private readonly Lock _one = new();
    private readonly DateTime _start;
    private readonly double _startSeconds;

    public GameServer(ServerOptions? options = null)
    {
        _options = options ?? new ServerOptions();
        _data = new Database(_options.Folder);
        (_start, _startSeconds) = (_options.Clock.UtcNow, _options.Clock.Seconds);
    }

    /// <summary>A steady timer from the start on: setting the computer's clock moves nobody's game back.</summary>
    public DateTime Now => _start.AddSeconds(_options.Clock.Seconds - _startSeconds);

    /// <param name="path">Such as "ver/check".</param>
    /// <param name="parameters">The request's record as JSON.</param>
    /// <returns>The reply as JSON; nothing for an unknown path.</returns>
    public string? Handle(string path, string parameters)
    {
        lock (_one)
        {
            var reply = new JsonObject { ["err"] = (int)Answer.Fine, ["server_time"] = Text(Now) };
            using var change = _data.Begin();
            if (Find(path, Json.Parse(parameters), reply) is not { } answer)
            {
                return null;
            }

            if (answer == Answer.Fine)
            {
                change.Commit();
            }
            else
            {
                reply = new JsonObject { ["err"] = (int)answer, ["server_time"] = Text(Now) };
            }

            return reply.ToJsonString(Plain);
        }
    }

    /// <summary>A file of the banners. Only names are taken, never paths.</summary>
    public byte[]? ReadFile(string path)
    {
        var parts = path.Split('/');
        if (_options.Files is not { } folder || parts is not ["tindra", "dev" or "live", { Length: > 0 } name] || name[0] == '.' || !name.All(static one => char.IsAsciiLetterOrDigit(one) || one is '.' or '_' or '-'))
        {
            return null;
        }

        var file = Path.Combine(folder, name);
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }

    /// <summary>The server inside the game: requests below the address come here, without a port.</summary>
    public void Join(Host host, string address) => host.Web.Route(address, request =>
    {
        if (request.Form is null)
        {
            return ReadFile(request.Path) is { } file ? new RoutedReply(200, file) : new RoutedReply(404, []);
        }

        return Handle(request.Path, request.Form.GetValueOrDefault("params", "")) is { } reply ? RoutedReply.Text(reply) : new RoutedReply(404, []);
    });

    public void Dispose() => _data.Dispose();

    /// <summary>Dates travel as UTC without a zone.</summary>
    internal static string Text(DateTime date) => date.ToString("yyyy-MM-ddTHH:mm:ss.fff", CultureInfo.InvariantCulture);

    private Answer? Find(string path, Parsed request, JsonObject reply)
    {
        switch (path)
        {
            case "ver/check":
                reply["status"] = (int)_options.Version;
                return Answer.Fine;
            case "login":
                return request.IsObject ? Login(request, reply) : Answer.Senseless;
            case "new_session":
                return NewSession(request, reply);
        }

        Func<long, Parsed, JsonObject, Answer>? work = path switch
        {
            "user/get_info" => GetSave,
            "user/update" => KeepSave,
            "user/get_user_platform" => FindPlatform,
            "mailbox/mailbox_infos" => GetMails,
            "mailbox/get_mail_items" => OpenMail,
            "mailbox/delete_mail" => DeleteMail,
            "get_event" => GetEvents,
            _ => null,
        };
        return work is null ? null : FindPlayer(request) is { } player ? work(player, request, reply) : Answer.SessionExpired;
    }

    private Answer GetEvents(long player, Parsed request, JsonObject reply)
    {
        // The player's copy knows it longer than this file does.
        var since = Json.Parse(LatestSave(player))["User"]["firstLoginTime"].Double();
        _options.Events.Tell(Now, since > 0 && since <= Seconds ? DateTime.UnixEpoch.AddSeconds(since) : null, reply);
        return Answer.Fine;
    }
}
