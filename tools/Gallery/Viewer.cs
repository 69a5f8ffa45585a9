/*
 * Loads the template of a wish and either saves pictures of it or opens a window on it. Show
 * decides how it is staged: a screen that opens in play is reached by playing the game through
 * GameStage, while anything else is placed alone, with texts and, if needed, a piece of world
 * behind it. Both ways end in Save when the wish names a file, otherwise in Live. Start and
 * Picture also serve the sheets, which run the game themselves.
 */
namespace Tindra.Gallery;

/// <summary>Puts one template on the stage and shows it.</summary>
internal static class Viewer
{
    private static readonly Color Sky = Color.Hex("B4DFF0");

    public static Host Start(Wish wish)
    {
        // For pictures the clock stands still until GameStage.Step moves it, so time depends on
        // the steps taken and not on the machine's speed. A window runs on real time.
        var host = new Host(new HostOptions
        {
            Content = [typeof(Content.Kit).Assembly],
            Clock = wish.Png is null ? new SystemClock() : new ManualClock(new DateTime(2030, 6, 1, 12, 0, 0, DateTimeKind.Utc)),
            Seed = 1,
        });
        host.Resize(wish.Width, wish.Height);
        return host;
    }

    public static int Show(Wish wish)
    {
        using var host = Start(wish);
        if (Assets.Load<SceneObject>(wish.Path) is not { } template)
        {
            Console.Error.WriteLine($"There is no template {wish.Path}. Without arguments the gallery lists all of them.");
            return 1;
        }

        host.Journal.Written += static line => Console.WriteLine($"{line.Kind}: {line.Text}");
        if (GameStage.ScreenAt(wish.Path) is { } screen)
        {
            GameStage.Open(host, screen, wish);
            return wish.Png is { } picture ? Save(host, wish, picture, hasWorld: true) : Live(host, wish, hasWorld: true);
        }

        host.Scenes.Add(new SceneObject("Texts", new Localization()));
        Localization.Instance.Init();
        Speech.Choose(wish.Language);
        // A template without a Rect is itself a piece of world. One with a Rect is interface, and
        // gets the camp behind it only if the wish asks for a world.
        var hasWorld = template.Rect is null || wish.World;
        if (hasWorld)
        {
            WorldStage.Place(template.Rect is null ? template : Assets.Load<SceneObject>("gallery/camp")!, wish.Time, wish.Rain);
        }

        if (template.Rect is not null)
        {
            Place(template);
        }

        host.Scenery.Quality.Level = wish.Quality ?? host.Scenery.Quality.Level;
        if (wish.Long)
        {
            // Texts find their language when their objects start.
            host.Step(1 / 60.0);
            Lengthen(host);
        }

        return wish.Png is { } file ? Save(host, wish, file, hasWorld) : Live(host, wish, hasWorld);
    }

    /// <summary>
    /// Works in a fixed order: first the taps, then the touches that follow the hand, then the
    /// timed pictures. Returns 1 if the world cannot be drawn.
    /// </summary>
    private static int Save(Host host, Wish wish, string file, bool hasWorld)
    {
        using var renderer = hasWorld ? WorldPhoto.RendererFor(host) : null;
        if (hasWorld && renderer is null)
        {
            // The log has said why: a picture without the world would only look like one.
            return 1;
        }

        foreach (var place in wish.Taps)
        {
            // Sixty steps are one second of play before each tap.
            for (var pause = 0; pause < 60; pause++)
            {
                GameStage.Step(host);
            }

            GameStage.Tap(host, place);
        }

        for (var touch = 1; touch <= wish.Follow; touch++)
        {
            GameStage.WaitForHand(host);
            Picture(host, wish, Path.ChangeExtension(file, null) + $"-{touch:00}.png", hasWorld);
            if (UIManager.Instance.tutorialUI?.Meant is { } place)
            {
                // Meant counts from the bottom and Tap from the top, so the height is turned over:
                // in a view 1000 high, 300 becomes 700, which Tap turns back to 300.
                GameStage.Tap(host, place with { Y = host.Device.View.Y - place.Y });
            }
        }

        // Kept across the pictures, so the times count from here and not from the picture before:
        // 1 and 3 mean 60 steps, a picture, 120 more steps and another. A time no later than the
        // one before adds no steps.
        var frame = 0;
        for (var picture = 0; picture < wish.After.Length; picture++)
        {
            for (; frame < wish.After[picture] * 60; frame++)
            {
                GameStage.Step(host);
            }

            if (hasWorld && wish.Zoom is { } zoom && Camera.Main is { } camera)
            {
                camera.FieldOfView = zoom;
            }

            // A single picture gets the file's own name; several get -1, -2 and so on before the
            // ending.
            Picture(host, wish, wish.After.Length == 1 ? file : Path.ChangeExtension(file, null) + $"-{picture + 1}.png", hasWorld);
        }

        return 0;
    }

    public static byte[] Picture(Host host, Wish wish, bool hasWorld)
    {
        // Without a world the plain sky color is the ground behind the interface.
        var world = !hasWorld ? null : WorldPhoto.Take(host, (int)host.Device.View.X, (int)host.Device.View.Y, wish.Quality);
        return ScreenPicture.ToPng(host, ground: Sky, world: world);
    }

    private static void Picture(Host host, Wish wish, string name, bool hasWorld)
    {
        File.WriteAllBytes(name, Picture(host, wish, hasWorld));
        Console.WriteLine(name);
    }

    private static int Live(Host host, Wish wish, bool hasWorld)
    {
        using var window = GameWindow.Open(host, $"Tindra gallery: {wish.Path}", wish.Width, wish.Height, out var problem);
        if (window is null)
        {
            Console.Error.WriteLine(problem);
            return 1;
        }

        if (!hasWorld)
        {
            // A screen of its own below: something to lie on.
            var sky = host.Scenes.Add(new SceneObject("Sky", new Canvas { Order = -1 }));
            sky.Add(Content.Placing.Filling(Content.Kit.Plain(Sky, 0, 0, 0)));
        }
        else
        {
            window.Add(new WindowWorld(host));
        }

        window.Add(new WindowInterface(host));
        host.ContentChanged += () => Renew(wish);
        window.Run();
        return 0;
    }

    private static void Place(SceneObject template)
    {
        // Renew finds this object by the name Canvas, so both places must keep the same name.
        var canvas = Host.Current.Scenes.Add(new SceneObject("Canvas", new Canvas()));
        var screen = template.Copy(canvas);
        screen.Active = true;
        // Without the game nobody opens the screen: its parts come in by themselves.
        foreach (var motion in screen.AllBelow<UIMotion>(withInactive: false))
        {
            motion.Show(null);
        }
    }

    /// <summary>The screen's code was edited: show what it draws now.</summary>
    private static void Renew(Wish wish)
    {
        // Only interface is drawn anew; a piece of world, or a template that no longer loads,
        // leaves the stage as it was. The old canvas goes before the new one is placed, so that
        // one remains to be found next time.
        if (Assets.Load<SceneObject>(wish.Path) is { Rect: not null } template)
        {
            Host.Current.Scenes.Active.Roots.FirstOrDefault(root => root.Name == "Canvas").DestroyNow();
            Place(template);
        }
    }

    private static void Lengthen(Host host)
    {
        var labels = new List<Label>();
        host.Stage.FindAll(labels);
        foreach (var label in labels)
        {
            // Half of the text is added again: 10 letters become 15, while a single letter stays
            // as it is.
            label.Text += label.Text[..(label.Text.Length / 2)];
        }
    }
}
