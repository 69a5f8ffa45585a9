/// <summary>The ground of one part of the island in one look.</summary>
public class DecoThemeObject : Component
{
    // Seconds in which one look gives way to another.
    private const double Change = 0.9;

    // Above the ground that it covers while both are seen.
    private const float Over = 0.03f;

    /// <summary>What nobody can walk on.</summary>
    internal List<MeshModel?> _baseGround = [];

    private Tween? _change;
    private float _gone;

    /// <summary>Still on its way over the ground below it.</summary>
    public bool IsComing => Object.LocalPosition != default;

    public void UpdateGraphData()
    {
        foreach (var ground in _baseGround)
        {
            if (ground is not null)
            {
                Walk.Block(ground.Bounds);
            }
        }
    }

    /// <summary>Appears over the ground that is there.</summary>
    public void Come(Action arrived)
    {
        Object.LocalPosition = new Vector3(0, Over, 0);
        Fade(1, 0, () =>
        {
            Object.LocalPosition = default;
            arrived();
        });
    }

    /// <summary>Vanishes from the ground below it.</summary>
    public void Go()
    {
        Object.LocalPosition = new Vector3(0, Over, 0);
        Fade(_gone, 1, Object.Destroy);
    }

    private void Fade(float from, float to, Action done)
    {
        _change?.Kill();
        Set(from);
        _change = this.Glide(from, to, Change, Set, Ease.InOutSine).Then(done);
    }

    private void Set(float gone)
    {
        _gone = gone;
        foreach (var model in Object.AllBelow<MeshModel>())
        {
            model.Material.Set(Material.BlendPower, gone);
        }
    }
}
