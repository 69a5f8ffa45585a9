/*
 * Fills records from text by reflection. Load fetches the text and Read goes through it: the first
 * row becomes an array of fields through Columns, and each later row that is not blank gives one
 * new record. Value turns a cell into what the field's type needs, passing enums to Named and
 * lists to List, which calls Value again for its elements. Along that path null means that the
 * cell does not fit; Read logs it with table and line and goes on.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using nietras.SeparatedValues;

namespace Tindra.Engine;

/// <summary>
/// Rows of records from a comma separated file. The first line names public fields; a name that begins with # is a note for people.
/// An empty cell keeps what the record's constructor gave. Lists are separated by semicolons.
/// </summary>
public static class Table
{
    /// <summary>The caller keeps the rows. A missing file gives none, and a line in the log.</summary>
    public static T[] Load<T>(string path) where T : class, new()
    {
        if (TextFiles.Read(path) is { } text)
        {
            return Read<T>(text, path);
        }

        Log.Error($"Table {path} is missing");
        return [];
    }

    /// <summary>A cell that does not fit is named in the log and keeps the field's default.</summary>
    public static T[] Read<T>(string text, string name) where T : class, new()
    {
        if (string.IsNullOrWhiteSpace(text))
        {
            Log.Error($"Table {name} is empty");
            return [];
        }

        var rows = new List<T>();
        // The reader is told neither to take the header nor to check the cell count, as it would
        // throw at a row of another length; the loop does both and only logs.
        using var reader = Sep.New(',').Reader(options => options with { Unescape = true, DisableColCountCheck = true, HasHeader = false }).FromText(text);
        FieldInfo?[]? columns = null;
        foreach (var row in reader)
        {
            if (columns is null)
            {
                columns = Columns(typeof(T), row[..].ToStringsArray(), name);
                continue;
            }

            // A blank line arrives as one blank cell and is skipped. Other rows of the wrong
            // length are still read: with 3 cells for 5 columns the first 3 are used and the other
            // fields keep their defaults.
            if (row.ColCount != columns.Length)
            {
                if (row.ColCount == 1 && row[0].Span.IsWhiteSpace())
                {
                    continue;
                }

                Log.Error($"Table {name}, line {row.LineNumberFrom}: {row.ColCount} cells instead of {columns.Length}");
            }

            var record = new T();
            for (var i = 0; i < Math.Min(row.ColCount, columns.Length); i++)
            {
                var cell = row[i].Span;
                if (columns[i] is not { } field || cell.IsEmpty)
                {
                    continue;
                }

                if (Value(cell, field.FieldType) is { } value)
                {
                    // T is a class, so this reaches the record itself; a struct would be boxed and
                    // only its copy changed.
                    field.SetValue(record, value);
                }
                else
                {
                    Log.Error($"Table {name}, line {row.LineNumberFrom}: {field.Name} cannot be \"{cell}\"");
                }
            }

            rows.Add(record);
        }

        return [.. rows];
    }

    private static FieldInfo?[] Columns(Type record, string[] names, string table)
    {
        var columns = new FieldInfo?[names.Length];
        for (var i = 0; i < columns.Length; i++)
        {
            // A byte order mark may stand before the first name. Trim leaves it there, and it
            // would hide the field or the # behind it.
            var name = names[i].Trim().TrimStart('\uFEFF');
            columns[i] = name.StartsWith('#') ? null : record.GetField(name);
            if (columns[i] is null && name.Length > 0 && name[0] != '#')
            {
                Log.Error($"Table {table}: {record.Name} has no field {name}");
            }
        }

        return columns;
    }

    /// <summary>Nothing when the cell is no such value.</summary>
    private static object? Value(ReadOnlySpan<char> cell, Type kind)
    {
        var culture = CultureInfo.InvariantCulture;
        if (kind == typeof(string))
        {
            return cell.ToString();
        }

        if (kind == typeof(int))
        {
            return int.TryParse(cell, NumberStyles.Integer, culture, out var whole) ? whole : null;
        }

        if (kind == typeof(float))
        {
            // A number too large for the type, such as 1e99, parses as infinity and is refused by
            // the second check.
            return float.TryParse(cell, NumberStyles.Float, culture, out var number) && float.IsFinite(number) ? number : null;
        }

        if (kind == typeof(double))
        {
            return double.TryParse(cell, NumberStyles.Float, culture, out var number) && double.IsFinite(number) ? number : null;
        }

        if (kind == typeof(long))
        {
            return long.TryParse(cell, NumberStyles.Integer, culture, out var whole) ? whole : null;
        }

        if (kind == typeof(bool))
        {
            return cell is "1" || cell.Equals("true", StringComparison.OrdinalIgnoreCase) ? true : cell is "0" || cell.Equals("false", StringComparison.OrdinalIgnoreCase) ? false : null;
        }

        return kind.IsEnum ? Named(cell, kind) : List(cell, kind);
    }

    /// <summary>
    /// A number is taken as it is, whether or not a member has it. A comma is refused because
    /// Enum.TryParse would join "A,B" into one combined value.
    /// </summary>
    private static object? Named(ReadOnlySpan<char> cell, Type kind) =>
        int.TryParse(cell, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? Enum.ToObject(kind, number)
        : cell.Contains(',') ? null
        : Enum.TryParse(kind, cell, ignoreCase: true, out var named) ? named : null;

    /// <summary>
    /// Takes arrays and List fields; other types give null. Empty parts are dropped, so "3; 4;;5"
    /// gives 3, 4 and 5. A lone ";" gives an empty list, while an empty cell never gets here and
    /// keeps the default. One part that does not fit refuses the whole cell.
    /// </summary>
    private static IList? List(ReadOnlySpan<char> cell, Type kind)
    {
        var element = kind.IsArray ? kind.GetElementType()! : kind.IsGenericType && kind.GetGenericTypeDefinition() == typeof(List<>) ? kind.GetGenericArguments()[0] : null;
        if (element is null)
        {
            return null;
        }

        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
        foreach (var part in cell.Split(';'))
        {
            if (cell[part].Trim() is { IsEmpty: false } text)
            {
                if (Value(text, element) is not { } value)
                {
                    return null;
                }

                list.Add(value);
            }
        }

        if (!kind.IsArray)
        {
            return list;
        }

        // An array cannot grow, and its length is known only now that the empty parts are gone.
        var array = Array.CreateInstance(element, list.Count);
        list.CopyTo(array, 0);
        return array;
    }
}
