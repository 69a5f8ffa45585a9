namespace Tindra.Content.Places;

/// <summary>Lights that come on one after the other, as soon as their object is switched on.</summary>
internal sealed class OneByOne(double step, params SceneObject[] lights) : Component
{
    private Routine? _lighting;

    protected override void OnEnabled() => _lighting = Run(Light());

    protected override void OnDisabled()
    {
        _lighting?.Stop();
        foreach (var light in lights)
        {
            light.Active = false;
        }
    }

    private IEnumerable<Wait> Light()
    {
        foreach (var light in lights)
        {
            yield return Seconds(step);
            light.LocalScale = new Vector3(0.01f);
            light.Active = true;
            light.ScaleTo(1, 0.5, Ease.OutBack);
        }
    }
}
