/*
 * Holds the chosen quality and passes it on to materials, cameras and effects. InfoInit loads the
 * stored options once, derives QualityType from their flags and then brings registered materials,
 * camera settings and effect controllers into line. The options must be loaded before that,
 * because the controllers read them. Later choices come through QualityChanage, which updates
 * materials and options together.
 */
using Brambleworks;

/// <summary>Quality of the picture.</summary>
public partial class GraphicManager : Singleton<GraphicManager>
{
    // A setting that nobody reads any more.
    private const string GraphicTestString = nameof(GraphicTestString);

    private readonly List<QualityMaterial> _qualityMaterials = [];
    private bool _isLoaded;

    public QualityType QualityType { get; private set; }

    public GraphicOption GraphicOption { get; } = new();

    /// <summary>Reads the stored choice and applies it, also to what the scene has brought already.</summary>
    public void InfoInit()
    {
        if (!_isLoaded)
        {
            _isLoaded = true;
            GraphicOption.LoadOption();
        }

        _QualityTypeInit();
        MaterialChange(QualityType);
        var cameras = CameraManager.Instance;
        foreach (var settings in cameras.cameraRenderSettings)
        {
            settings.PostProcessing = true;
        }

        foreach (var controller in cameras.postEffectControllers)
        {
            controller.InfoInit();
        }

        Host.Current.Stores.Plain.Delete(GraphicTestString);
    }

    /// <summary>The player's choice.</summary>
    public void QualityChanage(QualityType type)
    {
        // Choosing the current quality again does nothing, even if MaterialChange has meanwhile
        // shown another one.
        if (type != QualityType)
        {
            QualityType = type;
            MaterialChange(type);
            GraphicOption.ApplyGraphicSetting(type);
        }
    }

    public void ChangeSpecialEffect(bool isSpecialEffect) => GraphicOption.ApplySpecialEffects(isSpecialEffect);

    /// <summary>Shows surfaces as at another quality. The choice stays.</summary>
    public void MaterialChange(QualityType type)
    {
        // QualityType is untouched, so passing it here again ends a preview. A material must not
        // register or leave during this loop, or the enumeration throws.
        foreach (var material in _qualityMaterials)
        {
            material.MaterialChange(type);
        }
    }

    public void AddQualityMaterial(QualityMaterial material) => _qualityMaterials.Add(material);

    public void RemoveQualityMaterial(QualityMaterial material) => _qualityMaterials.Remove(material);

    /// <summary>
    /// The highest flag wins: with both Medium and Low set it is Medium. With none set it is High.
    /// </summary>
    private void _QualityTypeInit() =>
        QualityType = GraphicOption.HasGraphicOption(GraphicOptionFlag.High) ? QualityType.High
            : GraphicOption.HasGraphicOption(GraphicOptionFlag.Medium) ? QualityType.Medium
            : GraphicOption.HasGraphicOption(GraphicOptionFlag.Low) ? QualityType.Low
            : QualityType.High;
}
