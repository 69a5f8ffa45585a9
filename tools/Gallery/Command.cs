/*
 * Turns the command line into a Wish and hands it to whatever can fulfil it. Run is the way in:
 * without arguments it prints the help and the template paths, otherwise Read folds the arguments
 * one by one into a Wish that starts from its defaults. The finished Wish goes to ScreenSheet,
 * LookSheet or Viewer, and what they return becomes the result of Run. Arguments that Read cannot
 * use end in the help on the error stream and a 2, before anything is started.
 */
using System.Globalization;

namespace Tindra.Gallery;

/// <summary>What to show, as the command line says it.</summary>
internal sealed record Wish
{
    /// <summary>
    /// Stays as it is when only options are given, so "--rain" alone shows everything in the rain.
    /// </summary>
    public string Path { get; init; } = "gallery/everything";

    /// <summary>
    /// Null until --png names a file. The path of LookSheet needs it to reach that sheet;
    /// ScreenSheet is chosen with or without it.
    /// </summary>
    public string? Png { get; init; }

    /// <summary>0 midday to 1 midnight.</summary>
    public double Time { get; init; }

    public bool Rain { get; init; }

    /// <summary>0 low, 1 medium, 2 high; pictures are better than any of them when nothing is said.</summary>
    public int? Quality { get; init; }

    /// <summary>Field of view of the world's camera; its own when nothing is said.</summary>
    public float? Zoom { get; init; }

    /// <summary>Seconds after which pictures are taken.</summary>
    public double[] After { get; init; } = [1.5];

    public string Language { get; init; } = "en";

    /// <summary>
    /// Set together with Height by --size, which lets only whole numbers above zero through.
    /// </summary>
    public int Width { get; init; } = 720;

    public int Height { get; init; } = 1280;

    /// <summary>The sample camp lies behind a screen.</summary>
    public bool World { get; init; }

    /// <summary>Who plays while screens of the game are shown.</summary>
    public Player Player { get; init; } = Player.WithFullBag;

    /// <summary>Texts half as long again, as translations may be.</summary>
    public bool Long { get; init; }

    /// <summary>Touches before the pictures, one second apart; in units from the upper left corner.</summary>
    public Vector2[] Taps { get; init; } = [];

    /// <summary>So many touches of what the tutorial's hand points at, each with a picture before it.</summary>
    public int Follow { get; init; }
}

internal static class Command
{
    private const string Help = """
        gallery                         lists every template
        gallery screens                 looks at the texts of every screen, and names those without enough room
        gallery screens --png FILE      every screen of the game on one sheet, and each as a picture in a folder beside it
        gallery looks --png FILE        a close look at every guest in three places, with a gift and with a letter, in the same way
        gallery PATH                    shows one live, screens of the game in play; "gallery/everything" shows every part of the interface
          --png FILE                    writes a picture instead
          --time 0.5                    0 midday, 0.5 evening, 1 midnight
          --rain                        the weather of the world
          --quality 0                   0 low, 1 medium, 2 high
          --zoom 25                     field of view of the world's camera
          --after 2,4.5                 seconds after which pictures are taken; several get a number
          --lang en                     ko en ja zh-Hant zh-Hans th vi id fr de es ru pt
          --size 1600x900               the shape of the window; wide pictures are 1280 high, narrow ones 720 wide
          --world                       the sample camp behind a page
          --player island               who plays: new chapter six bag island lessons everything
          --long                        texts half as long again
          --tap 360,1200;80,640         touches these places of the picture first
          --follow 12                   of prefabs/ui/menu/TutorialUI: so many touches where the hand points, each with a picture
        """;

    public static int Run(string[] args)
    {
        if (args.Length == 0)
        {
            Console.WriteLine(Help);
            Console.WriteLine();
            // The list comes from the assets of a running host, so one is started with a default
            // Wish just for this and disposed of on return.
            using var host = Viewer.Start(new Wish());
            foreach (var path in host.Assets.TemplatePaths)
            {
                Console.WriteLine(path);
            }

            return 0;
        }

        if (Read(args) is not { } wish)
        {
            Console.Error.WriteLine(Help);
            return 2;
        }

        // The first match wins, so both sheet names must stand before the last arm, which takes
        // every other path. The name of LookSheet without --png also ends there.
        return wish switch
        {
            { Path: ScreenSheet.Name } => ScreenSheet.Save(wish),
            { Path: LookSheet.Name, Png: not null } => LookSheet.Save(wish),
            _ => Viewer.Show(wish),
        };
    }

    /// <summary>
    /// Null means that one argument was unusable; nothing of the rest is kept then. An option given
    /// twice counts as it was given last.
    /// </summary>
    private static Wish? Read(string[] args)
    {
        var wish = new Wish();
        for (var i = 0; i < args.Length; i++)
        {
            // Looked up before it is known whether the option takes a value. Behind the last
            // argument it is empty, so a closing "--png" fails its guard and is refused.
            var value = i + 1 < args.Length ? args[i + 1] : "";
            switch (args[i])
            {
                case "--png" when value.Length > 0:
                    wish = wish with { Png = value };
                    // Steps over the value. Otherwise the next round would take it for a path, as
                    // it has no dash in front.
                    i++;
                    break;
                // The invariant culture reads 0.5 with a point, whatever the language of the
                // computer.
                case "--time" when double.TryParse(value, CultureInfo.InvariantCulture, out var time):
                    wish = wish with { Time = time };
                    i++;
                    break;
                case "--rain":
                    wish = wish with { Rain = true };
                    break;
                case "--quality" when int.TryParse(value, out var level):
                    wish = wish with { Quality = level };
                    i++;
                    break;
                case "--zoom" when float.TryParse(value, CultureInfo.InvariantCulture, out var zoom):
                    wish = wish with { Zoom = zoom };
                    i++;
                    break;
                // The "is var" part matches anything and only names the pieces for the check
                // behind it. "2,4.5" becomes 2 and 4.5; a single bad or empty piece refuses the
                // whole option, so the parsing below cannot fail.
                case "--after" when value.Split(',') is var moments && Array.TrueForAll(moments, static moment => double.TryParse(moment, CultureInfo.InvariantCulture, out _)):
                    wish = wish with { After = Array.ConvertAll(moments, static moment => double.Parse(moment, CultureInfo.InvariantCulture)) };
                    i++;
                    break;
                case "--lang":
                    wish = wish with { Language = value };
                    i++;
                    break;
                // Needs exactly two pieces around a small x: "1600x900" gives 1600 and 900, while
                // "1600", "1600x900x2" and "0x900" are refused.
                case "--size" when value.Split('x') is [var wide, var high] && int.TryParse(wide, out var width) && int.TryParse(high, out var height) && width > 0 && height > 0:
                    wish = wish with { Width = width, Height = height };
                    i++;
                    break;
                case "--world":
                    wish = wish with { World = true };
                    break;
                // Only names that Player.All knows are taken.
                case "--player" when Player.All.TryGetValue(value, out var player):
                    wish = wish with { Player = player };
                    i++;
                    break;
                case "--long":
                    wish = wish with { Long = true };
                    break;
                case "--follow" when int.TryParse(value, out var touches):
                    wish = wish with { Follow = touches };
                    i++;
                    break;
                case "--tap" when Places(value) is { } taps:
                    wish = wish with { Taps = taps };
                    i++;
                    break;
                // Whatever has no dash in front is the path, and the last one counts.
                case var path when !path.StartsWith('-'):
                    wish = wish with { Path = path };
                    break;
                // Reached by unknown options and also by known ones whose guard has failed, since
                // their cases are then passed over.
                default:
                    return null;
            }
        }

        return wish;
    }

    /// <summary>
    /// "360,1200;80,640" gives (360, 1200) and (80, 640), still counted from the upper left corner.
    /// One place that is not two whole numbers makes all of it null, even the empty piece behind a
    /// closing semicolon.
    /// </summary>
    private static Vector2[]? Places(string value)
    {
        var places = new List<Vector2>();
        foreach (var place in value.Split(';'))
        {
            if (place.Split(',') is not [var left, var top] || !int.TryParse(left, out var x) || !int.TryParse(top, out var y))
            {
                return null;
            }

            places.Add(new Vector2(x, y));
        }

        return [.. places];
    }
}
