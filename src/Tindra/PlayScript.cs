using System.Globalization;
using Tindra.Engine;

namespace Tindra;

/// <summary>Plays the game by itself, for pictures and for tests of the real program.</summary>
internal sealed class PlayScript
{
    private readonly Queue<(double Second, string[] Words)> _steps = [];
    private readonly Host _host;
    private readonly GameWindow _window;

    private PlayScript(Host host, GameWindow window) => (_host, _window) = (host, window);

    /// <summary>Lines of "second command words", parted by semicolons: tap x y, press x y, move x y, release, wheel n, escape, picture file, quit.</summary>
    public static void Attach(string script, Host host, GameWindow window)
    {
        var play = new PlayScript(host, window);
        foreach (var line in script.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            play._steps.Enqueue((double.Parse(words[0], CultureInfo.InvariantCulture), words[1..]));
        }

        window.TakesInput = false;
        window.BeforeFrame += play.Act;
        window.AfterDrawing += play.TakePicture;
    }

    private void Act()
    {
        while (_steps.TryPeek(out var step) && _host.Time >= step.Second && step.Words[0] != "picture")
        {
            _steps.Dequeue();
            Do(step.Words);
        }
    }

    private void Do(string[] words)
    {
        switch (words[0])
        {
            case "tap":
                Move(words);
                _host.Pointer.Press();
                _host.Pointer.Release();
                break;
            case "press":
                Move(words);
                _host.Pointer.Press();
                break;
            case "move":
                Move(words);
                break;
            case "release":
                _host.Pointer.Release();
                break;
            case "wheel":
                _host.Pointer.Turn(Number(words[1]));
                break;
            case "escape":
                _host.Pointer.PressBack();
                break;
            case "quit":
                _host.Quit();
                break;
            default:
                Log.Error($"The script has an unknown word: {words[0]}");
                break;
        }
    }

    private void TakePicture()
    {
        while (_steps.TryPeek(out var step) && _host.Time >= step.Second && step.Words[0] == "picture")
        {
            _steps.Dequeue();
            _window.Save(string.Join(' ', step.Words[1..]));
        }
    }

    /// <summary>Positions count from the upper left corner, as pictures do.</summary>
    private void Move(string[] words) => _host.Pointer.Move(Number(words[1]), _host.Device.Screen.Y - Number(words[2]));

    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
