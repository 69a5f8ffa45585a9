/*
 * Filters log lines by category and passes the rest, with time and category in front, to the
 * engine log. The switch and the selected categories live in a State object obtained from the
 * current host, so every method reads and changes the same selection.
 */
using System.Globalization;
using Brambleworks;

namespace DebugExtend;

/// <summary>Log lines by category, for developers who look at one thing. Without a selection all categories are written.</summary>
public static class Debug
{
    private static State Current => Host.Current.Own<State>();

    public static void Enable(bool enable) => Current.LogEnable = enable;

    public static void AddLogCategory(string catergory) => Current.LogCategories.AddOnce(catergory);

    public static void RemoveAllLogCategory() => Current.LogCategories.Clear();

    public static bool CheckCategory(string catergory) => Current.LogCategories.Count == 0 || Current.LogCategories.Contains(catergory);

    /// <summary>
    /// The invariant culture keeps times and numbers alike on every device.
    /// </summary>
    public static string BuildCatergoryMessage(string catergory, object message) =>
        string.Create(CultureInfo.InvariantCulture, $"[{Time.Now}] : [{catergory}] : {message}");

    public static void Log(string catergory, object message)
    {
        // The text is built only after both tests pass, so a filtered line costs no formatting.
        if (Current.LogEnable && CheckCategory(catergory))
        {
            Tindra.Engine.Log.Info(BuildCatergoryMessage(catergory, message));
        }
    }

    private sealed class State
    {
        public readonly List<string> LogCategories = [];
        public bool LogEnable = true;
    }
}
