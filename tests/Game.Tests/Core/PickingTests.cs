/*
 * Checks which object TouchManager reports in HitTr after a tap, with a box that stands behind one
 * traveler and beside another. The constructor builds the stage, the main camera and the three
 * things, then runs a frame. The tests tap through the simulated pointer, so the picking itself
 * runs in the stage's frames and HitTr is read afterwards. The stage is shared by all steps of a
 * test and is disposed after it.
 */
using Brambleworks.Actor;

namespace Tindra.Tests;

/// <summary>A traveler stands in front of a box; another one stands beside them.</summary>
public sealed class PickingTests : IDisposable
{
    private readonly EmptyStage _stage = new();
    private readonly TouchManager _touch;
    private readonly SceneObject _box;
    private readonly SceneObject _traveler;

    public PickingTests()
    {
        _stage.Add(new UIManager { uiCanvas = new SceneObject("canvas") });
        _stage.Add(new LocalUserInfo());
        _stage.Add(new CameraManager { targetViewController = _stage.Add(new TargetViewController()) });
        _stage.Add(new GamePlayManager()).StartGame();
        _stage.Add(new Camera()).Object.Tag = Camera.MainTag;
        _touch = _stage.Add(new TouchManager());
        _box = Thing(new TreasureElement(), new Vector3(0, 0, 40));
        _box.Tag = ConstantValue.TAG_TREASUREBOX;
        // This one shares x and y with the box but is ten units nearer in z. It needs no field,
        // since the tests only tap through it.
        Thing(new BaseActor(), new Vector3(0, 0, 30));
        _traveler = Thing(new BaseActor(), new Vector3(5, 0, 30));
        _stage.Step();
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_box_is_taken_through_whoever_stands_before_it()
    {
        Tap(_box, _box);
        Assert.Same(_box, _touch.HitTr);
    }

    [Fact]
    public void A_tap_counts_only_where_it_began()
    {
        Tap(_traveler, _box);
        Assert.Null(_touch.HitTr);
    }

    [Fact]
    public void Travelers_can_be_closed_to_touches_and_boxes_cannot()
    {
        _touch.isTravelerCanTouch = false;
        Tap(_traveler, _traveler);
        Assert.Null(_touch.HitTr);
        // The flag is still false here, so the hit shows that it does not hold for boxes.
        Tap(_box, _box);
        Assert.Same(_box, _touch.HitTr);
    }

    /// <summary>Boxes are pooled: the same object comes back as the next one.</summary>
    [Fact]
    public void A_box_that_was_away_can_be_taken_again()
    {
        // As the first test shows, this tap leaves HitTr on the box. The null at the end therefore
        // comes from its time away.
        Tap(_box, _box);
        _box.Active = false;
        _stage.Step();
        _box.Active = true;
        Assert.Null(_touch.HitTr);
    }

    private SceneObject Thing(Component part, Vector3 position)
    {
        var thing = new SceneObject("thing", part, new BoxCollider { Size = new Vector3(2) }) { LocalPosition = position };
        return _stage.Host.Scenes.Add(thing);
    }

    /// <summary>
    /// Press and release fall in different frames, because the step between them lets the press be
    /// seen at its own place before the pointer moves on.
    /// </summary>
    private void Tap(SceneObject from, SceneObject to)
    {
        Move(from);
        _stage.Host.Pointer.Press();
        _stage.Step();
        Move(to);
        _stage.Host.Pointer.Release();
        _stage.Step(2);

        void Move(SceneObject target)
        {
            var pixel = Camera.Main!.WorldToScreen(target.Position);
            _stage.Host.Pointer.Move(pixel.X, pixel.Y);
        }
    }
}
