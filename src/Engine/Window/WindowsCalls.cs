using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>Windows holds a program up while somebody drags its window, and ends it without a signal when the computer shuts down. The window is told of both.</summary>
internal static unsafe partial class WindowsCalls
{
    private const int Procedure = -4;
    private const uint EndSession = 0x16, Timer = 0x113, EnterSizeMove = 0x231, ExitSizeMove = 0x232;
    private const nuint Own = 0x7D;
    private static nint _library;
    private static Action? _frame, _end;

    /// <param name="frame">Called some sixty times a second while the window is held.</param>
    /// <param name="end">When it returns, Windows ends the program.</param>
    public static void Hear(nint window, Action frame, Action end)
    {
        (_frame, _end) = (frame, end);
        _library = SetWindowLongPtr(window, Procedure, (nint)(delegate* unmanaged[Stdcall]<nint, uint, nuint, nint, nint>)&Answer);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    private static nint Answer(nint window, uint message, nuint first, nint second)
    {
        switch (message)
        {
            case EnterSizeMove:
                SetTimer(window, Own, 16, 0);
                break;
            case ExitSizeMove:
                KillTimer(window, Own);
                break;
            case Timer when first == Own:
                _frame!();
                return 0;
            case EndSession when first != 0:
                _end!();
                return 0;
        }

        return CallWindowProc(_library, window, message, first, second);
    }

    [LibraryImport("user32.dll", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int index, nint value);

    [LibraryImport("user32.dll", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nuint first, nint second);

    [LibraryImport("user32.dll")]
    private static partial nuint SetTimer(nint window, nuint id, uint milliseconds, nint procedure);

    [LibraryImport("user32.dll")]
    private static partial int KillTimer(nint window, nuint id);
}
