/*
 * Turns a boot into a list of lines that a test can compare as a whole. The constructor runs the
 * boot and has Look called along the way, so Lines is complete once the object exists. Look
 * compares a few visible things with what was seen before and writes the differences. When the
 * Game scene appears, it also registers a Witness, which reports its own Init and SyncData calls.
 */
using Scene;

namespace Tindra.Tests;

/// <summary>Looks at the game after every frame of a boot and writes down what has changed. In the Game scene frames count: others rely on them.</summary>
internal sealed class BootLog
{
    private readonly List<string> _lines = [];
    private readonly Dictionary<string, string> _seen = [];
    private readonly TestGame _game;
    private string _scene = "Start";
    private int _frame;

    public BootLog(TestGame game)
    {
        _game = game;
        game.Boot(Look);
    }

    public IReadOnlyList<string> Lines => _lines;

    private void Look()
    {
        var scenes = _game.Host.Scenes;
        var latest = scenes.Loaded[^1].Name;
        (_frame, _scene) = latest == _scene ? (_frame + 1, _scene) : (0, latest);
        if (latest == nameof(ContentsThemaType.Game) && _frame == 0)
        {
            GamePlayManager.Instance.AddRegistRoutine(new Witness(this));
        }

        var screens = UIManager.Instance;
        Changed("sky", screens.startBackground!.Active ? "the morning sky covers the screen" : "the sky goes");
        Changed("boot screen", screens.IsOpen(E_UIType.BTSLoadingUI) ? "BTSLoadingUI opens" : "BTSLoadingUI closes");
        Changed("bar", screens.GetUI<BTSLoadingUI>(E_UIType.BTSLoadingUI)?.tfLoading.Text ?? "");
        Changed("active", $"scene {scenes.Active.Name} is active");
    }

    private void Changed(string what, string now)
    {
        // The first sight of a thing is only remembered, as there is nothing to compare it with.
        // An empty text is remembered too but not written.
        if (_seen.TryGetValue(what, out var before) && before != now && now.Length > 0)
        {
            Write(now);
        }

        _seen[what] = now;
    }

    /// <summary>
    /// The Witness is called before Look has counted the frame, so it adds one: an Init that comes
    /// while _frame is 0 is written as "Game 1".
    /// </summary>
    private void Write(string line, int ahead = 0) => _lines.Add(_scene == nameof(ContentsThemaType.Game) ? $"Game {_frame + ahead}: {line}" : $"{_scene}: {line}");

    /// <summary>Called in the middle of a frame that has not been counted yet.</summary>
    private sealed class Witness(BootLog log) : IGameController
    {
        public void Init() => log.Write($"Init, while {log._game.Host.Scenes.Active.Name} is still active", ahead: 1);

        public void SyncData() => log.Write("SyncData", ahead: 1);

        public void Release() { }

        public SceneObject GetGameObject() => GamePlayManager.Instance.Object;
    }
}
