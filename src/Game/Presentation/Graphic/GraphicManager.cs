using Brambleworks;

/// <summary>Quality of the picture.</summary>
public partial class GraphicManager : Singleton<GraphicManager>
{
    public QualityType QualityType { get; private set; }

    public GraphicOption GraphicOption { get; } = new();

    /// <summary>Reads the stored choice and applies it.</summary>
    public void InfoInit() { }

    public void QualityChanage(QualityType type) => QualityType = type;

    public void ChangeSpecialEffect(bool isSpecialEffect) => GraphicOption.isSpecialEffect = isSpecialEffect;
}
