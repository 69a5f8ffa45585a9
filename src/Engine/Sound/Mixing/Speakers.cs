using SoundFlow.Abstracts;
using SoundFlow.Abstracts.Devices;
using SoundFlow.Backends.MiniAudio;
using SoundFlow.Enums;
using SoundFlow.Structs;

namespace Tindra.Engine;

/// <summary>The computer's own sound device. Its thread asks the mix for samples.</summary>
internal sealed class Speakers : IDisposable
{
    private readonly MiniAudioEngine _engine;
    private readonly AudioPlaybackDevice _device;

    private Speakers(MiniAudioEngine engine, AudioPlaybackDevice device) => (_engine, _device) = (engine, device);

    /// <summary>Nothing, with the reason, where there is no device.</summary>
    public static Speakers? Open(Mix mix, out string problem)
    {
        MiniAudioEngine? engine = null;
        try
        {
            Alsa.BeQuiet();
            engine = new MiniAudioEngine();
            var format = new AudioFormat { Format = SampleFormat.F32, Channels = 2, Layout = ChannelLayout.Stereo, SampleRate = Mix.Rate };
            var device = engine.InitializePlaybackDevice(null, format, null);
            device.MasterMixer.AddComponent(new Source(engine, format, mix));
            device.Start();
            problem = "";
            return new Speakers(engine, device);
        }
        catch (Exception failure)
        {
            // Whatever the system's sound is missing, the game plays without it.
            engine?.Dispose();
            problem = failure.Message;
            return null;
        }
    }

    public void Dispose()
    {
        _device.Stop();
        _device.Dispose();
        _engine.Dispose();
    }

    private sealed class Source(AudioEngine engine, AudioFormat format, Mix mix) : SoundComponent(engine, format)
    {
        protected override void GenerateAudio(Span<float> buffer, int channels) => mix.Render(buffer);
    }
}
