/*
 * Checks single widgets: buttons and tabs, a scroll list, parts that size themselves after others,
 * and a looping row of tiles. Each test builds its widget by hand and hangs it with Put under the
 * canvas of a ScreenStage. Pointer tests press at 360, 640, where the widgets lie, while the list
 * test calls the drag handlers directly. Sizes are read back from the Rect and are compared with
 * values that follow from the setup.
 */
namespace Tindra.Tests;

public sealed class WidgetTests : IDisposable
{
    private readonly ScreenStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_double_tap_clicks_once_and_the_current_tab_looks_chosen()
    {
        var clicks = 0;
        var paper = new Image();
        var tab = new TabButtonState { selectedState = new() { color = Color.White }, normalState = new() { color = Color.Black }, pressedState = new() { color = Theme.Buy } };
        var button = new ButtonEX(() => clicks++);
        var one = Put(new SceneObject("Tab", paper, button, tab));
        one.Rect!.Size = new Vector2(100);
        Assert.Equal(Color.Black, paper.Color);

        // A round takes 3 frames, so both taps fall within 0.1 s. The second still shows the
        // pressed colour but doesn't count as a click.
        for (var i = 0; i < 2; i++)
        {
            _stage.Host.Pointer.Move(360, 640);
            _stage.Host.Pointer.Press();
            _stage.Step();
            Assert.Equal(Theme.Buy, paper.Color);
            _stage.Host.Pointer.Release();
            _stage.Step(2);
        }

        Assert.Equal(1, clicks);
        // A tab that can't be pressed is the current one, so it takes the selected colour rather
        // than the normal one.
        button.SetInteractable(false);
        Assert.Equal(Color.White, paper.Color);
    }

    [Fact]
    public void Whoever_taps_on_and_on_is_heard_as_soon_as_the_button_can_be_used()
    {
        var clicks = 0;
        var button = new ButtonEX(() => clicks++) { Interactable = false };
        Put(new SceneObject("Button", new Image(), button)).Rect!.Size = new Vector2(100);
        _stage.Host.Pointer.Move(360, 640);
        for (var tap = 0; tap < 5; tap++)
        {
            // The first two taps meet a disabled button and the last three an enabled one.
            button.Interactable = tap > 1;
            _stage.Host.Pointer.Press();
            _stage.Step();
            _stage.Host.Pointer.Release();
            _stage.Step(2);
        }

        // One click means that the ignored taps didn't block the first usable one, and that the
        // quick repeats after it were dropped.
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData(3, 30, true)]
    [InlineData(30, 3, false)]
    public void A_list_takes_only_drags_along_its_way(float x, float y, bool moves)
    {
        var began = 0;
        var content = new Image();
        // Without inertia the content moves only by the drag itself, so comparing positions is
        // exact.
        var view = new CustomScrollRect { Content = Rect.On(new SceneObject("Content", content)), Inertia = false };
        view.SetDragEventDelegate(() => began++, null);
        var one = Put(new SceneObject("View", new TouchArea(), view).Add(content));
        one.Rect!.Size = new Vector2(100);
        // Content of 500 in a view of 100 leaves 400 to scroll, and starting at the top gives the
        // upward drag room.
        content.Rect.Size = new Vector2(100, 500);
        view.VerticalPosition = 1;
        var at = content.Rect.AnchoredPosition;

        view.OnBeginDrag(new PointerData(new Vector2(360, 640)));
        view.OnDrag(new PointerData(new Vector2(360 + x, 640 + y)));
        // This point lies straight along the list's way in both cases. A drag that began sideways
        // must stay refused all the same.
        view.OnDrag(new PointerData(new Vector2(360, 700)));
        view.OnEndDrag(new PointerData(new Vector2(360, 700)));
        Assert.Equal(moves, content.Rect.AnchoredPosition != at);
        Assert.Equal(moves ? 1 : 0, began);
    }

    [Fact]
    public void Parts_follow_the_size_of_texts_and_of_others()
    {
        var label = new Label { Text = "Twelve words", Size = 20 };
        // Only the width is controlled: it becomes the text's preferred width plus 10, while the
        // height of 33 stays.
        var sizer = new TextSizer { _text = label, _padding = new Vector2(10, 0), _controlAxes = TextSizer.Mode.Horizontal, _resizeTextObject = false };
        var box = new SceneObject("Box", new Image(), sizer);
        box.Rect!.Size = new Vector2(5, 33);
        Put(box.Add(new SceneObject("Text", label)));
        Assert.Equal(new Vector2(label.PreferredWidth + 10, 33), box.Rect.Size);
        sizer.SetText("A");
        // SetText resizes the box at once, with no frame in between.
        Assert.Equal(label.PreferredWidth + 10, box.Rect.Width);

        var follower = new SceneObject("Follower", new Image(), new RectTransformSizeByRectTransform { targetRectTr = box.Rect, inverseXY = true });
        Put(follower);
        // The follower copies the size during a frame. With inverseXY the box's height becomes its
        // width and the other way round.
        _stage.Step();
        Assert.Equal(new Vector2(33, box.Rect.Width), follower.Rect!.Size);

        var grid = new GridGroup { Padding = new Edges(20, 0), Cell = new Vector2(160), Spacing = new Vector2(10) };
        Put(new SceneObject("Grid", grid, new GridAutoPaddingByresolution { gridLayout = grid }));
        // Four columns take 4 × 160 + 3 × 10 = 670; a fifth would need 840.
        Assert.Equal(4, grid.Columns);
    }

    [Fact]
    public void Tiles_cover_their_area_and_come_round_again()
    {
        var tile = Maker.Of(static () => new SceneObject("Tile", new Image()));
        var scroll = new LoopImageScroll { originImgTr = tile, imgSize = new Vector2(100), moveX = true, scrollSpeed = new Vector2(-60, 0) };
        var area = new SceneObject("Area", new Image(), scroll).Add(tile);
        scroll.markerTr = area.Rect!;
        area.Rect!.Size = new Vector2(350, 100);
        Put(area);
        GamePlayManager.Instance.StartGame();
        // Half a second at 60 per second moves the tiles 30 to the left.
        _stage.Step(30);
        var places = area.Children.Where(one => one.Active).Select(one => one.Rect!.AnchoredPosition.X).Order().ToArray();
        // Four tiles of 100 cover the 350, and a fifth fills the gap that opens as they move.
        Assert.Equal(5, places.Length);
        Assert.InRange(places[0], -160, 0);
        // Five tiles in a row span 400 from the first place to the last, so this range is the one
        // above shifted by 400.
        Assert.InRange(places[^1], 240, 400);
    }

    private SceneObject Put(SceneObject one)
    {
        ScreenStage.Screens.Object.Add(one);
        return one;
    }
}
