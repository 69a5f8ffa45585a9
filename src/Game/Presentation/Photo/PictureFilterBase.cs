/// <summary>A button that puts something on the picture, and takes it off again.</summary>
public abstract class PictureFilterBase : Component
{
    internal SceneObject onObj = null!, offObj = null!;

    internal Image filterIcon = null!;

    /// <summary>Shows how much of it there is, where the player can say so.</summary>
    internal Image? filterFill;

    /// <summary>The player can say how much.</summary>
    internal bool fillUse;

    protected FilterType _filterType;
    protected PostEffectController? _mainCamPostEffectController;
    protected CameraManager _cameraManager = null!;

    /// <summary>As it was left.</summary>
    public bool IsStoredOn => Store.Get(Key, false);

    protected static SettingsStore Store => Host.Current.Stores.Protected;

    /// <summary>The picture has it just now.</summary>
    protected abstract bool IsOn { get; }

    private string Key => $"Filter_{_filterType}";

    public virtual void Init(FilterType filterType, PostEffectController? mainCamPostEffectController)
    {
        (_filterType, _mainCamPostEffectController, _cameraManager) = (filterType, mainCamPostEffectController, CameraManager.Instance);
        Store.Set(Key, false);
    }

    /// <summary>The panel opens, with the camera close to something or not.</summary>
    public virtual void TargetviewInit(bool isTargetView) { }

    public virtual void Open() => ShowState(IsStoredOn);

    public virtual void Close() { }

    public virtual void OnClickBtnFilter()
    {
        var isOn = !IsOn;
        MessageSender.Instance.PictureFilterSelect(_filterType, isOn, () =>
        {
            Switch(isOn);
            ShowState(isOn);
            Store.Set(Key, isOn);
        });
    }

    /// <summary>As much as is usual.</summary>
    public virtual void OnClickBtnFilterResetByControlValue() { }

    /// <summary>Off. The button follows when its panel opens.</summary>
    public virtual void OnClickBtnFilterReset()
    {
        Switch(false);
        Store.Set(Key, false);
    }

    /// <param name="value">0 to 1.</param>
    public virtual void OnFillValueChanged(float value)
    {
        if (fillUse)
        {
            filterFill?.Fill = value;
        }
    }

    /// <summary>The lens turns to a traveler, or away.</summary>
    internal virtual void ChangeSubject(bool isTraveler) { }

    protected abstract void Switch(bool isOn);

    protected void Remember(bool isOn) => Store.Set(Key, isOn);

    private void ShowState(bool isOn) => (onObj.Active, offObj.Active) = (isOn, !isOn);
}
