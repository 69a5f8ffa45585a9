/*
 * Keeps one store's values as text in memory and remembers which keys changed, so that only those
 * go to disk. The getters for numbers parse the text at each call and the setters format it, both
 * independent of the computer's language. Load fills the store without marking anything; Set and
 * Delete mark keys, and Collect turns the marks into Change records. The texts in those records
 * are lent to the disk until Change.Forget gives them back after a commit.
 */
using System.Globalization;

namespace Tindra.Engine;

/// <summary>Values by name. A value that cannot be read as the wanted kind counts as absent.</summary>
public sealed class SettingsStore
{
    private readonly int _number;
    private readonly Dictionary<string, StoredText> _values = [];
    private readonly HashSet<string> _changed = [];
    private bool _emptied;

    internal SettingsStore(int number) => _number = number;

    public IReadOnlyCollection<string> Keys => _values.Keys;

    public bool Has(string key) => _values.ContainsKey(key);

    public string Get(string key, string otherwise) => _values.TryGetValue(key, out var text) ? text.ToString() : otherwise;

    /// <summary>The text itself, until the value changes; empty when there is none.</summary>
    public ReadOnlySpan<char> Read(string key) => _values.TryGetValue(key, out var text) ? text.Signs : default;

    public int Get(string key, int otherwise) =>
        _values.TryGetValue(key, out var text) && int.TryParse(text.Signs, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public float Get(string key, float otherwise) =>
        _values.TryGetValue(key, out var text) && float.TryParse(text.Signs, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value) ? value : otherwise;

    /// <summary>
    /// Stored as 1 or 0. The text "true" is no number and gives otherwise.
    /// </summary>
    public bool Get(string key, bool otherwise) => Get(key, otherwise ? 1 : 0) != 0;

    public void Set(string key, ReadOnlySpan<char> value)
    {
        if (_values.TryGetValue(key, out var text) && value.SequenceEqual(text.Signs))
        {
            return;
        }

        // The disk may be reading a lent text on its own thread, so a new one takes its place here
        // and the old one stays with its Change.
        if (text is null or { IsLent: true })
        {
            _values[key] = text = new StoredText();
        }

        text.Write(value);
        _changed.Add(key);
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Set(string key, bool value) => Set(key, value ? 1 : 0);

    public void Delete(string key)
    {
        if (_values.Remove(key))
        {
            _changed.Add(key);
        }
    }

    public void DeleteAll()
    {
        _values.Clear();
        // The one Change without a key covers these marks; what is set afterwards is marked anew.
        _changed.Clear();
        _emptied = true;
    }

    internal void Load(string key, ReadOnlySpan<char> value)
    {
        var text = new StoredText();
        text.Write(value);
        _values[key] = text;
    }

    internal void Forget() => _values.Clear();

    /// <summary>Moves what changed since the last time into the list.</summary>
    internal void Collect(List<Change> changes)
    {
        // This must come first in the list: after DeleteAll and Set of "a", the disk empties the
        // store and then writes "a". The other way round the new value would be lost.
        if (_emptied)
        {
            changes.Add(new Change(_number, null, null));
            _emptied = false;
        }

        foreach (var key in _changed)
        {
            // A marked key without a value was deleted; its null tells the disk to delete the row.
            var text = _values.GetValueOrDefault(key);
            text?.IsLent = true;
            changes.Add(new Change(_number, key, text));
        }

        _changed.Clear();
    }
}

/// <summary>No value deletes the key, no key deletes the whole store.</summary>
internal readonly record struct Change(int Store, string? Key, StoredText? Value)
{
    /// <summary>They are on the disk.</summary>
    public static void Forget(List<Change> changes)
    {
        foreach (var (_, _, text) in changes)
        {
            text?.IsLent = false;
        }

        changes.Clear();
    }
}
