/// <summary>What can be done with an idea in one of its states.</summary>
public abstract class DecoMakingSlot_StateBase : Component
{
    protected DecoMakingHandler? _decoMakingHandler { get; private set; }

    public void Init(DecoMakingHandler making) => _decoMakingHandler = making;

    public virtual void Open() { }

    public virtual void Execute(float fElapsed) { }
}
