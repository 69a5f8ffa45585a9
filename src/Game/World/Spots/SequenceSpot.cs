using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>The beginning of a small routine: whoever has done what there is to do here goes on to one of its branches, and from there further on, until a branch leads nowhere.</summary>
public class SequenceSpot : ActionSpot
{
    internal List<SequenceBranchData> sequenceBranchDatas = [];

    /// <summary>How the next one is chosen when there are several.</summary>
    internal BranchDecisionType decisionType = BranchDecisionType.Random;

    public bool NeedBranchDecision => sequenceBranchDatas.Count > 1;

    public override void UpdateChild()
    {
        foreach (var branch in sequenceBranchDatas)
        {
            branch.SetParent(this);
            branch.UpdateHierarchy();
        }
    }

    public override void ReleaseActor(BaseActor actor)
    {
        if (_GetNextSpot() is { } next)
        {
            ClearInteraction();
            next.RequestMovement(actor);
        }
        else if (!_isChild)
        {
            Release();
        }
        else
        {
            ClearInteraction();
            ReleaseActorUpward(actor, false);
        }
    }

    /// <summary>Whoever has gone on to a branch holds nothing here any more, and somebody else may.</summary>
    public override void ForceReleaseActor(BaseActor actor)
    {
        if (Holder == actor)
        {
            base.ForceReleaseActor(actor);
        }
    }

    public override void Release()
    {
        Holder?.SetLastInteracted(this);
        base.Release();
    }

    /// <summary>Gives the whole tree the group of its root.</summary>
    public void UpdateNavGroupId() => UpdateNavGroupIdRecursive(navGroupId);

    public override void UpdateNavGroupIdRecursive(int groupId)
    {
        if (sequenceBranchDatas.Count == 0)
        {
            return;
        }

        base.UpdateNavGroupIdRecursive(groupId);
        foreach (var branch in sequenceBranchDatas)
        {
            branch.spot?.UpdateNavGroupIdRecursive(groupId);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        UpdateChild();
    }

    private ActionSpot? _GetNextSpot() => sequenceBranchDatas.Count switch
    {
        0 => null,
        1 => sequenceBranchDatas[0].spot,
        _ => decisionType switch
        {
            BranchDecisionType.RandomWeight => _GetRandomWeightSpot(),
            BranchDecisionType.TimeRatio => _GetDayTimeSpot(),
            _ => sequenceBranchDatas[Chance.Range(0, sequenceBranchDatas.Count)].spot,
        },
    };

    private ActionSpot? _GetRandomWeightSpot()
    {
        var sum = 0f;
        foreach (var branch in sequenceBranchDatas)
        {
            sum += branch.value;
        }

        var (drawn, passed) = (Chance.Range(0, sum), 0f);
        foreach (var branch in sequenceBranchDatas)
        {
            passed += branch.value;
            if (drawn <= passed)
            {
                return branch.spot;
            }
        }

        return null;
    }

    private ActionSpot? _GetDayTimeSpot()
    {
        var time = WeatherController.Instance?.dayTime ?? 0;
        return sequenceBranchDatas.MinBy(branch => MathF.Abs(branch.value - time))!.spot;
    }
}
