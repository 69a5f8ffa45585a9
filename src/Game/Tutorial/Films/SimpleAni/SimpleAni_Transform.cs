/// <summary>Places, turns, scales and fades an object at once.</summary>
public class SimpleAni_Transform_Track(string name, object? target) : MixedTrack<SimpleAni_Transform_Behaviour>(name, target)
{
    public override IFilmMixer<SimpleAni_Transform_Behaviour> CreateTrackMixer(int inputCount) => new SimpleAni_Transform_MixerBehaviour();
}

public class SimpleAni_Transform_Asset : IFilmClip<SimpleAni_Transform_Behaviour>
{
    public Vector3 position;
    public Vector3 rotation;
    public Vector3 scale = Vector3.One;
    public float alpha = 1;

    public SimpleAni_Transform_Behaviour CreatePlayable() => new() { position = position, rotation = rotation, scale = scale, alpha = alpha };
}

public class SimpleAni_Transform_Behaviour
{
    public Vector3 position;
    public Vector3 rotation;
    public Vector3 scale = Vector3.One;
    public float alpha = 1;
}

public class SimpleAni_Transform_MixerBehaviour : IFilmMixer<SimpleAni_Transform_Behaviour>
{
    /// <summary>
    /// Holds on to the picture and text of the object it fades first, so the mixer cannot be shared
    /// between objects.
    /// </summary>
    private readonly SimpleAniFader _fader = new();

    public void ProcessFrame(ReadOnlySpan<FilmInput<SimpleAni_Transform_Behaviour>> inputs, object? playerData)
    {
        if (playerData is not SceneObject one)
        {
            return;
        }

        // All four sums use the same weights, so a clip that comes in slowly also grows and moves
        // out from the parent's origin: position (8, 0, 0), scale 1 and alpha 1 at weight 0.5 give
        // (4, 0, 0), 0.5 and 0.5.
        var (position, rotation, scale, alpha) = (Vector3.Zero, Vector3.Zero, Vector3.Zero, 0f);
        foreach (var (values, weight) in inputs)
        {
            position += weight * values.position;
            rotation += weight * values.rotation;
            scale += weight * values.scale;
            alpha += weight * values.alpha;
        }

        // All of them are written on every call, so a clip meant only to fade must still carry the
        // object's place, angles and size.
        one.LocalPosition = position;
        one.LocalEuler = rotation;
        one.LocalScale = scale;
        _fader.Fade(one, alpha);
    }
}
