/// <summary>Scales an object. Outside all clips it has no size.</summary>
public class SimpleAni_Scale_Track(string name, object? target) : MixedTrack<SimpleAni_Scale_Behaviour>(name, target)
{
    public override IFilmMixer<SimpleAni_Scale_Behaviour> CreateTrackMixer(int inputCount) => new SimpleAni_Scale_MixerBehaviour();
}

public class SimpleAni_Scale_Asset : IFilmClip<SimpleAni_Scale_Behaviour>
{
    /// <summary>
    /// One, not zero, so that a clip left as it is shows the object at its plain size at full
    /// weight.
    /// </summary>
    public Vector3 scale = Vector3.One;

    public SimpleAni_Scale_Behaviour CreatePlayable() => new() { scale = scale };
}

public class SimpleAni_Scale_Behaviour
{
    public Vector3 scale = Vector3.One;
}

public class SimpleAni_Scale_MixerBehaviour : IFilmMixer<SimpleAni_Scale_Behaviour>
{
    public void ProcessFrame(ReadOnlySpan<FilmInput<SimpleAni_Scale_Behaviour>> inputs, object? playerData)
    {
        if (playerData is not SceneObject one)
        {
            return;
        }

        // Has to start from zero, as One would be added to every result: scales 1 and 3 at half
        // weight each give 2. A lone clip of scale 1 at weight 0.25 shrinks the object to a
        // quarter.
        var scale = Vector3.Zero;
        foreach (var (values, weight) in inputs)
        {
            scale += weight * values.scale;
        }

        one.LocalScale = scale;
    }
}
