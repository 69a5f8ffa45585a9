/// <summary>The pass that draws thin lines around things. It makes itself known.</summary>
public class Blit : Outline
{
    protected override void OnCreated() => RenderFeaturController.Instance.SetBlit(this);
}

/// <summary>Switches and tints the lines of the picture.</summary>
public class RenderFeaturController
{
    private const string Exception = "_OutlineException";

    private Blit? _blit;

    public static RenderFeaturController Instance => Host.Current.Own<RenderFeaturController>();

    public void SetBlit(Blit blit) => _blit = blit;

    public void ActiveSobelOutline(bool bActive) => _blit?.Material.Set(Exception, bActive ? 0 : 1);

    public void SetSobelOutlineColor(Color color) => _blit?.Material.Set(Material.Tint, color);
}
