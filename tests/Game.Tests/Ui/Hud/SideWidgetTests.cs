/*
 * Runs two widgets on a bare stage without the whole game: a speech bubble, checked against the
 * clock, and a scroller that settles on a page after a drag. Show puts a widget on an object with
 * a rect below the UI. The tests then call the widget's own methods and let the stage run.
 */
using Brambleworks.Actor;

namespace Tindra.Tests;

/// <summary>Widgets that no screen needs all the time: speech bubbles and the list that snaps to its pages.</summary>
public sealed class SideWidgetTests : IDisposable
{
    private readonly ScreenStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_bubble_opens_stays_and_closes()
    {
        var traveler = new BaseActor();
        _stage.Host.Scenes.Add(new SceneObject("Traveler", traveler));
        var bubble = new DialogueSlot_Text();
        Show(bubble).Attach(new TweenPart("Pop", TweenKind.Scale) { From = 0, Duration = 0.5 });
        bubble.Init(new DialogueInfo { target = traveler, waitTime = 1 });
        bubble._Open();
        // Half a second each way and one in between.
        Run(1.9);
        // Opening takes 0.5, waiting 1 and closing 0.5 seconds, so the end is at 2.0. The checks
        // lie on both sides of it, at 1.9 and 2.1.
        Assert.False(bubble.IsNone());
        Run(0.2);
        Assert.True(bubble.IsNone());

        void Run(double seconds)
        {
            for (var frame = 0; frame < seconds * 60; frame++)
            {
                // Both calls belong to a frame: the stage steps its scene, and the bubble gets its
                // time from Execute.
                _stage.Step();
                bubble.Execute(1 / 60f);
            }
        }
    }

    [Theory]
    [InlineData(-90, 0)]
    [InlineData(-110, -1)]
    [InlineData(300, 0)] // There is nothing before the first page.
    public void A_long_drag_turns_the_page(float drag, int pages)
    {
        var row = Rect.On(new SceneObject("Pages", new LineGroup(vertical: false) { Spacing = new Vector2(20) }));
        // Four pages of 720 with three gaps of 20 between them.
        row.Size = new Vector2(4 * 720 + 60, 400);
        row.Pivot = new Vector2(0, 0.5f);
        var pager = new MainMenuScroll { _scrollRect = new CustomScrollRect { Content = row, Horizontal = true, Vertical = false } };
        var view = Show(pager);
        view.Rect!.Size = new Vector2(720, 400);
        view.Attach(pager._scrollRect);
        view.Add(row.Object);
        pager.Init();

        pager.OnBeginDrag(Finger(360));
        pager.OnEndDrag(Finger(360 + drag));
        _stage.Wait(2);
        // The row hangs by its left edge, which is at -360 in a view 720 wide. A page and its gap
        // are 740, so one page on is -1100.
        Assert.Equal(-360 + pages * 740, row.AnchoredPosition.X, 0.5f);
    }

    private static PointerData Finger(float x) => new() { Button = PointerButton.Primary, Position = new Vector2(x, 640) };

    private static SceneObject Show(Component part)
    {
        var one = new SceneObject(part.GetType().Name, part);
        Rect.On(one);
        UIManager.Instance.Object.Add(one);
        return one;
    }
}
