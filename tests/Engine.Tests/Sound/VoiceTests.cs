/*
 * Checks the timing, mixing and smoothness of voices. Step moves the host by frames without asking
 * for samples, as when nobody listens. Hear and the direct calls of Render take samples from the
 * mix, which then moves the voices on. Clips that are to be heard must be recorded first, which
 * Recorded waits for. Samples lie in pairs, left before right, so the last pair is at ^2 and ^1.
 */
namespace Tindra.Tests;

/// <summary>Voices with and without a listener. The tone is one long push to the left, so its level can be read off any sample.</summary>
public sealed class VoiceTests : IDisposable
{
    private const double Frame = 1 / 60.0;
    private static readonly SoundClip Tone = new("test/tone", 0.5, static tape => Array.Fill(tape.Left, 0.25f)) { Loops = true, Level = -18 };
    private readonly Host _host = new(new HostOptions { Seed = 1 });

    [Fact]
    public void A_sound_that_nobody_hears_ends_in_time()
    {
        var voice = Voice(new SoundClip("test/short", 0.5, static _ => { }));
        voice.Play(delay: 0.25);
        // Of these 0.4 seconds the delay takes 0.25, which leaves the position near 0.15.
        Step(0.4);
        Assert.True(voice.IsPlaying);
        Assert.InRange(voice.Position, 0.1, 0.2);
        voice.Pause();
        Step(1);
        Assert.False(voice.IsPlaying);
        voice.Resume();
        // The pause has not moved the position: 0.15 + 0.2 is still inside the clip of 0.5, and a
        // further 0.3 goes past its end, where the position returns to 0.
        Step(0.2);
        Assert.True(voice.IsPlaying);
        Step(0.3);
        Assert.False(voice.IsPlaying);
        Assert.Equal(0, voice.Position);
    }

    [Fact]
    public void What_is_heard_follows_volume_side_groups_and_pitch()
    {
        var group = new MixerGroup("Inner", "Inner");
        var mixer = new Mixer(new MixerGroup("Master", "Master").Add(group));
        var voice = Recorded(Tone);
        (voice.Loop, voice.Group, voice.Volume) = (true, group, 0.8f);
        voice.Play();
        var (whole, right) = Hear(0.2);
        Assert.True(whole > 0.1);
        Assert.True(right < whole * 0.01f);

        voice.Volume = 0.4f;
        Assert.Equal(whole * 0.5f, Hear(0.1).Left, 0.001);
        // About -6.02 decibels halve a level. With the volume already halved, a quarter of the
        // first level is left, so voice and group multiply.
        mixer.Set("Inner", -6.0206f);
        Assert.Equal(whole * 0.25f, Hear(0.1).Left, 0.001);
        // Set on the outer group, silence must reach the voice through the inner one, and exactly,
        // without tolerance.
        mixer.Set("Master", Mixer.Silence);
        Assert.Equal(0, Hear(0.1).Left);
        mixer.Set("Master", 0);
        voice.Pan = 1;
        Assert.Equal(0, Hear(0.1).Left, 0.001);

        var before = voice.Position;
        voice.Pitch = 2;
        Hear(0.1);
        // A tenth of a second at double pitch covers 0.2 seconds of the clip. Adding 0.5 before
        // the remainder allows for going round: from 0.4 to 0.1 is -0.3, which gives 0.2.
        Assert.Equal(0.2, (voice.Position - before + 0.5) % 0.5, 0.001);
    }

    /// <summary>One part on the left, one on the right: the first alone, the second alone, both, nobody; and what begins last rings into the beginning.</summary>
    [Fact]
    public void Parts_of_a_recording_are_heard_at_their_moments_alone_and_together()
    {
        // The tape holds the left tone from 0 to 0.5 seconds and the right one from 0.6 to 1.1. A
        // passage names its moment, where on the tape it begins, and its length; (0.5, 0.6, 0.6)
        // thus plays the right tone from 0.5 on.
        var clip = new SoundClip("test/evening", 2, static tape =>
        {
            tape.Left.AsSpan(0, tape.Rate / 2).Fill(0.25f);
            tape.Right.AsSpan(tape.Rate * 6 / 10, tape.Rate / 2).Fill(0.25f);
        })
        {
            Rate = 24000,
            Loops = true,
            Passages = [new(0, 0, 0.6), new(0.5, 0.6, 0.6), new(1, 0, 0.6), new(1, 0.6, 0.6), new(1.8, 0.6, 0.6)],
        };
        var voice = Recorded(clip);
        voice.Loop = true;
        voice.Play();
        // The moments add up to 0.25, 0.75, 1.25, 1.7, 2.1 and 2.4. The passage that begins at 1.8
        // sounds until 2.3, that is 0.3 into the next round. So the right is heard at 0.25, in the
        // first round too, but no longer at 2.4.
        string[] heard = [Sides(0.25), Sides(0.5), Sides(0.5), Sides(0.45), Sides(0.4), Sides(0.3)];
        Assert.Equal(["left right", "right", "left right", "", "left right", "left"], heard);

        string Sides(double later)
        {
            var (left, right) = Hear(later);
            return $"{(left > 0.01 ? "left" : "")} {(right > 0.01 ? "right" : "")}".Trim();
        }
    }

    [Fact]
    public void Nothing_clicks_when_sounds_start_stop_and_go_round()
    {
        var voice = Recorded(Tone);
        (voice.Loop, voice.Pitch) = (true, 1.37f);
        voice.Play();
        _host.Step(Frame);
        // With two floats for each moment this holds two seconds: one and a half of playing, then
        // half a second after the stop. At pitch 1.37 the first part covers about 2.06 seconds of
        // tape and goes round four times.
        var samples = new float[Mix.Rate * 4];
        _host.Voices.Mix.Render(samples.AsSpan(0, Mix.Rate * 3));
        voice.Stop();
        _host.Step(Frame);
        _host.Voices.Mix.Render(samples.AsSpan(Mix.Rate * 3));
        Assert.Equal(0, samples[^2]);
        for (var i = 2; i < samples.Length; i += 2)
        {
            // Compares each left sample with the one before it. A tone that is constant shows any
            // jump at start, loop or stop.
            Assert.True(MathF.Abs(samples[i] - samples[i - 2]) < 0.002f, $"a step at {i / 2}");
        }
    }

    [Fact]
    public void Fifty_voices_allocate_nothing()
    {
        for (var i = 0; i < 50; i++)
        {
            var voice = Recorded(Tone);
            (voice.Loop, voice.Pitch) = (true, 1 + i * 0.01f);
            voice.Play();
        }

        // A step and a first Render come before the measurement, so that what is set up once does
        // not count.
        _host.Step(Frame);
        var samples = new float[960];
        _host.Voices.Mix.Render(samples);
        Steady.AllocatesNothing(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                _host.Voices.Mix.Render(samples);
            }
        });
    }

    [Fact]
    public void A_paused_game_holds_its_breath()
    {
        var voice = Recorded(Tone);
        voice.Play();
        Hear(0.1);
        _host.SetPaused(true);
        var samples = new float[Mix.Rate];
        _host.Voices.Mix.Render(samples);
        Assert.Equal(0, samples[^2]);
        // Half a second was asked for, but the position may move by no more than 0.03: enough to
        // fade out, not to play on.
        Assert.InRange(voice.Position, 0.1, 0.13);
    }

    public void Dispose() => _host.Dispose();

    private Voice Voice(SoundClip clip)
    {
        var voice = new Voice { Clip = clip };
        _host.Scenes.Add(new SceneObject("Voice", voice));
        return voice;
    }

    private Voice Recorded(SoundClip clip)
    {
        // A clip is recorded once for each host; the fifty voices share one recording.
        if (!_host.Voices.Recordings.IsReady(clip))
        {
            _host.Voices.Recordings.Begin([clip], "", null);
            Assert.True(SpinWait.SpinUntil(() => _host.Voices.Recordings.IsReady(clip), 10_000));
        }

        return Voice(clip);
    }

    private void Step(double seconds)
    {
        // Rounded, because the quotient may come out a little above a whole number, and the loop
        // would then run one frame too many.
        for (var i = 0; i < Math.Round(seconds / Frame); i++)
        {
            _host.Step(Frame);
        }
    }

    /// <summary>What comes out after a while.</summary>
    private (float Left, float Right) Hear(double seconds)
    {
        // The step hands changes of volume, pan or pitch to the mix before samples are taken. The
        // seconds are counted in samples, not in frames.
        _host.Step(Frame);
        var samples = new float[(int)(seconds * Mix.Rate) * 2];
        _host.Voices.Mix.Render(samples);
        return (samples[^2], samples[^1]);
    }
}
