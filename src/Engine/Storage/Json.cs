using System.Diagnostics.CodeAnalysis;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tindra.Engine;

/// <summary>
/// Records as text: public fields in declaration order, those of base records first. Enumerations are numbers, an absent text is "", an absent list is [].
/// Members that the text lacks keep what the constructor gave them; unknown ones are ignored.
/// </summary>
public static class Json
{
    internal static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyFields = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = RecordShape.Resolver(),
        Converters = { new TextForm(), new FloatForm(), new DoubleForm(), new BigIntegerForm(), new DateForm(), new VectorForm(), new MapForm() },
    };

    public static string Write<T>(T record) where T : class => JsonSerializer.Serialize(record, record.GetType(), Options);

    /// <summary>False for a text that is no such record; outside texts are never a reason to throw.</summary>
    public static bool TryRead<T>(string? text, [NotNullWhen(true)] out T? record) where T : class
    {
        record = null;
        if (string.IsNullOrWhiteSpace(text))
        {
            return false;
        }

        try
        {
            record = JsonSerializer.Deserialize<T>(text, Options);
        }
        catch (Exception failure) when (failure is JsonException or NotSupportedException or InvalidOperationException or FormatException or ArgumentException)
        {
            return false;
        }

        return record is not null;
    }

    /// <summary>Any JSON, for looking up members. An unreadable text gives a value that <see cref="Parsed.Exists"/> denies.</summary>
    public static Parsed Parse(string? text)
    {
        try
        {
            return string.IsNullOrWhiteSpace(text) ? default : new Parsed(JsonElement.Parse(text));
        }
        catch (Exception failure) when (failure is JsonException or ArgumentException)
        {
            return default;
        }
    }
}
