using Brambleworks.Actor;

namespace Tindra.Tests;

/// <summary>The game in a toy world: wallet, camp, places, skills and screens are real, and no film or stroll holds a test up.</summary>
internal sealed class CampStage : IDisposable
{
    private readonly TestGame _game;

    public CampStage(Player? player = null)
    {
        _game = new TestGame(player, toys: typeof(ToyWorld).Assembly).Play();
        Host.Scenes.Add(new SceneObject("Gold", Gold, Gold._moneyValue = new Label()));
        Host.Scenes.Add(new SceneObject("Hearts", Hearts, Hearts._moneyValue = new Label()));
        _game.Step();
    }

    public GoldDisplay Gold { get; } = new();

    public HeartDisplay Hearts { get; } = new();

    public MoneyDataController Wallet => MoneyDataController.Instance;

    public BaseCampController Camp => BaseCampController.Instance;

    public SkillController Skills => SkillController.Instance;

    public TravelerController Travelers => TravelerController.Instance;

    public TravelAreaController Areas => TravelAreaController.Instance;

    public LocalUserInfo Save => LocalUserInfo.Instance;

    public Host Host => _game.Host;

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

        var guest = Host.Scenes.Add(new SceneObject("Guest", new BaseActor())).Get<BaseActor>()!;
        Travelers.travelerDic.Add(id, guest);
        return guest;
    }

    /// <summary>Puts a part of a screen on the canvas.</summary>
    public void Show(SceneObject? part)
    {
        UIManager.Instance.uiCanvas.Add(part);
        _game.Step();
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

    public void Frames(int frames = 1)
    {
        _game.Frame = 1 / 60.0;
        _game.Step(frames);
    }

    /// <summary>Steps of a tenth of a second.</summary>
    public void Wait(double seconds)
    {
        _game.Frame = 0.1;
        _game.Wait(seconds);
    }

    /// <summary>Real time passes and no frame runs.</summary>
    public void Away(double seconds) => _game.Clock.Add(seconds);

    public void Dispose() => _game.Dispose();
}
