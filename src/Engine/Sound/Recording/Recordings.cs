/*
 * Turns the clips given to Begin into playable recordings: background threads take them from a
 * waiting list, open a stored file if its checksum holds, and otherwise run the recipe and store
 * the result. Finished clips go into a concurrent dictionary, which Find and IsReady read without
 * a lock; the waiting list and the set of unfinished clips share one lock. Begin comes first,
 * because the threads read its folder and edition unlocked. Failures wait as text until
 * LogProblems writes them out.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Tindra.Engine;

/// <summary>Plays all recipes once, on threads of its own, and keeps the results as files. Later runs only open these.</summary>
public sealed class Recordings : IDisposable
{
    private const int Players = 2;

    // Milliseconds.
    private const int Patience = 100;
    private readonly ConcurrentDictionary<SoundClip, Recording> _ready = new();
    private readonly ConcurrentQueue<string> _problems = new();
    private readonly LinkedList<SoundClip> _waiting = [];
    /// <summary>
    /// Holds a clip until its work is over, well or badly, so also while a thread is busy with it.
    /// </summary>
    private readonly HashSet<SoundClip> _coming = [];
    private readonly List<Thread> _threads = [];
    private readonly Lock _turn = new();
    private string? _folder;
    private string _edition = "";
    private volatile bool _ended;

    /// <summary>How many clips are still to be recorded.</summary>
    public int Left
    {
        get
        {
            lock (_turn)
            {
                return _coming.Count;
            }
        }
    }

    /// <summary>Begins to open what the folder has and to record the rest, first come first played.</summary>
    /// <param name="clips">All sounds of the game; files of others are removed.</param>
    /// <param name="edition">Changes whenever a recipe does.</param>
    /// <param name="folder">Without one the sounds stay in memory.</param>
    public void Begin(IEnumerable<SoundClip> clips, string edition, string? folder)
    {
        (_edition, _folder) = (edition, folder);
        var files = new HashSet<string>();
        foreach (var clip in clips)
        {
            if (PathOf(clip) is { } path)
            {
                files.Add(path);
            }

            _waiting.AddLast(clip);
            _coming.Add(clip);
        }

        // Done before the threads start, so that no file they are just writing is taken for a
        // leftover.
        RemoveOthers(files);
        for (var i = 0; i < Math.Min(Players, _waiting.Count); i++)
        {
            var thread = new Thread(Work) { IsBackground = true, Name = "Recording", Priority = ThreadPriority.BelowNormal };
            _threads.Add(thread);
            thread.Start();
        }
    }

    public bool IsReady(SoundClip clip) => _ready.ContainsKey(clip);

    public void Dispose()
    {
        // Looked at only between two clips: a recipe under way is not interrupted.
        _ended = true;
        foreach (var thread in _threads)
        {
            // A whole piece may take seconds. The player has closed the game: it is recorded next time.
            thread.Join(Patience);
        }

        foreach (var recording in _ready.Values)
        {
            recording.Dispose();
        }

        _ready.Clear();
    }

    internal Recording? Find(SoundClip clip) => _ready.GetValueOrDefault(clip);

    /// <summary>Somebody wants to hear it now: it is recorded next. False when it will never come.</summary>
    internal bool Ask(SoundClip clip)
    {
        lock (_turn)
        {
            // A clip that a thread has already taken is no longer in the list. The latest wish
            // goes first: from A, B, C, asking for C and then B leaves B, C, A.
            if (_waiting.Remove(clip))
            {
                _waiting.AddFirst(clip);
            }

            // False also for a clip that is ready, because it has left the set by then.
            return _coming.Contains(clip);
        }
    }

    internal void LogProblems()
    {
        while (_problems.TryDequeue(out var problem))
        {
            Log.Warn(problem);
        }
    }

    private void Work()
    {
        while (!_ended && Next() is { } clip)
        {
            try
            {
                // Stored before the clip leaves the set below: whoever sees it gone from there
                // finds it here, unless it failed.
                _ready[clip] = Open(PathOf(clip)) ?? Make(clip);
            }
            catch (Exception failure)
            {
                // An exception that left the thread would end the whole game; this way only one
                // clip stays silent.
                _problems.Enqueue($"{clip.Name} cannot be heard: {failure.Message}");
            }

            lock (_turn)
            {
                _coming.Remove(clip);
            }
        }
    }

    private SoundClip? Next()
    {
        lock (_turn)
        {
            var next = _waiting.First?.Value;
            if (next is not null)
            {
                _waiting.RemoveFirst();
            }

            return next;
        }
    }

    private Recording Make(SoundClip clip)
    {
        var samples = clip.Record().ToSamples();
        if (PathOf(clip) is { } path)
        {
            try
            {
                Directory.CreateDirectory(_folder!);
                Recording.Save(path, samples, clip.Rate);
                // Played from the mapped file, the sound no longer needs the array in memory. If
                // the file turns out not to be whole, the array is used after all.
                if (Recording.Open(path) is { } saved)
                {
                    return saved;
                }
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                _problems.Enqueue($"{path} cannot be kept: {failure.Message}");
            }
        }

        // The constructor takes the array's address, so ToSamples has to return a pinned one.
        return new Recording(samples, clip.Rate);
    }

    private Recording? Open(string? path)
    {
        try
        {
            return path is null ? null : Recording.Open(path);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            _problems.Enqueue($"{path} cannot be read: {failure.Message}");
            return null;
        }
    }

    private string? PathOf(SoundClip clip)
    {
        if (_folder is null)
        {
            return null;
        }

        // A new level, length, rate or edition gives another name, so the old file is no longer
        // opened and RemoveOthers deletes it. "ui/open" becomes "ui-open-", 12 hex digits and
        // ".sound".
        var key = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{clip.Name} {clip.Seconds:R} {clip.Rate} {clip.Level:R} {_edition}")));
        return Path.Combine(_folder, $"{clip.Name.Replace('/', '-')}-{key[..12]}.sound");
    }

    private void RemoveOthers(HashSet<string> files)
    {
        if (_folder is null || !Directory.Exists(_folder))
        {
            return;
        }

        foreach (var file in Directory.EnumerateFiles(_folder))
        {
            // Compared as text, which works because both paths begin with the folder as it was
            // given. Any other file directly in it goes too, so the folder must hold nothing else.
            if (!files.Contains(file))
            {
                try
                {
                    File.Delete(file);
                }
                catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
                {
                    _problems.Enqueue($"{file} stays: {failure.Message}");
                }
            }
        }
    }
}
