using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Scenes;
using Tindra.Content.Screens.Economy;
using Tindra.Content.Screens.Start;

namespace Tindra.Tests;

/// <summary>A new player's wallet, camp and skills in play, with the shipped tables and a clock that can be trusted. No world.</summary>
internal sealed class CampStage : IDisposable
{
    private readonly SaveStage _stage = new SaveStage().Begin();

    /// <param name="screens">With the game's canvas and language.</param>
    public CampStage(bool screens = false)
    {
        _stage.Add(new TimeManager());
        _stage.Add(new InstancePoolManager());
        _stage.Add(new GlobalFactor());
        _stage.Add(new LandmarkController());
        if (screens)
        {
            _stage.Add(Languages.Build()).Init();
            _stage.Host.Scenes.Add(ScreenCanvas.Build(new SceneObject("Background") { Active = false }));
        }
        else
        {
            _stage.Add(new UIManager());
            _stage.Add(new Localization());
        }

        _stage.Add(new QuestController());
        _stage.Add(new InventoryController());
        _stage.Add(new WeatherController());
        _stage.Add(new EnvironmentObjectController());
        _stage.Add(new ResourceManager());
        _stage.Add(new ShopManager());
        Host.Scenes.Add(Camerawork.Manager());
        Host.Scenes.Add(Camerawork.Eye());
        _stage.Add(new InteractiveObjectManager());
        Skills = _stage.Add(new SkillController());
        Wallet = _stage.Add(new MoneyDataController());
        Camp = _stage.Add(new BaseCampController());
        Areas = _stage.Add(new TravelAreaController());
        Travelers = _stage.Add(new TravelerController());
        _stage.Timer.StartServerTime("2026-05-01 12:00:00");
        _stage.Step();
        CameraManager.Instance.StartGame();
        _stage.Play.Init();
        _stage.Play.SyncGameData();
        Wallet.InitTimeReward();
        _stage.Play.StartGame();
        _stage.Add(Gold).Object.Attach(Gold._moneyValue = new Label());
        _stage.Add(Hearts).Object.Attach(Hearts._moneyValue = new Label());
        _stage.Step();
    }

    public GoldDisplay Gold { get; } = new();

    public HeartDisplay Hearts { get; } = new();

    public MoneyDataController Wallet { get; }

    public BaseCampController Camp { get; }

    public SkillController Skills { get; }

    public TravelerController Travelers { get; }

    public TravelAreaController Areas { get; }

    public LocalUserInfo Save => _stage.Save;

    public Host Host => _stage.Host;

    /// <summary>Everything of one kind that is posted from now on.</summary>
    public List<T> Hear<T>() where T : IMessage, new()
    {
        var heard = new List<T>();
        MessageManager.Instance.AddMessageEvent(new T().GetCode(), message => heard.Add((T)message));
        return heard;
    }

    /// <summary>Whoever is here already, or somebody new.</summary>
    public BaseActor Guest(int id)
    {
        if (Travelers.GetActor(id) is { } here)
        {
            return here;
        }

        var guest = _stage.Add(new BaseActor());
        Travelers.travelerDic.Add(id, guest);
        return guest;
    }

    /// <summary>Puts a part of a screen on the canvas.</summary>
    public void Show(SceneObject? part)
    {
        UIManager.Instance.uiCanvas.Add(part);
        _stage.Step();
    }

    /// <summary>The layer of the top bar, with these counters.</summary>
    public MoneyAcquireIconEffectUI Flights()
    {
        var flights = Gains.Flights(Gold.Object, Hearts.Object, Gold.Object, Gold.Object);
        flights.Init();
        return flights;
    }

    /// <summary>A skill that counts from now on.</summary>
    public SkillElement Skill(E_SkillEffectType type, float value, SkillElement? skill = null)
    {
        skill ??= new SkillElement_Passive();
        (skill.effectType, skill.effectValue) = (type, value);
        Skills.AddSkillEffect(skill);
        return skill;
    }

    /// <summary>The first area is open.</summary>
    public void OpenCamp()
    {
        Areas.GetTravelElement(1)!.OpenTravel();
        MessageSender.Instance.TravelObjectAppear(1, false);
    }

    public void Frames(int frames = 1) => _stage.Step(frames);

    /// <summary>Steps of a tenth of a second.</summary>
    public void Wait(double seconds) => _stage.Step((int)Math.Round(seconds * 10), 0.1);

    /// <summary>Real time passes and no frame runs.</summary>
    public void Away(double seconds) => ((ManualClock)Host.Options.Clock).Add(seconds);

    public void Dispose() => _stage.Dispose();
}
