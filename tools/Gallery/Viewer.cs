namespace Tindra.Gallery;

/// <summary>Puts one template on the stage and shows it.</summary>
internal static class Viewer
{
    private static readonly Color Sky = Color.Hex("B4DFF0");

    public static Host Start(Wish wish) => new(new HostOptions
    {
        Content = [typeof(Content.Kit).Assembly],
        Clock = new ManualClock(new DateTime(2030, 6, 1, 12, 0, 0, DateTimeKind.Utc)),
        Width = wish.Width,
        Height = wish.Height,
        Seed = 1,
    });

    public static int Show(Wish wish)
    {
        using var host = Start(wish);
        if (Assets.Load<SceneObject>(wish.Path) is not { } template)
        {
            Console.Error.WriteLine($"There is no template {wish.Path}. Without arguments the gallery lists all of them.");
            return 1;
        }

        host.Scenes.Add(new SceneObject("Texts", new Localization()));
        Localization.Instance.Init();
        Place(template);
        if (wish.Long)
        {
            Lengthen(host);
        }

        // Entrances take their time.
        for (var frame = 0; frame < 90; frame++)
        {
            host.Step(1 / 60.0);
        }

        foreach (var line in host.Journal.Lines)
        {
            Console.WriteLine($"{line.Kind}: {line.Text}");
        }

        if (wish.Png is not { } file)
        {
            Console.Error.WriteLine("Say --png FILE to get a picture.");
            return 2;
        }

        File.WriteAllBytes(file, ScreenPicture.ToPng(host, ground: Sky));
        Console.WriteLine(file);
        return 0;
    }

    /// <summary>Screens need a canvas; everything else stands in the world.</summary>
    private static void Place(SceneObject template)
    {
        if (template.Rect is null || template.Get<Canvas>() is not null)
        {
            template.Copy();
            return;
        }

        var canvas = Host.Current.Scenes.Add(new SceneObject("Canvas", new Canvas()));
        template.Copy(canvas).Active = true;
    }

    private static void Lengthen(Host host)
    {
        var labels = new List<Label>();
        host.Stage.FindAll(labels);
        foreach (var label in labels)
        {
            label.Text += label.Text[..(label.Text.Length / 2)];
        }
    }
}
