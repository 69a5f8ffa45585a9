/*
 * Fixes the JSON that Json writes and what it accepts when reading: whole records through Write
 * and TryRead, and loose replies through Parse. The nested classes at the end are the records, and
 * their field names and default values take part in the expected results. Bad input must give
 * false or a fallback instead of an exception.
 */
using System.Text.Json.Serialization;

namespace Tindra.Tests;

public sealed class JsonTests
{
    /// <summary>
    /// Rain is 3, so a written number shows the value and not the position.
    /// </summary>
    public enum Weather { Sun, Rain = 3 }

    [Fact]
    public void Records_are_written_in_their_order_with_nothing_absent()
    {
        using var host = new Host();
        // The fields of the base class come first. Null text becomes "", a null list [] and a null
        // part an empty one, while NaN becomes 0 and is reported in the journal. Computed, live
        // and call stay out.
        var written = Json.Write(new Later { name = null, share = 0.1f, sky = Weather.Rain, part = null, wealth = System.Numerics.BigInteger.Pow(10, 25), time = double.NaN });
        Assert.Equal("""{"id":7,"name":"","tags":[],"share":0.1,"sky":3,"time":0,"part":{"words":[]},"wealth":"10000000000000000000000000","marks":{"m_keys":[],"m_values":[]}}""", written);
        Assert.Contains(host.Journal.Lines, line => line.Kind == LogKind.Error && line.Text.Contains("NaN"));
    }

    [Fact]
    public void Reading_keeps_defaults_ignores_the_unknown_and_rebuilds_maps()
    {
        // Key 1 comes twice, and the later value "c" wins. The absent id keeps its default of 7.
        Assert.True(Json.TryRead<Later>("""{"unknown":{"a":[1]},"name":"여우","tags":null,"marks":{"m_keys":[1,2,1],"m_values":["a","b","c"]},"wealth":"123456789012345678901234567890"}""", out var read));
        Assert.Equal(7, read.id);
        Assert.Null(read.tags);
        Assert.Equal("여우", read.name);
        Assert.Equal("c", read.marks[1]);
        Assert.Equal(System.Numerics.BigInteger.Parse("123456789012345678901234567890"), read.wealth);
        // Two keys and one value do not pair up, so the map ends up empty while the read as a
        // whole succeeds.
        Assert.True(Json.TryRead<Later>("""{"marks":{"m_keys":[1,2],"m_values":["a"]}}""", out read));
        Assert.Empty(read.marks);
    }

    [Fact]
    public void Places_are_written_with_small_letters_and_read_with_both()
    {
        Assert.Equal("""{"at":{"x":1.5,"y":-2,"z":0.1}}""", Json.Write(new Spot { at = new(1.5f, -2, 0.1f) }));
        foreach (var text in (string[])["""{"at":{"x":1.5,"y":-2,"z":0.1}}""", """{"at":{"X":1.5,"Y":-2,"Z":0.1}}"""])
        {
            Assert.True(Json.TryRead<Spot>(text, out var spot));
            Assert.Equal(new(1.5f, -2, 0.1f), spot.at);
        }
    }

    [Theory]
    [InlineData("2026-05-01T12:00:00.000")]
    [InlineData("2026-05-01 12:00:00")]
    [InlineData("2026-05-01T21:00:00+09:00")]
    public void Dates_are_read_as_servers_write_them(string text)
    {
        // A time without a zone counts as UTC, and 21:00 at +09:00 is the same 12:00.
        Assert.True(Json.TryRead<Day>($$"""{"at":"{{text}}"}""", out var day));
        Assert.Equal(new DateTime(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc), day.at);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{\"id\":1")]
    [InlineData("{\"id\":\"many\"}")]
    [InlineData("{\"share\":\"much\"}")]
    [InlineData("{\"wealth\":\"1e5\"}")]
    [InlineData("[1]")]
    [InlineData("\ud800")]
    public void An_unreadable_text_is_a_result_and_no_failure(string? text) => Assert.False(Json.TryRead<Later>(text, out _));

    [Fact]
    public void Members_are_looked_up_without_surprises()
    {
        var reply = Json.Parse("""{"err":200,"server_time":"2026-03-01T10:00:00.000","user":{"state":"2"},"mails":[{"idx":5}],"big":1e300}""");
        Assert.Equal(200, reply["err"].Int());
        Assert.Equal("2026-03-01T10:00:00.000", reply["server_time"].Text());
        Assert.Equal(new DateTime(2026, 3, 1, 10, 0, 0, DateTimeKind.Utc), reply["server_time"].Date());
        Assert.Equal(2, reply["user"]["state"].Int());
        Assert.Equal(5, reply["mails"][0]["idx"].Int());
        // A missing index or name gives a member that does not exist but can be asked further, so
        // the chain ends in the fallback 9 and does not throw.
        Assert.Equal(9, reply["mails"][1]["idx"]["x"].Int(9));
        // 1e300 is a number but does not fit an int, so the fallback is returned.
        Assert.Equal(-1, reply["big"].Int(-1));
        Assert.False(Json.Parse("{").Exists);
        // Half a sign: good JSON, and no text.
        Assert.Equal("nobody", Json.Parse("""{"name":"\ud800"}""")["name"].Text("nobody"));
    }

    public class Earlier
    {
        public int id = 7;
        public string? name = "";
        public List<string>? tags;
        public int Computed => id;
    }

    public sealed class Later : Earlier
    {
        public float share;
        public Weather sky;
        public double time;
        public Part? part = new();
        public System.Numerics.BigInteger wealth;
        public Dictionary<int, string> marks = [];
        [JsonIgnore]
        public int live = 3;
        public Action? call;
    }

    public sealed class Day
    {
        public DateTime at;
    }

    public sealed class Spot
    {
        public System.Numerics.Vector3 at;
    }

    public sealed class Part
    {
        public string[]? words;
    }
}
