/*
 * Builds the balances by one pattern: the display component is made first with its number label,
 * the label is laid out beside an icon, and the component then joins the object that holds both.
 * Callers get the component back, not the layout.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Economy;

/// <summary>The four balances of the top bar.</summary>
internal static class Counters
{
    public static GoldDisplay Gold()
    {
        // Kept in a local because it is needed twice: the layout takes the label itself, the
        // display takes what Told makes of it.
        var perSecond = Text("", Font.Label, 15.5f, Theme.Income);
        var counter = new GoldDisplay { _moneyValue = Number(), _goldPerSecond = Told(perSecond) };
        Counter(Icon(Menus.Coin), 208, counter._moneyValue, perSecond).Named("Gold").With(counter, new HudPaper());
        return counter;
    }

    public static HeartDisplay Hearts()
    {
        var counter = new HeartDisplay { _moneyValue = Number() };
        Counter(Icon(Menus.Heart), 152, counter._moneyValue).Named("Hearts").With(counter, new HudPaper());
        return counter;
    }

    public static RubyDisplay Ruby()
    {
        var counter = new RubyDisplay { _moneyValue = Number() };
        Counter(Icon(Menus.Ruby), 122, counter._moneyValue).Named("Ruby").With(counter, new HudPaper());
        return counter;
    }

    public static TicketDisplay Tickets()
    {
        var counter = new TicketDisplay { _moneyValue = Number() };
        Counter(Icon(Menus.Ticket), 106, counter._moneyValue).Named("Tickets").With(counter, new HudPaper());
        return counter;
    }
}
