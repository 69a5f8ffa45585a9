namespace Brambleworks.Sound;

/// <summary>An event whose layers all sound: together, or each one when the one before it begins to fade.</summary>
public class AudioEventSequence : AudioEvent
{
    /// <summary>All at once, each after its own delay.</summary>
    internal bool playAll;

    public override void Play(SceneObject? target)
    {
        var delay = layers.Count > 0 ? layers[0].triggerDelay : 0;
        foreach (var layer in layers)
        {
            if (!playAll)
            {
                layer.triggerDelay = delay;
                delay += (float)(layer.clip?.Seconds ?? 0) - layer.fadeOutTime;
            }

            _PlayLayer(layer, target);
        }
    }

    protected override void OnCreated() => maxPlaybackCount = layers.Count;
}
