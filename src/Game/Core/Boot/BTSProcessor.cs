/// <summary>One step of the boot. Its work may take many frames and ends with <see cref="Leave"/>, which begins the next step.</summary>
public abstract class BTSProcessor : Component
{
    protected BTSLoadingUI? _loadingUI;
    private Action? _onCompleteProcessor;
    private Routine? _work;

    public virtual void Enter(Action onComplete)
    {
        _loadingUI = UIManager.Instance.GetUI<BTSLoadingUI>(E_UIType.BTSLoadingUI);
        _onCompleteProcessor = onComplete;
        _work = Run(Execute());
    }

    public abstract IEnumerable<Wait> Execute();

    public abstract void Leave();

    /// <summary>Counts once: leaving twice does not skip a step.</summary>
    protected void _OnCompleteProcessor()
    {
        var complete = _onCompleteProcessor;
        _onCompleteProcessor = null;
        complete?.Invoke();
    }

    /// <summary>A step that failed never ends. The player must hear of it, or he looks at the loading screen for ever.</summary>
    protected override void OnUpdate()
    {
        if (_work is { Failed: true })
        {
            _work = null;
            _loadingUI?.ShowFailure(GetType().Name);
        }
    }
}
