/*
 * Checks that CSV text is read into the fields of Row, and that text files are found below the
 * content folder by paths in any case.
 */
namespace Tindra.Tests;

public sealed class TableTests
{
    [Fact]
    public void Columns_fill_fields_by_name_and_bad_cells_are_named()
    {
        using var host = new Host();
        var rows = Table.Read<Row>("id,#note,kind,name,rate,days\r\n1,x,Rain,\"a, \"\"b\"\"\",0.5,1;2;3\r\n2,,3,,,\r\n\r\nfour,,Fog,c,1,7\r\n", "weather");
        Assert.Equal(3, rows.Length);
        Assert.Equal((1, JsonTests.Weather.Rain, "a, \"b\"", 0.5f), (rows[0].id, rows[0].kind, rows[0].name, rows[0].rate));
        Assert.Equal([1, 2, 3], rows[0].days);
        Assert.Equal((2, JsonTests.Weather.Rain, "nobody", 9f), (rows[1].id, rows[1].kind, rows[1].name, rows[1].rate));
        // There is one error for four as a number and one for Fog as a Weather, yet the row itself
        // is kept.
        Assert.Equal(2, host.Journal.Lines.Count(line => line.Kind == LogKind.Error && line.Text.Contains("weather, line 5")));
    }

    [Fact]
    public void Texts_of_a_folder_come_in_one_order_and_never_from_outside()
    {
        var folder = Directory.CreateTempSubdirectory("tindra").FullName;
        try
        {
            Directory.CreateDirectory(Path.Combine(folder, "Texts"));
            foreach (var name in (string[])["b.csv", "C.csv", "a.csv"])
            {
                File.WriteAllText(Path.Combine(folder, "Texts", name), name);
            }

            using var host = new Host(new HostOptions { ContentFolder = Path.Combine(folder, "Texts", "..") });
            // The order is by character code, where capitals come before small letters.
            Assert.Equal(["C", "a", "b"], TextFiles.Folder("texts").Select(file => file.Name));
            Assert.Equal("a.csv", TextFiles.Read("TEXTS/A.csv"));
            // The path leaves the content folder and comes back to a file that exists, and is
            // refused all the same.
            Assert.Null(TextFiles.Read("../" + Path.GetFileName(folder) + "/Texts/a.csv"));
            Assert.Null(TextFiles.Read("Texts/missing.csv"));
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    public sealed class Row
    {
        public int id;
        public JsonTests.Weather kind;
        public string name = "nobody";
        public float rate = 9;
        public int[] days = [];
    }
}
