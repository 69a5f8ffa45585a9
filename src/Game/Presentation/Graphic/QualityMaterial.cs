/// <summary>The materials that one slot of a model has at low, medium and high quality.</summary>
public record struct MaterialList(int materialIndex, Material[]? materials);

/// <summary>Gives the model on the same object other materials at another quality.</summary>
public class QualityMaterial : Component
{
    internal MaterialList[] _materials = [];

    private MeshModel? _meshRenderer;

    /// <summary>The first material serves where a level has none.</summary>
    public void MaterialChange(QualityType easySetupType)
    {
        if (_meshRenderer is null || _materials.Length == 0)
        {
            return;
        }

        var (shown, level) = (_meshRenderer.Materials, (int)easySetupType);
        foreach (var (index, materials) in _materials)
        {
            if (materials is { Length: > 0 })
            {
                shown[index] = (uint)level < (uint)materials.Length ? materials[level] : materials[0];
            }
        }

        _meshRenderer.Materials = shown;
    }

    protected override void OnCreated()
    {
        _meshRenderer = Get<MeshModel>();
        MaterialChange(GraphicManager.Instance.QualityType);
        GraphicManager.Instance.AddQualityMaterial(this);
    }

    protected override void OnDestroyed()
    {
        if (GraphicManager.CheckInstance)
        {
            GraphicManager.Instance.RemoveQualityMaterial(this);
        }
    }
}
