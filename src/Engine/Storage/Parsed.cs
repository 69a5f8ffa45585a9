using System.Globalization;
using System.Text.Json;

namespace Tindra.Engine;

/// <summary>A piece of parsed JSON. Looking for what is not there gives an absent piece, and an absent piece reads as the value you name.</summary>
public readonly struct Parsed
{
    private readonly JsonElement _element;

    internal Parsed(JsonElement element) => _element = element;

    public bool Exists => _element.ValueKind is not (JsonValueKind.Undefined or JsonValueKind.Null);

    public bool IsObject => _element.ValueKind == JsonValueKind.Object;

    public bool IsList => _element.ValueKind == JsonValueKind.Array;

    public int Count => IsList ? _element.GetArrayLength() : 0;

    public Parsed this[string member] => IsObject && _element.TryGetProperty(member, out var found) ? new Parsed(found) : default;

    public Parsed this[int index] => index >= 0 && index < Count ? new Parsed(_element[index]) : default;

    public IEnumerable<Parsed> Items => IsList ? _element.EnumerateArray().Select(item => new Parsed(item)) : [];

    /// <summary>Texts as they stand (dates too); anything else as its JSON.</summary>
    public string Text(string otherwise = "")
    {
        if (!Exists)
        {
            return otherwise;
        }

        try
        {
            return _element.ValueKind == JsonValueKind.String ? _element.GetString()! : _element.GetRawText();
        }
        catch (InvalidOperationException)
        {
            // JSON may name half a sign, which no text can hold.
            return otherwise;
        }
    }

    public int Int(int otherwise = 0) => Number() is { } number && number >= int.MinValue && number <= int.MaxValue ? (int)number : otherwise;

    public long Long(long otherwise = 0) =>
        Exists && long.TryParse(Text(), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public double Double(double otherwise = 0) => Number() ?? otherwise;

    public bool Bool(bool otherwise = false) => _element.ValueKind switch
    {
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => Number() is { } number ? number != 0 : otherwise,
    };

    /// <summary>A date without an offset is UTC.</summary>
    public DateTime? Date() =>
        DateTime.TryParse(Text(), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date) ? date : null;

    /// <summary>This piece as a record.</summary>
    public bool TryRead<T>(out T? record) where T : class
    {
        record = null;
        return Exists && Json.TryRead(_element.GetRawText(), out record);
    }

    public override string ToString() => Exists ? _element.GetRawText() : "";

    private double? Number() =>
        Exists && double.TryParse(Text(), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && double.IsFinite(value) ? value : null;
}
