/*
 * Drives the pointer over interface elements and checks who hears of it. A test builds elements on
 * the shared Screen, feeds moves, presses and wheel turns to it, and compares the calls collected
 * in _heard or a counter. Input takes effect when a frame runs, so the order of input and frames
 * matters. The tests cover clicks, covering elements, drags in a list, enter and exit, and the
 * listeners of buttons, toggles and sliders.
 */
using static Tindra.Tests.Interface.Screen;

namespace Tindra.Tests.Interface;

public sealed class PointerTests : IDisposable
{
    /// <summary>
    /// The centre of the 720 by 1280 screen, where an element added without an offset lies.
    /// </summary>
    private static readonly Vector2 Middle = new(360, 640);
    private readonly Screen _screen = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _screen.Dispose();

    [Fact]
    public void A_press_and_its_release_that_arrive_together_take_two_frames()
    {
        var clicks = 0;
        _screen.Add(Element(new Image(), 100, 100).Object.Attach(new Button(() => clicks++)));
        var pointer = _screen.Host.Pointer;
        pointer.Move(360, 640);
        pointer.Press();
        // Both arrive before any frame. The release has to wait for the next one, or the game
        // would never see the button held.
        pointer.Release();
        _screen.Frames();
        Assert.Equal((true, true, false, 0), (pointer.Pressed, pointer.Held, pointer.Released, clicks));
        _screen.Frames();
        Assert.Equal((false, false, true, 1), (pointer.Pressed, pointer.Held, pointer.Released, clicks));
        _screen.Frames();
        Assert.False(pointer.Released);
    }

    [Fact]
    public void The_press_that_closes_a_window_does_not_touch_the_world()
    {
        var window = _screen.Add(Element(new Image(), 300, 300));
        var entries = window.Object.Attach(new PointerEntries());
        entries.Add(PointerKind.Down, _ => window.Object.Active = false);
        _screen.Press(Middle);
        Assert.False(window.Object.Active);
        // The window is already gone, but the press belonged to it. The flag must stay set for
        // this frame, so that the world can tell that the press was not meant for it.
        Assert.True(_screen.Host.Pointer.OverInterface);
        _screen.Frames();
        Assert.False(_screen.Host.Pointer.OverInterface);
    }

    [Fact]
    public void The_topmost_element_wins_and_the_nearest_handler_hears()
    {
        // The child lies on top but has no handler, so the events climb to its parent, where both
        // components hear the click in the order they were attached.
        var child = Element(new Image(), 50, 50);
        var below = _screen.Add(Element(new Image(), 300, 300, child));
        Listen(below, "parent");
        below.Object.Attach(new PointerEntries()).Add(PointerKind.Click, _ => _heard.Add("second handler"));
        _screen.Tap(Middle);
        Assert.Equal(["parent Down", "parent Up", "parent Click", "second handler"], _heard);

        _heard.Clear();
        // The cover has no handler either, yet it stops the tap: events climb to parents and do
        // not fall through to what lies below.
        var cover = _screen.Add(Element(new TouchArea(), 300, 300));
        _screen.Frames(30);
        _screen.Tap(Middle);
        Assert.Empty(_heard);

        // A disabled button covers too; a group that lets pointers through does not.
        cover.Object.Attach(new Group { CatchesPointer = false });
        _screen.Tap(Middle);
        Assert.Equal(4, _heard.Count);
        // With its canvas off, no element counts as lying under the pointer.
        _screen.Canvas.Get<Canvas>()!.Enabled = false;
        _screen.Frames();
        Assert.False(_screen.Host.Pointer.OverInterface);
    }

    [Fact]
    public void A_drag_from_a_button_in_a_list_ends_the_hold_and_never_clicks()
    {
        var button = Element(new Image(), 300, 60);
        var content = Element(new Image(), 300, 1000, button);
        button.Rect.AnchoredPosition = new Vector2(0, 400);
        var list = new ScrollView { Content = content.Rect };
        _screen.Add(Element(new TouchArea(), 300, 200, content)).Object.Attach(list);
        // 1 is the top of the list, which brings the button to the middle of the 200 high view:
        // its content reaches up to 740, and 740 - 500 + 400 = 640.
        list.VerticalPosition = 1;
        Listen(button, "button");
        var at = new Vector2(360, 640);
        var place = button.Object.Position;
        _screen.Press(new Vector2(place.X, place.Y));
        // Ten pixels are still a press. At thirty the list takes over and the button gets its Up
        // early.
        _screen.MoveTo(new Vector2(place.X, place.Y + 10));
        Assert.Equal(["button Down"], _heard);
        _screen.MoveTo(new Vector2(place.X, place.Y + 30));
        Assert.Equal(["button Down", "button Up"], _heard);
        _screen.MoveTo(new Vector2(place.X, place.Y + 60));
        _screen.Release();
        // The real release adds neither a second Up nor a Click.
        Assert.Equal(["button Down", "button Up"], _heard);
        // Dragging upwards lowers the position. The content can travel 1000 - 200 = 800, so 0.97
        // stands for only 24 of the 60 pixels dragged.
        Assert.True(list.VerticalPosition < 0.97f, $"{list.VerticalPosition} {at}");

        // It runs on, and stops when somebody sets it.
        var before = list.VerticalPosition;
        _screen.Frames(5);
        Assert.True(list.VerticalPosition < before);
        // Setting the position must also end the motion left from the drag, or it would drift away
        // from 1 again.
        list.VerticalPosition = 1;
        _screen.Frames(5);
        Assert.Equal(1, list.VerticalPosition);
    }

    [Fact]
    public void Exit_is_found_under_a_resting_pointer()
    {
        var image = _screen.Add(Element(new Image(), 100, 100));
        var entries = image.Object.Attach(new PointerEntries());
        entries.Add(PointerKind.Enter, _ => _heard.Add("enter"));
        entries.Add(PointerKind.Exit, _ => _heard.Add("exit"));
        _screen.MoveTo(Middle);
        // The pointer rests from here on, and only the element changes: it moves away and back,
        // shrinks to nothing and returns, then is switched off. Each frame has to look again at
        // what lies under the pointer.
        image.Rect.AnchoredPosition = new Vector2(200, 0);
        _screen.Frames();
        image.Rect.AnchoredPosition = default;
        _screen.Frames();
        image.Object.LocalScale = default;
        _screen.Frames();
        image.Object.LocalScale = Vector3.One;
        _screen.Frames();
        image.Object.Active = false;
        _screen.Frames();
        Assert.Equal(["enter", "exit", "enter", "exit", "enter", "exit"], _heard);
    }

    [Fact]
    public void Quick_presses_are_counted_and_the_count_falls_back()
    {
        var counts = new List<int>();
        _screen.Add(Element(new Image(), 100, 100)).Object.Attach(new PointerEntries()).Add(PointerKind.Click, data => counts.Add(data.Clicks));
        _screen.Tap(Middle);
        _screen.Tap(Middle);
        // The pause ends the series, so the next tap counts as 1 and not as 3.
        _screen.Frames(30);
        _screen.Tap(Middle);
        Assert.Equal([1, 2, 1], counts);
    }

    [Fact]
    public void Outside_the_screen_the_pointer_stays_inside()
    {
        // Both coordinates lie outside, one too low and one too high, and each is pulled back to
        // the nearest side.
        _screen.MoveTo(new Vector2(-50, 5000));
        var at = _screen.Host.Pointer.Position;
        Assert.True(at is { X: >= 0, Y: < 1280 });
        _screen.Host.Pointer.Turn(1);
        _screen.Frames();
        // A turn of 1 arrives as a tenth with the sign reversed.
        Assert.Equal(-0.1f, _screen.Host.Pointer.Wheel);
    }

    [Fact]
    public void Values_tell_of_changes_and_only_of_those()
    {
        // The toggle is never put on the screen; setting its value reports the change all the
        // same.
        var toggle = Element(new Image(), 10, 10).Object.Attach(new Toggle());
        var slider = _screen.Add(Element(new Image(), 200, 20).Object.Attach(new Slider()));
        toggle.Changed.Add(value => _heard.Add($"{value}"));
        slider.Changed.Add(value => _heard.Add($"{value}"));
        toggle.Value = true;
        toggle.Value = true;
        slider.Value = 0.25f;
        slider.Value = 0.25f;
        // A press in the middle of the slider sets it to half, and its listener hears that like a
        // change made in code.
        _screen.Press(new Vector2(360, 640));
        Assert.Equal(["True", "0.25", "0.5"], _heard);
    }

    [Fact]
    public void Content_keeps_its_listener_when_the_game_clears_its_own()
    {
        var button = _screen.Add(Element(new Image(), 100, 100).Object.Attach(new Button(() => _heard.Add("content"))));
        button.Clicked.Add(() => _heard.Add("game"));
        // Clear drops only what was added through Clicked; the action given to the constructor
        // stays.
        button.Clicked.Clear();
        button.Click();
        button.Interactable = false;
        // A button that is not interactable ignores Click even from code, so content is heard just
        // once.
        button.Click();
        Assert.Equal(["content"], _heard);
    }

    private void Listen(Component on, string name)
    {
        var entries = on.Object.Attach(new PointerEntriesWithoutDrag());
        entries.Heard = kind => _heard.Add($"{name} {kind}");
    }

    /// <summary>
    /// Takes no drags, so a drag that begins on its object has to go to a handler further up, such
    /// as the list.
    /// </summary>
    private sealed class PointerEntriesWithoutDrag : Component, IPointerDown, IPointerUp, IPointerClick
    {
        /// <summary>
        /// The empty default lets events arrive before Listen has set the handler.
        /// </summary>
        public Action<string> Heard { get; set; } = static _ => { };

        public void OnPointerDown(PointerData data) => Heard("Down");

        public void OnPointerUp(PointerData data) => Heard("Up");

        public void OnPointerClick(PointerData data) => Heard("Click");
    }
}
