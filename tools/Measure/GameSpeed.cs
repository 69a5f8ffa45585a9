using Tindra.Content.Places;

namespace Tindra.Measure;

/// <summary>The real game with all places open: its rules, its screens, and its picture from where the player may stand.</summary>
internal static class GameSpeed
{
    private const int MostCalls = 250;

    /// <summary>Corners cost as much as points. A world twice as large has to do with as many: land far away is coarse, and a place's own stays under 21,000 triangles.</summary>
    private const int MostCorners = 250_000;
    private static readonly Vector3 Island = new(-31, 5, 9);

    /// <summary>Somebody who has played for weeks.</summary>
    public static readonly Player Grown = Player.WithEverything with { Guests = 16 };

    private static readonly string[] Levels = ["low", "medium", "high"];

    public static void Print()
    {
        using var game = new TestGame(Grown);
        using var window = GameWindow.Open(game.Host, "Measure", Yardstick.Width, Yardstick.Height, out var problem);
        if (window is null)
        {
            Console.Error.WriteLine(problem);
            return;
        }

        var most = WorldMeasure.Most * Yardstick.Take();
        var world = new Layer(new WindowWorld(game.Host));
        window.Add(world);
        game.Play();
        Frames(game, 2000, static () => Processor.Own);
        Timing.Print($"Rules of the game in a frame, {Grown.Guests} travelers", 0.7, Frames(game, 2000, static () => Processor.Own));
        world.Shown = true;
        GraphicManager.Instance.QualityChanage(QualityType.Medium);
        (string, Vector3)[] views = [("Home view", default), .. PlaceMap.All.Select(static (_, at) => ($"View of place {at + 1}", PlaceMap.Center(at + 1))), ("View of the full island", Island)];
        foreach (var (view, middle) in views)
        {
            Look(middle);
            Timing.Print($"{view}, all processors together", most, Picture(game));
            Timing.Print($"{view}, draw calls", MostCalls, game.Host.Scenery.Renderer!.DrawCalls, "calls");
            Timing.Print($"{view}, corners in sight", MostCorners, game.Host.Scenery.Renderer.Corners, "corners");
        }

        Look(default);
        // Half of the time the sun glides, and its shadows with it: not in each frame, so the usual one tells nothing.
        var weather = WeatherController.Instance;
        weather.OnOffUpdateTime(false);
        Timing.Print("Home view while the sun stands, on average", most, Average(game));
        weather.ChangeTimeThreshold = 0;
        weather.OnOffUpdateTime(true);
        Timing.Print("Home view while it glides, on average", most, Average(game));
        weather.OnOffUpdateTime(false);
        for (var level = 0; level < Levels.Length; level++)
        {
            GraphicManager.Instance.QualityChanage((QualityType)level);
            Timing.Print($"Home view at {Levels[level]} quality", Picture(game));
        }
    }

    /// <summary>Drawn only while it is asked for, so that each can be measured alone.</summary>
    internal sealed class Layer(IWindowLayer layer) : IWindowLayer
    {
        public bool Shown { get; set; }

        public void Draw(WindowFrame frame)
        {
            if (Shown)
            {
                layer.Draw(frame);
            }
        }

        public void Dispose() => layer.Dispose();
    }

    internal static void Look(Vector3 middle)
    {
        var home = PlaceCameras.Home.baseInfo;
        var pose = new CameraMoveData(middle + home.pos, home.rot, home.fov);
        CameraManager.Instance.AllStopCameraMove();
        CameraManager.Instance.ChangeCamera(CameraStateType.OnlyShow, pose);
    }

    private static double Picture(TestGame game)
    {
        Frames(game, 30, static () => Processor.All);
        return Frames(game, 40, static () => Processor.All);
    }

    private static double Average(TestGame game)
    {
        Times(game, 30, static () => Processor.All);
        return Times(game, 240, static () => Processor.All).Average();
    }

    /// <summary>The usual frame.</summary>
    private static double Frames(TestGame game, int count, Func<double> processor) => Timing.Median(Times(game, count, processor));

    private static List<double> Times(TestGame game, int count, Func<double> processor)
    {
        var times = new List<double>(count);
        for (var i = 0; i < count; i++)
        {
            // A still view would be drawn only every other time.
            game.Host.Scenery.Quality.FrameInterval = 1;
            var start = processor();
            game.Step();
            times.Add(processor() - start);
        }

        return times;
    }
}
