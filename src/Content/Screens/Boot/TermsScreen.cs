/*
 * Builds the popup that asks for consent to the terms of service and of privacy. Terms creates the
 * screen first, since all buttons call its handlers. Line makes one row for each text, around a
 * toggle that the screen also keeps in a field.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Boot;

/// <summary>Two pages to agree to, before the first game.</summary>
internal static class TermsScreen
{
    [Template("prefabs/ui/Account/TermsUI")]
    private static SceneObject Terms()
    {
        var screen = new TermsUI { uIDepthType = UIDepthType.High };
        // Needed twice: the screen holds it as its start button, and it closes the last row.
        var start = PlainButton("local_terms_start", screen.OnClickStart);
        screen.startButton = start;
        return Screen(screen, Veil(0.35f), Popup(Icon(Menus.Letter),
            Title("local_terms_title"),
            Body("local_terms_desc"),
            Space(height: 6),
            Line(screen, screen.termsToggle = new Toggle(), "local_terms_service", screen.OnClickTerms),
            Line(screen, screen.privacyToggle = new Toggle(), "local_terms_privacy", screen.OnClickPrivacy),
            Space(height: 6),
            Row(20, PlainButton("local_terms_all", screen.OnClickConfirm, Theme.Good), start)));
    }

    /// <summary>A box to tick, what it means, and a way to read it.</summary>
    private static LineGroup Line(TermsUI screen, Toggle toggle, string text, Action read)
    {
        // Box and words both change the toggle's value, so this one handler hears of either and
        // the screen checks its toggles again.
        toggle.Changed.Always(_ => screen.CheckToggle());
        var mark = Icon(Signs.Check, 44).At(2, 3);
        toggle.Mark = mark;
        TickBox(toggle, mark, 50);
        // Its words tick it, too.
        var meaning = Heading(text).With(new ButtonEX(() => toggle.Value = !toggle.Value));
        (meaning.Size, meaning.CatchesPointer) = (23, true);
        return Row(16, toggle, meaning, PlainButton(ButtonText("local_terms_read", 20), read, Theme.Sand, 96, 54));
    }
}
