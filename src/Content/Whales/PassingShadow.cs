using Tindra.Content.Models;

namespace Tindra.Content.Whales;

/// <summary>Before the whale is seen, its shadow passes over the camp: it swims between camp and sun, where nobody looks.</summary>
internal sealed class PassingShadow : Component, IVisitPart
{
    private const double Begins = 0.35, Lasts = 4.2;

    /// <summary>World units towards the sun, far out of the picture.</summary>
    private const float Away = 72;

    private const float Size = 4.4f;

    private static readonly Vector3 From = new(-33, 0, -13), To = new(36, 0, 9);

    private static readonly Lazy<Mesh> Shape = new(static () => PlaceBuilder.Prop(static mesh => Models.Whale.Build(mesh, 0x7FB2DC, 0xF6F3F2), 0.4f));

    private readonly SceneObject _whale = new("Caster", new MeshModel(Shape.Value)) { LocalScale = new Vector3(Size / PlaceBuilder.ModelScale), LocalEuler = new Vector3(0, 72, 0) };

    private double _time;

    public static SceneObject Build()
    {
        var shadow = new PassingShadow();
        return new SceneObject("Passing shadow", shadow) { Active = false }.Add(shadow._whale);
    }

    protected override void OnEnabled()
    {
        _time = 0;
        _whale.Active = false;
    }

    protected override void OnUpdate()
    {
        _time += Time.Delta;
        var way = (float)((_time - Begins) / Lasts);
        _whale.Active = way is > 0 and < 1;
        if (_whale.Active)
        {
            var sky = Scenery.Current;
            var sun = Vector3.Normalize(DayLight.SunPath(sky.Sun?.Night ?? sky.Sky.Float("_DayTime")));
            // A long breath up and down, as whales swim.
            _whale.Position = Vector3.Lerp(From, To, way) + new Vector3(0, 0, 3 * MathF.Sin(way * 5)) + sun * Away;
        }
    }
}
