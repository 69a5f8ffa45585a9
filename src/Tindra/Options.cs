/*
 * Turns the command line into one Options object. Read goes through the arguments from left to
 * right, hands the text after an option to Size or PlayStep.ReadAll where it has a form of its
 * own, and sets properties that only this type can set. An option given twice keeps its last
 * value. At the first thing it does not understand Read gives up with null and a reason, so nobody
 * gets a half-filled object.
 */
using System.Globalization;

namespace Tindra;

/// <summary>What can be said on the command line.</summary>
internal sealed record Options
{
    public const string Usage = """
        Tindra [options]
          --data FOLDER     keeps settings and progress there
          --window WxH      the size of the window at the start, which it is not to remember
          --play "SCRIPT"   plays by itself: "2 tap 360 640; 5 picture a.png; 6 quit", each line with its second;
                            tap X Y, press X Y, move X Y, release, wheel NOTCHES, escape, size WIDTH HEIGHT, picture FILE, quit;
                            X and Y count from the upper left corner, in a window that is 1280 high
          --test-shop       the shop also has what money would buy without end: ruby, and skips of tips. Nothing is charged
          --serve           no window: only the game server, for this computer alone (127.0.0.1:19000)
          --connect         plays with such a server instead of the one inside the game
          --help
        """;

    /// <summary>
    /// Without DoNotVerify, GetFolderPath gives an empty string for a folder that does not exist
    /// yet, and this would become a path relative to wherever the game was started.
    /// </summary>
    public string DataFolder { get; private set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Tindra");

    /// <summary>Otherwise it stands where it was left.</summary>
    public (int Width, int Height)? Window { get; private set; }

    public PlayStep[] Script { get; private set; } = [];

    public bool TestShop { get; private set; }

    public bool Serve { get; private set; }

    public bool Connect { get; private set; }

    public bool Help { get; private set; }

    /// <summary>Nothing, with the reason, when an option is not understood.</summary>
    public static Options? Read(string[] args, out string problem)
    {
        var options = new Options();
        problem = "";
        for (var i = 0; i < args.Length; i++)
        {
            // Taken before it is known whether this option has a value. After the last argument it
            // is empty, which all three options with a value refuse, so that they end in the
            // default case.
            var value = i + 1 < args.Length ? args[i + 1] : "";
            switch (args[i])
            {
                case "--help":
                    options.Help = true;
                    continue;
                case "--test-shop":
                    options.TestShop = true;
                    continue;
                case "--serve":
                    options.Serve = true;
                    continue;
                case "--connect":
                    options.Connect = true;
                    continue;
                case "--data" when value.Length > 0:
                    options.DataFolder = Path.GetFullPath(value);
                    break;
                case "--window" when Size(value) is { } size:
                    options.Window = size;
                    break;
                case "--play" when PlayStep.ReadAll(value) is { } script:
                    options.Script = script;
                    break;
                default:
                    problem = $"Not understood: {args[i]} {value}";
                    return null;
            }

            // Steps over the value just used. Options without a value do not come here: their
            // continue goes straight to the next argument.
            i++;
        }

        return options;
    }

    /// <summary>Whether a window can be that large.</summary>
    internal static bool IsSize(float width, float height) => width is >= 180 and <= 8000 && height is >= 320 and <= 8000;

    /// <summary>
    /// "720x1280" gives (720, 1280). NumberStyles.None lets only digits through, so signs, blanks
    /// and decimal points are refused, and so are a capital X and a third part.
    /// </summary>
    private static (int, int)? Size(string text) =>
        text.Split('x') is [var width, var height]
        && int.TryParse(width, NumberStyles.None, CultureInfo.InvariantCulture, out var wide)
        && int.TryParse(height, NumberStyles.None, CultureInfo.InvariantCulture, out var high)
        && IsSize(wide, high) ? (wide, high) : null;
}
