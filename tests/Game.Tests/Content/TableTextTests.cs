/*
 * Reads the CSV of each record type and checks that the text keys in it have an English text.
 * Missing keys and whatever the journal noted while reading end up in one list, which must be
 * empty.
 */
namespace Tindra.Tests;

/// <summary>The shipped tables are read without a complaint, and every text that they name is written.</summary>
public sealed class TableTextTests
{
    /// <summary>
    /// Takes the record types from the properties of CSVDataManager, with arrays reduced to their
    /// elements. A table is covered, here and in ReferenceTests, only if its type's name ends in
    /// Data or Info.
    /// </summary>
    internal static readonly Type[] Records = [.. typeof(CSVDataManager).GetProperties()
        .Select(property => property.PropertyType.IsArray ? property.PropertyType.GetElementType()! : property.PropertyType)
        .Where(type => type.Name.EndsWith("Data", StringComparison.Ordinal) || type.Name.EndsWith("Info", StringComparison.Ordinal))
        .Distinct()];

    [Fact]
    public void Tables_fit_their_records_and_name_texts_that_exist()
    {
        using var stage = new EmptyStage();
        // Drops what was logged while the stage was set up, since every line left at the end
        // counts as a fault.
        stage.Host.Journal.Clear();
        var written = TextFiles.Folder("Localization").SelectMany(file => Table.Read<Line>(file.Text, file.Name)).Where(line => line.en.Length > 0).Select(line => line.key).ToHashSet();
        var missing = new List<string>();
        foreach (var record in Records)
        {
            var rows = (Array)typeof(Table).GetMethod(nameof(Table.Load))!.MakeGenericMethod(record).Invoke(null, [$"CSVDataAssets/{record.Name}.csv"])!;
            // Text columns are known by "local" in lower case in their name.
            var columns = record.GetFields().Where(field => field.FieldType == typeof(string) && field.Name.Contains("local", StringComparison.Ordinal)).ToArray();
            foreach (var row in rows)
            {
                missing.AddRange(columns.Select(column => (column, key: (string)column.GetValue(row)!)).Where(cell => cell.key.Length > 0 && !written.Contains(cell.key)).Select(cell => $"{record.Name}.{cell.column.Name}: {cell.key}"));
            }
        }

        missing.AddRange(stage.Host.Journal.Lines.Select(line => line.Text));
        Assert.True(missing.Count == 0, string.Join('\n', missing));
    }

    private sealed class Line
    {
        public string note = "", key = "", ko = "", en = "";
    }
}
