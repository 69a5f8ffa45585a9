/*
 * Plays events of silent clips on a bare mixing desk and checks which layer sounds, how loudly and
 * for how long. A test makes a template with Event, and _stage.Play returns the live copy, whose
 * layers count their playing samples. The sample itself comes from GetTargetSample. Time moves
 * through _stage.Wait in frames of 0.01 s, so delays and fades can be met to within a few frames.
 */
using Brambleworks.Sound;
using static Tindra.Tests.SoundStage;

namespace Tindra.Tests;

public sealed class AudioEventTests : IDisposable
{
    private readonly SoundStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(false, 1, 0, 3)]
    [InlineData(true, 1, 1, 1)]
    [InlineData(true, 0, 0, 0)]
    [InlineData(false, 0, 0, 0)]
    public void Layers_are_drawn_by_weight_and_never_twice_in_a_row_if_so_wished(bool noRepeat, float first, float second, float third)
    {
        var sound = _stage.Play(Event(() => new AudioEvent { layers = [Layer(weight: first), Layer(weight: second), Layer(weight: third)], randomNoRepeat = noRepeat }));
        // The -1 matches no layer, so the first draw cannot count as a repeat. The sound that
        // _stage.Play began above is not counted.
        var (counts, last) = (new int[3], -1);
        for (var i = 0; i < 600; i++)
        {
            sound.Play(null);
            var layer = sound.layers.FindIndex(static layer => layer.playingSamples > 0);
            Assert.True(!noRepeat || layer != last);
            counts[last = layer]++;
        }

        // Without any weight the layers share equally. Weights 1, 0 and 3 expect 150, 0 and 450 of
        // 600 draws, and the tolerance of 0.08 allows 48 draws either way.
        var weights = first + second + third > 0 ? new[] { first, second, third } : [1, 1, 1];
        for (var i = 0; i < 3; i++)
        {
            Assert.Equal(weights[i] / weights.Sum(), counts[i] / 600f, 0.08f);
        }
    }

    [Theory]
    [InlineData(AudioEvent.PlaybackStyle.StealOldest, true)]
    [InlineData(AudioEvent.PlaybackStyle.PreventNew, false)]
    public void An_event_that_may_not_sound_more_often_makes_room_or_waits(AudioEvent.PlaybackStyle style, bool isNew)
    {
        var sound = _stage.Play(Event(() => new AudioEvent { layers = [Layer(fadeOut: 1)], style = style }));
        var first = _stage.Manager.GetTargetSample(sound.layers[0])!;
        // Past its first frame a stopped sample would fade for a second. The count must still be 1
        // at once in both styles, so a changed sample is what tells them apart.
        _stage.Wait(0.5);
        sound.Play(null);
        Assert.Equal(1, sound.layers[0].playingSamples);
        Assert.Equal(isNew, _stage.Manager.GetTargetSample(sound.layers[0]) != first);
    }

    [Fact]
    public void The_least_priority_of_all_events_makes_room()
    {
        var low = _stage.Play(Event(() => new AudioEvent { layers = [Layer()], priority = 5 }));
        var high = _stage.Play(Event(() => new AudioEvent { layers = [Layer()], priority = 200, style = AudioEvent.PlaybackStyle.StealLowest }));
        // One more than high may have by default. The victim is sought among other events too: low
        // loses its sample and high keeps both.
        high.Play(null);
        Assert.Equal((0, 2), (low.layers[0].playingSamples, high.layers[0].playingSamples));
    }

    [Fact]
    public void A_sound_fades_before_its_end_and_goes_back_to_the_pool()
    {
        var template = Event(static () =>
        {
            var layer = Layer(fadeOut: 1);
            layer.triggerDelay = 0.5f;
            return new AudioEvent { layers = [layer] };
        });
        var sound = _stage.Play(template);
        var sample = _stage.Manager.GetTargetSample(sound.layers[0])!;
        // Delay 0.5 and length 3 put the end at 3.5 s and the start of the fade at 2.5 s. So the
        // volume is full at 2.45 and about half at 3.0. At 3.55 the sample still counts, and by
        // 3.7 it is back.
        _stage.Wait(2.45);
        Assert.Equal(1, sample.audioSource.Volume);
        _stage.Wait(0.55);
        Assert.InRange(sample.audioSource.Volume, 0.4f, 0.6f);
        _stage.Wait(0.55);
        Assert.Equal(1, sound.layers[0].playingSamples);
        _stage.Wait(0.15);
        Assert.Equal((0, false), (sound.layers[0].playingSamples, sample.Object.Active));

        // Who is stopped in his first frame does not fade.
        sound.Play(null);
        sound.Stop();
        Assert.Equal(0, sound.layers[0].playingSamples);
    }

    [Fact]
    public void A_chain_begins_each_layer_when_the_one_before_it_fades()
    {
        var chain = _stage.Play(Event(static () => new AudioEventSequence { layers = [Layer(2, 0.5f), Layer(3, 1), Layer(4)] }));
        // Each start is the previous start plus length minus fade: 0 + 2 - 0.5 = 1.5, then 1.5 + 3
        // - 1 = 3.5. Layers that still wait for their delay already count as playing.
        Assert.Equal([0, 1.5f, 3.5f], chain.layers.Select(static layer => layer.triggerDelay));
        Assert.All(chain.layers, static layer => Assert.Equal(1, layer.playingSamples));
    }

    [Fact]
    public void Only_sounds_of_the_world_follow_what_they_are_played_at()
    {
        var fox = _stage.Host.Scenes.Add(new SceneObject("Fox") { Position = new Vector3(3, 0, 0) });
        var near = _stage.Play(Event(static () => new AudioEvent { layers = [Layer()], is3D = true }), fox);
        var everywhere = _stage.Play(Event(static () => new AudioEvent { layers = [Layer()] }), fox);
        fox.Position = new Vector3(7, 0, 0);
        // The fox moved after both sounds began, and following him takes a frame.
        _stage.Wait(0.01);
        var (follows, stays) = (_stage.Manager.GetTargetSample(near.layers[0])!, _stage.Manager.GetTargetSample(everywhere.layers[0])!);
        Assert.Equal((true, 7f), (follows.audioSource.IsSpatial, follows.Object.Position.X));
        Assert.Equal((false, 0f), (stays.audioSource.IsSpatial, stays.Object.Position.X));
    }
}
