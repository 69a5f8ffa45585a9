/// <summary>The end of the boot. The Game scene reads the save itself.</summary>
public class SyncGameData : BTSProcessor
{
    public override IEnumerable<Wait> Execute()
    {
        yield return Next.Frame;
        Leave();
    }

    public override void Leave()
    {
        _loadingUI?.UpdateLoading(1);
        _OnCompleteProcessor();
    }
}
