using UI;

namespace Tindra.Tests;

/// <summary>A canvas with a few plain screens, to watch how the manager treats them.</summary>
public sealed class ScreenStage : IDisposable
{
    private readonly EmptyStage _stage = new();

    public ScreenStage()
    {
        _stage.Add(new MessageManager());
        _stage.Add(new TimeManager());
        _stage.Add(new Localization());
        _stage.Add(new LocalUserInfo());
        Screens = new UIManager();
        Screens.blackScreenUI = Black();
        var canvas = new SceneObject("Canvas", new Canvas(), Screens);
        canvas.Add(new SceneObject("Background"), Screens.blackScreenUI);
        _stage.Host.Scenes.Add(canvas);
        _stage.Step();
    }

    public UIManager Screens { get; }

    public Host Host => _stage.Host;

    /// <summary>The names of the shown screens, from the lowest to the topmost.</summary>
    public string Order => string.Join(' ', Screens.Object.Children.Where(one => one.Active && one.Get<UIBase>() is not null).Select(one => one.Get<UIBase>()!.uiType));

    public void Step(int frames = 1) => _stage.Step(frames);

    public void Wait(double seconds) => _stage.Step((int)Math.Round(seconds * 60));

    public void Escape()
    {
        Host.Pointer.PressBack();
        Step();
    }

    public PlainScreen Get(E_UIType type) => Screens.GetUI<PlainScreen>(type)!;

    public void Dispose() => _stage.Dispose();

    private static BlackScreenUI Black()
    {
        var black = new BlackScreenUI { blackCanvas = new Group(), objBlock = new SceneObject("Block", new TouchArea()), backBg = new SceneObject("Black", new Image()) };
        new SceneObject("BlackScreen", black).Add(black.objBlock, new SceneObject("Layer", black.blackCanvas).Add(black.backBg));
        black.Object.Active = false;
        return black;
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
}

/// <summary>Templates of the stage: popups that take 0.3 s to come and 0.2 s to go, and a few menus.</summary>
internal static class PlainScreens
{
    [Template("prefabs/ui/menu/LetterUI")]
    [Template("prefabs/ui/menu/TreasureUI")]
    private static SceneObject Popup()
    {
        var screen = new PlainScreen { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle };
        return new SceneObject("Popup", screen, new UIShowTween(),
            new TweenPart("Show", TweenKind.Scale) { From = 0, Delay = 0.1, Duration = 0.2 },
            new TweenPart("Hide", TweenKind.Scale) { To = 0, Duration = 0.2 });
    }

    [Template("prefabs/ui/common/LoadingUI")]
    private static SceneObject Top() => new("Top", new PlainScreen { forceTop = true });

    [Template("prefabs/ui/menu/GachaOpenUI")]
    [Template("prefabs/ui/menu/PackagePopupUI")]
    private static SceneObject Menu() => new("Menu", new PlainScreen { uIDepthType = UIDepthType.Middle });

    [Template("prefabs/ui/common/CommonPopUpUI")]
    private static SceneObject Question()
    {
        var popup = new CommonPopupUI
        {
            uiOpenType = UIOpenType.Popup,
            forceTop = true,
            _titleTxt = new Label(),
            _detailTxt = new Label(),
            _oneConfirmTxt = new Label(),
            _twoConfirmTxt = new Label(),
            _oneButtonGroup = new SceneObject("One"),
            _twoButtonGroup = new SceneObject("Two"),
        };
        var question = new SceneObject("Question", popup).Add(popup._oneButtonGroup, popup._twoButtonGroup);
        foreach (var label in (Label[])[popup._titleTxt, popup._detailTxt, popup._oneConfirmTxt, popup._twoConfirmTxt])
        {
            question.Add(new SceneObject("Text", label));
        }

        return question;
    }

    [Template("prefabs/ui/menu/SystemMessageUI")]
    private static SceneObject Toast()
    {
        var toast = new SystemMessageUI { messageText = new Label() };
        return new SceneObject("Toast", toast).Add(new SceneObject("Text", toast.messageText));
    }
}
