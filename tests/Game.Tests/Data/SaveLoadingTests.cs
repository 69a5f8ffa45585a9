/*
 * Checks how LocalUserInfo fills, cleans and rescues a save while loading it. Most tests begin a
 * new save, change it in memory or spoil its text in the store, load again and compare. Each
 * section lies in the store under its own key, with copies under the same key and an ending such
 * as .before or .damaged. A whole save also travels as one text, which SetLocalStringData either
 * takes or refuses.
 */
using DataObject;

namespace Tindra.Tests;

/// <summary>What a save is mended with when it is loaded, and what damaged texts can and cannot do.</summary>
public sealed class SaveLoadingTests : IDisposable
{
    private readonly SaveStage _stage = new();

    private LocalUserInfo Save => _stage.Save;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_new_save_has_the_first_traveler_every_slot_and_every_recipe()
    {
        _stage.Begin();
        var tables = CSVDataManager.Instance;
        var first = Assert.Single(Save.Traveler.Travelers);
        Assert.Equal(1, first.id);
        // The first traveler comes with a letter for each level of happiness in the table.
        Assert.Equal(tables.GetTravelerData(1)!.happy_level_max, first.letters.Count);
        Assert.Equal(tables.CraftSlotData.Select(row => row.slot_idx), Save.Craft.infoList.Select(slot => slot.slotIdx));
        Assert.All(Save.Craft.infoList, slot => Assert.Equal(slot.isOpen ? CraftSlotState.ReadyCraft : CraftSlotState.NotOpen, slot.data.currentState));
        Assert.Equal(tables.DecoRecipeData.Select(row => row.id), Save.DecoMaking.infoList.Select(item => item.recipeId));
        Assert.Equal((1, "100"), (Save.User.first_login, Save.User.gold));
        Assert.Equal(26009, ConstantValue.TUTORIAL_ACCESSORY_ID);
    }

    [Fact]
    public void What_the_tables_no_longer_know_is_dropped_and_a_sound_save_stays_as_it_is()
    {
        _stage.Begin();
        // Taken before the unknown entries go in. The same text after loading proves both that
        // they are gone and that nothing else was touched.
        var sound = Save.GetLocalStringData();
        Save.Craft.infoList.Add(new LocalCraftInfoItem { slotIdx = 3, data = new LocalCraftInfo { id = 99999 } });
        Save.DecoMaking.infoList.Add(new LocalDecoMakingInfoItem { recipeId = 49999 });
        Save.DecoInviteTraveler.Travelers.Add(new LocalDecoInviteTravelerInfo { travelerId = 4999 });
        // The entries have to be in the store first, because loading reads from there and not from
        // memory.
        Save.SaveAllData();
        Save.LoadUserInfoInit();
        Assert.Equal(sound, Save.GetLocalStringData());
    }

    /// <summary>
    /// An open record beats a closed one, even one that is crafting. If both are open, the one that
    /// is crafting wins, whether it comes first or second.
    /// </summary>
    [Theory]
    [InlineData(true, CraftSlotState.ReadyCraft, false, CraftSlotState.Crafting, 0)]
    [InlineData(false, CraftSlotState.NotOpen, true, CraftSlotState.ReadyCraft, 1)]
    [InlineData(true, CraftSlotState.ReadyCraft, true, CraftSlotState.Crafting, 1)]
    [InlineData(true, CraftSlotState.Crafting, true, CraftSlotState.ReadyCraft, 0)]
    public void Of_two_records_of_a_slot_the_better_one_stays(bool earlyOpen, CraftSlotState early, bool lateOpen, CraftSlotState late, int stays)
    {
        _stage.Begin();
        var craft = CSVDataManager.Instance.GetRandomCraftData(0)!.id;
        LocalCraftInfoItem[] pair = [Slot(earlyOpen, early, 1), Slot(lateOpen, late, 2)];
        // Makes room, so that the pair are the only records of slot 0.
        Save.Craft.infoList.RemoveAll(slot => slot.slotIdx == 0);
        Save.Craft.infoList.AddRange(pair);

        // Second records are only looked for when there are more records than crafts.
        var filler = Save.Craft.infoList.Find(slot => slot.slotIdx == -1)!;
        // As many copies as there are crafts, on top of the records already there, surely make
        // more records than crafts.
        Save.Craft.infoList.AddRange(Enumerable.Repeat(filler, CSVDataManager.Instance.CraftData.Length));
        Save.SaveAllData();
        Save.LoadCraftData();
        // The start times 1 and 2 serve as marks that tell which record was kept.
        Assert.Equal(stays + 1, Assert.Single(Save.Craft.infoList, slot => slot.slotIdx == 0).data.craftStartTime);

        LocalCraftInfoItem Slot(bool open, CraftSlotState state, double time) => new() { slotIdx = 0, isOpen = open, data = new LocalCraftInfo { id = craft, currentState = state, craftStartTime = time } };
    }

    /// <summary>
    /// Event 2 moves with its progress, event 1 is dropped. The old record is switched off in both
    /// cases, so it cannot move a second time.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    public void Only_a_running_magic_pot_moves_from_the_old_event_record(int eventId, int moved)
    {
        _stage.Begin();
        Save.Event = new LocalEvent { isEventOn = true, eventId = eventId, eventIdx = 8, eventClearInfo = "3;0_0_0;0_0_0", questLastUpdate = 5 };
        Save.SaveAllData();
        Save.LoadEventData();
        Assert.False(Save.Event.isEventOn);
        Assert.Equal(moved, Save.NewEvent.event2DataList.Count(run => run is { isEventOn: true, eventIdx: 8, eventClearInfo: "3;0_0_0;0_0_0", questLastUpdate: 5 }));
        Assert.Empty(Save.NewEvent.event1DataList);
    }

    [Fact]
    public void A_damaged_section_costs_its_last_write_and_is_kept_aside()
    {
        _stage.Begin();
        Save.SaveLocalTravelData(1, 3);
        // A step after each write lets both reach the store one after the other, so that level 3
        // is there to fall back on when the text with level 4 is spoiled.
        _stage.Step();
        Save.SaveLocalTravelData(1, 4);
        _stage.Step();
        // Without its last five characters the JSON is never closed and cannot be parsed.
        var damaged = _stage["Travel"][..^5];
        _stage.Store.Set("JsonDev3_Travel", damaged);
        Save.LoadUserInfoInit();
        Assert.Equal(3, Save.GetLocalTravelData(1)!.level);
        // Money lies in another section, which the damage must not touch.
        Assert.Equal("100", Save.User.gold);
        Assert.Equal(damaged, _stage.Store.Get("JsonDev3_Travel.damaged", ""));

        // The good text must not be lost to the damaged one at the next write.
        Save.SaveLocalTravelData(1, 5);
        _stage.Step();
        Assert.Contains("\"level\":3", _stage.Store.Get("JsonDev3_Travel.before", ""));
    }

    [Fact]
    public void Three_hundred_damaged_saves_never_replace_a_good_one()
    {
        _stage.Begin();
        Save.SaveLocalTravelData(1, 9);
        Save.AddInventoryData(10002, 5);
        // Too long for any built-in whole number of 64 bits, so it only survives as text or
        // BigInteger.
        Save.User.gold = "123456789012345678901234567890";
        var good = Save.GetLocalStringData();
        var random = new Random(7);
        // These fourteen come first, and each has to be refused. Some are valid JSON without being
        // a save, and the last two are a save without its beginning and two saves in a row. The
        // remaining 286 rounds use random damage.
        string[] foreign = ["", "{}", "[]", "null", "0", "\"\"", "{\"User\":null}", "{\"User\":{}}", "{\"User\":{\"first_login\":0}}", "{\"User\":[1]}", "<html>502</html>", "{\"err\":500}", good[1..], good + good];
        for (var i = 0; i < 300; i++)
        {
            var text = i < foreign.Length ? foreign[i] : Damage(good, random);
            if (!Save.SetLocalStringData(text))
            {
                // A refused text must leave no trace, not even in some of the sections.
                Assert.Equal(good, Save.GetLocalStringData());
                continue;
            }

            // It could still be read: then it is a whole save, with money that the wallet can count.
            Assert.True(i >= foreign.Length, text);
            Assert.True(BigInteger.TryParse(Save.User.gold, out _) && BigInteger.TryParse(Save.User.ticket, out _));
            Assert.NotEmpty(Save.Traveler.Travelers);
            // Counts different slots, so a doubled record cannot hide a missing one.
            Assert.Equal(CSVDataManager.Instance.CraftSlotData.Length, Save.Craft.infoList.Select(slot => slot.slotIdx).Distinct().Count());
            _stage.Step();
            // Brings back the good save for the next round, and shows that it replaces a mended
            // one completely.
            Assert.True(Save.SetLocalStringData(good));
            Assert.Equal(good, Save.GetLocalStringData());
        }
    }

    [Fact]
    public void Holes_in_a_received_save_are_closed()
    {
        _stage.Begin();
        // Each hole is closed in its own way: money that is no number becomes 0, a null traveler
        // gives way to the first one, and missing slots are made anew from the table.
        Assert.True(Save.SetLocalStringData("""{"User":{"first_login":1,"gold":"many"},"Traveler":{"Travelers":[null]},"Craft":{"infoList":[null,{"data":null}]},"Shop":null}"""));
        Assert.Equal("0", Save.User.gold);
        Assert.Equal(1, Assert.Single(Save.Traveler.Travelers).id);
        Assert.Equal(CSVDataManager.Instance.CraftSlotData.Length, Save.Craft.infoList.Count);
    }

    [Fact]
    public void Damaged_sections_never_keep_the_game_from_starting()
    {
        _stage.Begin();
        var random = new Random(3);
        // Keys with a dot are the copies kept aside, which stay undamaged by hand. The texts are
        // remembered here, so each round spoils the first text and not one already spoiled.
        var sections = _stage.Store.Keys.Where(key => !key.Contains('.')).ToDictionary(key => key, key => _stage.Store.Get(key, ""));
        for (var i = 0; i < 100; i++)
        {
            foreach (var (key, text) in sections)
            {
                _stage.Store.Set(key, Damage(text, random));
            }

            // All sections are damaged at once, and loading still has to succeed with at least one
            // traveler.
            Assert.True(Save.LoadUserInfoInit());
            _stage.Step();
            Assert.Contains(Save.Traveler.Travelers, traveler => traveler is not null);
        }
    }

    /// <summary>Cut off, a stretch missing, or some characters changed.</summary>
    private static string Damage(string text, Random random)
    {
        // The text must not be empty, as there would be nothing to remove. At position 95 of 100
        // at most 5 characters are left to take, and a cut at 0 leaves an empty text. Changed
        // characters are drawn from those that matter to JSON, and the length stays the same.
        var at = random.Next(text.Length);
        var length = random.Next(1, Math.Min(20, text.Length - at) + 1);
        return random.Next(3) switch
        {
            0 => text[..at],
            1 => text.Remove(at, length),
            _ => text.Remove(at, length).Insert(at, new string([.. Enumerable.Range(0, length).Select(_ => "{}[]\",:0x-n"[random.Next(11)])])),
        };
    }
}
