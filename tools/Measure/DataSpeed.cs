using System.Diagnostics;

namespace Tindra.Measure;

/// <summary>How long tables, texts and saves take.</summary>
internal static class DataSpeed
{
    public static void Print()
    {
        Line("All tables and texts, first time", 250, Tables);
        for (var i = 0; i < 30; i++)
        {
            Tables();
        }

        Line("All tables and texts, warm", 60, Tables);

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

        Line("One changed section", 2, Change);
        Line("The whole save", 50, () => save.SetLocalStringData(save.GetLocalStringData()));

        void Change()
        {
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
            property.GetValue(tables);
        }

        foreach (var file in TextFiles.Folder("Texts"))
        {
            Table.Read<Text>(file.Text, file.Name);
        }
    }

    private static void Line(string what, double most, Action work)
    {
        var watch = Stopwatch.StartNew();
        work();
        var took = watch.Elapsed.TotalMilliseconds;
        Console.WriteLine($"{what,-36} {took,8:0.00} ms   {(took <= most ? "ok" : "TOO SLOW")} (at most {most})");
    }

    private sealed class Text
    {
        public string note = "", key = "", ko = "", en = "";
    }
}
