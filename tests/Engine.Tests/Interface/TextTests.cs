/*
 * Checks how text is measured, set, shrunk and broken into lines. Some tests hang a Label into a
 * Screen and read its measures without stepping a frame; the others call TextSetter or EvenLines
 * directly. Signs flattens a set text into one row of glyphs, so that two settings can be compared
 * sign by sign. Expected widths are given as ranges, because they depend on the fonts.
 */
using SkiaSharp;
using static Tindra.Tests.Interface.Screen;

namespace Tindra.Tests.Interface;

public sealed class TextTests : IDisposable
{
    private readonly Screen _screen = new();

    public void Dispose() => _screen.Dispose();

    /// <summary>
    /// Pairs each glyph with its place and copies face and size of its part to it. Zip ends with
    /// the shorter list, so a surplus glyph or place would drop out unnoticed.
    /// </summary>
    private static (SKTypeface Face, float Size, ushort Glyph, SKPoint Place)[] Signs(SetText text) =>
        [.. text.Parts.ToArray().SelectMany(static part => part.Glyphs.Zip(part.Places, (glyph, place) => (part.Face, part.Size, glyph, place)))];

    [Fact]
    public void Measures_are_there_at_once()
    {
        var label = _screen.Add(Element(new Label { Size = 20, Text = "Hello" }, 400, 40));
        var one = label.PreferredWidth;
        label.Text = "Hello Hello";
        // Two words are at least twice as wide as one; the blank between them may add up to 0.3 of
        // a word.
        Assert.InRange(label.PreferredWidth, one * 2, one * 2.3f);
        Assert.Equal(11, label.CharacterCount);

        // Markup must change neither count nor width: 5 letters, a blank and 5 letters are still
        // 11.
        label.Text = "<color=#E58A72>Hello</color> Hello";
        Assert.Equal(11, label.CharacterCount);
        Assert.InRange(label.PreferredWidth, one * 2, one * 2.3f);
    }

    /// <summary>They are set sign by sign, and must look as if they were not.</summary>
    [Theory]
    [InlineData("0")]
    [InlineData("48.36B")]
    [InlineData("+117.41AA")]
    [InlineData("-7:08")]
    public void Amounts_are_set_as_any_other_text(string text)
    {
        foreach (var font in (Font[])[Font.Title, Font.Label, Font.Body])
        {
            // Set may take a quicker way for amounts, while SetAnew gives the measure to compare
            // with. Both get the same text, font and size, so size, count, faces, glyphs and
            // places must agree.
            var (quick, usual) = (TextSetter.Set(text, font, 23, 0), TextSetter.SetAnew(text, font, 23));
            Assert.Equal((usual.Size.X, usual.Size.Y), (quick.Size.X, quick.Size.Y), (one, other) => Near(one.X, other.X) && Near(one.Y, other.Y));
            Assert.Equal(quick.Size, TextSetter.Measure(text, font, 23, 0));
            Assert.Equal(usual.Characters, quick.Characters);
            // The lengths are compared first, since the Zip below would pass over signs that one
            // side lacks.
            Assert.Equal(Signs(usual).Length, Signs(quick).Length);
            foreach (var (one, other) in Signs(quick).Zip(Signs(usual)))
            {
                Assert.True(one.Face == other.Face && one.Glyph == other.Glyph && Near(one.Size, other.Size) && Near(one.Place.X, other.Place.X) && Near(one.Place.Y, other.Place.Y), $"{one} is not {other}");
            }
        }

        static bool Near(float one, float other) => MathF.Abs(one - other) < 0.02f;
    }

    /// <summary>2.44O would read as 2.440 otherwise.</summary>
    [Theory]
    [InlineData("2.44O", "O")]
    [InlineData("+117.41AA", "AA")]
    [InlineData("- 2,44O", "O")]
    [InlineData("295.19N/1.03I", "NI")]
    [InlineData("Open it for <color=#E58A72>+48.30O gold</color>, or 2,44AB.", "OAB")]
    [InlineData("1Aは1000、1Bは1000Aだよ。", "ABA")]
    [InlineData("1A는 1000이에요.", "A")]
    [InlineData("1B คือ 1000A", "BA")]
    [InlineData("Lv.5 CD x2 12:05 106% 5s 3 Kekse 7Up 4F89C2 v1.0.3", "")]
    [InlineData("CD", "")]
    public void Letters_of_amounts_are_smaller_than_their_digits(string text, string letters)
    {
        var set = TextSetter.Set(text, Font.Label, 20, 0);
        // Signs below the asked size of 20 are the shrunken ones, and they must be the expected
        // letters in reading order: "295.19N/1.03I" gives N, then I. An empty expectation means
        // that nothing shrinks, as with "12:05" or "7Up". The expected glyphs are taken from
        // Font.Title although the text is set in Font.Label, so both must give these letters the
        // same glyph numbers.
        Assert.Equal(letters.Select(static letter => Signs(TextSetter.Set($"{letter}", Font.Title, 20, 0))[0].Glyph), Signs(set).Where(static sign => sign.Size < 20).Select(static sign => sign.Glyph));
    }

    /// <summary>The list of languages does. No sign is the one that says that there is none.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("ko")]
    [InlineData("ja")]
    [InlineData("zh-Hant")]
    [InlineData("zh-Hans")]
    [InlineData("th")]
    public void Every_language_names_all_others(string language)
    {
        foreach (var name in (string[])["한국어", "日本語", "繁體中文", "简体中文", "ไทย", "Tiếng Việt", "Русский"])
        {
            // The with expression makes a changed copy, so the shared Font.Label keeps its own
            // language for other tests.
            Assert.DoesNotContain((ushort)0, TextSetter.Set(name, Font.Label with { Language = language }, 20, 0).Parts.ToArray().SelectMany(static part => part.Glyphs));
        }
    }

    [Fact]
    public void Best_fit_takes_the_largest_size_that_fits()
    {
        var label = _screen.Add(Element(new Label { Size = 40, MinSize = 10, Text = "A long line of text" }, 150, 40));
        var size = label.ShownSize;
        Assert.InRange(size, 11, 30);
        label.Rect.Width = 1000;
        // With 1000 of width only the height of 40 still limits the size; 4 of tolerance allows 22
        // to 30.
        Assert.Equal(26, label.ShownSize, 4.0);
        label.Rect.Height = 100;
        // With room on both sides the size stops at the label's own 40 and does not grow to fill
        // the box.
        Assert.Equal(40, label.ShownSize);
    }

    /// <summary>
    /// The rows show a break at the end of a sentence, a break that evens the lines (17 and 20
    /// visible characters, with the tags left whole), a given break that stays, and a text short
    /// enough to stay as it is.
    /// </summary>
    [Theory]
    [InlineData("It fell over the edge. The whale brought it back.", "It fell over the edge.\nThe whale brought it back.")]
    [InlineData("Come in and bring <color=#E58A72>one cup</color> for yourself", "Come in and bring\n<color=#E58A72>one cup</color> for yourself")]
    [InlineData("Two lines\nof its own", "Two lines\nof its own")]
    [InlineData("Short", "Short")]
    public void Centered_lines_are_even_and_pause_where_sentences_do(string text, string lines) =>
        Assert.Equal(lines, EvenLines.Break(text, Font.Body, 24, 420));

    [Fact]
    public void Fitted_words_stay_whole()
    {
        var label = _screen.Add(Element(new Label { Size = 30, MinSize = 10, Wraps = true, Text = "Extraordinarily warm" }, 150, 100));
        // At the shown size the longest word must fit the width of 150, yet fill at least 100 of
        // it, so that shrinking to the minimum at once would not pass unnoticed.
        Assert.InRange(EvenLines.LongestWord(label.Text, label.Font, label.ShownSize), 100, 150);
    }

    [Theory]
    [InlineData(30, 300)]
    [InlineData(24, 333)]
    [InlineData(17, 150)]
    public void Korean_lines_end_between_words(float size, float width)
    {
        const string text = "등불에게. 기차에서 불빛을 봤어요. 그래서 내렸어요.\n오는 내내 달그락거렸어요.";
        var lines = EvenLines.KeepWords(text, Font.Body, size, width);
        // Cut at blanks and line ends, both texts must give the same words. So a break may take
        // the place of a blank, but may not fall inside a word.
        Assert.Equal(text.Split(' ', '\n'), lines.Split('\n').SelectMany(static line => line.Split(' ')));
        // The widest line stays within the width and fills at least 60 percent of it: 180 to 300
        // for the first row. Breaking after each word would fail here.
        Assert.InRange(lines.Split('\n').Max(line => TextSetter.Set(line, Font.Body, size, 0).Size.X), width * 0.6f, width);
        // The untouched text, wrapped by TextSetter at the same width, must come to as many lines,
        // so both ways of breaking have to agree.
        Assert.Equal(lines.Split('\n').Length, TextSetter.Set(text, Font.Body, size, width).Lines);
    }

    [Theory]
    [InlineData("สวัสดีตอนเช้าและขอให้มีวันที่ดี")]
    [InlineData("旅をする動物たちのための小さなキャンプへようこそ")]
    [InlineData("여행하는동물들을위한작은캠프에오신것을환영합니다")]
    public void Text_without_blanks_finds_its_lines(string text)
    {
        var label = _screen.Add(Element(new Label { Size = 30, Wraps = true, Text = text }, 200, 40));
        Assert.True(label.LineCount > 1);
        // Half a unit of leeway is left for rounding. The line count alone would not show a line
        // that sticks out.
        Assert.True(TextSetter.Set(text, Font.Body, 30, 200).Size.X <= 200.5f);
    }
}
