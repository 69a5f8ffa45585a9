/*
 * Switches a set of spots on or off by sending them events, under the one condition set on the
 * component. OnEnabled puts the spots into their starting state and, where it has to wait, signs
 * up with the guest registry, the weather, the message manager or a timer. Those call back into
 * UpdateVIPActor, UpdateDayTime, _OnSkillUsed or Later, which end in EnableSpots. OnDisabled takes
 * back the sign-ups with the registry, the weather and the messages.
 */
using Message;

namespace Brambleworks.Interaction;

public enum ActivateCondition
{
    /// <summary>
    /// OnEnabled has no case for it, so the spots keep the state they have.
    /// LandMarkConditionActivator uses it for spots that depend on the level alone.
    /// </summary>
    None = -1,

    /// <summary>A certain special guest is here.</summary>
    VIPActor = 0,

    DayTime = 1,

    /// <summary>Some time after it was switched on.</summary>
    Delay = 2,

    /// <summary>A certain skill has just been used.</summary>
    SkillActivating = 3,
}

public enum ConditionOperator
{
    NotEqual = 0,
    Less = 1,
    LessEqual = 2,
    Greater = 3,
    GreatEqual = 4,
}

/// <summary>Stands beside some spots and opens them under one condition.</summary>
public class SpotConditionActivator : Component, IDayTimeUpdater
{
    internal BaseSpot[] targetSpots = [];
    internal ActivateCondition condition = ActivateCondition.VIPActor;

    /// <summary>How the hour is compared with <see cref="targetDayTime"/>, which is 0 by day and 1 at night.</summary>
    internal ConditionOperator conditionOperator = ConditionOperator.NotEqual;
    internal float targetDayTime;

    /// <summary>The special guest.</summary>
    internal int targetId;

    /// <summary>Open while that guest is here; otherwise closed just then.</summary>
    internal bool successValue = true;

    /// <summary>Seconds of game time until they open.</summary>
    internal float delay = 1;

    internal int targetSkillId;

    /// <summary>Seconds of game time for which they stay open after the skill.</summary>
    internal float duration = 60;

    /// <summary>
    /// The timer that is still running, or null when none is waiting.
    /// </summary>
    private Routine? _delayedActivate;

    public bool IsConditionForTargetActor => condition == ActivateCondition.VIPActor;

    public bool IsConditionForDayTime => condition == ActivateCondition.DayTime;

    public bool IsConditionForDelay => condition == ActivateCondition.Delay;

    public bool IsConditionForAcvatingSkill => condition == ActivateCondition.SkillActivating;

    public void EnableSpots(bool enable)
    {
        foreach (var spot in targetSpots)
        {
            // No state is remembered here, so calling twice with the same value sends the event
            // twice.
            spot.RecvSpotEvent(enable ? SpotEventType.Enable : SpotEventType.Disable);
        }
    }

    public void ActivateSpots() => EnableSpots(true);

    public void DeactivateSpots() => EnableSpots(false);

    /// <summary>Only the latest call counts.</summary>
    public void DelayActivate(float delay, bool activation)
    {
        // An older timer would otherwise still fire. With a duration of 60, a skill used at second
        // 0 and again at 40 would close the spots at 60 instead of 100.
        _delayedActivate?.Stop();
        _delayedActivate = Run(Later(delay, activation));
    }

    public virtual void UpdateDayTime(float time)
    {
        if (IsConditionForDayTime)
        {
            EnableSpots(IsTime(time));
        }
    }

    /// <summary>A special guest has come.</summary>
    public virtual void UpdateVIPActor(int id)
    {
        if (id == targetId)
        {
            // One arrival is enough. AddVIPActor walks over a copy of the observers, so leaving
            // the list during its loop does not disturb it.
            InteractiveObjectManager.Instance.RemoveVIPObserver(this);
            EnableSpots(successValue);
        }
    }

    /// <summary>
    /// Compares exactly, without tolerance. With NotEqual and a target of 0, an hour of 0 gives
    /// false, and 0.5 or 1 gives true.
    /// </summary>
    protected bool IsTime(float time) => conditionOperator switch
    {
        ConditionOperator.NotEqual => time != targetDayTime,
        ConditionOperator.Less => time < targetDayTime,
        ConditionOperator.LessEqual => time <= targetDayTime,
        ConditionOperator.Greater => time > targetDayTime,
        ConditionOperator.GreatEqual => time >= targetDayTime,
        _ => false,
    };

    protected override void OnEnabled()
    {
        switch (condition)
        {
            // The registry reports only arrivals, so a guest who is already here has to be looked
            // up, and nothing needs to be observed.
            case ActivateCondition.VIPActor when InteractiveObjectManager.Instance.GetVIPActor(targetId) is not null:
                EnableSpots(successValue);
                break;
            case ActivateCondition.VIPActor:
                // Until the guest comes the spots hold the opposite state: closed when
                // successValue is true, open when it is false.
                EnableSpots(!successValue);
                InteractiveObjectManager.Instance.AddVIPObserver(this);
                break;
            case ActivateCondition.DayTime:
                FollowDay();
                break;
            case ActivateCondition.Delay:
                EnableSpots(false);
                DelayActivate(delay, true);
                break;
            case ActivateCondition.SkillActivating:
                EnableSpots(false);
                MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.DeactiveUseSkill, _OnSkillUsed);
                break;
        }
    }

    protected override void OnDisabled()
    {
        if (InteractiveObjectManager.CheckInstance)
        {
            // Taking out an observer that was never added changes nothing, so the condition need
            // not be checked first.
            InteractiveObjectManager.Instance.RemoveVIPObserver(this);
        }

        WeatherController.Instance?.RemoveDayTimeUpdater(this);
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.DeactiveUseSkill, _OnSkillUsed);
        }
    }

    /// <summary>From this hour on.</summary>
    protected void FollowDay()
    {
        if (WeatherController.Instance is { } weather)
        {
            weather.AddDayTimeUpdater(this);
            // The present hour is applied at once, so the spots do not wait for the next update.
            // Without weather they stay as they are.
            UpdateDayTime(weather.dayTime);
        }
    }

    private IEnumerable<Wait> Later(float seconds, bool activation)
    {
        yield return new WaitForIngameSecond(seconds);
        // Forgotten before the spots change, so that a later DelayActivate does not stop a routine
        // that has already run out.
        _delayedActivate = null;
        EnableSpots(activation);
    }

    private void _OnSkillUsed(IMessage message)
    {
        if (((DeactiveUseSkill)message).SkillElement.skillId == targetSkillId)
        {
            EnableSpots(true);
            // Each further use of the skill starts the full duration again, because DelayActivate
            // drops the timer before it.
            DelayActivate(duration, false);
        }
    }
}
