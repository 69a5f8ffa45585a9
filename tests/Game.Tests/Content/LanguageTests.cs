using System.Text.RegularExpressions;

namespace Tindra.Tests;

/// <summary>Whoever translates works in one folder; each line of the complaint names the language, the file, the key and the trouble.</summary>
public sealed partial class LanguageTests
{
    /// <summary>Letters may become so much smaller, not more.</summary>
    private const float Smallest = 0.7f;

    public static TheoryData<string> Written()
    {
        using var stage = new EmptyStage();
        return [.. Localization.Codes.Keys.Where(static code => TextFiles.Folder($"Texts/{code}").Count > 0)];
    }

    [Theory]
    [MemberData(nameof(Written))]
    public void Every_text_is_translated_once_and_fits(string language)
    {
        using var stage = new EmptyStage();
        var faults = new List<string>();
        var done = new HashSet<string>();
        var english = TextFiles.Folder("Texts").ToDictionary(static file => file.Name, static file => Rows(file.Text, 1, 3));
        foreach (var file in TextFiles.Folder($"Texts/{language}"))
        {
            var source = english.GetValueOrDefault(file.Name, []);
            foreach (var (key, text) in Rows(file.Text, 0, 1))
            {
                Need(done.Add(key), $"{file.Name} {key}: stands twice");
                if (source.FirstOrDefault(row => row.Key == key) is not { Key: not null } meant)
                {
                    faults.Add($"{file.Name} {key}: is not in the English file of this name");
                    continue;
                }

                Need(text.Length > 0, $"{file.Name} {key}: is empty");
                Need(!key.Contains("_letter_", StringComparison.Ordinal) || text.Split("\n\n").Length == meant.Text.Split("\n\n").Length, $"{file.Name} {key}: needs a greeting, the letter and a name, with an empty line between them");
                Need(Gaps(text).SequenceEqual(Gaps(meant.Text)), $"{file.Name} {key}: has the gaps {string.Join(' ', Gaps(text))}, not {string.Join(' ', Gaps(meant.Text))}");
                if (Room.Find(room => Regex.IsMatch(key, room.Keys)) is { Keys: not null } room)
                {
                    var share = room.Width * room.Lines / new Label { Font = room.Font, Size = room.Size, Text = text }.PreferredWidth;
                    Need(share >= Smallest, $"{file.Name} {key}: is set at {share:P0} of its size: {text}");
                }
            }
        }

        faults.AddRange(english.SelectMany(static file => file.Value.Select(row => (file.Key, row))).Where(one => one.row.Text.Length > 0 && !done.Contains(one.row.Key)).Select(static one => $"{one.Key} {one.row.Key}: is missing"));
        Assert.True(faults.Count == 0, $"{language}: {faults.Count} faults\n{string.Join('\n', faults)}");

        void Need(bool sound, string trouble)
        {
            if (!sound)
            {
                faults.Add(trouble);
            }
        }
    }

    /// <summary>What texts of each kind are set in, and the narrowest place where they stand: "gallery screens" writes it into words.tsv.</summary>
    private static readonly List<(string Keys, Font Font, float Size, float Width, int Lines)> Room =
    [
        ("^local_menu_(camp|talent|place|landmark|traveler)$", Font.Title, 19, 126, 1),
        ("^local_item_[129].*_name$", Font.Title, 17, 84, 1),
        ("^local_place_.*_name$", Font.Title, 20, 147, 1),
        ("^local_quest_.*_goal$", Font.Title, 20, 220, 1),
        ("^local_(talent|landmark|quest)_.*_name$", Font.Title, 27, 330, 1),
        ("^local_traveler_.*_name$", Font.Title, 22, 130, 1),
        ("^local_tag_.*_name$", Font.Label, 20, 160, 1),
        ("^local_deco_.*_name$", Font.Title, 17, 108, 2),
        ("^local_shop_.*_name$", Font.Title, 21, 198, 1),
        ("^local_guide_.*_desc$", Font.Body, 24, 568, 2),
        ("^local_guide_.*_line_.*$", Font.Label, 19, 480, 2),
        ("^local_option_graphic_.*$", Font.Title, 21, 104, 1),
        ("^local_option_(music|sound|notification|effects)$", Font.Title, 27, 440, 1),
        ("^local_terms_(service|privacy)$", Font.Title, 23, 354, 1),
        ("^local_(max_level)$", Font.Title, 18, 92, 1),
        ("^local_ticket_(tear|nobody_short)$", Font.Title, 29, 170, 1),
        ("^local_(common_confirm|common_cancel|common_close|offline_take|terms_start|terms_all|review_(yes|no|write|suggest))$", Font.Title, 28, 228, 2),
        ("^local_(offline_double|whale_take)$", Font.Title, 23, 174, 2),
    ];

    private static (string Key, string Text)[] Rows(string text, int key, int column) =>
        [.. CSVSerializer.ParseCSV(text, ',').Skip(1).Select(row => (row.ElementAtOrDefault(key)?.Trim() ?? "", row.ElementAtOrDefault(column)?.Trim().Replace("\\n", "\n") ?? ""))];

    private static IEnumerable<string> Gaps(string text) => Gap().Matches(text).Select(static gap => gap.Value).Order(StringComparer.Ordinal);

    [GeneratedRegex(@"\{\d+\}|<color=#[0-9A-F]+>|</color>")]
    private static partial Regex Gap();
}
