/*
 * Checks when a condition activator switches a spot's scene object on or off. Each test configures
 * an activator and hands it to Place, which links it to the shared _spot and lets the stage run.
 * It then changes the hour, a skill, a guest or a level and reads State. The spot is in the scene
 * before any activator is, because the constructor adds it.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;

namespace Tindra.Tests;

public sealed class SpotConditionTests : IDisposable
{
    private readonly CampStage _stage = new();
    private readonly ActionSpot _spot = new();

    public SpotConditionTests() => _stage.Host.Scenes.Add(new SceneObject("Spot", _spot));

    private string State => _spot.Object.Active ? "open" : "closed";

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// The states belong to the times 0.5, 0.75 and 1 in that order. The hour is one of these
    /// times, so equality is tested too: Greater with 0.5 is still closed at 0.5.
    /// </summary>
    [Theory]
    [InlineData(ConditionOperator.Greater, 0.5f, "closed open open")]
    [InlineData(ConditionOperator.Less, 0.75f, "open closed closed")]
    [InlineData(ConditionOperator.GreatEqual, 0.75f, "closed open open")]
    [InlineData(ConditionOperator.NotEqual, 1, "open open closed")]
    public void Spots_open_by_the_hour(ConditionOperator how, float hour, string states)
    {
        Place(new SpotConditionActivator { condition = ActivateCondition.DayTime, conditionOperator = how, targetDayTime = hour });
        var found = new List<string>();
        foreach (var time in (ReadOnlySpan<float>)[0.5f, 0.75f, 1])
        {
            WeatherController.Instance.UpdateTime(time);
            found.Add(State);
        }

        Assert.Equal(states, string.Join(' ', found));
    }

    [Fact]
    public void A_skill_opens_them_until_a_minute_after_its_last_use()
    {
        Place(new SpotConditionActivator { condition = ActivateCondition.SkillActivating, targetSkillId = 25 });
        Assert.Equal("closed", State);
        MessageSender.Instance.DeactiveUseSkill(new SkillElement { skillId = 25 });
        _stage.Wait(40);
        MessageSender.Instance.DeactiveUseSkill(new SkillElement { skillId = 25 });
        // This is 98 seconds after the first use but 58 after the second, so being open shows that
        // the second use restarted the minute. Three more seconds make 61 and close it.
        _stage.Wait(58);
        Assert.Equal("open", State);
        _stage.Wait(3);
        Assert.Equal("closed", State);
    }

    [Theory]
    [InlineData(true, "closed open")]
    [InlineData(false, "open closed")]
    public void A_special_guest_changes_them_by_coming(bool opens, string states)
    {
        Place(new SpotConditionActivator { targetId = 10005, successValue = opens });
        // Read before the guest exists, to show the state that its coming must reverse.
        var before = State;
        var guest = new VIPActor();
        _stage.Host.Scenes.Add(new SceneObject("Pluvo", guest));
        guest.Init(new ActorPrivateData(10005), false);
        // Init has to come first, since it gives the guest the id that the activator looks for.
        InteractiveObjectManager.Instance.AddVIPActor(guest);
        Assert.Equal(states, $"{before} {State}");
    }

    [Fact]
    public void A_landmark_opens_its_own_at_a_level_for_good()
    {
        var activator = new LandMarkConditionActivator { condition = ActivateCondition.None, conditionLevel = 3 };
        Place(activator);
        activator.SetLevel(2);
        Assert.Equal("closed", State);
        activator.SetLevel(3);
        // Falling back below the level of 3 must not close what has been opened.
        activator.SetLevel(1);
        Assert.Equal("open", State);
    }

    /// <summary>
    /// The target is set before the activator enters the scene, and frames pass so that its first
    /// state is in place when the caller reads State.
    /// </summary>
    private void Place(SpotConditionActivator activator)
    {
        activator.targetSpots = [_spot];
        _stage.Host.Scenes.Add(new SceneObject("Activator", activator));
        _stage.Frames();
    }
}
