using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>Linux's own sound library writes pages of errors to the terminal when a computer has no sound card, which is none.</summary>
internal static unsafe partial class Alsa
{
    public static void BeQuiet()
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        try
        {
            SetHandler(&Ignore);
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            // Nothing that could write, then.
        }
    }

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static partial int SetHandler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }
}
