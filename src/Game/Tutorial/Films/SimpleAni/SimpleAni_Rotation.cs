/// <summary>Turns an object by the weighted sum of its clips' angles, in degrees.</summary>
public class SimpleAni_Rotation_Track(string name, object? target) : MixedTrack<SimpleAni_Rotation_Behaviour>(name, target)
{
    public override IFilmMixer<SimpleAni_Rotation_Behaviour> CreateTrackMixer(int inputCount) => new SimpleAni_Rotation_MixerBehaviour();
}

public class SimpleAni_Rotation_Asset : IFilmClip<SimpleAni_Rotation_Behaviour>
{
    public Vector3 rotation;

    public SimpleAni_Rotation_Behaviour CreatePlayable() => new() { rotation = rotation };
}

public class SimpleAni_Rotation_Behaviour
{
    public Vector3 rotation;
}

public class SimpleAni_Rotation_MixerBehaviour : IFilmMixer<SimpleAni_Rotation_Behaviour>
{
    public void ProcessFrame(ReadOnlySpan<FilmInput<SimpleAni_Rotation_Behaviour>> inputs, object? playerData)
    {
        if (playerData is not SceneObject one)
        {
            return;
        }

        // Angles are added axis by axis as plain numbers, not along the shortest turn: 350 and 10
        // degrees at half weight each give 180, not 0. To pass through zero, clips need angles
        // such as -10 and 10, which give 0.
        var rotation = Vector3.Zero;
        foreach (var (values, weight) in inputs)
        {
            rotation += weight * values.rotation;
        }

        one.LocalEuler = rotation;
    }
}
