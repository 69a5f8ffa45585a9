/// <summary>Moves an object to the weighted sum of its clips' positions.</summary>
public class SimpleAni_Position_Track(string name, object? target) : MixedTrack<SimpleAni_Position_Behaviour>(name, target)
{
    public override IFilmMixer<SimpleAni_Position_Behaviour> CreateTrackMixer(int inputCount) => new SimpleAni_Position_MixerBehaviour();
}

public class SimpleAni_Position_Asset : IFilmClip<SimpleAni_Position_Behaviour>
{
    public Vector3 position;

    /// <summary>
    /// Hands over the position of this moment; assigning another to the clip later does not reach a
    /// behaviour already made.
    /// </summary>
    public SimpleAni_Position_Behaviour CreatePlayable() => new() { position = position };
}

public class SimpleAni_Position_Behaviour
{
    public Vector3 position;
}

public class SimpleAni_Position_MixerBehaviour : IFilmMixer<SimpleAni_Position_Behaviour>
{
    public void ProcessFrame(ReadOnlySpan<FilmInput<SimpleAni_Position_Behaviour>> inputs, object? playerData)
    {
        if (playerData is not SceneObject one)
        {
            return;
        }

        // Starts at the parent's origin, and the weights are not evened out: a lone clip at (10,
        // 0, 0) with weight 0.5 puts the object at (5, 0, 0), and no clip at all leaves it at
        // zero.
        var position = Vector3.Zero;
        foreach (var (values, weight) in inputs)
        {
            position += weight * values.position;
        }

        one.LocalPosition = position;
    }
}
