/*
 * Builds a small host with the game's real UIManager and replaces some screens by plain ones that
 * log their callbacks. The constructor adds the managers, the language data and the canvas, then
 * points the chosen screen types at templates declared in PlainScreen. Afterwards the tests drive
 * time by Step, Wait and Escape, and read the result from Order and from each screen's Log.
 * Dispose ends the host, so one stage serves one test.
 */
using Tindra.Content;
using Tindra.Content.Screens.Start;
using UI;

namespace Tindra.Tests;

/// <summary>The game's canvas with a few plain screens, to watch how the manager treats them. Dialogs and toasts are the real ones.</summary>
public sealed class ScreenStage : IDisposable
{
    private readonly ManualClock _clock = new(new DateTime(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc));

    public ScreenStage()
    {
        // This test assembly is listed as content too, so that the templates in PlainScreen can be
        // found.
        Host = new Host(new HostOptions { Clock = _clock, Seed = 1, Content = [typeof(Root).Assembly, typeof(ScreenStage).Assembly] });
        foreach (var part in (Component[])[new MessageManager(), new TimeManager(), Languages.Build(), new LocalUserInfo(), new GamePlayManager()])
        {
            Host.Scenes.Add(new SceneObject(part.GetType().Name, part));
        }

        Localization.Instance.Init();
        Host.Scenes.Add(ScreenCanvas.Build(new SceneObject("Background")));
        // Use writes into UIManager.Instance, so it must come after the canvas has been added.
        Use("popup", E_UIType.LetterUI, E_UIType.TreasureUI);
        Use("menu", E_UIType.GachaOpenUI, E_UIType.PackagePopupUI);
        Use("top", E_UIType.NarrationUI);
        Step();
    }

    public static UIManager Screens => UIManager.Instance;

    public Host Host { get; }

    /// <summary>The shown screens, from the lowest to the topmost.</summary>
    public static string Order => string.Join(' ', Screens.Object.Children.Where(one => one.Active && one.Get<UIBase>() is not null).Select(one => one.Get<UIBase>()!.uiType));

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            // The clock and the host get the same 1/60 s, so wall time and frame time don't drift
            // apart.
            _clock.Add(1 / 60.0);
            Host.Step(1 / 60.0);
        }
    }

    /// <summary>
    /// Seconds are rounded to whole frames: 0.25 gives 15 and 0.15 gives 9. Less than half a frame
    /// runs nothing.
    /// </summary>
    public void Wait(double seconds) => Step((int)Math.Round(seconds * 60));

    public void Escape()
    {
        Host.Pointer.PressBack();
        Step();
    }

    /// <summary>
    /// Works only for a type registered through Use and already shown; otherwise there is no
    /// PlainScreen to return.
    /// </summary>
    public static PlainScreen Get(E_UIType type) => Screens.GetUI<PlainScreen>(type)!;

    public void Dispose() => Host.Dispose();

    private static void Use(string template, params ReadOnlySpan<E_UIType> screens)
    {
        foreach (var screen in screens)
        {
            // The template name fills the placeholder, so "popup" becomes "plain/popup" and must
            // match a Template attribute below.
            Screens._uiPath[screen] = new UIPath("plain/{0}", template);
        }
    }
}

/// <summary>Writes down what happens to it.</summary>
public sealed class PlainScreen : UIBase
{
    public List<string> Log { get; } = [];

    public override void Init() => Log.Add("Init");

    public override void Remove() { }

    public override void OnUpdateUI(UIData update_data) => Log.Add("Update");

    public override void OnOpenEnd()
    {
        base.OnOpenEnd();
        Log.Add("OpenEnd");
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        Log.Add("CloseEnd");
    }

    /// <summary>Comes in 0.3 s and goes in 0.2 s.</summary>
    [Template("plain/popup")]
    private static SceneObject Popup() => new(
        "Popup",
        new PlainScreen { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle },
        new UIShowTween(),
        new TweenPart("Show", TweenKind.Scale) { From = 0, Delay = 0.1, Duration = 0.2 },
        new TweenPart("Hide", TweenKind.Scale) { To = 0, Duration = 0.2 });

    /// <summary>
    /// No tween parts here, so a menu opens and closes without motion.
    /// </summary>
    [Template("plain/menu")]
    private static SceneObject Menu() => new("Menu", new PlainScreen { uIDepthType = UIDepthType.Middle });

    [Template("plain/top")]
    private static SceneObject Top() => new("Top", new PlainScreen { forceTop = true });
}
