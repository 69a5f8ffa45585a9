/// <summary>Leaves a frame for the network. The game also starts without one.</summary>
public class NetworkCheck : BTSProcessor
{
    public override IEnumerable<Wait> Execute()
    {
        yield return Next.Frame;
        Leave();
    }

    public override void Leave() => _OnCompleteProcessor();
}
