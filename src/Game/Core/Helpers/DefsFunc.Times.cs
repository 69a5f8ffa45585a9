/// <summary>Small things for screens.</summary>
public static partial class DefsFunc
{
    public static void SetObjectActive(SceneObject? obj, bool active)
    {
        if (obj.Alive())
        {
            obj.Active = active;
        }
    }

    /// <summary>Nothing. Quests find their way with <see cref="DefsShortcut"/>.</summary>
    public static void ShortcutContent(E_ShortcutType type, int id) { }

    /// <summary>"Left: 3 h": the largest unit alone.</summary>
    public static void SetRemainTimeTxt(Label text, TimeSpan remain) => text.Text = Text("local_event_remain_time", Units(remain)[0]);

    /// <summary>"3 h 20 min": the largest unit and the next.</summary>
    public static void SetRemainTwoTimeTxt(Label text, TimeSpan remain) => text.Text = string.Join(' ', Units(remain).Take(2));

    /// <summary>"3 h".</summary>
    public static string LargestUnit(TimeSpan remain) => Units(remain)[0];

    private static string[] Units(TimeSpan remain)
    {
        (int Count, string Key)[] units =
        [
            (remain.Days, "local_time_day"), (remain.Hours, "local_time_hour"), (remain.Minutes, "local_time_min"), (remain.Seconds, "local_time_sec"),
        ];
        var largest = Array.FindIndex(units, unit => unit.Count > 0);
        return [.. units[(largest < 0 ? ^1 : largest)..].Select(unit => Text(unit.Key, unit.Count))];
    }
}
