using DefsValue;
using Tindra.Content;
using Tindra.Content.Gallery;

namespace Tindra.Gallery;

/// <summary>Every screen of the game beside its neighbors, as somebody meets them from the first start on; and each as a picture of its own. Without a file for them only texts are looked at, which is much quicker.</summary>
internal sealed class ScreenSheet : IDisposable
{
    public const string Name = "screens";

    // Seconds in which a screen has come, with the camera's flight to whom it is about, and in which it has gone. Toasts and the start are over before.
    private const double Coming = 3.5;
    private const double Soon = 0.8;
    private const double Leaving = 2.5;

    // Share of their size to which letters may shrink.
    private const float Smallest = 0.7f;

    private readonly Host _host;
    private readonly TestGame _game;
    private readonly Wish _wish;
    private readonly string? _folder;
    private readonly WorldRenderer? _renderer;
    private readonly List<(string Name, byte[] Png)> _pictures = [];
    private readonly HashSet<string> _words = [];

    private ScreenSheet(Wish wish)
    {
        (_wish, _folder) = (wish, Path.ChangeExtension(wish.Png, null));
        _host = Viewer.Start(wish);
        _host.Journal.Written += static line =>
        {
            if (line.Kind != LogKind.Info)
            {
                Console.WriteLine($"{line.Kind}: {line.Text}");
            }
        };
        if (_folder is not null)
        {
            Directory.CreateDirectory(_folder);
            File.Delete(Path.Combine(_folder, "words.tsv"));
            _renderer = WorldPhoto.RendererFor(_host);
        }

        _game = GameStage.Create(_host, wish, wish.Player with { Days = GameStage.WithBothVisits, Mornings = true });
    }

    private static UIManager Screens => UIManager.Instance;

    public static int Save(Wish wish)
    {
        using var sheet = new ScreenSheet(wish);
        if (wish.Png is not null && sheet._renderer is null)
        {
            return 1;
        }

        sheet.Begin();
        sheet.Play();
        if (wish.Png is { } file)
        {
            File.WriteAllBytes(file, Sheet.Draw(sheet._pictures, across: 6, wish));
            Console.WriteLine($"{file}, and {sheet._pictures.Count} pictures in {sheet._folder}");
        }

        return 0;
    }

    public void Dispose()
    {
        _renderer?.Dispose();
        _host.Dispose();
    }

    /// <summary>What comes before the game.</summary>
    private void Begin()
    {
        _host.Stores.Protected.Set(ConstantValue.term_agree, false);
        Root.Start(_host);
        GameStage.Speak(_game, _wish);
        _game.Until(static () => Screens.IsActivated(E_UIType.TermsPopupUI), "the terms");
        Photograph($"{E_UIType.TermsPopupUI}");
        var terms = Screens.GetUI(E_UIType.TermsPopupUI)!.Get<TermsUI>()!;
        terms.OnClickConfirm();
        terms.OnClickStart();
        _game.Until(static () => Screens.IsActivated(E_UIType.BTSLoadingUI), "the loading screen");
        Photograph($"{E_UIType.BTSLoadingUI}", coming: Soon / 2);
        GameStage.WaitForTitle(_game, withFilm: false);
        Photograph($"{E_UIType.TitleUI}");
        GameStage.Enter(_game, _wish);
    }

    private void Play()
    {
        // It stands before everything else, and comes again until it is answered.
        _game.Until(static () => Screens.IsOpen(E_UIType.AttendanceUI), "the morning");
        Photograph($"{E_UIType.AttendanceUI}");
        Screens.GetUI(E_UIType.AttendanceUI)!.Get<AttendanceUI>()!.OnClickButton();
        _game.Wait(Leaving);
        Screens.Close(E_UIType.AttendanceUI);
        _game.Until(static () => Screens.IsActivated(E_UIType.AttendanceResultUI), "what it has brought");
        Photograph($"{E_UIType.AttendanceResultUI}");
        Screens.GetUI(E_UIType.AttendanceResultUI)!.Get<UIBase>()!.Close();
        _game.Wait(Leaving);
        Photograph($"{E_UIType.MenuUI}");
        foreach (var page in Enum.GetValues<E_MainMenuType>())
        {
            MessageSender.Instance.MainMenuOpen(page, 0);
            Photograph($"{page}");
            Screens.menuUI!.BackKey();
            _game.Wait(Leaving);
        }

        // A result stands at the end of a film, which is not played here and leaves the camera where it was: last.
        foreach (var screen in SampleScreens.All.Append(E_UIType.LoadingUI).OrderBy(static screen => screen == E_UIType.CommonResultUI))
        {
            // What is open all the time belongs to the screen of play.
            if (!Screens.IsOpen(screen) && !_pictures.Exists(picture => picture.Name == $"{screen}"))
            {
                Show(screen);
            }
        }

        foreach (var visit in CSVDataManager.Instance.EventData)
        {
            Screens.AddEventUIPath(visit.event_prefab);
            Show(E_UIType.EventUI, visit.event_prefab);
        }
    }

    private void Show(E_UIType screen, string? name = null)
    {
        if (screen is E_UIType.TravelerDetailUI or E_UIType.ItemAccessoryUI or E_UIType.LetterUI)
        {
            // They open from a close look, when the camera has come.
            SampleScreens.Show(E_UIType.TargetViewDetailUI);
            _game.Wait(Coming);
        }

        SampleScreens.Show(screen);
        if (!Screens.IsOpen(screen))
        {
            // Nobody like this player sees it: everything is lit, or nothing is yet.
            return;
        }

        Photograph(name ?? $"{screen}", screen == E_UIType.SystemMessageUI ? Soon : Coming);
        foreach (var open in (E_UIType[])[screen, E_UIType.TargetViewDetailUI])
        {
            if (Screens.IsOpen(open))
            {
                Screens.GetUI(open)!.Get<UIBase>()!.Close();
                _game.Wait(Leaving);
            }
        }
    }

    private void Photograph(string name, double coming = Coming)
    {
        _game.Wait(coming);
        byte[] png = [];
        if (_folder is not null)
        {
            png = Viewer.Picture(_host, _wish, hasWorld: true);
            File.WriteAllBytes(Path.Combine(_folder, $"{name}.png"), png);
        }

        _pictures.Add((name, png));
        Look(name);
    }

    /// <summary>Every text with the room that it has, and whether that is too little.</summary>
    private void Look(string screen)
    {
        var keys = Localization.Instance.languageMap.GroupBy(static text => text.Value).ToDictionary(static same => same.Key, static same => same.First().Key);
        foreach (var label in _host.Scenes.Loaded.SelectMany(static scene => scene.Roots).SelectMany(static root => root.AllBelow<Label>(withInactive: false)).Where(static label => label.Text.Length > 0))
        {
            var trouble = label.BreaksWord ? "breaks a word" : label.RunsOver ? "runs over" : label.Share < Smallest ? "shrinks" : "fits";
            var line = string.Create(System.Globalization.CultureInfo.InvariantCulture,
                $"{trouble}\t{label.Share:0.00}\t{label.Rect.Width:0}x{label.Rect.Height:0}\t{label.Font.Name} {label.Size:0}\t{(label.Wraps ? "wraps" : "one line")}"
                + $"\t{keys.GetValueOrDefault(label.Text, "")}\t{label.Text.Replace('\n', '|')}");
            if (!_words.Add(line))
            {
                continue;
            }

            if (_folder is not null)
            {
                File.AppendAllText(Path.Combine(_folder, "words.tsv"), $"{screen}\t{line}\n");
            }
            else if (trouble != "fits")
            {
                Console.WriteLine($"{screen}\t{line}");
            }
        }
    }
}
