namespace Tindra.Engine;

/// <summary>A value of a store. A save is written every other second: it keeps its room and leaves nothing behind.</summary>
internal sealed class StoredText
{
    private char[] _room = [];
    private int _length;
    private string? _text;
    private volatile bool _isLent;

    /// <summary>The disk is to write it, perhaps on another thread: until then it must not change.</summary>
    public bool IsLent
    {
        get => _isLent;
        set => _isLent = value;
    }

    public ReadOnlySpan<char> Signs => _room.AsSpan(0, _length);

    public void Write(ReadOnlySpan<char> text)
    {
        if (_room.Length < text.Length)
        {
            _room = new char[text.Length];
        }

        text.CopyTo(_room);
        (_length, _text) = (text.Length, null);
    }

    public override string ToString() => _text ??= Signs.ToString();
}
