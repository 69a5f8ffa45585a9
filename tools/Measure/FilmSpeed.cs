namespace Tindra.Measure;

/// <summary>The films in which places open, as the player sees them, with narration and result: whether any frame holds up the picture.</summary>
internal static class FilmSpeed
{
    private const double Most = 1.5;

    // Half as many frames as the player sees tell the same.
    private const double Frame = 1 / 30.0;

    public static void Print()
    {
        using var game = new GrownGame(open: 0);
        using var window = GameWindow.Open(game.Host, "Measure", 720, 1280, out var problem);
        if (window is null)
        {
            Console.Error.WriteLine(problem);
            return;
        }

        window.Add(new WindowWorld(game.Host));
        window.Add(new WindowInterface(game.Host));
        game.Play();
        MoneyDataController.Instance.AddGold(System.Numerics.BigInteger.Pow(10, 40), true);
        game.Wait(1);
        for (var place = 1; place <= GrownGame.Places; place++)
        {
            var times = new List<double>();
            TravelAreaController.Instance.GetTravelElement(place)!.OpenTravel();
            Watch(game, times, E_UIType.NarrationUI);
            Watch(game, times, E_UIType.CommonResultUI);
            var usual = Timing.Median(times);
            Timing.Print($"Place {place}: slowest frame, by a usual one of {usual:0} ms", Most, times[^1] / usual, "times");
        }
    }

    /// <summary>Until a screen opens and has been there for a second, and then without it.</summary>
    private static void Watch(GrownGame game, List<double> times, E_UIType screen)
    {
        var left = 1.0;
        for (var time = 0.0; left > 0 && time < 60; time += Frame)
        {
            left -= UIManager.Instance.IsActivated(screen) ? Frame : 0;
            game.Host.Scenery.Quality.FrameInterval = 1;
            var start = Processor.All;
            game.Step(Frame);
            times.Add(Processor.All - start);
        }

        UIManager.Instance.Close(screen);
    }
}
