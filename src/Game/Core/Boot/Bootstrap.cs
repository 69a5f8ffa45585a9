/// <summary>Runs the steps of the boot one after another, behind the loading screen.</summary>
public class Bootstrap : Component
{
    internal BTSProcessor[] btsProcessor = [];

    private Action? _onCompleteBootstrap;
    /// <summary>
    /// Index of the step now running; it equals the array's length once the last step has left.
    /// </summary>
    private int _index;

    public void Init(Action onCompleteBootstrap)
    {
        // Must come before the first step enters, since BTSProcessor.Enter looks the loading
        // screen up.
        UIManager.Instance.Show(E_UIType.BTSLoadingUI);
        _onCompleteBootstrap = onCompleteBootstrap;
        EnterOrComplete();
    }

    private void _NextProccesor()
    {
        _index++;
        EnterOrComplete();
    }

    private void EnterOrComplete()
    {
        // Steps 0 to Length - 1 enter in array order; an empty array completes at once, within
        // Init.
        if (_index < btsProcessor.Length)
        {
            btsProcessor[_index].Enter(_NextProccesor);
            return;
        }

        _OnComplete();
    }

    private void _OnComplete()
    {
        // Cleared before the call, so a second completion does nothing.
        var complete = _onCompleteBootstrap;
        _onCompleteBootstrap = null;
        complete?.Invoke();
    }
}
