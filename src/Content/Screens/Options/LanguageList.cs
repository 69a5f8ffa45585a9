/*
 * Builds the language chooser as a hidden veil with a scrolling card on it, for OptionScreen to
 * lay over its own card. Build makes no entries itself: it gives the OptionUI an empty column and
 * a Maker around Entry. The texts of the entries start empty, too.
 */
using Tindra.Content.Icons;
using Tindra.Content.Screens.Start;

namespace Tindra.Content.Screens.Options;

/// <summary>Lies over the settings while the player chooses a language.</summary>
internal static class LanguageList
{
    private const float EntryHeight = 70;
    private const float Gap = 10;

    // More scroll, and half of the next one says so.
    private const float MostShown = 6.5f;

    public static Image Build(OptionUI screen)
    {
        var entries = Column(Gap);
        entries.Padding = new Edges(4, 4, 4, 8);
        // Four languages in use give 4 * 80 + 4 = 324 units of height, just above the 322 that
        // entries, gaps and padding take. Nine are cut to 6.5 * 80 + 4 = 524, and the rest is
        // reached by scrolling.
        var shown = Math.Min(Languages.All().Count(static language => language.isUse), MostShown);
        screen.languageContent = entries.Object;
        screen.languageButton = Maker.Of(Entry);
        screen.languageScroll = Scroll(entries).Sized(0, shown * (EntryHeight + Gap) + 4);
        // A touch on the veil calls Close of the OptionUI, the same method as the back button of
        // the settings.
        var veil = Veil().With(new ButtonEX(screen.Close));
        veil.Add(StitchedCard(480, Title("local_option_language"), screen.languageScroll));
        screen.languageScrollRect = veil.Object;
        return veil.Hidden();
    }

    private static OptionLangueageButton Entry()
    {
        var entry = new OptionLangueageButton { languageText = Text("", Font.Label, 25, Theme.Ink) };
        var mark = Element(new Image { Sprite = new LinePaper(Theme.Buy, 20, 4, Stitched: false) }, Icon(Signs.Check, 34).Pinned(Align.MiddleRight, 14)).Named("Chosen").Filling().Untouched();
        entry.selectBgObj = mark.Object;
        Element(new Image { Sprite = new CardPaper(Color.White, 20, 2) }, entry.languageText.Filling(), mark).Sized(0, EntryHeight).Named("Entry").With(entry, new ButtonEX(entry.OnClickBtnLangeage), new UIButtonScale());
        return entry;
    }
}
