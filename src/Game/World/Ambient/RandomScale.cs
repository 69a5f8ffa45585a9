/// <summary>One of the sizes that a thing may have.</summary>
public sealed class RandScaleWeight
{
    public float scale = 1;
    public float weight;
}

/// <summary>Has another size each time it is shown.</summary>
public class RandomScale : Component
{
    internal List<RandScaleWeight> _randScales = [];

    protected override void OnEnabled()
    {
        if (_randScales.Count == 0)
        {
            return;
        }

        var (drawn, sum) = (Chance.Range(0, _randScales.Sum(static one => one.weight)), 0f);
        var found = _randScales.Find(one => (sum += one.weight) >= drawn) ?? _randScales[0];
        Object.LocalScale = new Vector3(found.scale);
    }
}
