/*
 * Plays the game in windows of several shapes and gathers a fault for each usable control that
 * sticks out of the window or is covered at its middle. Both theories bring a TestGame to one
 * screen after another and call Look, which tries the active controls below the UI manager with
 * the pointer and writes sentences into _faults. A fault does not stop the run: the set is
 * compared with nothing at the end, so one failure lists what was wrong on all the screens
 * visited.
 */
using Tindra.Content.Gallery;

namespace Tindra.Tests;

/// <summary>Whatever shape the window has: nothing to press lies outside of it, or under something else.</summary>
public sealed class WindowShapeTests : IDisposable
{
    private readonly TestGame _game = new();
    /// <summary>
    /// A set, because the same control is met again in many looks: with the same words and corners
    /// it is reported once.
    /// </summary>
    private readonly HashSet<string> _faults = [];
    private readonly Vector3[] _corners = new Vector3[4];

    private static UIManager Screens => UIManager.Instance;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(576, 1280)]
    [InlineData(960, 1280)]
    [InlineData(1600, 900)]
    [InlineData(2560, 1080)]
    public void The_first_minutes(int width, int height)
    {
        _game.Host.Resize(width, height);
        _game.Play();
        var player = new SensiblePlayer(_game);
        // The && binds first: 24 rounds are played in any case, and up to six more only as long as
        // the diary lacks "camp 2".
        for (var part = 0; part < 24 || part < 30 && !player.Diary.ContainsKey("camp 2"); part++)
        {
            player.Play(10);
            Look("play");
        }

        Assert.True(player.Diary.ContainsKey("area 3") && player.Diary.ContainsKey("camp 2"), $"So far only {string.Join(", ", player.Diary.Keys)}");
        player.GoHome();
        foreach (var screen in SampleScreens.All.ToArray())
        {
            // Asked before Show, since afterwards the screen is open either way. Only what the
            // test itself opened is closed again.
            var wasOpen = Screens.IsOpen(screen);
            SampleScreens.Show(screen);
            _game.Wait(2);
            Look($"{screen}");
            if (!wasOpen)
            {
                Screens.GetUI(screen)?.Get<UIBase>()?.Close();
                _game.Wait(2.5);
            }
        }

        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }

    [Theory]
    [InlineData(576, 1280)]
    [InlineData(960, 1280)]
    [InlineData(2560, 1080)]
    public void The_visits(int width, int height)
    {
        using var game = new TestGame(Player.WithFullBag with { Days = VisitStage.BothDays });
        game.Host.Resize(width, height);
        game.Play();
        game.Wait(1);
        InventoryController.Instance.AddItem(90001, 20, false);
        var pages = new HashSet<int>();
        foreach (var visit in Screens.menuUI!.eventBtnObj.Where(static button => button.Object.Active).ToArray())
        {
            game.Tap(visit.Object);
            game.Wait(2.5);
            Look(game, "the page");
            pages.Add(EventController.Instance.GetCurrentEventUIId());
            // The text tells the two pages apart: the one with the ladle is played through to its
            // cards, the other is left with the back button.
            if (game.Text.Contains("The ladle", StringComparison.Ordinal))
            {
                game.Tap("The ladle");
                game.Wait(1);
                Look(game, "the ladle");
                game.Tap("The pot");
                game.Tap("Feed");
                game.Wait(7);
                Look(game, "the cards");
                Assert.Contains("For you", game.Text, StringComparison.Ordinal);
            }
            else
            {
                game.Host.Pointer.PressBack();
                game.Wait(2);
            }
        }

        // The ids are sorted, so the order of the buttons does not matter, only that both pages
        // were reached.
        Assert.Equal([EventController.RaincoatId, EventController.PotId], pages.Order());
        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }

    private void Look(string when) => Look(_game, when);

    private void Look(TestGame game, string when)
    {
        foreach (var button in Screens.Object.AllBelow<Selectable>(withInactive: false))
        {
            var rect = button.Object.Rect!;
            // Things that follow a place in the world may move out of the window with it, so they
            // are passed over like those without a size.
            if (!button.IsRunning || !button.CanBeUsed || rect.Size == default || button.Object.GetAbove<WorldPositionFollow>() is not null)
            {
                continue;
            }

            // Only the middle is tried: a row half cut off by its list is still checked, one whose
            // middle is outside is not.
            var at = rect.Middle;
            if (button.Object.GetAbove<ClipArea>() is { } list && !list.Object.Rect!.Contains(at))
            {
                // A row that waits further down.
                continue;
            }

            rect.WorldCorners(_corners);
            if (_corners[0] == _corners[2])
            {
                // Its screen has made way for a story or a tip.
                continue;
            }

            // One unit of tolerance: with a window 576 wide, a corner at 576.8 passes and one at
            // 577.5 is a fault.
            if (Array.Exists(_corners, corner => corner.X < -1 || corner.Y < -1 || corner.X > Screens.WindowSize.X + 1 || corner.Y > Screens.WindowSize.Y + 1))
            {
                _faults.Add($"{when}: {button.Object.Path} reaches out of the window, from {_corners[0]} to {_corners[2]}");
            }

            game.Host.Pointer.Move(at.X, at.Y);
            // The pointer's new place counts only after a step. That step may also end the
            // control, so IsRunning is asked again below; with nothing under the pointer the
            // comparison with false fails and no fault is written.
            game.Step();
            var over = game.Host.Pointer.Over;
            if (button.IsRunning && over?.IsPartOf(button.Object) == false && !IsAlone(over))
            {
                _faults.Add($"{when}: {button.Object.Path} lies under {over.Path}");
            }
        }
    }

    /// <summary>What covers the whole height belongs to a screen that wants to be alone.</summary>
    private static bool IsAlone(SceneObject one) =>
        one.Rect!.Height >= Screens.WindowSize.Y || one.GetAbove<UIBase>() is { } screen && screen.Object.AllBelow<Graphic>(withInactive: false).Exists(static part => part.CatchesPointer && part.Rect.Height >= Screens.WindowSize.Y);
}
