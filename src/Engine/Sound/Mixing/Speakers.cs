using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>The computer's own sound device. Its thread asks the mix for samples.</summary>
internal sealed unsafe class Speakers : IDisposable
{
    // Half as loud as the mix. The library itself plays the middle between left and right at 11/16.
    private const float Volume = 0.5f * 16 / 11;

    // The device calls it until it is closed.
    private readonly Render _render;
    private readonly AudioStream _stream;

    private Speakers(Mix mix)
    {
        _render = (samples, frames) => mix.Render(new Span<float>(samples, (int)frames * 2));
        _stream = Raylib.LoadAudioStream(Mix.Rate, sizeof(float) * 8, 2);
        Raylib.SetAudioStreamVolume(_stream, Volume);
        Raylib.SetAudioStreamCallback(_stream, (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(_render));
        Raylib.PlayAudioStream(_stream);
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Render(void* samples, uint frames);

    /// <summary>Nothing, with the reason, where there is no device.</summary>
    public static Speakers? Open(Mix mix, out string problem)
    {
        Alsa.BeQuiet();
        try
        {
            Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        }
        catch (DllNotFoundException)
        {
            problem = "the sound library does not run on this kind of computer";
            return null;
        }

        Raylib.InitAudioDevice();
        var isReady = Raylib.IsAudioDeviceReady();
        problem = isReady ? "" : "no sound device answers";
        return isReady ? new Speakers(mix) : null;
    }

    public void Dispose()
    {
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        GC.KeepAlive(_render);
    }
}
