/*
 * Checks how the save becomes text, reaches the store and comes back. Most tests begin a
 * SaveStage, change records through LocalUserInfo, and then look either at the live records or,
 * through the stage's indexer, at the stored text of a section. The two differ until a frame ends,
 * the game pauses or quits, or SaveAllData is called, so the order of change, step and look
 * matters. Filled and Value build records by reflection for the round trip, while LastWords saves
 * from its own hooks to try the order of writing at a pause or an end.
 */
using System.Collections;
using System.Text.Json.Nodes;
using DataObject;

namespace Tindra.Tests;

public sealed class SaveStoreTests : IDisposable
{
    /// <summary>
    /// The names as the stored keys spell them, "Attendace" included: a tidier spelling here would
    /// no longer match the store. The key test compares the whole set, so a new section has to be
    /// added here too.
    /// </summary>
    private static readonly string[] Sections =
    [
        "User", "BaseCamp", "Travel", "Quest", "Achievement", "Traveler", "Landmark", "Tutorial", "Inventory", "Craft", "Shop", "Wandering", "Event",
        "NewEvent", "Attendace", "DecoObject", "DecoMaking", "DecoInviteTraveler", "InventoryNewMark",
    ];

    private readonly SaveStage _stage = new();

    private LocalUserInfo Save => _stage.Save;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Every_record_survives_writing_and_reading()
    {
        // Any concrete record with a parameterless constructor is found by itself, so a new one is
        // tested without being listed. The minimum count below keeps the test from passing on an
        // empty or nearly empty selection.
        var records = typeof(User).Assembly.GetTypes().Where(type => type.Namespace == "DataObject" && !type.IsAbstract && type.GetConstructor(Type.EmptyTypes) is not null).ToArray();
        Assert.True(records.Length > 40);
        foreach (var type in records)
        {
            var text = Json.Write(Filled(type, 3));
            var read = typeof(Json).GetMethod(nameof(Json.TryRead))!.MakeGenericMethod(type);
            // Invoke puts the out argument back into this array, so the record that was read is
            // found at index 1. Records are compared through their text and need no equality of
            // their own.
            var arguments = new object?[] { text, null };
            Assert.True((bool)read.Invoke(null, arguments)!, type.Name);
            Assert.Equal(text, Json.Write(arguments[1]!));
        }
    }

    [Fact]
    public void Sections_have_the_keys_and_forms_that_stored_saves_have()
    {
        _stage.Begin();
        Save.AddInventoryNewMark(2, 21001);
        Save.SetPeriodItem(22, 30);
        Save.SaveAllData();
        // Both sides are sorted, so the order in the store does not matter. Keys with a dot are no
        // sections and are left out.
        Assert.Equal(Sections.Select(name => "JsonDev3_" + name).Order(StringComparer.Ordinal), _stage.Store.Keys.Where(key => !key.Contains('.')).Order(StringComparer.Ordinal));
        // The exact text matters, as stored saves have this form: a map is written as two lists,
        // in which the key at one index belongs to the value at the same index. Here category 2
        // holds item 21001.
        Assert.Equal("""{"category":{"m_keys":[2],"m_values":[{"list":{"m_keys":[21001],"m_values":[true]}}]}}""", _stage["InventoryNewMark"]);
        Assert.StartsWith("""{"first_login":1,"platformuserid":"","nickName":"","user_idx":0,"guid":"","server_state":0,"gold":"100","heart":"0",""", _stage["User"]);
        Assert.Contains("\"listPeriodItem\":[{\"id\":22,\"expiredTime\":", _stage["Shop"]);
        var members = JsonNode.Parse(Save.GetLocalStringData())!.AsObject().Select(static member => member.Key);
        // Sequences are compared in order, so the members of the whole save have to follow the
        // fields as reflection lists them.
        Assert.Equal(typeof(CloudDataHelper).GetFields().Select(field => field.Name), members);
    }

    [Fact]
    public void Changes_of_one_frame_are_written_once_at_its_end()
    {
        _stage.Begin();
        Save.SaveLocalTravelData(1, 1);
        Save.SaveLocalTravelData(1, 2);
        // The records have changed, but the store must not know level 2 before the frame is over.
        Assert.DoesNotContain("\"level\":2", _stage["Travel"]);
        _stage.Step();
        // Both calls meet the same area, so the list has one entry. The accumulated level is 2 and
        // not 1 + 2, since the second level replaces the first.
        Assert.Equal("""{"TravelAccumulationLevel":2,"TravelAreaList":[{"isOpen":true,"id":1,"level":2}]}""", _stage["Travel"]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_that_waits_is_lost_when_the_game_pauses_or_ends(bool quits)
    {
        _stage.Begin();
        _stage.Add(new LastWords());
        Save.SaveLocalTravelData(1, 7);
        if (quits)
        {
            _stage.Host.Quit();
            _stage.Step();
        }
        else
        {
            // No step follows here, so both sections have to be written before SetPaused returns;
            // the other branch gives the game one more frame.
            _stage.Host.SetPaused(true);
        }

        Assert.Contains("\"level\":7", _stage["Travel"]);
        Assert.Contains("\"questId\":9", _stage["Quest"]);
    }

    [Fact]
    public void The_empty_records_of_a_restart_are_never_written()
    {
        _stage.Begin();
        var stored = _stage["User"];
        // From here to the next LoadUserInfoInit the records in memory are blank. Neither way of
        // saving may carry them over the stored ones, or the player's progress would be gone.
        Save.LocalDataReset();
        Save.SaveLocalData(true, 0);
        Save.SaveAllData();
        Assert.Equal(stored, _stage["User"]);
        Save.LoadUserInfoInit();
        Assert.Equal("100", Save.User.gold);
    }

    [Fact]
    public void The_time_away_is_counted_from_the_servers_clock_only()
    {
        _stage.Begin();
        Save.SaveLocalData(true, 60);
        // Without the server's time the save still works, but lastUpdate stays 0 whatever offset
        // is passed.
        Assert.Equal(0, Save.User.lastUpdate);
        _stage.Timer.StartServerTime("2026-05-01T12:00:00");
        Save.SaveLocalData(true, 60);
        Assert.Equal(_stage.Timer.CurrentTime + 60, Save.User.lastUpdate);
        // The start time, read as UTC, is 1777636800 in Unix seconds, and the offset of 60 makes
        // 1777636860.
        Assert.Contains("\"lastUpdate\":1777636860", _stage["User"]);
    }

    [Fact]
    public void The_wallet_is_copied_into_the_save_only_in_play()
    {
        _stage.Begin();
        // Far more than a long can hold, which is why gold is kept as decimal text in the save: a
        // 1 with 40 zeros.
        _stage.Add(new MoneyDataController())._gold = BigInteger.Pow(10, 40);
        Save.SaveLocalUserData();
        Assert.Equal("100", Save.User.gold);
        _stage.Play.StartGame();
        Save.SaveLocalUserData();
        Assert.Equal("1" + new string('0', 40), Save.User.gold);
    }

    [Fact]
    public void A_whole_save_replaces_the_players_records_but_not_the_devices()
    {
        _stage.Begin();
        Save.SaveLocalTravelData(1, 5);
        Save.SetAccountData(new Account_Respone { guid = "old", user_idx = 1 }, 1);
        // Both forms are taken while area 1 is at level 5 and before the second stage exists.
        var (text, bytes) = (Save.GetLocalStringData(), Save.GetLocalByteData());

        using var other = new SaveStage().Begin();
        other.Save.SaveLocalTravelUnusableWanderingPlaceData(4);
        other.Save.SetAccountData(new Account_Respone { guid = "new", user_idx = 2 }, 0);
        // A text without the records is refused, and the refusal must leave the present ones
        // alone.
        Assert.False(other.Save.SetLocalStringData("{}"));
        Assert.Empty(other.Save.Travel.TravelAreaList);
        Assert.True(other.Save.SetLocalStringData(text));
        Assert.Equal(5, other.Save.GetLocalTravelData(1)!.level);
        // The account and the unusable wandering places belong to the receiving side, so the
        // import leaves "new", 2, 0 and place 4 as they were.
        Assert.Equal(("new", 2u, 0), (other.Save.User.guid, other.Save.User.user_idx, other.Save.User.server_state));
        Assert.Equal([4], other.Save.Wandering.PlaceIdList);

        // Level 1 is set again so that the 5 below can only come from the bytes.
        other.Save.SaveLocalTravelData(1, 1);
        Assert.True(other.Save.SetLocalByteData(bytes));
        Assert.Equal(5, other.Save.GetLocalTravelData(1)!.level);
        // Bytes that lack their end have to be refused, not read in part.
        Assert.False(other.Save.SetLocalByteData(bytes[..^100]));
    }

    [Fact]
    public void A_new_run_finds_everything_as_it_was()
    {
        using var folder = new TempFolder();
        string whole;
        using (var first = new SaveStage(folder.Path).Begin())
        {
            first.Save.SaveLocalTravelData(1, 3);
            first.Save.ClearTutorial(4);
            first.Step();
            whole = first.Save.GetLocalStringData();
        }

        using var second = new SaveStage(folder.Path);
        // Only loaded, without Begin, so that nothing is set up or saved anew before the
        // comparison.
        second.Save.LoadUserInfoInit();
        Assert.Equal(whole, second.Save.GetLocalStringData());
    }

    /// <summary>A record with something in every field, lists included.</summary>
    private static object Filled(Type type, int depth)
    {
        var record = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields())
        {
            field.SetValue(record, Value(field.FieldType, depth));
        }

        return record;
    }

    /// <summary>
    /// Picks a value by type, and the order counts: Vector3 has fields of its own and must be
    /// caught before the last line, which treats what is left as a nested record.
    /// </summary>
    private static object? Value(Type type, int depth)
    {
        if (type == typeof(string))
        {
            // The quotes, the backslash and the Cyrillic letters make the writer and the reader
            // prove their escaping.
            return "\"a\\b\" ключ";
        }

        if (type.IsEnum)
        {
            // The second value, as the first is often the default and would hide a field that was
            // not read. An enum needs at least two values here.
            return Enum.GetValues(type).GetValue(1);
        }

        if (type == typeof(Vector3))
        {
            return new Vector3(1.25f, -2, 0.1f);
        }

        if (type.IsPrimitive)
        {
            // The double has a fraction, and 0.1f has no exact binary form, so lost digits would
            // show. Other numbers become 7 in their own type.
            return type == typeof(bool) ? true : type == typeof(double) ? 1777636860.25 : type == typeof(float) ? 0.1f : Convert.ChangeType(7, type, null);
        }

        if (typeof(IDictionary).IsAssignableFrom(type))
        {
            var map = (IDictionary)Activator.CreateInstance(type)!;
            // The value type is taken from the base class, so a map has to derive directly from a
            // generic dictionary with int keys.
            map.Add(5, Value(type.BaseType!.GetGenericArguments()[1], depth - 1));
            return map;
        }

        if (typeof(IList).IsAssignableFrom(type))
        {
            var list = (IList)Activator.CreateInstance(type)!;
            list.Add(Value(type.GetGenericArguments()[0], depth - 1));
            return list;
        }

        return Filled(type, depth - 1);
    }

    /// <summary>Something that saves in its own hook, after the save has written its queue.</summary>
    private sealed class LastWords : Component
    {
        protected override void OnPaused(bool paused) => LocalUserInfo.Instance.SaveQuestData(9, 0, false);

        protected override void OnQuitting() => LocalUserInfo.Instance.SaveQuestData(9, 0, false);
    }
}
