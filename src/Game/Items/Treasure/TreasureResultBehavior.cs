/// <summary>While an animation searches: decides whether something will be found, and what.</summary>
public class TreasureResultBehavior : StateBehavior
{
    private const int Anything = -1;

    internal bool isRandom;

    /// <summary>Materials by their numbers.</summary>
    internal List<WeightResult> materialdList = [];

    /// <summary>Seconds of play.</summary>
    internal float treasureLifeTime = 10;
    private float _totalWeight;

    /// <summary>
    /// Added up once, so weights changed after this do not reach the total that the draw uses.
    /// </summary>
    public override void OnCreated(Animator animator) => _totalWeight = materialdList.Sum(static result => result.weight);

    public override void OnEntered(Animator animator, int layer, double time)
    {
        // An empty list is allowed only with isRandom. Otherwise it counts as nothing found, which
        // keeps the draw below from picking out of an empty list.
        var isFound = (isRandom || materialdList.Count > 0) && InventoryController.Instance.CanFindTreasure();
        animator.SetFloat(DefsAnimation.param_TreasureLifeTime, isFound ? treasureLifeTime : 0);
        // Three cases: 0 for nothing, -1 when isRandom leaves the material open, else the
        // resultParam of the drawn entry.
        animator.SetInt(DefsAnimation.param_TreasureId, !isFound ? 0 : isRandom ? Anything : materialdList[RandResultBehavior.RandWegiht(materialdList, _totalWeight)].resultParam);
        animator.SetInt(DefsAnimation.param_Result, isFound ? 1 : 0);
    }
}
