/// <summary>What can be done with an idea in one of its states.</summary>
public abstract class DecoMakingSlot_StateBase : Component
{
    protected DecoMakingHandler? _decoMakingHandler { get; private set; }

    public virtual void Open(DecoMakingHandler making) => _decoMakingHandler = making;

    public virtual void Execute(float fElapsed) { }
}
