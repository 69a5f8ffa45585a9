/*
 * Covers the way of a text from the table to the label: splitting the cells, finding a key,
 * choosing the language at the start, filling gaps with English and refreshing labels after a
 * change. The tests about the start use an empty stage and their own Localization, so they can set
 * the device, the store and the list before Init reads them. The others use the stage with the
 * real texts.
 */
using Tindra.Content.Screens.Start;

namespace Tindra.Tests;

public sealed class LocalizationTests
{
    /// <summary>
    /// Blank lines and the empty cell after a last comma are dropped, but an empty cell in the
    /// middle stays: "e,,f" has three. Inside quotes a doubled or a backslashed quote is one quote,
    /// a line break does not end the row, and a written \n becomes a break. Outside quotes the
    /// written \n stays as two characters.
    /// </summary>
    [Theory]
    [InlineData("a,b\r\nc,d,\n\ne,,f", "a|b", "c|d", "e||f")]
    [InlineData("k,\"one, two\",\"say \"\"hi\"\" or \\\"ho\\\"\"\n", "k|one, two|say \"hi\" or \"ho\"")]
    [InlineData("k,\"two\\nlines\nthree\",x", "k|two\nlines\nthree|x")]
    [InlineData("k,two\\nlines", "k|two\\nlines")]
    public void Tables_are_split_into_cells(string text, params string[] rows) =>
        Assert.Equal(rows, CSVSerializer.ParseCSV(text, ',').Select(row => string.Join('|', row)));

    [Fact]
    public void Texts_are_found_by_key_and_missing_ones_show()
    {
        using var stage = new ScreenStage();
        var texts = Localization.Instance;
        // The key is trimmed before the search, while the two cases below give a readable message
        // instead of an empty text.
        Assert.Equal("Mail", texts.GetLocalText(" local_menu_mail "));
        Assert.Equal("LocalKey Empty", texts.GetLocalText(""));
        Assert.Equal("[local_x] key Not Found", texts.GetLocalText("local_x"));
        Assert.Equal("2\u00a0d", texts.GetLocalTextFormat("local_time_day", 2));
        texts.languageMap["bad"] = "{0} and {1}";
        // The pattern wants two values and gets one. The result is null and no exception.
        Assert.Null(texts.GetLocalTextFormat("bad", 1));
    }

    /// <summary>
    /// A stored -1 or Unknown leaves the choice to the device. French is switched off and falls to
    /// English, traditional Chinese is taken in by the exceptions of Japanese, and a stored
    /// Japanese wins over a Korean device.
    /// </summary>
    [Theory]
    [InlineData("ko", -1, SystemLanguage.Korean)]
    [InlineData("fr", -1, SystemLanguage.English)]
    [InlineData("zh-Hant", -1, SystemLanguage.Japanese)]
    [InlineData("ko", (int)SystemLanguage.Japanese, SystemLanguage.Japanese)]
    [InlineData("ko", (int)SystemLanguage.Unknown, SystemLanguage.Korean)]
    public void The_player_then_the_system_decides_about_the_language(string device, int stored, SystemLanguage language)
    {
        using var stage = new EmptyStage();
        App.Device.Language = device;
        stage.Host.Stores.Protected.Set("Localization", stored);
        var texts = new Localization
        {
            listLanguage =
            [
                new() { language = SystemLanguage.French, isUse = false },
                new() { language = SystemLanguage.Korean },
                new() { language = SystemLanguage.Japanese, exceptions = [SystemLanguage.ChineseTraditional] },
                new() { language = SystemLanguage.English },
            ],
        };
        stage.Add(texts);
        texts.Init();
        Assert.Equal(language, texts.currentLanguage);
        // Init also writes its choice back, so the next start finds it stored.
        Assert.Equal((int)language, stage.Host.Stores.Protected.Get("Localization", -1));
    }

    [Fact]
    public void What_a_language_lacks_is_english()
    {
        using var content = new TempFolder();
        Directory.CreateDirectory(Path.Combine(content.Path, "Localization", "ja"));
        // Three cases: "a" has a column and an own file, and the own file wins. "b" has only the
        // column. "c" is empty in the own file and has no cell in the column, so the English word
        // is used.
        File.WriteAllText(Path.Combine(content.Path, "Localization", "one.csv"), "note,key,ko,en,ja\n,a,,Lamp,column\n,b,,Camp,キャンプ\n,c,,Guest\n");
        File.WriteAllText(Path.Combine(content.Path, "Localization", "ja", "one.csv"), "key,text\na,ランプ\nc,\n");
        using var stage = new EmptyStage(content: content.Path);
        App.Device.Language = "ja";
        var texts = stage.Add(new Localization { listLanguage = Languages.All() });
        texts.Init();
        Assert.Equal("ランプ キャンプ Guest", $"{texts.GetLocalText("a")} {texts.GetLocalText("b")} {texts.GetLocalText("c")}");
    }

    [Fact]
    public void Texts_follow_a_change_of_the_language()
    {
        using var stage = new ScreenStage();
        var texts = Localization.Instance;
        texts.listLanguage.Find(data => data.language == SystemLanguage.Thai)!.isUse = true;
        var label = new Label { Font = Font.Title, Cuts = true };
        var text = new LocalFont { _localKey = "local_menu_mail" };
        stage.Host.Scenes.Add(new SceneObject("Text", label, text));
        var calls = 0;
        text.SetChangeLocalText(() => calls++);
        stage.Step();
        Assert.Equal(("Mail", Font.Title, true), (label.Text, label.Font, label.Cuts));

        texts.ChangeLocalizationLanguage(SystemLanguage.Thai);
        stage.Step(3);
        // Thai brings the line height of its own font and switches off the cutting. Both are
        // undone by the way back to English below, so the label has to remember what it had at
        // first.
        Assert.Equal((Font.Title with { LineHeight = texts.GetFont("Thai").LineHeight }, false), (label.Font, label.Cuts));
        texts.ChangeLocalizationLanguage(SystemLanguage.English);
        stage.Step(3);
        Assert.Equal(("Mail", Font.Title, true), (label.Text, label.Font, label.Cuts));
        // Counted over the whole test, so one refresh too many fails as well as a lost one.
        Assert.Equal(4, calls);
    }

    [Fact]
    public void Offered_languages_are_written()
    {
        using var stage = new ScreenStage();
        var texts = Localization.Instance;
        var english = texts.languageMap.Count;
        foreach (var language in Languages.All().Where(language => language.isUse))
        {
            texts.ChangeLocalizationLanguage(language.language);
            // The first count takes in all keys, this one only those with a text, so one empty
            // text in an offered language fails.
            Assert.Equal(english, texts.languageMap.Count(text => text.Value.Length > 0));
        }
    }
}
