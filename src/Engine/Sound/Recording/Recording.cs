using System.IO.MemoryMappedFiles;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Tindra.Engine;

/// <summary>The samples of a clip: two channels in turn, 16 bits each. They lie in memory or in a file that is read as it is played.</summary>
internal sealed unsafe class Recording : IDisposable
{
    private const int Header = 32;

    // In the header, behind mark, rate and length.
    private const int SumStart = 12, SumLength = 16;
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
            SHA256.HashData(bytes).AsSpan(0, SumLength).CopyTo(header[SumStart..]);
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
        return mark == Mark && rate is >= 8000 and <= 192000 && frames > 0 && file.Length == Header + frames * 4L
            && SHA256.HashData(file).AsSpan(0, SumLength).SequenceEqual(header.Slice(SumStart, SumLength));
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
