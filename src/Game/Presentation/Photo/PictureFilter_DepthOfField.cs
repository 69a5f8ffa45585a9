/// <summary>Soft is what stands before and behind a traveler. How soft is remembered for good.</summary>
public class PictureFilter_DepthOfField : PictureFilterBase
{
    /// <summary>
    /// Kept apart from the on and off key, which Init clears; this one survives and brings the
    /// player's length back.
    /// </summary>
    private const string ValueKey = $"Filter_Value_{nameof(FilterType.DepthOfField)}";

    protected override bool IsOn => _cameraManager.IsBokeh;

    private static TargetViewController View => CameraManager.Instance.targetViewController;

    /// <summary>
    /// Depends on the camera in use at the moment, and is 0 when there is none.
    /// </summary>
    private static float Usual => View.CurrentTargetViewCamera?.bokehFocalLength ?? 0;

    private static float Length => Store.Has(ValueKey) ? Store.Get(ValueKey, 0) : Usual;

    public override void Init(FilterType filterType, PostEffectController? mainCamPostEffectController)
    {
        base.Init(filterType, mainCamPostEffectController);
        // Has to follow base.Init, which sets _cameraManager.
        Object.Active = _cameraManager.PossibleBokeh;
    }

    public override void TargetviewInit(bool isTargetView)
    {
        if (!_cameraManager.PossibleBokeh)
        {
            return;
        }

        // With anything but a traveler in view the button goes, and neither the slider nor the
        // camera is touched.
        if (View.TargetType != TargetViewTargetType.Traveler)
        {
            Object.Active = false;
            return;
        }

        var length = Length;
        filterFill?.Fill = length / TargetViewCamera.MaxBokehFocalLength;
        MessageSender.Instance.PictureUpdateFilterValueControl(_filterType, length);
        // Brings the camera in line with the stored switch, even when the button is hidden just
        // below.
        Switch(IsStoredOn);
        Object.Active = isTargetView;
    }

    public override void OnFillValueChanged(float value)
    {
        if (!fillUse)
        {
            return;
        }

        base.OnFillValueChanged(value);
        var length = TargetViewCamera.MaxBokehFocalLength * value;
        _cameraManager.SetBokehFocalLength(length);
        // The camera gets the exact length but the store only whole numbers: 57.8 comes back as
        // 57.
        Store.Set(ValueKey, (int)length);
    }

    public override void OnClickBtnFilterResetByControlValue() => MessageSender.Instance.PictureUpdateFilterValueControl(_filterType, Usual);

    public override void OnClickBtnFilterReset()
    {
        base.OnClickBtnFilterReset();
        // The player's stored length is left alone, so switching the filter on again uses that and
        // not the usual one.
        _cameraManager.SetBokehFocalLength(Usual);
    }

    internal override void ChangeSubject(bool isTraveler)
    {
        // Only turning away acts: the stored switch goes off as well, or the next opening of the
        // panel would show the filter as on.
        if (!isTraveler)
        {
            Remember(false);
            Switch(false);
        }
    }

    protected override void Switch(bool isOn)
    {
        _cameraManager.ToggleBokeh(isOn, -1);
        // The length is looked up at each switching on, since the usual one can differ from camera
        // to camera.
        if (isOn)
        {
            _cameraManager.SetBokehFocalLength(Length);
        }
    }
}
