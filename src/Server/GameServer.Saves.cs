/*
 * Stores uploaded saves as rows, of which the one with the highest id is the player's current
 * save. KeepSave checks the text, settles the mails it names, adds it and thins out the older
 * ones; LatestSave serves GetSave and the login, platform and event replies.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Tindra.Engine;

namespace Tindra.Server;

public sealed partial class GameServer
{
    /// <summary>
    /// In characters of the text, not bytes: 4194304.
    /// </summary>
    private const int LargestSave = 4 << 20;
    private const int NewestSaves = 10;

    /// <summary>Of each of these days the last save stays.</summary>
    private const int DaysKept = 30;

    private string LatestSave(long player) => _data.Ask<string>("SELECT udata FROM saves WHERE user_idx = ?1 ORDER BY id DESC LIMIT 1", player) ?? "{}";

    private Answer GetSave(long player, Parsed request, JsonObject reply)
    {
        reply["user"] = new JsonObject { ["udata"] = LatestSave(player) };
        return Answer.Fine;
    }

    /// <summary>Only a text that is a begun game takes the place of another.</summary>
    private Answer KeepSave(long player, Parsed request, JsonObject reply)
    {
        var save = request["udata"].Text();
        // The length is tested first, so that a text too long is never parsed.
        if (save.Length > LargestSave || Json.Parse(save)["User"] is var user && user["first_login"].Int() != 1)
        {
            return Answer.NoSave;
        }

        // Gifts that the save has cannot be taken again.
        _data.Run(
            "UPDATE mails SET state = 1, settled = 1 WHERE user_idx = ?1 AND settled = 0 AND global_mail_idx IN (SELECT value FROM json_each(?2))",
            player,
            user["mails"] is { IsList: true } mails ? mails.ToString() : "[]");
        // A repeated upload adds no row, or it would push older saves out of the newest ten.
        if (save == LatestSave(player))
        {
            return Answer.Fine;
        }

        _data.Run("INSERT INTO saves (user_idx, day, udata) VALUES (?1, ?2, ?3)", player, Day(), save);
        // A row goes only if it is in neither list. On 31 January the limit is the 1st, which
        // itself is out: the 2nd to the 31st make 30 days.
        _data.Run(
            """
            DELETE FROM saves WHERE user_idx = ?1
                AND id NOT IN (SELECT id FROM saves WHERE user_idx = ?1 ORDER BY id DESC LIMIT ?2)
                AND id NOT IN (SELECT max(id) FROM saves WHERE user_idx = ?1 AND day > ?3 GROUP BY day)
            """,
            player,
            NewestSaves,
            Now.AddDays(-DaysKept).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture));
        return Answer.Fine;
    }
}
