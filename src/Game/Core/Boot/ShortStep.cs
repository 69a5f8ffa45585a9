/// <summary>A step that only moves the bar, one frame after it began.</summary>
/// <param name="bar">Where the bar stands then, 0 to 1.</param>
public abstract class ShortStep(float bar) : BTSProcessor
{
    public override IEnumerable<Wait> Execute()
    {
        yield return Next.Frame;
        Leave();
    }

    public override void Leave()
    {
        _loadingUI?.UpdateLoading(bar);
        _OnCompleteProcessor();
    }
}
