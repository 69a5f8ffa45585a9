/// <summary>Tables are read when they are first asked for; this step only moves the bar.</summary>
public class TableDataLoad : BTSProcessor
{
    public override IEnumerable<Wait> Execute()
    {
        yield return Next.Frame;
        Leave();
    }

    public override void Leave()
    {
        _loadingUI?.UpdateLoading(0.5f);
        _OnCompleteProcessor();
    }
}
