/*
 * Checks what TouchManager tells its listeners about drags, the wheel and two fingers. The tests
 * move the host's pointer and step frames, and the handlers from the constructor write each event
 * into one list as text, so order and number of events are checked too.
 */
namespace Tindra.Tests;

public sealed class TouchTests : IDisposable
{
    private readonly EmptyStage _stage = new();
    private readonly TouchManager _touch;
    private readonly List<string> _heard = [];

    public TouchTests()
    {
        // Twice as many pixels as units: a pointer at 200 is heard at 100.
        _stage.Host.Device.Screen = new Vector2(1440, 2560);
        var canvas = new SceneObject("canvas");
        _stage.Add(new UIManager { uiCanvas = canvas });
        _stage.Add(new GamePlayManager());
        _touch = _stage.Add(new TouchManager());
        _touch.TouchBegin += Hear;
        _touch.TouchMove += Hear;
        _touch.TouchEnd += Hear;
        _touch.TouchZoom += (type, amount) => _heard.Add($"zoom {type} {amount}");

        void Hear(TouchType type, float x, float y, float dx, float dy) => _heard.Add($"{type} {x} {y} {dx} {dy}");
    }

    private Pointer Pointer => _stage.Host.Pointer;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_drag_is_told_in_units_and_from_its_beginning()
    {
        Pointer.Move(200, 200);
        Pointer.Press();
        _stage.Step();
        Pointer.Move(260, 180);
        // Two frames without a further move give the same line twice, since 30 and -10 count from
        // the beginning of the drag and not from the last frame.
        _stage.Step(2);
        Pointer.Release();
        _stage.Step(2);
        Assert.Equal(["Begin 100 100 0 0", "Move 130 90 30 -10", "Move 130 90 30 -10", "End 130 90 30 -10"], _heard);
    }

    [Fact]
    public void The_wheel_zooms_and_its_end_is_told()
    {
        Pointer.Turn(1);
        _stage.Step(3);
        Assert.Equal(["zoom ZoomOut -10", "zoom End 0"], _heard);
    }

    [Fact]
    public void Two_fingers_zoom_in_steps_and_block_touches_until_both_are_lifted()
    {
        Fingers(100, 300);
        Fingers(100, 316);
        Assert.Equal(["zoom End 0"], _heard);

        // The gap between the fingers was 200 pixels, and 216 was too small a change to tell. 224
        // is enough.
        Fingers(100, 324);
        Assert.Equal("zoom ZoomOut -1.12", _heard[^1]);
        Fingers(100, 300);
        Assert.Equal("zoom ZoomIn 1", _heard[^1]);

        // One finger is still down, so even a press adds nothing to the three lines heard so far.
        Fingers(100);
        Pointer.Press();
        Fingers(100);
        Assert.Equal(3, _heard.Count);

        Pointer.Release();
        Fingers();
        Assert.Equal("zoom End 0", _heard[^1]);

        void Fingers(params float[] x)
        {
            // Replaces the whole set of fingers, so a call without arguments lifts them all.
            Pointer.SetFingers([.. x.Select((at, id) => (id, new Vector2(at, 500)))]);
            _stage.Step();
        }
    }

    [Fact]
    public void A_film_hides_all_touches()
    {
        _touch.isCutSceneCameraOn = true;
        Pointer.Press();
        Pointer.Release();
        _stage.Step(3);
        Assert.Empty(_heard);
    }
}
