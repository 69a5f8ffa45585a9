using System.Text.RegularExpressions;
using DefsValue;
using Tindra.Content;
using Tindra.Content.Gallery;
using Tindra.Server;

namespace Tindra.Gallery;

/// <summary>Plays the whole game until a screen of it is open: over the living world, and with something to tell.</summary>
internal static partial class GameStage
{
    private const double Frame = 1 / 60.0;

    /// <summary>Nothing when the path is no screen that opens in play.</summary>
    public static E_UIType? ScreenAt(string path)
    {
        foreach (var (screen, place) in UIPath.CreateTable())
        {
            if (screen != E_UIType.BTSLoadingUI && place.Path.Equals(path, StringComparison.OrdinalIgnoreCase))
            {
                return screen;
            }
        }

        return null;
    }

    public static void Open(Host host, E_UIType screen, Wish wish)
    {
        var server = new GameServer(new ServerOptions { Clock = host.Options.Clock, Files = Path.Combine(AppContext.BaseDirectory, "Pages", "Banners") });
        server.Join(host, ServerInfo.OwnServer);
        host.Stores.Protected.Set(ConstantValue.term_agree, screen != E_UIType.TermsPopupUI);
        Root.Start(host);
        Until(host, static () => Localization.Instance.languageMap.Count > 0);
        Speech.Choose(wish.Language);
        if (wish.Long)
        {
            Lengthen(Localization.Instance.languageMap);
        }

        if (screen == E_UIType.TermsPopupUI)
        {
            return;
        }

        Until(host, static () => LocalUserInfo.Instance.User.first_login == 1);
        Furnish(LocalUserInfo.Instance);
        Main.Instance.isTutorialSkip = true;
        Until(host, static () => GamePlayManager.Instance.Alive() && UIManager.Instance.IsActivated(E_UIType.TitleUI));
        if (screen == E_UIType.TitleUI)
        {
            return;
        }

        for (var frame = 0; !GamePlayManager.Instance.IsGamePlay; frame++)
        {
            if (frame % 30 == 0)
            {
                Tap(host, host.Device.View / 2);
            }

            Step(host);
        }

        Until(host, static () => UIManager.Instance.blackScreenUI is not { Object.Active: true });
        WeatherController.Instance.UpdateTime((float)wish.Time);
        if (!UIManager.Instance.IsOpen(screen))
        {
            SampleScreens.Show(screen);
        }
    }

    /// <summary>A player who has come some way.</summary>
    private static void Furnish(LocalUserInfo save)
    {
        for (var area = 1; area <= 3; area++)
        {
            save.SaveLocalTravelData(area, 50 / area);
        }

        (save.User.gold, save.User.heart) = ("48360000000", "1230000");
        (save.User.lastUpdate, save.User.lastGiftGold) = (GameTimer.Instance.CurrentTime - 7200, 1);
        save.BaseCamp.envLevel = 2;
        save.SaveQuestData(4, 0, false);
    }

    private static void Until(Host host, Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            if (frame > 3600)
            {
                throw new TimeoutException("The game does not get there within a minute");
            }

            Step(host);
        }
    }

    /// <param name="place">From the upper left corner.</param>
    public static void Tap(Host host, Vector2 place)
    {
        host.Pointer.Move(place.X, host.Device.View.Y - place.Y);
        host.Pointer.Press();
        Step(host);
        host.Pointer.Release();
        Step(host);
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
