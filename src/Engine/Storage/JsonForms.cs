/*
 * Turns texts, numbers, dates, vectors and maps into JSON and back wherever the serializer meets
 * such a type, because Json.Options lists these converters. A Read that cannot use its token
 * throws, and Json.TryRead turns that into false for the whole record. Vectors and maps are milder
 * inside: a missing member counts as 0, and lists that do not match give an empty map. Floats and
 * vectors share the finite check of doubles when written.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tindra.Engine;

internal sealed class TextForm : JsonConverter<string>
{
    /// <summary>
    /// Otherwise the serializer would handle null itself, and neither Read nor Write could turn it
    /// into "".
    /// </summary>
    public override bool HandleNull => true;

    public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
    {
        JsonTokenType.Null => "",
        JsonTokenType.String => reader.GetString()!,
        _ => throw new JsonException("A text was expected"),
    };

    public override void Write(Utf8JsonWriter writer, string? value, JsonSerializerOptions options) => writer.WriteStringValue(value ?? "");
}

/// <summary>A number that is not finite has no JSON. One of them must not keep the rest from being saved: it becomes 0.</summary>
internal sealed class DoubleForm : JsonConverter<double>
{
    /// <summary>
    /// Numbers in quotes are parsed here because NumberHandling does not reach custom converters.
    /// </summary>
    public override double Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String ? double.Parse(reader.GetString()!, CultureInfo.InvariantCulture) : reader.GetDouble();

    public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions options) => writer.WriteNumberValue(Finite(value));

    internal static double Finite(double value)
    {
        if (double.IsFinite(value))
        {
            return value;
        }

        Log.Error($"{value} was written as 0");
        return 0;
    }
}

internal sealed class FloatForm : JsonConverter<float>
{
    public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String ? float.Parse(reader.GetString()!, CultureInfo.InvariantCulture) : reader.GetSingle();

    public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options) => writer.WriteNumberValue(Finite(value));

    /// <summary>
    /// Finite floats stay floats, so 0.1 is written as 0.1; widened to double it would become
    /// 0.10000000149011612. The others take the detour for the log entry and the 0.
    /// </summary>
    internal static float Finite(float value) => float.IsFinite(value) ? value : (float)DoubleForm.Finite(value);
}

internal sealed class BigIntegerForm : JsonConverter<BigInteger>
{
    /// <summary>Longer numbers come from nobody's play and take long to read.</summary>
    private const int MostDigits = 10_000;

    public override BigInteger Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        // A bare number must fit a long, or GetInt64 throws; larger ones have to come as strings.
        var text = reader.TokenType == JsonTokenType.String ? reader.GetString()! : reader.GetInt64().ToString(CultureInfo.InvariantCulture);
        // The length is tested first, so an overlong text is never parsed. A sign counts too:
        // after a minus, 9,999 digits fit. Blanks, points and exponents are refused, "1e3" for
        // example.
        return text.Length <= MostDigits && BigInteger.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new JsonException("A whole number was expected");
    }

    /// <summary>
    /// A string, because Read could not take 9223372036854775808 back as a bare number: it is one
    /// more than a long holds.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, BigInteger value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToString(CultureInfo.InvariantCulture));
}

/// <summary>With a T between day and time or a blank, and in any zone.</summary>
internal sealed class DateForm : JsonConverter<DateTime>
{
    /// <summary>
    /// ParseValue consumes the whole value, as a converter must. The result is UTC: 12:00+02:00
    /// becomes 10:00.
    /// </summary>
    public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        new Parsed(JsonElement.ParseValue(ref reader)).Date() ?? throw new JsonException("A date was expected");

    public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options) => writer.WriteStringValue(value);
}

/// <summary>Written with the members x, y and z; saves from the game's first weeks name them X, Y and Z.</summary>
internal sealed class VectorForm : JsonConverter<Vector3>
{
    public override Vector3 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var read = new Parsed(JsonElement.ParseValue(ref reader));
        return read.IsObject ? new Vector3(Member("x", "X"), Member("y", "Y"), Member("z", "Z")) : throw new JsonException("A place was expected");

        // The early name counts only where the new one is missing or null. What is absent or no
        // number gives 0: {"x":1,"Z":2} becomes (1, 0, 2).
        float Member(string name, string early) => (float)(read[name].Exists ? read[name] : read[early]).Double();
    }

    public override void Write(Utf8JsonWriter writer, Vector3 value, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        writer.WriteNumber("x", FloatForm.Finite(value.X));
        writer.WriteNumber("y", FloatForm.Finite(value.Y));
        writer.WriteNumber("z", FloatForm.Finite(value.Z));
        writer.WriteEndObject();
    }
}

/// <summary>Maps, and records derived from one, are two lists of equal length: m_keys and m_values.</summary>
internal sealed class MapForm : JsonConverterFactory
{
    /// <summary>
    /// Form.Read creates the map itself, hence the demand for a constructor without parameters.
    /// </summary>
    public override bool CanConvert(Type type) => MapOf(type) is not null && type.GetConstructor(Type.EmptyTypes) is not null;

    /// <summary>
    /// A class Bag derived from Dictionary&lt;string, int&gt; gets a Form&lt;Bag, string, int&gt;,
    /// so reading returns a Bag and not a plain dictionary.
    /// </summary>
    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Form<,,>).MakeGenericType([type, .. MapOf(type)!.GetGenericArguments()]))!;

    private static Type? MapOf(Type? type)
    {
        while (type is not null && !(type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>)))
        {
            type = type.BaseType;
        }

        return type;
    }

    private sealed class Form<TMap, TKey, TValue> : JsonConverter<TMap> where TMap : Dictionary<TKey, TValue>, new() where TKey : notnull
    {
        public override TMap Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            // The same options again, so keys and values pass through the converters above.
            var lists = JsonSerializer.Deserialize<Lists>(ref reader, options);
            var map = new TMap();
            if (lists?.m_keys is { } keys && lists.m_values is { } values && keys.Count == values.Count)
            {
                for (var i = 0; i < keys.Count; i++)
                {
                    if (values[i] is { } value)
                    {
                        // The indexer lets the last of equal keys win, where Add would throw: keys
                        // [a, a] with values [1, 2] give a = 2.
                        map[keys[i]] = value;
                    }
                }
            }

            return map;
        }

        /// <summary>
        /// Keys and Values run in the same order, which is what pairs the two lists by index.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, TMap value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, new Lists { m_keys = [.. value.Keys], m_values = [.. value.Values] }, options);

        private sealed class Lists
        {
            /// <summary>
            /// The field names are the names in the JSON; renaming one makes existing saves read as
            /// empty maps.
            /// </summary>
            public List<TKey>? m_keys;
            public List<TValue>? m_values;
        }
    }
}
