/*
 * Puts a level in front of the inherited spot conditions. SetLevel records whether the level is
 * reached and runs CheckCondition again, while UpdateVIPActor and UpdateDayTime respect the same
 * flag when guests or hours are reported.
 */
using Brambleworks.Interaction;

/// <summary>Opens spots of a landmark once it has reached a level, and then under the usual condition.</summary>
public class LandMarkConditionActivator : SpotConditionActivator
{
    internal int conditionLevel = 1;

    // A landmark never loses a level.
    private bool _levelConditionSuccess;

    public void SetLevel(int level)
    {
        // Once true it stays true: with a conditionLevel of 3, SetLevel(3) followed by SetLevel(1)
        // still counts as reached.
        _levelConditionSuccess |= level >= conditionLevel;
        CheckCondition();
    }

    public override void UpdateVIPActor(int id)
    {
        // A guest who comes too early is not lost: SetLevel looks for them again through
        // GetVIPActor.
        if (_levelConditionSuccess)
        {
            base.UpdateVIPActor(id);
        }
    }

    public override void UpdateDayTime(float time)
    {
        if (IsConditionForDayTime)
        {
            EnableSpots(_levelConditionSuccess && IsTime(time));
        }
    }

    protected override void OnEnabled() => CheckCondition();

    private void CheckCondition()
    {
        switch (condition)
        {
            case ActivateCondition.None:
                EnableSpots(_levelConditionSuccess);
                break;
            case ActivateCondition.DayTime:
                FollowDay();
                break;
            case ActivateCondition.VIPActor when _levelConditionSuccess && InteractiveObjectManager.Instance.GetVIPActor(targetId) is not null:
                EnableSpots(successValue);
                break;
            case ActivateCondition.VIPActor:
                EnableSpots(!successValue);
                // This branch can run at every SetLevel; the registry adds an observer only once.
                InteractiveObjectManager.Instance.AddVIPObserver(this);
                break;
        }
    }
}
