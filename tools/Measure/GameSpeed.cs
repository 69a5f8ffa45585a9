using Tindra.Content.Places;

namespace Tindra.Measure;

/// <summary>The real game with all that is open: what its rules cost, and what it costs to draw from several places.</summary>
internal static class GameSpeed
{
    private static readonly string[] Levels = ["low", "medium", "high"];

    public static int Run()
    {
        using var game = new GrownGame();
        using var window = GameWindow.Open(game.Host, "Measure", 720, 1280, out var problem);
        if (window is null)
        {
            Console.Error.WriteLine(problem);
            return 1;
        }

        var drawing = game.Host.Drawing;
        game.Host.Drawing = null;
        game.Play();
        Frames(game, 2000, static () => Processor.Own);
        Timing.Print($"Game rules, {GrownGame.Places} places, {GrownGame.Travelers} travelers", 0.7, Frames(game, 2000, static () => Processor.Own));

        window.Add(new WindowWorld(game.Host));
        game.Host.Drawing = drawing;
        for (var place = 0; place <= GrownGame.Places; place++)
        {
            Look(place);
            GraphicManager.Instance.QualityChanage(QualityType.Medium);
            Frames(game, 20, static () => Processor.All);
            var took = Frames(game, 40, static () => Processor.All);
            Console.WriteLine($"{(place == 0 ? "Home view" : $"Place {place}"),-56} {took,8:0.0} ms of all processors, {game.Host.Scenery.Renderer!.DrawCalls} draw calls (at most 250)");
        }

        Look(0);
        for (var level = 0; level < Levels.Length; level++)
        {
            GraphicManager.Instance.QualityChanage((QualityType)level);
            Frames(game, 20, static () => Processor.All);
            Console.WriteLine($"{$"Home view, {Levels[level]} quality",-56} {Frames(game, 40, static () => Processor.All),8:0.0} ms of all processors");
        }

        return 0;
    }

    private static void Look(int place)
    {
        var home = PlaceCameras.Home.baseInfo;
        var pose = new CameraMoveData(place == 0 ? home.pos : PlaceMap.Center(place) + home.pos, home.rot, home.fov);
        CameraManager.Instance.AllStopCameraMove();
        CameraManager.Instance.ChangeCamera(CameraStateType.OnlyShow, pose);
    }

    /// <summary>The usual frame.</summary>
    private static double Frames(GrownGame game, int count, Func<double> processor)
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

        return Timing.Median(times);
    }
}
