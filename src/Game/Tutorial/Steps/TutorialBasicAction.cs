namespace Stillwater.Tutorial;

/// <summary>One thing that a step does. It stands below its page, and names what follows when its work is done.</summary>
public abstract class TutorialBasicAction : Component
{
    private readonly List<(eMESSAGE_CODE Code, Action<IMessage> Call)> _heard = [];
    private TutorialPage? _thisTutorialPage;
    private Action? _startAction, _endAction;

    protected TutorialUI _tutorialUI { get; private set; } = null!;

    protected TutorialPage Page => _thisTutorialPage!;

    protected int _thisTutorialId => Page.tutorialId;

    public static void StartAll(List<TutorialBasicAction>? actions)
    {
        // The window may have gone while they waited for their turn.
        foreach (var action in actions ?? [])
        {
            if (action.Alive())
            {
                action.StartAction();
            }
        }
    }

    public virtual void StartAction()
    {
        if (_thisTutorialPage is null)
        {
            _Init();
        }

        _startAction?.Invoke();
    }

    public virtual void EndAction() => _endAction?.Invoke();

    /// <summary>For an action that follows another one.</summary>
    public void SetActions(Action? startAction, Action? endAction) => (_startAction, _endAction) = (startAction, endAction);

    protected static void StartInNextFrame(List<TutorialBasicAction>? actions)
    {
        if (actions is { Count: > 0 })
        {
            GamePlayManager.Instance.CallAfterFrame(() => StartAll(actions));
        }
    }

    /// <summary>Until <see cref="Forget"/>, or until the window goes.</summary>
    protected void Hear(eMESSAGE_CODE code, Action<IMessage> call)
    {
        MessageManager.Instance.AddMessageEvent(code, call);
        _heard.Add((code, call));
    }

    protected void Forget()
    {
        if (MessageManager.CheckInstance)
        {
            _heard.ForEach(static one => MessageManager.Instance.RemoveMessageEvent(one.Code, one.Call));
        }

        _heard.Clear();
    }

    protected override void OnDestroyed() => Forget();

    private void _Init()
    {
        _tutorialUI = UIManager.Instance.tutorialUI ?? UIManager.Instance.GetUI<TutorialUI>(E_UIType.TutorialUI)!;
        _thisTutorialPage = Object.GetAbove<TutorialPage>();
    }
}
