/*
 * Searches the bytes of the only libSkiaSharp.so below the test's folder for the name
 * libfontconfig, which must not occur; systems other than Linux pass unchecked.
 */
namespace Tindra.Tests;

/// <summary>What a machine that has everything hides.</summary>
public sealed class PlainMachineTests
{
    [Fact]
    public void The_drawing_library_needs_no_fontconfig()
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        var library = Assert.Single(Directory.GetFiles(AppContext.BaseDirectory, "libSkiaSharp.so", SearchOption.AllDirectories));
        Assert.Equal(-1, File.ReadAllBytes(library).AsSpan().IndexOf("libfontconfig"u8));
    }
}
