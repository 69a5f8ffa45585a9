/// <summary>Draws one of several values into "Result".</summary>
public class RandResultBehavior : StateBehavior
{
    internal List<WeightResult> results = [];
    private float _totalWeight;

    /// <summary>The first whose running sum reaches the draw; 0 if none does.</summary>
    public static int RandWegiht(IReadOnlyList<WeightResult> results, float totalWeight)
    {
        // The total must be the sum of the same weights. With weights 1 and 3 it is 4: a draw of
        // 0.5 gives index 0, while 2.5 passes the first sum, 1, and stops at the second, 4, so
        // index 1.
        var drawn = Host.Current.Random.NextSingle() * totalWeight;
        var sum = 0f;
        for (var i = 0; i < results.Count; i++)
        {
            sum += results[i].weight;
            if (sum >= drawn)
            {
                return i;
            }
        }

        return 0;
    }

    /// <summary>
    /// Summed once, so weights changed later do not count towards the total.
    /// </summary>
    public override void OnCreated(Animator animator) => _totalWeight = results.Sum(static result => result.weight);

    public override void OnEntered(Animator animator, int layer, double time)
    {
        // An empty list would also yield index 0, which has no entry to read.
        if (results.Count > 0)
        {
            animator.SetInt(DefsAnimation.param_Result, results[RandWegiht(results, _totalWeight)].resultParam);
        }
    }
}
