namespace Tindra.Content.Places;

/// <summary>Something that hangs from a hook and swings when a gust takes it.</summary>
internal sealed class Hanging : Component
{
    private const float Degrees = 57;

    private readonly SceneObject _weight = new("Weight");

    /// <param name="thing">Its origin is the hook.</param>
    public static void Let(SceneObject thing)
    {
        var (hanging, body) = (new Hanging(), new TetheredBody { Mass = 0.03f, Drag = 0.9f, Pull = 0.6f });
        hanging._weight.Attach(body);
        hanging._weight.Attach(new ApplyWindMovement { body = body });
        thing.Parent!.Add(hanging._weight);
        thing.Attach(hanging);
    }

    protected override void OnUpdate()
    {
        var away = _weight.LocalPosition;
        Object.LocalEuler = new Vector3(-away.Z, 0, away.X) * Degrees;
    }
}
