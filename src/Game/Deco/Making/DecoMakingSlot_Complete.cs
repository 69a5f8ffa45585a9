/// <summary>The Carpenter holds it out.</summary>
public class DecoMakingSlot_Complete : DecoMakingSlot_StateBase
{
    public void OnClickBtnComplete() => _decoMakingHandler?.Collect();
}
