/*
 * Keeps each player's mailbox as rows that are sent, opened, settled and deleted. GetMails hands
 * out what is due through Send, OpenMail marks a mail as opened, and KeepSave settles it once an
 * uploaded save names it; until then GetMails closes it again. DeleteMail only marks the row,
 * because its presence tells that the player had the mail. Replies are built by Read, which joins
 * the stored row with the translations in the options.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;
using Tindra.Engine;

namespace Tindra.Server;

public sealed partial class GameServer
{
    /// <summary>All but English. Whoever reads only the first four finds them where they always were.</summary>
    private static readonly string[] Languages = ["ko", "jp", "zh_hans", "zh_hant", "th", "vi", "id", "fr", "de", "es", "ru", "pt"];

    /// <summary>
    /// Read takes these by position, from 0 to 10: a change of order here must be made there too.
    /// </summary>
    private const string Columns = "mail_idx, user_idx, global_mail_idx, text, reward_type, reward_id, quantity, state, reg_date, rec_date, expire_date, settled";

    private Answer GetMails(long player, Parsed request, JsonObject reply)
    {
        // Opened, but no save says that it has the gift: the game ended in between.
        _data.Run("UPDATE mails SET state = 0, rec_date = '' WHERE user_idx = ?1 AND state = 1 AND settled = 0", player);
        // The highest number before anything is sent, over all players. If it is 7 and Send adds 8
        // and 9, those two are new and the rest, up to 7, is old.
        var last = _data.Ask<long>("SELECT max(mail_idx) FROM mails");
        foreach (var mail in _options.Mails)
        {
            // Deleted, settled and expired rows count too, so none of them brings the mail back.
            if (mail.From <= Now && Now < mail.Until && _data.Ask<long>("SELECT count(*) FROM mails WHERE user_idx = ?1 AND global_mail_idx = ?2", player, mail.Id) == 0)
            {
                Send(player, mail);
            }
        }

        // Test and mark in one step: a second request on the same day changes no row and sends
        // nothing. IS NOT also holds for NULL, where <> would not.
        if (request["subscribe"].Int() == 1 && _data.Run("UPDATE accounts SET subscriber_day = ?2 WHERE user_idx = ?1 AND subscriber_day IS NOT ?2", player, Day()) > 0)
        {
            // One number a day: whoever has it already knows it again, also after this file was lost.
            Send(player, MailForAll.Daily with { Id = -(int)(Now - DateTime.UnixEpoch).TotalDays });
        }

        // The game joins both lists: each mail stands in one of them.
        reply["new_mails"] = MailsOf(player, last, long.MaxValue);
        reply["mails"] = MailsOf(player, 0, last);
        return Answer.Fine;
    }

    /// <summary>The game grants the gift and uploads its save at once. Until a save names the mail, a repeated request is answered again.</summary>
    private Answer OpenMail(long player, Parsed request, JsonObject reply)
    {
        var mail = request["mail_idx"].Long();
        // CASE sees the state from before the update, so a repeated opening keeps the first date.
        // No row changes for a mail that is settled, deleted or another player's.
        if (_data.Run("UPDATE mails SET state = 1, rec_date = CASE state WHEN 0 THEN ?3 ELSE rec_date END WHERE user_idx = ?1 AND mail_idx = ?2 AND settled = 0 AND deleted = 0", player, mail, Text(Now)) == 0)
        {
            return Answer.MailGone;
        }

        reply["mails"] = MailsOf(player, 0, long.MaxValue);
        reply["update_mail"] = Mail(player, mail);
        return Answer.Fine;
    }

    private Answer DeleteMail(long player, Parsed request, JsonObject reply)
    {
        var mail = request["mail_idx"].Long();
        // An unopened mail cannot be deleted, so its gift is not lost by it.
        if (_data.Run("UPDATE mails SET deleted = 1 WHERE user_idx = ?1 AND mail_idx = ?2 AND state = 1", player, mail) == 0)
        {
            return Answer.MailGone;
        }

        reply["mails"] = MailsOf(player, 0, long.MaxValue);
        reply["delete_mail"] = Mail(player, mail);
        return Answer.Fine;
    }

    /// <summary>
    /// Text, gift and days are copied into the row; later changes in the options do not touch them.
    /// Translations are not stored.
    /// </summary>
    private void Send(long player, MailForAll mail) => _data.Run(
        "INSERT INTO mails (user_idx, global_mail_idx, text, reward_type, reward_id, quantity, reg_date, expire_date) VALUES (?1, ?2, ?3, ?4, ?5, ?6, ?7, ?8)",
        player,
        mail.Id,
        mail.Text,
        (int)mail.Reward,
        mail.Item,
        mail.Amount,
        Text(Now),
        mail.Days);

    /// <summary>
    /// Finds deleted mails as well, which DeleteMail needs for its reply; null if there is no such
    /// row.
    /// </summary>
    private JsonNode? Mail(long player, long mail) =>
        _data.All(Read, $"SELECT {Columns} FROM mails WHERE user_idx = ?1 AND mail_idx = ?2", player, mail).FirstOrDefault().Mail;

    /// <summary>
    /// Newest first, without "after" itself but with "upTo". Expired mails are left out here and
    /// not by the query, since their end is only worked out in Read.
    /// </summary>
    private JsonArray MailsOf(long player, long after, long upTo)
    {
        var mails = new JsonArray();
        foreach (var (mail, end) in _data.All(Read, $"SELECT {Columns} FROM mails WHERE user_idx = ?1 AND mail_idx > ?2 AND mail_idx <= ?3 AND deleted = 0 ORDER BY mail_idx DESC", player, after, upTo))
        {
            if (end > Now)
            {
                mails.Add((JsonNode)mail);
            }
        }

        return mails;
    }

    private (JsonObject Mail, DateTime End) Read(SqliteDataReader row)
    {
        var (id, text) = (row.GetInt64(2), row.GetString(3));
        // Daily mails have the negative number of their day, so they are known by the sign. A mail
        // that has left the options is null here and shows its stored text in all languages.
        var known = id < 0 ? MailForAll.Daily : _options.Mails.FirstOrDefault(mail => mail.Id == id);
        var mail = new JsonObject
        {
            ["mail_idx"] = row.GetInt64(0),
            ["user_idx"] = row.GetInt64(1),
            ["global_mail_idx"] = id,
            ["text_en"] = text,
            ["reason"] = 0,
            ["reward_type"] = row.GetInt64(4),
            ["reward_id"] = row.GetInt64(5),
            ["quantity"] = row.GetInt64(6),
            ["state"] = row.GetInt64(7),
            ["reg_date"] = row.GetString(8),
            ["rec_date"] = row.GetString(9),
            ["expire_date"] = row.GetInt64(10),
        };
        foreach (var language in Languages)
        {
            mail[$"text_{language}"] = known?.Translations.GetValueOrDefault(language) ?? text;
        }

        // The "expire_date" is a number of days: sent on the 1st with 30, a mail ends on the 31st
        // at the same time of day.
        return (mail, DateTime.Parse(row.GetString(8), CultureInfo.InvariantCulture).AddDays(row.GetInt64(10)));
    }
}
