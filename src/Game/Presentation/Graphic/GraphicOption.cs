/*
 * Keeps the picture flags and the special effects switch in step across the fields, the plain
 * settings store and the running host and cameras. LoadOption comes first: it fills keys that are
 * missing, reads both values and applies them. Later changes go through the two Apply methods,
 * which set the field, store it and then call the update method that carries the field's value to
 * the host or cameras. The property setters touch the field alone.
 */
using Brambleworks;

/// <summary>What the player chose for the picture, as it is stored and applied.</summary>
public class GraphicOption
{
    private const string _graphicOptionKey = "GraphicOptionKey";
    private const string _specialEffectsKey = "SpecialEffectsKey";
    private const float HighScale = 1.2f;
    private const float UsualScale = 1.1f;

    private GraphicOptionFlag _graphicOption = GraphicOptionFlag.None;
    private bool _isSpecialEffect = true;

    public GraphicOptionFlag GraphicFlag
    {
        get => _graphicOption;
        set => _graphicOption = value;
    }

    /// <summary>Soft edges, and light that shines over them.</summary>
    public bool IsSpecialEffect
    {
        get => _isSpecialEffect;
        set => _isSpecialEffect = value;
    }

    internal AntiAliasing AntiAliasing => _isSpecialEffect ? AntiAliasing.Fast : AntiAliasing.None;

    private static SettingsStore Store => Host.Current.Stores.Plain;

    /// <summary>Every one of the option's bits is set.</summary>
    public bool HasGraphicOption(GraphicOptionFlag option) => (_graphicOption & option) == option;

    /// <summary>On a first run the device decides.</summary>
    public void LoadOption()
    {
        // ForThisDevice also switches special effects off through GraphicManager, so it has to run
        // before the special effects key is looked at below; a value already under that key is
        // kept.
        if (!Store.Has(_graphicOptionKey))
        {
            Store.Set(_graphicOptionKey, (int)GraphicRecommendation.ForThisDevice());
        }

        _graphicOption = (GraphicOptionFlag)Store.Get(_graphicOptionKey, 0);
        if (!Store.Has(_specialEffectsKey))
        {
            Store.Set(_specialEffectsKey, 1);
        }

        _isSpecialEffect = Store.Get(_specialEffectsKey, 1) != 0;
        _UpdateGraphicOption();
        _UpdateSpecialEffects();
    }

    public void ApplyGraphicSetting(QualityType type)
    {
        // A preset replaces the whole mask, so single bits set before are lost. QualityType.None
        // keeps the flags as they are, and they are still stored and applied again.
        _graphicOption = type switch
        {
            QualityType.Low => GraphicOptionFlag.Low,
            QualityType.Medium => GraphicOptionFlag.Medium,
            QualityType.High => GraphicOptionFlag.High,
            _ => _graphicOption,
        };
        Store.Set(_graphicOptionKey, (int)_graphicOption);
        _UpdateGraphicOption();
    }

    public void ApplySpecialEffects(bool isSpecialEffect)
    {
        _isSpecialEffect = isSpecialEffect;
        Store.Set(_specialEffectsKey, isSpecialEffect ? 1 : 0);
        _UpdateSpecialEffects();
    }

    private void _UpdateGraphicOption()
    {
        var host = Host.Current;
        var quality = host.Scenery.Quality;
        var isHigh = HasGraphicOption(GraphicOptionFlag.QualityHigh);
        // High is asked first and low is what remains: QualityLow is 0, so testing for it would
        // succeed with any flags.
        quality.Level = isHigh ? 2 : HasGraphicOption(GraphicOptionFlag.QualityMedium) ? 1 : 0;
        // The screen factor never exceeds 1. At high, a screen up to DEFAULT_HEIGHT gets 1.2, and
        // one twice as tall gets 1.2 × 0.5 = 0.6.
        quality.RenderScale = (isHigh ? HighScale : UsualScale) * MathF.Min(1, ConstantValue.DEFAULT_HEIGHT / App.Device.Screen.Y);
        // The fastest rate among the bits wins; with no frame bit the host keeps the rate it has.
        host.TargetFrameRate = HasGraphicOption(GraphicOptionFlag.Frame60) ? 60
            : HasGraphicOption(GraphicOptionFlag.Frame45) ? 45
            : HasGraphicOption(GraphicOptionFlag.Frame30) ? 30
            : host.TargetFrameRate;
        Util.SetSafeArea(false);
        CameraManager.Instance.UpdateGraphicOption();
    }

    private void _UpdateSpecialEffects()
    {
        // Each camera's settings get their smoothing before the manager is told to update.
        foreach (var settings in CameraManager.Instance.cameraRenderSettings)
        {
            settings.AntiAliasing = AntiAliasing;
        }

        CameraManager.Instance.UpdateSpecialEffects();
    }
}
