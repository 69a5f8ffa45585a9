/// <summary>Writes into "Result" which of its things the traveler shows next: never the same twice, when there are several.</summary>
public class BranchAccessoryBehavior : ActorBehavior
{
    private readonly List<AttachPivotType> _worn = [];
    private AttachPivotType _lastPlayed = AttachPivotType.None;

    public override void OnEntered(Animator animator, int layer, double time)
    {
        _worn.Clear();
        _worn.AddRange(_target?.GetAccessories().Keys ?? []);
        if (_worn.Count > 1)
        {
            _worn.Remove(_lastPlayed);
        }

        _lastPlayed = _worn.Count == 0 ? AttachPivotType.None : _worn[Chance.Range(0, _worn.Count)];
        animator.SetInt(DefsAnimation.param_Result, (int)_lastPlayed);
    }
}
