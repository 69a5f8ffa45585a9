using System.Buffers;
using System.Text;
using System.Text.Json;

namespace Tindra.Engine;

/// <summary>Writes records as <see cref="Json.Write"/> does, one over the other on the same paper.</summary>
public sealed class JsonPaper
{
    private readonly ArrayBufferWriter<byte> _bytes = new();
    private readonly Utf8JsonWriter _writer;
    private char[] _text = [];

    public JsonPaper() => _writer = new Utf8JsonWriter(_bytes, new JsonWriterOptions { Encoder = Json.Options.Encoder, SkipValidation = true });

    /// <returns>The text, until the next one is written.</returns>
    public ReadOnlySpan<char> Write<T>(T record) where T : class
    {
        _bytes.ResetWrittenCount();
        _writer.Reset();
        JsonSerializer.Serialize(_writer, record, record.GetType(), Json.Options);
        _writer.Flush();
        if (_text.Length < _bytes.WrittenCount)
        {
            _text = new char[_bytes.WrittenCount];
        }

        return _text.AsSpan(0, Encoding.UTF8.GetChars(_bytes.WrittenSpan, _text));
    }
}
