/*
 * Shows a bar of three icon tabs on a page and touches them as a player would. Touch presses and
 * releases the pointer at the middle of a tab, and the callback given to Init collects the indexes
 * that were chosen.
 */
using Tindra.Content;
using Tindra.Content.Icons;

namespace Tindra.Tests;

/// <summary>The parts that lists are composed of, filled as the game fills them.</summary>
public sealed class KitTests : IDisposable
{
    private readonly ScreenStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Tabs_are_chosen_by_a_touch_and_locked_ones_are_not()
    {
        var (bar, chosen) = (new MenuTab(), new List<int>());
        Show(Kit.Page(84, Kit.IconTabs(bar, [Materials.Moss, Things.Hat, Things.Brush])));
        bar.Init(chosen.Add);
        bar.Open();
        bar.SelectTab(0);
        bar.Lock(2);
        foreach (var tab in (int[])[1, 2, 0])
        {
            Touch(bar._menuButtonList[tab]);
        }

        // The first 0 is there before any touch, from opening and selecting. Then tab 1 answers,
        // tab 2 is locked and adds nothing, and tab 0 answers.
        Assert.Equal([0, 1, 0], chosen);
    }

    private void Show(Component page)
    {
        ScreenStage.Screens.Object.Add(Kit.Screen(new Group(), page));
        _stage.Step(2);
    }

    private void Touch(Component part)
    {
        var at = part.Object.Rect!.Middle;
        _stage.Host.Pointer.Move(at.X, at.Y);
        _stage.Host.Pointer.Press();
        _stage.Host.Pointer.Release();
        _stage.Step(2);
    }
}
