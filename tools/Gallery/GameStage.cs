using System.Text.RegularExpressions;
using DefsValue;
using Tindra.Content;
using Tindra.Content.Gallery;

namespace Tindra.Gallery;

/// <summary>Plays the whole game until a screen of it is open: over the living world, and with something to tell.</summary>
internal static partial class GameStage
{
    private const double Frame = 1 / 60.0;

    /// <summary>Days since the first evening.</summary>
    public const int WithBothVisits = 20;

    /// <summary>The window of a visit has no screen of its own: each visit brings its template.</summary>
    private static string? Window(string path) => path.StartsWith("prefabs/ui/event/Event_", StringComparison.OrdinalIgnoreCase) ? path[(path.LastIndexOf('/') + 1)..] : null;

    /// <summary>Nothing when the path is no screen that opens in play.</summary>
    public static E_UIType? ScreenAt(string path)
    {
        if (Window(path) is not null)
        {
            return E_UIType.EventUI;
        }

        foreach (var (screen, place) in UIPath.CreateTable())
        {
            if (screen != E_UIType.BTSLoadingUI && place.Path.Equals(path, StringComparison.OrdinalIgnoreCase))
            {
                return screen;
            }
        }

        return null;
    }

    /// <summary>A game that has not started yet. Gold has come in for two hours meanwhile.</summary>
    public static TestGame Create(Host host, Wish wish, Player player)
    {
        host.Photographer = wish.Png is null ? null : () => WorldPhoto.Take(host, (int)host.Device.View.X, (int)host.Device.View.Y, wish.Quality);
        return new TestGame(host, player with { Also = ComeBack }, pages: Path.Combine(AppContext.BaseDirectory, "Pages", "Banners"));
    }

    public static void Open(Host host, E_UIType screen, Wish wish)
    {
        var isVisit = screen is E_UIType.EventUI or E_UIType.EventPreviewPopupUI;
        var game = Create(host, wish, wish.Player with { Days = isVisit ? WithBothVisits : wish.Player.Days, Mornings = screen == E_UIType.AttendanceUI });
        host.Stores.Protected.Set(ConstantValue.term_agree, screen != E_UIType.TermsPopupUI);
        Root.Start(host);
        Speak(game, wish);
        if (screen == E_UIType.TermsPopupUI)
        {
            return;
        }

        // Whoever is new sees the film first.
        WaitForTitle(game, withFilm: screen == E_UIType.TutorialUI);
        if (screen == E_UIType.TitleUI)
        {
            return;
        }

        Enter(game, wish);
        if (Window(wish.Path) is { } window)
        {
            game.Wait(1);
            UIManager.Instance.AddEventUIPath(window);
        }

        if (!UIManager.Instance.IsOpen(screen))
        {
            SampleScreens.Show(screen);
        }
    }

    /// <summary>Texts are there from now on, as the wish has them.</summary>
    public static void Speak(TestGame game, Wish wish)
    {
        game.Until(static () => Localization.Instance.languageMap.Count > 0, "texts");
        Speech.Choose(wish.Language);
        if (wish.Long)
        {
            Lengthen(Localization.Instance.languageMap);
        }
    }

    public static void WaitForTitle(TestGame game, bool withFilm)
    {
        Main.Instance.isTutorialSkip = !withFilm;
        game.Until(static () => GamePlayManager.Instance.Alive() && UIManager.Instance.IsActivated(E_UIType.TitleUI), "the title");
    }

    /// <summary>Past the title, at the hour of the wish.</summary>
    public static void Enter(TestGame game, Wish wish)
    {
        game.Start();
        WeatherController.Instance.OnOffUpdateTime(false);
        WeatherController.Instance.dayTime = (float)wish.Time;
        WeatherController.Instance.ForceUpdate();
    }

    /// <summary>Gold has come in for two hours.</summary>
    private static void ComeBack(LocalUserInfo save) => (save.User.lastUpdate, save.User.lastGiftGold) = (GameTimer.Instance.CurrentTime - 7200, 1);

    /// <param name="place">From the upper left corner.</param>
    public static void Tap(Host host, Vector2 place)
    {
        host.Pointer.Move(place.X, host.Device.View.Y - place.Y);
        host.Pointer.Press();
        Step(host);
        host.Pointer.Release();
        Step(host);
    }

    /// <summary>Until the hand has pointed at something for a moment. Words that wait to be read are read.</summary>
    public static void WaitForHand(Host host)
    {
        for (var (frame, seen) = (0, 0); frame < 3600 && seen < 50; frame++)
        {
            Step(host);
            seen = UIManager.Instance.tutorialUI?.Meant is null ? 0 : seen + 1;
            if (frame % 40 == 0 && UIManager.Instance.IsActivated(E_UIType.NarrationUI))
            {
                Tap(host, host.Device.View / 2);
            }
        }
    }

    public static void Step(Host host)
    {
        (host.Options.Clock as ManualClock)?.Add(Frame);
        host.Step(Frame);
    }

    private static void Lengthen(Dictionary<string, string> texts)
    {
        foreach (var (key, text) in texts.ToArray())
        {
            var words = Marks().Replace(text, "");
            texts[key] = $"{text} {words[..(words.Length / 2)]}".TrimEnd();
        }
    }

    /// <summary>Places of numbers, colors and line breaks.</summary>
    [GeneratedRegex(@"\{\d+\}|<[^>]*>|\\n|\n")]
    private static partial Regex Marks();
}
