/*
 * Sends 2000 rounds of random taps, drags, back presses, waits and absences to one game and checks
 * after each that no balance is below zero. Afterwards a SensiblePlayer has to get home and play
 * for a minute, and the journal must hold no error. The seed decides the sequence of random
 * choices.
 */
namespace Tindra.Tests;

/// <summary>Somebody small has the game: touches everything, leans on Escape, drags the world about, goes away and comes back.</summary>
public sealed class RestlessPlayerTests
{
    [Theory]
    [InlineData(32)]
    [InlineData(40)]
    public void Whoever_presses_everything_breaks_nothing_and_finds_the_way_home(int seed)
    {
        using var game = new TestGame { Frame = 0.1 };
        game.Play();
        var (random, screens, wallet) = (new Random(seed), UIManager.Instance, MoneyDataController.Instance);
        for (var i = 0; i < 2000; i++)
        {
            // Five times in all, from round 0 to round 1600, so that there is something to spend:
            // 100 gold plus ten minutes of income, and hearts.
            if (i % 400 == 0)
            {
                wallet.AddGold(100 + wallet.GetGoldPerSecond() * 600, true);
                wallet.AddHeart(wallet.GetBaseHeartProduct() * 30, true);
            }

            Fidget(game, random);
            // From these one could really leave.
            if (screens.IsOpen(E_UIType.CommonPopUpUI))
            {
                screens.GetUI<CommonPopupUI>(E_UIType.CommonPopUpUI)!.BackKey();
            }

            if (screens.IsOpen(E_UIType.OptionUI))
            {
                screens.Close(E_UIType.OptionUI);
            }

            Assert.True(wallet.GetTotalGold() >= 0 && wallet.GetTotalHeart() >= 0 && wallet.GetTotalRuby() >= 0);
        }

        game.Wait(1);
        var player = new SensiblePlayer(game);
        player.GoHome();
        player.Play(60);
        Assert.DoesNotContain(game.Host.Journal.Lines, static line => line.Kind == LogKind.Error);
    }

    private static void Fidget(TestGame game, Random random)
    {
        // Of twenty numbers 14 tap, one goes back and two drag. A 17 leaves the game once in ten
        // times; otherwise it joins 18 and 19 in the default and waits up to three seconds.
        switch (random.Next(20))
        {
            case < 14:
                game.Tap(random.Next(720), random.Next(1280));
                break;
            case 14:
                game.Host.Pointer.PressBack();
                game.Step();
                break;
            case < 17:
                game.Drag(Anywhere(), Anywhere());
                break;
            case 17 when random.Next(10) == 0:
                game.Minimize(random.Next(2000));
                break;
            default:
                game.Wait(random.NextDouble() * 3);
                break;
        }

        Vector2 Anywhere() => new(random.Next(720), random.Next(1280));
    }
}
