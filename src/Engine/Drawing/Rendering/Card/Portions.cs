using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>
/// A renderer on the processor first lists all triangles of a picture, with half a kilobyte for each, and only then paints them. It gets the world in portions, so that the list stays short.
/// </summary>
internal sealed partial class Portions
{
    /// <summary>Corners in one.</summary>
    private const int Size = 45_000;
    private readonly bool _areNeeded = IsOnProcessor();
    private int _corners;
    private bool _isSecond;

    /// <param name="corners">That were just drawn.</param>
    public void Add(int corners)
    {
        _corners += corners;
        if (!_areNeeded || _corners < Size)
        {
            return;
        }

        // It paints one while the next is listed. Lists that wait for their turn would pile up, so at most two are there at once.
        (_corners, _isSecond) = (0, !_isSecond);
        if (_isSecond)
        {
            Begin();
        }
        else
        {
            Wait();
        }
    }

    private static bool IsOnProcessor()
    {
        const int renderer = 0x1F01;
        try
        {
            return OperatingSystem.IsLinux() && Marshal.PtrToStringUTF8(Tell(renderer)) is { } name && name.Contains("llvmpipe", StringComparison.Ordinal);
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            return false;
        }
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glGetString")]
    private static partial nint Tell(int what);

    [LibraryImport("libGL.so.1", EntryPoint = "glFlush")]
    private static partial void Begin();

    [LibraryImport("libGL.so.1", EntryPoint = "glFinish")]
    private static partial void Wait();
}
