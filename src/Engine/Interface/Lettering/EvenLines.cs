using System.Text.RegularExpressions;

namespace Tindra.Engine;

/// <summary>Breaks centered texts as a sign painter would: lines of about the same length, if possible where a sentence ends, and no word alone.</summary>
internal static partial class EvenLines
{
    // More lines than this are running text: nobody looks at their outline.
    private const int MostLines = 5;

    // How much a line's empty share, squared, may be worse for a better place to pause.
    private const float SentenceEnd = 0.2f;
    private const float Pause = 0.06f;

    private const string Closes = "、。，．！？：；」』）";

    private const float Usual = 24;

    // Takes no room, and stands between Thai words.
    private const char Thin = '\u200b';

    /// <summary>The text with line breaks instead of some blanks. It takes as many lines as without them.</summary>
    public static string Break(string text, Font font, float size, float width) =>
        string.Join('\n', text.Split('\n').Select(part => BreakOne(part, font, size, width)));

    public static bool IsKorean(string text) => text.AsSpan().ContainsAnyInRange('\uac00', '\ud7a3');

    /// <summary>The text with line breaks where its lines are full. The layout library would end a Korean line inside a word.</summary>
    public static string KeepWords(string text, Font font, float size, float width) =>
        string.Join('\n', text.Split('\n').Select(part =>
        {
            // Measured once for all sizes: a label tries several.
            var words = Words(part);
            var places = Places(words, font, Usual);
            for (var (i, start) = (1, 0); i < words.Length; i++)
            {
                if ((places[i].To - places[start].From) * size / Usual > width)
                {
                    words[i - 1] = words[i - 1].TrimEnd(' ') + '\n';
                    start = i;
                }
            }

            return string.Concat(words);
        }));

    private static string BreakOne(string text, Font font, float size, float width)
    {
        var lines = TextSetter.Set(text, font, size, width).Lines;
        if (lines is < 2 or > MostLines)
        {
            return text;
        }

        // With the blank behind it, where there is one.
        var words = Words(text);
        if (Best(words, Places(words, font, size), lines, width) is not { } breaks)
        {
            return text;
        }

        var even = string.Join('\n', Enumerable.Range(0, lines).Select(line => string.Concat(words[breaks[line]..breaks[line + 1]]).TrimEnd(' ')));
        // Bold words are wider than they were taken for.
        return TextSetter.HasMarkup(text) && TextSetter.Set(even, font, size, width).Lines > lines ? text : even;
    }

    /// <summary>Where a line may end: behind a blank, behind the signs that close a phrase, and where Japanese goes on with a new word after its small endings.</summary>
    private static string[] Words(string text)
    {
        var words = new List<string>();
        var start = 0;
        for (var i = 1; i < text.Length; i++)
        {
            var (last, next) = (text[i - 1], text[i]);
            if (next is ' ' or Thin || Closes.Contains(next) || !(last is ' ' or Thin || Closes.Contains(last) || (IsHiragana(last) && last is not ('お' or 'ご') && !IsHiragana(next) && next != 'ー')))
            {
                continue;
            }

            words.Add(text[start..i]);
            start = i;
        }

        words.Add(text[start..]);
        return [.. words.Where(static word => word != " ")];

        static bool IsHiragana(char sign) => sign is >= '\u3041' and <= '\u309f';
    }

    /// <summary>The width of the longest word, which must not be broken. Chinese and Japanese break anywhere.</summary>
    public static float LongestWord(string text, Font font, float size)
    {
        var longest = 0f;
        foreach (var word in text.Split([' ', Thin, '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (!word.AsSpan().ContainsAnyInRange('\u2e80', '\uabff') && !word.AsSpan().ContainsAnyInRange('\uf900', '\uffff'))
            {
                longest = Math.Max(longest, TextSetter.Set(word, font, size, 0).Size.X);
            }
        }

        return longest;
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Mark();

    /// <summary>Where each word begins and ends when all stand in one line.</summary>
    private static (float From, float To)[] Places(string[] words, Font font, float size)
    {
        var blank = TextSetter.Set("n n", font, size, 0).Size.X - TextSetter.Set("nn", font, size, 0).Size.X;
        var places = new (float From, float To)[words.Length];
        for (var (i, at) = (0, 0f); i < words.Length; at = places[i].To + (words[i].EndsWith(' ') ? blank : 0), i++)
        {
            places[i] = (at, at + TextSetter.Set(Mark().Replace(words[i].TrimEnd(' '), ""), font, size, 0).Size.X);
        }

        return places;
    }

    /// <summary>The first word of each line, and the end of the last one; nothing when some word is too long for any line.</summary>
    private static int[]? Best(string[] words, (float From, float To)[] places, int lines, float width)
    {
        // Least badness of the first words in so many lines, and the first word of the last of these lines.
        var badness = new float[lines + 1, words.Length + 1];
        var first = new int[lines + 1, words.Length + 1];
        for (var line = 0; line <= lines; line++)
        {
            for (var end = 0; end <= words.Length; end++)
            {
                badness[line, end] = line == 0 && end == 0 ? 0 : float.PositiveInfinity;
                for (var start = 0; line > 0 && start < end; start++)
                {
                    var here = badness[line - 1, start] + Line(start, end);
                    if (here < badness[line, end])
                    {
                        (badness[line, end], first[line, end]) = (here, start);
                    }
                }
            }
        }

        if (float.IsInfinity(badness[lines, words.Length]))
        {
            return null;
        }

        var breaks = new int[lines + 1];
        breaks[lines] = words.Length;
        for (var line = lines; line > 0; line--)
        {
            breaks[line - 1] = first[line, breaks[line]];
        }

        return breaks;

        float Line(int start, int end)
        {
            var empty = 1 - (places[end - 1].To - places[start].From) / width;
            var pause = end == words.Length ? 0 : words[end - 1].TrimEnd(' ')[^1] switch { '.' or '!' or '?' or '。' or '！' or '？' => SentenceEnd, ',' or ':' or ';' or '、' or '，' or '：' => Pause, _ => 0 };
            return empty < 0 ? float.PositiveInfinity : empty * empty - pause;
        }
    }
}
