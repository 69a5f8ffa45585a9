using System.IO.MemoryMappedFiles;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>The samples of a clip: two channels in turn, 16 bits each. They lie in memory or in a file that is read as it is played.</summary>
internal sealed unsafe class Recording : IDisposable
{
    private const int Header = 32;

    private const int Part = 64 << 10;
    private const uint Mark = 0x444E5354;
    private const int PageBytes = 4096;
    private readonly short[]? _kept;
    private readonly MemoryMappedFile? _file;
    private readonly MemoryMappedViewAccessor? _view;

    public Recording(short[] pinned, int rate)
    {
        _kept = pinned;
        (Rate, Frames) = (rate, pinned.Length / 2);
        Samples = (short*)Marshal.UnsafeAddrOfPinnedArrayElement(pinned, 0);
    }

    private Recording(MemoryMappedFile file, MemoryMappedViewAccessor view, int rate, int frames)
    {
        (_file, _view, Rate, Frames) = (file, view, rate, frames);
        byte* start = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
        Samples = (short*)(start + view.PointerOffset + Header);
    }

    public short* Samples { get; }

    public int Rate { get; }

    public int Frames { get; }

    /// <summary>Nothing when the file is missing, not whole or changed.</summary>
    public static Recording? Open(string path)
    {
        if (!File.Exists(path) || !IsWhole(path))
        {
            return null;
        }

        var mapped = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        var view = mapped.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        return new Recording(mapped, view, view.ReadInt32(4), view.ReadInt32(8));
    }

    /// <summary>The file appears whole or not at all.</summary>
    public static void Save(string path, short[] samples, int rate)
    {
        var unfinished = path + ".new";
        using (var file = File.Create(unfinished))
        {
            Span<byte> header = stackalloc byte[Header];
            header.Clear();
            MemoryMarshal.Write(header, Mark);
            MemoryMarshal.Write(header[4..], rate);
            MemoryMarshal.Write(header[8..], samples.Length / 2);
            var bytes = MemoryMarshal.AsBytes<short>(samples);
            MemoryMarshal.Write(header[12..], Sum(bytes));
            file.Write(header);
            file.Write(bytes);
        }

        File.Move(unfinished, path, overwrite: true);
    }

    /// <summary>Fetches what will be played next from the disk, on another thread, so that nobody waits for it.</summary>
    public void Fetch(int fromFrame, int frames)
    {
        if (_view is not null)
        {
            ThreadPool.UnsafeQueueUserWorkItem(static part => part.Sound.Touch(part.From, part.Frames), (Sound: this, From: fromFrame, Frames: frames), preferLocal: false);
        }
    }

    /// <summary>Only when nobody plays it any more.</summary>
    public void Dispose()
    {
        if (_view is not null)
        {
            _view.SafeMemoryMappedViewHandle.ReleasePointer();
            _view.Dispose();
            _file!.Dispose();
        }

        GC.KeepAlive(_kept);
    }

    /// <summary>Read as a stream: samples that nobody plays stay out of memory.</summary>
    private static bool IsWhole(string path)
    {
        using var file = File.OpenRead(path);
        Span<byte> header = stackalloc byte[Header];
        if (file.ReadAtLeast(header, Header, throwOnEndOfStream: false) < Header)
        {
            return false;
        }

        var (mark, rate, frames) = (MemoryMarshal.Read<uint>(header), MemoryMarshal.Read<int>(header[4..]), MemoryMarshal.Read<int>(header[8..]));
        if (mark != Mark || rate is < 8000 or > 192000 || frames <= 0 || file.Length != Header + frames * 4L)
        {
            return false;
        }

        var (part, sum, length) = (new byte[Part], 0u, 0);
        while ((length = file.ReadAtLeast(part, Part, throwOnEndOfStream: false)) > 0)
        {
            sum = Sum(part.AsSpan(0, length), sum);
        }

        return sum == MemoryMarshal.Read<uint>(header[12..]);
    }

    /// <param name="bytes">Whole frames.</param>
    /// <param name="before">The sum of what comes before them.</param>
    private static uint Sum(ReadOnlySpan<byte> bytes, uint before = 0)
    {
        // Two frames at once, and perhaps a last one.
        var pairs = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (var pair in pairs)
        {
            before = BitOperations.Crc32C(before, pair);
        }

        return bytes.Length > pairs.Length * 8 ? BitOperations.Crc32C(before, MemoryMarshal.Read<uint>(bytes[^4..])) : before;
    }

    private void Touch(int fromFrame, int frames)
    {
        var (file, held) = (_view!.SafeMemoryMappedViewHandle, false);
        try
        {
            // The run may be ending: the samples stay until this is done.
            file.DangerousAddRef(ref held);
            var end = Math.Min(fromFrame + (long)frames, Frames) * 2;
            for (var at = fromFrame * 2L; at < end; at += PageBytes / sizeof(short))
            {
                _ = Volatile.Read(ref Samples[at]);
            }
        }
        catch (ObjectDisposedException)
        {
            // It has ended.
        }
        finally
        {
            if (held)
            {
                file.DangerousRelease();
            }
        }
    }
}
