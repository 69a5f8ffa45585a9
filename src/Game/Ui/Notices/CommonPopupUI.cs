using UI;

/// <summary>Asks or tells something: a title, a text, and one or two buttons.</summary>
public class CommonPopupUI : UIBase
{
    internal Label _titleTxt = null!;
    internal Label _detailTxt = null!;
    internal Label _oneConfirmTxt = null!;
    internal Label _twoConfirmTxt = null!;
    internal SceneObject _oneButtonGroup = null!;
    internal SceneObject _twoButtonGroup = null!;

    /// <summary>Their answers matter, but another question came before them. They come back when it is answered.</summary>
    private readonly Stack<UIParamCommonData> _interrupted = [];

    /// <summary>Null once it is answered.</summary>
    private UIParamCommonData? _question;

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        if (data is not UIParamCommonData question)
        {
            Close();
            return;
        }

        if (_question is { onReturnConfirm: not null } before && before.Desc != question.Desc)
        {
            _interrupted.Push(before);
        }

        _question = question;
        (_titleTxt.Text, _detailTxt.Text) = (question.Title, question.Desc);
        _oneConfirmTxt.Text = _twoConfirmTxt.Text = question.ConfirmName;
        _oneButtonGroup.Active = question.IsOneButton;
        _twoButtonGroup.Active = !question.IsOneButton;
    }

    public void OnClickConfirm() => Answer(_question?.onReturnConfirm);

    public void OnClickCancel() => Answer(_question?.onReturnCancel);

    public override bool BackKey()
    {
        Answer(_question is { IsOneButton: true } ? _question.onReturnConfirm : _question?.onReturnCancel);
        return true;
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        _question = null;
        // The next question is a popup again, whatever this one had to be.
        uiOpenType = UIOpenType.Popup;
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        if (_question is null && _interrupted.TryPop(out var earlier))
        {
            UIManager.Instance.Show(E_UIType.CommonPopUpUI, earlier);
        }
    }

    private void Answer(Action? answer)
    {
        var request = BaseData;
        _question = null;
        answer?.Invoke();
        // The answer may have led to the next question.
        if (BaseData == request)
        {
            Close();
        }
    }
}
