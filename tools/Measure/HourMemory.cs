using Tindra.Content.Gallery;
using Tindra.Content.Places;

namespace Tindra.Measure;

/// <summary>An hour of somebody who has everything: all screens in turn, again and again, and a look at one place after the other. It takes some minutes, because few of its pictures are drawn.</summary>
internal static class HourMemory
{
    private const double Frame = 0.1;

    /// <summary>Frames for each picture that is drawn.</summary>
    private const int Unseen = 50;

    public static void Print()
    {
        using var game = new TestGame(Player.WithEverything with { Days = 20 }) { Frame = Frame };
        using var window = GameWindow.Open(game.Host, "Measure", Yardstick.Width, Yardstick.Height, out var problem);
        if (window is null)
        {
            Console.Error.WriteLine(problem);
            return;
        }

        GameSpeed.Layer[] layers = [new(new WindowWorld(game.Host)), new(new WindowInterface(game.Host))];
        Array.ForEach(layers, window.Add);
        var frame = 0;
        game.Stepped += () =>
        {
            frame++;
            Array.ForEach(layers, layer => layer.Shown = frame % Unseen == 0);
        };
        game.Play();
        var screens = SampleScreens.All.Where(static screen => !UIManager.Instance.IsOpen(screen)).ToArray();
        var next = 0;
        for (var minute = 1; minute <= 60; minute++)
        {
            for (var end = game.Host.Time + 40; game.Host.Time < end;)
            {
                Open(game, screens[next++ % screens.Length]);
            }

            GameSpeed.Look(PlaceMap.Center(minute % PlaceMap.Count + 1));
            game.Wait(20);
            if (minute is 10 or 30)
            {
                Timing.Print($"Memory after {minute} minutes", Environment.WorkingSet >> 20, "MB");
            }
        }

        Timing.Print("Memory after an hour", 500, Environment.WorkingSet >> 20, "MB");
    }

    private static void Open(TestGame game, E_UIType screen)
    {
        SampleScreens.Show(screen);
        game.Wait(6);
        UIManager.Instance.GetUI(screen)?.Get<UIBase>()?.Close();
        game.Wait(3);
    }
}
