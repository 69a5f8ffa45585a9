/// <summary>Fades a picture and a text. Outside all clips they cannot be seen.</summary>
public class SimpleAni_Alpha_Track(string name, object? target) : MixedTrack<SimpleAni_Alpha_Behaviour>(name, target)
{
    public override IFilmMixer<SimpleAni_Alpha_Behaviour> CreateTrackMixer(int inputCount) => new SimpleAni_Alpha_MixerBehaviour();
}

public class SimpleAni_Alpha_Asset : IFilmClip<SimpleAni_Alpha_Behaviour>
{
    public float alpha = 1;

    public SimpleAni_Alpha_Behaviour CreatePlayable() => new() { alpha = alpha };
}

public class SimpleAni_Alpha_Behaviour
{
    public float alpha = 1;
}

public class SimpleAni_Alpha_MixerBehaviour : IFilmMixer<SimpleAni_Alpha_Behaviour>
{
    /// <summary>
    /// Keeps the first picture and text it finds, so a mixer has to stay with one object.
    /// </summary>
    private readonly SimpleAniFader _fader = new();

    public void ProcessFrame(ReadOnlySpan<FilmInput<SimpleAni_Alpha_Behaviour>> inputs, object? playerData)
    {
        if (playerData is not SceneObject one)
        {
            return;
        }

        // The sum is not divided by the total weight: alphas 1 and 0.2 at weights 0.25 and 0.75
        // give 0.4, but a lone clip of alpha 1 at weight 0.5 gives 0.5.
        var alpha = 0f;
        foreach (var (values, weight) in inputs)
        {
            alpha += weight * values.alpha;
        }

        _fader.Fade(one, alpha);
    }
}
