/*
 * Compares the text files of each language with the English ones and reports all faults of a
 * language at once. Read turns files into lines, Units builds a pattern from the language's own
 * words for time, and Troubles judges each line against its English source. Excess measures the
 * text in the real fonts against the place in Room that its key belongs to. English goes through
 * the same checks with itself as the source. The stage is opened over the source folder and its
 * language set before anything is measured.
 */
using System.Text.RegularExpressions;
using Tindra.Content;

namespace Tindra.Tests;

/// <summary>Reads texts where they are written, so that "dotnet test --no-build" judges what has just been saved.</summary>
public sealed partial class LanguageTests
{
    /// <summary>Letters may become so much smaller, not more.</summary>
    private const float Smallest = 0.7f;

    /// <summary>
    /// Five folders up from the test's output lies the root of the repository; another depth of
    /// output folders breaks this path.
    /// </summary>
    private static readonly string Content = Path.GetFullPath("../../../../../src/Content", AppContext.BaseDirectory);

    public static TheoryData<string> Languages => [.. Localization.Codes.Keys];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_text_is_translated_once_and_fits(string language)
    {
        using var stage = new EmptyStage(content: Content);
        // English files have the key in column 1 and the text in column 3, the others in 0 and 1.
        var english = Read("Localization", 1, 3);
        var isEnglish = language == "en";
        var written = isEnglish ? english : Read($"Localization/{language}", 0, 1);
        stage.Host.Language = isEnglish ? "" : language;
        // Throws if an English file repeats a key, so the keys of the source are unique within
        // each file from here on.
        var meant = english.ToDictionary(static line => (line.File, line.Key), static line => line.Text);
        var done = new HashSet<string>();
        var faults = new List<string>();
        var unit = Units(written);
        foreach (var line in written)
        {
            // The first reason that applies wins. Repeats are counted by key alone, so the same
            // key in two files is a repeat as well, and a repeated line is not judged further.
            var troubles = !done.Add(line.Key) ? ["stands here twice: take one out"]
                : meant.TryGetValue((line.File, line.Key), out var source) ? Troubles(line, source, language, unit)
                : ["is no key of the English file of this name: correct it or take it out"];
            faults.AddRange(troubles.Select(trouble => $"{line.File}.csv  {line.Key}  {trouble}\n    {line.Text}"));
        }

        // A key under the wrong file name is already in done, so it is reported above but not a
        // second time as missing.
        faults.AddRange(english.Where(line => !done.Contains(line.Key)).Select(static line => $"{line.File}.csv  {line.Key}  is missing: translate\n    {line.Text}"));
        Assert.True(faults.Count == 0, $"{language}: {faults.Count} faults\n{string.Join('\n', faults)}");
    }

    /// <summary>
    /// Yields every trouble of a line, not just the first, so that a translator can settle them in
    /// one go.
    /// </summary>
    private static IEnumerable<string> Troubles(Line line, string source, string language, Regex unit)
    {
        if (line.Text.Length == 0)
        {
            yield return $"is empty: translate {source}";
        }

        // An unquoted comma splits the text: "key,Yes, please" gives three cells where two are
        // expected, and only "Yes" would be shown.
        if (line.HasMore)
        {
            yield return "goes on behind a comma: put the text in quotes";
        }

        // Marks are compared in sorted order: a translation may put {1} before {0}, but may not
        // drop, add or double one.
        if (!Gaps(line.Text).SequenceEqual(Gaps(source)))
        {
            yield return $"has the marks [{string.Join(' ', Gaps(line.Text))}]: it needs [{string.Join(' ', Gaps(source))}]";
        }

        if (line.Key.Contains("_letter_", StringComparison.Ordinal) && line.Text.Split("\n\n").Length != source.Split("\n\n").Length)
        {
            yield return "is a letter: it needs a greeting, the letter and a name, with an empty line between them";
        }

        // Runes keep a sign outside the basic plane whole, where single chars would print its two
        // halves.
        if (Font.Missing(line.Text, language) is { Length: > 0 } signs)
        {
            yield return $"has signs that our fonts lack, {string.Join(' ', signs.EnumerateRunes().Select(static sign => $"{sign} (U+{sign.Value:X4})"))}: take others, or see \"Fonts\" in docs/content.md";
        }

        if (unit.IsMatch(line.Text))
        {
            yield return "lets a line end between a number and its unit: put a blank of the kind U+00A0 there";
        }

        // Thai has no blanks between words, so a run of 30 letters without any break gives the
        // label nowhere to wrap.
        if (language == "th" && Unmarked().IsMatch(line.Text))
        {
            yield return "does not say where its words end: see \"Thai\" in docs/content.md";
        }

        // The first place whose pattern fits the key counts, so the order of Room matters if
        // patterns overlap. Keys without a place are not measured.
        if (Room.Find(room => Regex.IsMatch(line.Key, room.Keys)) is { } room && Excess(line.Text, room) is > 0 and var excess)
        {
            yield return $"is too long: leave out about {excess} signs{(room.Lines > 1 ? $", or take shorter words for its {room.Lines} lines" : "")}";
        }
    }

    /// <summary>How many signs run over when letters have become as small as they may.</summary>
    private static int Excess(string text, Place room)
    {
        // Measured at the smallest size allowed, so a text is at fault only when shrinking no
        // longer helps.
        var label = Kit.Element(new Label { Font = room.Font, Size = room.Size * Smallest, Wraps = room.Lines > 1, Text = text }).Sized(room.Width, 0);
        // The share of the text that fits. With 126 of room on one line and 168 needed it is 0.75,
        // so 10 signs are 2.5 too many, rounded up to 3. A text that fits by width can still break
        // a word or need another line, which counts as 1.
        var share = room.Width * room.Lines / label.PreferredWidth;
        return share < 1 ? (int)MathF.Ceiling(text.Length * (1 - share)) : label.BreaksWord || (room.Lines > 1 && label.LineCount > room.Lines) ? 1 : 0;
    }

    /// <summary>What texts of each kind are set in, and the narrowest place where they stand: "gallery screens" writes it into words.tsv.</summary>
    private static readonly List<Place> Room =
    [
        new("^local_menu_(camp|talent|place|landmark|traveler)$", Font.Title, 19, 126, 1),
        new("^local_item_[129].*_name$", Font.Title, 17, 84, 1),
        new("^local_place_.*_name$", Font.Title, 20, 147, 1),
        new("^local_quest_.*_goal$", Font.Title, 20, 220, 1),
        new("^local_(talent|landmark|quest)_.*_name$", Font.Title, 27, 330, 1),
        new("^local_traveler_.*_name$", Font.Title, 22, 130, 1),
        new("^local_tag_.*_name$", Font.Label, 20, 160, 1),
        new("^local_deco_.*_name$", Font.Title, 17, 108, 2),
        new("^local_shop_.*_name$", Font.Title, 21, 198, 1),
        new("^local_guide_.*_desc$", Font.Body, 24, 568, 2),
        new("^local_guide_.*_line_.*$", Font.Label, 19, 480, 2),
        new("^local_option_graphic_.*$", Font.Title, 21, 104, 1),
        new("^local_option_(music|sound|notification|effects)$", Font.Title, 27, 440, 1),
        new("^local_terms_(service|privacy)$", Font.Title, 23, 354, 1),
        new("^local_(max_level)$", Font.Title, 18, 92, 1),
        new("^local_ticket_(tear|nobody_short)$", Font.Title, 29, 170, 1),
        new("^local_(common_confirm|common_cancel|common_close|offline_take|terms_start|terms_all|review_(yes|no|write|suggest))$", Font.Title, 28, 228, 2),
        new("^local_(offline_double|whale_take)$", Font.Title, 23, 174, 2),
    ];

    /// <summary>
    /// Skips the heading row. Short rows give empty cells instead of an error, and a written
    /// backslash with n becomes a real line break, as measuring lines and splitting letters need
    /// it.
    /// </summary>
    private static List<Line> Read(string folder, int key, int text) =>
        [.. TextFiles.Folder(folder).SelectMany(file => CSVSerializer.ParseCSV(file.Text, ',').Skip(1).Select(row =>
            new Line(file.Name, row.ElementAtOrDefault(key)?.Trim() ?? "", row.ElementAtOrDefault(text)?.Trim().Replace("\\n", "\n") ?? "", row.Length > text + 1)))];

    /// <summary>A plain blank between a number and what this language writes behind it for percent and times.</summary>
    private static Regex Units(IEnumerable<Line> written)
    {
        // Takes the unit from the time texts by removing the number: "{0}h" leaves "h". Escaping
        // keeps signs such as a dot literal.
        var units = written.Where(static line => line.Key is "local_time_day" or "local_time_hour" or "local_time_min" or "local_time_sec").Select(static line => Regex.Escape(line.Text.Replace("{0}", "", StringComparison.Ordinal).Trim()));
        // Finds "5 %", "{0} %" and "5 / s". The final condition keeps "5 signs" from counting as
        // seconds, and U+00A0 does not match the plain blank.
        return new Regex($@"[}}\d] (/ ?)?(%|s|{string.Join('|', units)})(?!\w)");
    }

    private static IEnumerable<string> Gaps(string text) => Gap().Matches(text).Select(static gap => gap.Value).Order(StringComparer.Ordinal);

    [GeneratedRegex(@"\{\d+\}|<color=#[0-9A-F]+>|</color>")]
    private static partial Regex Gap();

    [GeneratedRegex("[\u0e01-\u0e5b]{30}")]
    private static partial Regex Unmarked();

    private sealed record Line(string File, string Key, string Text, bool HasMore);

    /// <summary>
    /// Keys is a regular expression, and Width is the room for a single one of the Lines.
    /// </summary>
    private sealed record Place(string Keys, Font Font, float Size, float Width, int Lines);
}
