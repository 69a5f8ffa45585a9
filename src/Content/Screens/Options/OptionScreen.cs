/*
 * Builds the settings window: switches and choices on top, then the account, then the ways
 * outside, with the language list over it all. Every section method takes the one OptionUI, binds
 * its click handlers and writes the controls into its fields while it builds them. Build puts the
 * sections into one card and adds LanguageList as the last layer, which starts hidden.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Options;

internal static class OptionScreen
{
    private const float RowHeight = 58;

    [Template("prefabs/ui/menu/OptionUI")]
    private static SceneObject Build()
    {
        var screen = new OptionUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle };
        var card = Popup(Icon(Menus.Settings),
            Title("local_option_title"),
            Switches(screen),
            Divider(),
            Account(screen),
            Divider(),
            Outside(screen),
            BackButton(screen.Close));
        card.Object.Get<LineGroup>()!.Spacing = new Vector2(16);
        return Screen(screen, Veil().Fades(), card.Pops(), LanguageList.Build(screen));
    }

    private static LineGroup Switches(OptionUI screen)
    {
        // The controls reach the screen's fields while the rows are being built: Switch fills them
        // through out, and the slider is assigned inside the argument.
        var rows = Column(6,
            Option("local_option_music", Switch(out screen.bgmButton, screen.OnClickBtnBGM)),
            Option("local_option_sound", Switch(out screen.sfxButton, screen.OnClickBtnSFX)),
            Option("local_option_notification", Switch(out screen.notificationButton, screen.OnClickBtnNotification)),
            Option("local_option_effects", screen.specialEffectsSlider = GlidingSwitch(screen.OnClickBtnSpecialEffects)));
        // The array must stand before the next rows are built, because Quality writes into it as
        // its arguments are worked out. The number of the QualityType is the index, so Low, Medium
        // and High have to lie within 0 to 2, or the write throws.
        screen.graphicButtons = new SceneObject[3];
        rows.Add(
            Option("local_option_graphic", Choices(
                Quality(screen, QualityType.Low, "local_option_graphic_low"),
                Quality(screen, QualityType.Medium, "local_option_graphic_medium"),
                Quality(screen, QualityType.High, "local_option_graphic_high"))),
            Option("local_option_language", LanguageButton(screen)));
        return rows;
    }

    private static LineGroup Option(string name, Component control) => Row(10, Heading(name), control).Sized(0, RowHeight);

    private static ButtonEX Quality(OptionUI screen, QualityType type, string name)
    {
        var tile = Tile();
        // The screen keeps the bare tile of each quality, while the row gets the whole choice
        // around it. Both the index and the click use the same cast, so tile and handler agree.
        screen.graphicButtons[(int)type] = tile.Object;
        return Choice(Label(name), tile, () => screen.OnClickBtnGraphic((int)type), 104);
    }

    private static ButtonEX LanguageButton(OptionUI screen)
    {
        var name = Text("", Font.Title, 21, Theme.Ink);
        // The field takes an array, so the single label is wrapped in one. It starts empty, as the
        // name of the language is not known here.
        screen.languageText = [name];
        var button = new ButtonEX(screen.OnClickBtnLanguage);
        // The element is not kept in a variable: With ties the button to it, and the returned
        // button stands for the whole tile in the row.
        Element(new Image { Sprite = new CardPaper(Theme.PaperShade, 17, 2) }, name.Filling(new Edges(12, 4))).Sized(220, 46).Named("Language").With(button, new UIButtonScale());
        return button;
    }

    private static LineGroup Account(OptionUI screen)
    {
        // Both buttons go into the same row and neither is hidden here. The fields let the screen
        // reach each one by itself.
        screen.logInButton = PlainButton(Small("local_option_login"), screen.OnClickLoginGPGS, Theme.Good, 190, 62);
        screen.logOutButton = PlainButton(Small("local_option_logout"), screen.OnClickLogOutGPGS, Theme.Sand, 190, 62);
        return Column(18,
            Row(20, Heading("local_option_account"), screen.logInButton, screen.logOutButton),
            Row(12,
                PlainButton(Small("local_option_save_title"), screen.OnClickSave, height: 66),
                PlainButton(Small("local_option_load_title"), screen.OnClickLoad, height: 66)));
    }

    private static LineGroup Outside(OptionUI screen)
    {
        var photo = Door(Menus.Camera, screen.OnClickInstargram);
        var community = Door(Menus.Travelers, screen.OnClickFacebook);
        // Each door is needed twice: as a button for the row below, and as a plain object for the
        // screen's fields. Hence the variables.
        var messages = Door(Menus.Letter, screen.OnClickTwitter);
        (screen.instagramButton, screen.facebookButton, screen.twitterButton) = (photo.Object, community.Object, messages.Object);
        screen.supportButton = PlainButton(Small("local_option_support"), screen.OnClickBtnMailInquiry, Theme.Sand, height: 62);
        // Both lines at the foot start empty. The version's label is assigned inside the Column
        // below, this one beforehand.
        screen.userIDText = Text("", Font.Label, 15, Theme.InkSoft);
        return Column(12,
            Row(12,
                screen.supportButton,
                PlainButton(Small("local_option_terms"), screen.OnClickTerms, Theme.Sand, height: 62),
                photo,
                community,
                messages),
            Column(0, screen.gameVerstionText = Text("", Font.Label, 16, Theme.InkSoft), screen.userIDText));
    }

    private static Label Small(string text) => ButtonText(text, 25);

    private static ButtonEX Door(Sprite icon, Action click) => PaperButton(Icon(icon), click, 56);
}
