/// <summary>Hears one touch of one control: of a price only when it is paid.</summary>
public sealed class TouchChecker
{
    private Action? _addTouchAction, _letGo;

    /// <returns>False when there is nothing that can be touched.</returns>
    public bool SetInTutorial(string touchObjTag, bool isUI, E_UIType uiType, Action addAction) =>
        UIManager.Instance.tutorialUI?.GetTutorialObj(touchObjTag, isUI, uiType) is { } control && _Set(control, addAction);

    private bool _Set(SceneObject control, Action addAction)
    {
        // Only one control is heard at a time: the earlier one is let go even if the new one turns
        // out to have nothing to touch.
        _letGo?.Invoke();
        (_addTouchAction, _letGo) = (addAction, null);
        // Asked first, so that a price which is also a button is heard through onUpdate and not at
        // the mere click.
        if (control.Get<BaseUpgradeButton>() is { } price)
        {
            price.onUpdate += _TouchAction;
            _letGo = () => price.onUpdate -= _TouchAction;
        }
        else if (control.Get<PointerEntries>() is { } entries)
        {
            var entry = new PointerEntry(PointerKind.Click, _ => _TouchAction());
            entries.Entries.Add(entry);
            _letGo = () => entries.Entries.Remove(entry);
        }
        else if (control.Get<Button>() is { } button)
        {
            button.Interactable = true;
            button.Clicked.Add(_TouchAction);
            _letGo = () => button.Clicked.Remove(_TouchAction);
        }

        return _letGo is not null;
    }

    private void _TouchAction()
    {
        // Letting go comes before the action, so the action may call SetInTutorial again without
        // its new control being dropped here.
        _letGo?.Invoke();
        _letGo = null;
        _addTouchAction?.Invoke();
    }
}
