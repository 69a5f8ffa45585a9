/// <summary>Thin lines around everything, as drawn by hand.</summary>
public class PictureFilter_LineRender : PictureFilterBase
{
    /// <summary>
    /// Read from the camera feature itself, not the store; a missing feature counts as off.
    /// </summary>
    protected override bool IsOn => _cameraManager.outlineFeature is { Active: true };

    public override void Init(FilterType filterType, PostEffectController? mainCamPostEffectController)
    {
        base.Init(filterType, mainCamPostEffectController);
        // base.Init has just stored the filter as off and set _cameraManager; this makes the
        // picture agree.
        Switch(false);
    }

    protected override void Switch(bool isOn) => _cameraManager.ToggleOutline(isOn);
}

/// <summary>One of the effects that all cameras share.</summary>
public abstract class PictureFilter_Effect : PictureFilterBase
{
    protected override bool IsOn => Effect is { Active: true };

    protected abstract PostEffect? Effect { get; }

    public override void Init(FilterType filterType, PostEffectController? mainCamPostEffectController)
    {
        base.Init(filterType, mainCamPostEffectController);
        // Comes after base.Init, which sets the controller that Effect reads. Earlier, Effect
        // would be null and a shared effect could stay on.
        Switch(false);
    }

    /// <summary>
    /// Without a controller nothing is switched and IsOn stays false, so each touch asks for on
    /// again.
    /// </summary>
    protected override void Switch(bool isOn) => Effect?.Active = isOn;
}

/// <summary>An old film.</summary>
public class PictureFilter_FilmGrain : PictureFilter_Effect
{
    protected override PostEffect? Effect => _mainCamPostEffectController?.filmGrain;
}

/// <summary>The colors of a late afternoon.</summary>
public class PictureFilter_ColorAdjustments : PictureFilter_Effect
{
    protected override PostEffect? Effect => _mainCamPostEffectController?.colorAdjustments;
}
