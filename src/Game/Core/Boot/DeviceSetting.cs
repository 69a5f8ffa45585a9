/// <summary>Leaves a frame for the device.</summary>
public class DeviceSetting : BTSProcessor
{
    public override IEnumerable<Wait> Execute()
    {
        yield return Next.Frame;
        Leave();
    }

    public override void Leave()
    {
        _loadingUI?.UpdateLoading(0.4f);
        _OnCompleteProcessor();
    }
}
