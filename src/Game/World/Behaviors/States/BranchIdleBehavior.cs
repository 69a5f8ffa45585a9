/// <summary>Chooses how to stand about. A traveler that is looked at closely and wears something shows it now and then.</summary>
public class BranchIdleBehavior : ActorBehavior
{
    internal WeightResult baseIdle;
    internal WeightResult accessoryIdle;
    private WeightResult[] _results = [];
    private float _totalWeight;

    public override void OnCreated(Animator animator)
    {
        _results = [baseIdle, accessoryIdle];
        _totalWeight = baseIdle.weight + accessoryIdle.weight;
    }

    public override void OnEntered(Animator animator, int layer, double time)
    {
        var view = CameraManager.CheckInstance ? CameraManager.Instance.targetViewController : null;
        var shows = view is { IsTargetView: true } && _target is not null && view.targetActor == _target && _target.GetAccessories().Count > 0;
        var result = shows ? _results[RandResultBehavior.RandWegiht(_results, _totalWeight)] : baseIdle;
        animator.SetInt(DefsAnimation.param_Result, result.resultParam);
    }
}
