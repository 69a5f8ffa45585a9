using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>Windows holds a program up while somebody drags its window or has its menu open, and ends it without a signal when the computer shuts down. The window is told of both.</summary>
internal sealed partial class WindowsMessages
{
    private const int Procedure = -4;
    private const uint EndSession = 0x16, Timer = 0x113, EnterMenu = 0x211, ExitMenu = 0x212, EnterSizeMove = 0x231, ExitSizeMove = 0x232;
    private const nuint Own = 0x7D;
    private readonly Action _frame, _end;
    private readonly nint _library;

    // The system calls it for as long as the window is there.
    private readonly Answering _answer;

    /// <param name="frame">Called some sixty times a second while the window is held.</param>
    /// <param name="end">When it returns, Windows ends the program.</param>
    public WindowsMessages(nint window, Action frame, Action end)
    {
        (_frame, _end, _answer) = (frame, end, Answer);
        _library = SetWindowLongPtr(window, Procedure, Marshal.GetFunctionPointerForDelegate(_answer));
    }

    private delegate nint Answering(nint window, uint message, nuint first, nint second);

    private nint Answer(nint window, uint message, nuint first, nint second)
    {
        switch (message)
        {
            case EnterSizeMove or EnterMenu:
                SetTimer(window, Own, 16, 0);
                break;
            case ExitSizeMove or ExitMenu:
                KillTimer(window, Own);
                break;
            case Timer when first == Own:
                _frame();
                return 0;
            case EndSession when first != 0:
                _end();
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
