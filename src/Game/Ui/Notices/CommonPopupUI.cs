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

    private Action? _onReturnConfirm;
    private Action? _onReturnCancel;
    private bool _bOneButton;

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

        (_titleTxt.Text, _detailTxt.Text) = (question.Title, question.Desc);
        _oneConfirmTxt.Text = _twoConfirmTxt.Text = question.ConfirmName;
        (_onReturnConfirm, _onReturnCancel, _bOneButton) = (question.onReturnConfirm, question.onReturnCancel, question.IsOneButton);
        _oneButtonGroup.Active = _bOneButton;
        _twoButtonGroup.Active = !_bOneButton;
    }

    public void OnClickConfirm() => Answer(_onReturnConfirm);

    public void OnClickCancel() => Answer(_onReturnCancel);

    public override bool BackKey()
    {
        Answer(_bOneButton ? _onReturnConfirm : _onReturnCancel);
        return true;
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        (_onReturnConfirm, _onReturnCancel) = (null, null);
    }

    private void Answer(Action? answer)
    {
        var question = BaseData;
        answer?.Invoke();
        // The answer may have led to the next question.
        if (BaseData == question)
        {
            Close();
        }
    }
}
