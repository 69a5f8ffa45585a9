using Tindra.Content.Places;

namespace Tindra.Measure;

/// <summary>The films as players see them, with their narration and until the result opens: whether any frame holds up the picture longer than the same world does in play.</summary>
internal static class FilmSpeed
{
    private const double Most = 1.5;

    // Half as many frames as the player sees tell the same.
    private const double Frame = 1 / 30.0;

    public static void Print()
    {
        using (var game = new TestGame { Frame = Frame })
        {
            if (!Show(game, () => game.Boot(), () => Story(game)))
            {
                return;
            }
        }

        // There is room for somebody else.
        using (var game = new TestGame(new Player { Guests = 3 }) { Frame = Frame })
        {
            Show(game, () => game.Play(), () => Openings(game));
        }
    }

    private static bool Show(TestGame game, Action begin, Action print)
    {
        using var window = GameWindow.Open(game.Host, "Measure", Yardstick.Width, Yardstick.Height, out var problem);
        if (window is null)
        {
            Console.Error.WriteLine(problem);
            return false;
        }

        window.Add(new WindowWorld(game.Host));
        window.Add(new WindowInterface(game.Host));
        begin();
        print();
        return true;
    }

    private static void Story(TestGame game)
    {
        var slowest = Watch(game, E_UIType.TitleUI);
        game.Start();
        Print(game, "The story of the lamp", slowest);
    }

    private static void Openings(TestGame game)
    {
        MoneyDataController.Instance.AddGold(System.Numerics.BigInteger.Pow(10, 60), true);
        game.Wait(1);
        for (var place = 1; place <= PlaceMap.Count; place++)
        {
            // The press itself counts, too.
            var press = Cost(game, () => TravelAreaController.Instance.GetTravelElement(place)!.OpenTravel());
            var slowest = Math.Max(Math.Max(press, Watch(game, E_UIType.NarrationUI, close: true)), Watch(game, E_UIType.CommonResultUI, seconds: 0, close: true));
            if (place == PlaceMap.Count)
            {
                // The last film ends high above the camp, with all lamps in sight.
                GameSpeed.Look(default);
            }

            Print(game, $"Place {place} opens", slowest);
        }

        var invitation = Cost(game, TravelerController.Instance.InviteRandomTravler);
        Print(game, "A traveler arrives", Math.Max(invitation, Watch(game, E_UIType.CommonResultUI, seconds: 0, close: true)));
    }

    /// <summary>The slowest frame until a screen opens and has been there for so many seconds.</summary>
    private static double Watch(TestGame game, E_UIType screen, double seconds = 1, bool close = false)
    {
        var slowest = 0.0;
        for (var time = 0.0; time < 60 && (seconds > 0 || !UIManager.Instance.IsActivated(screen)); time += Frame)
        {
            seconds -= UIManager.Instance.IsActivated(screen) ? Frame : 0;
            slowest = Math.Max(slowest, Cost(game));
        }

        if (close)
        {
            UIManager.Instance.Close(screen);
        }

        return slowest;
    }

    /// <summary>Beside a usual frame from where the film has left the player.</summary>
    private static void Print(TestGame game, string film, double slowest)
    {
        game.Wait(3);
        var times = new List<double>();
        for (var frame = 0; frame < 60; frame++)
        {
            times.Add(Cost(game));
        }

        var usual = Timing.Median(times);
        Timing.Print($"{film}: slowest frame, by a usual one of {usual:0} ms", Most, slowest / usual, "times");
    }

    /// <param name="act">What the player does in this frame.</param>
    private static double Cost(TestGame game, Action? act = null)
    {
        game.Host.Scenery.Quality.FrameInterval = 1;
        var start = Processor.Drawing;
        act?.Invoke();
        game.Step();
        return Processor.Drawing - start;
    }
}
