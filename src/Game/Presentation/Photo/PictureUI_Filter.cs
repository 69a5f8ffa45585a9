/// <summary>What the lens can do besides seeing, and how much of it.</summary>
public class PictureUI_Filter : Component
{
    /// <summary>Shows how much, for the chosen filter.</summary>
    internal SceneObject controlObj = null!;
    internal Image controlIcon = null!;
    internal Slider controlSlider = null!;
    internal Label controlValueText = null!;

    /// <summary>By <see cref="FilterType"/>.</summary>
    internal PictureFilterBase[] filterBase = [];

    // The slider stands for so much, whatever the filter is.
    private const float Full = TargetViewCamera.MaxBokehFocalLength;

    private PostEffectController? _mainCamPostEffectController;
    /// <summary>
    /// Stays as it is when the panel closes, so the slider keeps its last filter until another is
    /// touched.
    /// </summary>
    private FilterType _selectFilterType = FilterType.None;

    /// <summary>
    /// None is 4 and stands for no filter, so it must never be used as an index.
    /// </summary>
    private PictureFilterBase? Selected => _selectFilterType == FilterType.None ? null : filterBase[(int)_selectFilterType];

    public void Init()
    {
        // May be null; the filters that use an effect then count as off.
        _mainCamPostEffectController = CameraManager.Instance.mainCamera?.Get<PostEffectController>();
        for (var i = 0; i < filterBase.Length; i++)
        {
            // The place in the array becomes the type: entry 0 is DepthOfField, entry 3 is Color.
            // Another order would give buttons the wrong keys and messages.
            filterBase[i].Init((FilterType)i, _mainCamPostEffectController);
        }

        controlSlider.Changed.Always(_ => OnValueChangedControl());
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public void Remove() => Listen(MessageManager.Instance.RemoveMessageEvent);

    public void Open()
    {
        Object.Active = true;
        controlObj.Active = false;
        // First each button shows its stored state, then ShowFitting lets each filter adapt to the
        // view, where depth of field may hide itself.
        Array.ForEach(filterBase, static filter => filter.Open());
        ShowFitting();
    }

    public void Close()
    {
        Array.ForEach(filterBase, static filter => filter.Close());
        controlObj.Active = Object.Active = false;
    }

    /// <summary>
    /// Does not need the panel to be open: PictureUI calls it whenever the screen closes.
    /// </summary>
    public void FilterReset() => Array.ForEach(filterBase, static filter => filter.OnClickBtnFilterReset());

    public void OnClickBtnClose() => MessageSender.Instance.PictureStateUpdate(PictureStateType.Normal);

    /// <summary>Back to how much is usual.</summary>
    public void OnClickBtnFilterResetByControlValue() => Selected?.OnClickBtnFilterResetByControlValue();

    public void OnValueChangedControl()
    {
        // Until a filter has been touched the slider belongs to none, and its changes are dropped.
        if (Selected is { } filter)
        {
            controlValueText.Text = $"{controlSlider.Value * Full:F0}";
            // The filter gets the share from 0 to 1, while the label shows it times Full: a slider
            // at 0.5 reads as half of Full.
            filter.OnFillValueChanged(controlSlider.Value);
        }
    }

    /// <summary>The lens turns to a traveler, or away.</summary>
    internal void ChangeSubject(bool isTraveler)
    {
        Array.ForEach(filterBase, filter => filter.ChangeSubject(isTraveler));
        // The new subject can change which filters fit, so an open panel is built again; a closed
        // one does this when it next opens.
        if (Object.Active)
        {
            Open();
        }
    }

    private void ShowFitting()
    {
        var isTargetView = CameraManager.Instance.targetViewController.IsTargetView;
        Array.ForEach(filterBase, filter => filter.TargetviewInit(isTargetView));
    }

    /// <summary>
    /// Takes the adding or the removing method, so that Init and Remove cannot differ in which
    /// messages they cover.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.PictureFilterSelect, _OnPictureFilterSelect);
        how(eMESSAGE_CODE.PictureUpdateFilterValueControl, _OnPictureUpdateFilterValueControl);
    }

    private void _OnPictureFilterSelect(IMessage message)
    {
        var (type, isActive, apply) = (Message.PictureFilterSelect)message;
        var filter = filterBase[(int)type];
        // From here on the slider is this one's, also when the touch only brings it back.
        _selectFilterType = type;
        // After reopening, a filter that is on has its slider hidden. The first touch asks for
        // off, but isBack is true, so the slider returns and the filter stays on. On the second
        // touch the slider is visible, isBack is false, and the filter goes off along with the
        // slider.
        var isBack = filter.fillUse && !controlObj.Active && filter.IsStoredOn;
        controlObj.Active = filter.fillUse && (isBack || isActive);
        if (controlObj.Active)
        {
            // Sends the slider's present value back through the message, so that icon and label
            // change to the filter just touched.
            MessageSender.Instance.PictureUpdateFilterValueControl(type, controlSlider.Value * Full);
        }

        if (!isBack)
        {
            // This callback does the switching, the button's look and the storing; skipping it
            // leaves all three as they were.
            apply?.Invoke();
        }
    }

    private void _OnPictureUpdateFilterValueControl(IMessage message)
    {
        // The type comes from the message and not from the selection, because depth of field also
        // sends this while the panel opens.
        var (type, value) = (Message.PictureUpdateFilterValueControl)message;
        controlIcon.Sprite = filterBase[(int)type].filterIcon.Sprite;
        controlSlider.Value = value / Full;
        controlValueText.Text = $"{value:F0}";
    }
}
