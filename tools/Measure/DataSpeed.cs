/*
 * Times the reading of tables and texts cold and warm, then the storing of one changed section and
 * a round trip of the whole save. Tables builds a host of its own in each run, so the host's setup
 * and disposal count in its times. The save is measured in a second host, whose scene gets the
 * table manager, timer and save before anything is loaded.
 */
namespace Tindra.Measure;

/// <summary>How long tables, texts and saves take.</summary>
internal static class DataSpeed
{
    public static void Print()
    {
        // This has to be the first run of Tables in the process, or the cold time would be a warm
        // one.
        Timing.Print("All tables and texts, first time", 250, Timing.Time(Tables));
        for (var i = 0; i < 30; i++)
        {
            Tables();
        }

        Timing.Print("All tables and texts, warm", 60, Timing.Time(Tables));

        using var host = new Host(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch) });
        var save = new LocalUserInfo();
        host.Scenes.Add(new SceneObject("data", new CSVDataManager(), new GameTimer(), save));
        save.LoadUserInfoInit();
        foreach (var row in CSVDataManager.Instance.TravelerData)
        {
            save.SaveLocalTravelerData(row.id, row);
        }

        save.SaveAllData();
        for (var i = 0; i < 200; i++)
        {
            Change();
        }

        Timing.Print("One changed section", 2, Timing.Time(Change));
        Timing.Print("The whole save", 50, Timing.Time(() => save.SetLocalStringData(save.GetLocalStringData())));

        void Change()
        {
            // Needs at least one traveler in the list, so the table's rows are stored before
            // Change first runs.
            save.Traveler.Travelers[^1].hexp++;
            save.AddSaveList(LocalUserInfo.TRAVELER, true);
        }
    }

    private static void Tables()
    {
        using var host = new Host(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch) });
        var tables = new CSVDataManager();
        host.Scenes.Add(new SceneObject("tables", tables));
        foreach (var property in typeof(CSVDataManager).GetProperties().Where(property => property.PropertyType.IsArray || property.PropertyType == typeof(ConstantData)))
        {
            // Only the getter's work counts; its value is dropped.
            property.GetValue(tables);
        }

        foreach (var file in TextFiles.Folder("Localization"))
        {
            Table.Read<Text>(file.Text, file.Name);
        }
    }

    private sealed class Text
    {
        public string note = "", key = "", ko = "", en = "";
    }
}
