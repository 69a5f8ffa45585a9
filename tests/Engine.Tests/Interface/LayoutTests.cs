/*
 * Checks the layout of interface elements in numbers, on a screen of 720 by 1280 whose centre is
 * 360, 640 and whose y grows upwards. Elements are built by Element, placed by the shared Screen
 * and measured after Frames, which lets the groups arrange their children. Tests that skip Frames
 * require the result inside the call itself. Most sizes are chosen so that padding, spacing and
 * shares can be told apart in the sum.
 */
using static Tindra.Tests.Interface.Screen;

namespace Tindra.Tests.Interface;

public sealed class LayoutTests : IDisposable
{
    private readonly Screen _screen = new();

    public void Dispose() => _screen.Dispose();

    [Fact]
    public void World_position_is_a_pixel_of_the_screen()
    {
        var card = _screen.Add(Element(new Image(), 200, 100), 10, -20);
        var corner = Element(new Image(), 50, 50);
        card.Add(corner);
        corner.Rect.Anchor(Vector2.One, Vector2.One);
        corner.Rect.Pivot = Vector2.One;

        // The centre plus the offset: 360 + 10 and 640 - 20.
        Assert.Equal(new Vector3(370, 620, 0), card.Object.Position);
        // Anchor and pivot both lie at the upper right, so half the card's size is added: 370 +
        // 100 and 620 + 50.
        Assert.Equal(new Vector3(470, 670, 0), corner.Object.Position);

        _screen.Host.Device.Screen = new Vector2(1440, 2560);
        // The screen is twice as large, so everything doubles about the new centre: 720 + 2 * (10
        // + 100) = 940 and 1280 + 2 * (-20 + 50) = 1340.
        _screen.Canvas.Get<Canvas>()!.Fit();
        Assert.Equal(new Vector3(940, 1340, 0), corner.Object.Position);
        // The way back divides by that scale: 100 pixels left of and below the pivot are 50 units.
        Assert.Equal(new Vector2(-50, -50), corner.Rect.FromScreen(new Vector2(840, 1240)));
    }

    [Fact]
    public void Stretched_elements_follow_their_parent_at_once()
    {
        var child = Element(new Image(), 0, 0);
        var parent = _screen.Add(Element(new Image(), 300, 200, child));
        // The edges are left, top, right and bottom: the width is 300 - 10 - 30 and the height 200
        // - 20 - 40.
        child.Rect.Fill(new Edges(10, 20, 30, 40));
        Assert.Equal(new Vector2(260, 140), child.Rect.Size);

        parent.Rect.Size = new Vector2(400, 200);
        Assert.Equal(new Vector2(360, 140), child.Rect.Size);
        Assert.Equal((new Vector2(10, 40), new Vector2(-30, -20)), (child.Rect.OffsetMin, child.Rect.OffsetMax));
    }

    [Fact]
    public void Moved_to_another_parent_it_stays_where_it_is_seen_when_asked()
    {
        var one = _screen.Add(Element(new Image(), 100, 100), 100, 0);
        var other = _screen.Add(Element(new Image(), 100, 100), -100, 50);
        var child = Element(new Image(), 10, 10);
        one.Add(child);
        child.Object.SetParent(other, keepWorld: true);
        _screen.Frames();
        // The child is seen at 460, 640 and the new parent's centre at 260, 690, which leaves 200,
        // -50.
        Assert.Equal(new Vector2(200, -50), child.Rect.AnchoredPosition);
        Assert.Equal(new Vector3(460, 640, 0), child.Object.Position);
    }

    [Fact]
    public void A_column_is_as_high_as_what_it_shows()
    {
        var text = Element(new Label { Wraps = true, Text = new string('a', 20) + " " + new string('b', 20) }, 0, 0);
        text.Rect.FitsHeight = true;
        var hidden = Element(new Image(), 100, 500);
        var second = Element(new Image(), 0, 40);
        hidden.Object.Active = false;
        var column = _screen.Add(Element(new LineGroup(vertical: true) { Padding = 10, Spacing = new Vector2(5) }, 320, 0, text, hidden, second));
        column.Object.Rect!.FitsHeight = true;
        _screen.Frames();
        Assert.Equal(2, text.LineCount);
        Assert.Equal(new Vector2(300, 40), second.Rect.Size);
        // 65 is twice the padding of 10, one gap of 5 and the second element's 40. The hidden
        // element adds neither its height nor a gap.
        Assert.Equal(text.Rect.Height + 65, column.Object.Rect.Height, 0.01);

        // The text is longer now; everything follows inside the call.
        var before = column.Object.Rect.Height;
        text.Text += " " + new string('c', 20);
        column.Object.Rect.LayOutNow();
        // The third word makes a third line, so the column grows by a third of the text's new
        // height.
        Assert.Equal(before * 1 + text.Rect.Height / 3, column.Object.Rect.Height, 0.5);

        var place = second.Object.Position;
        // Laying out a settled column again must not move anything.
        column.Object.Rect.LayOutNow();
        Assert.Equal(place, second.Object.Position);
    }

    [Fact]
    public void A_row_shares_what_is_left()
    {
        var (left, middle, right) = (Element(new Image(), 0, 30), Element(new Image(), 60, 30), Element(new Image(), 0, 0));
        _screen.Add(Element(new LineGroup(vertical: false) { Padding = new Edges(10, 0), Spacing = new Vector2(5), Align = Align.MiddleCenter }, 290, 100, left, middle, right));
        _screen.Frames();
        // After 20 of padding, two gaps of 5 and the fixed 60, 200 are left for the two elements
        // without a width.
        Assert.Equal((100f, 60f, 100f), (left.Rect.Width, middle.Rect.Width, right.Rect.Width));
        // A height that was given is kept, while one of zero is stretched to the row's full 100.
        Assert.Equal((30f, 100f), (left.Rect.Height, right.Rect.Height));
        Assert.Equal(new Vector3(360 - 145 + 10 + 50, 640, 0), left.Object.Position);
    }

    [Fact]
    public void A_stretched_list_that_fits_its_content_comes_to_rest()
    {
        var list = Element(new LineGroup(vertical: true), 0, 0, Element(new Image(), 0, 40));
        _screen.Add(Element(new Image(), 300, 200, list));
        // The list takes its width from the parent and its height from its content, two rules that
        // could keep setting each other off.
        list.Object.Rect!.Anchor(new Vector2(0, 1), Vector2.One);
        list.Object.Rect.FitsHeight = true;
        _screen.Frames();
        list.Object.Add(Element(new Image(), 0, 20));
        _screen.Frames();
        var changes = 0;
        // Listening begins after the list has settled at 60, so any change in the next five frames
        // means that it is not at rest.
        list.Object.Rect.Resized += () => changes++;
        _screen.Frames(5);
        Assert.Equal((300f, 60f, 0), (list.Object.Rect.Width, list.Object.Rect.Height, changes));
    }

    [Fact]
    public void A_grid_counts_its_columns_and_can_be_switched_off()
    {
        var grid = new GridGroup { Cell = new Vector2(160, 50), Spacing = new Vector2(10), Padding = new Edges(20, 0) };
        var cells = Enumerable.Range(0, 5).Select(_ => Element(new Image(), 0, 0)).ToArray();
        _screen.Add(Element(grid, 720, 0));
        grid.Object.Rect!.FitsHeight = true;
        grid.Object.Add([.. cells.Select(cell => cell.Object)]);
        _screen.Frames();
        // Of the 680 inside the padding four cells with gaps use 670, so the fifth starts a second
        // row: 50 + 10 + 50.
        Assert.Equal(110, grid.Object.Rect.Height);
        Assert.Equal(cells[0].Object.Position.X, cells[4].Object.Position.X);

        grid.Enabled = false;
        var place = cells[1].Object.Position;
        // While the grid is off a new column count moves nothing. Once it is on again, five rows
        // give 5 * 50 + 4 * 10 = 290.
        grid.Columns = 1;
        _screen.Frames();
        Assert.Equal(place, cells[1].Object.Position);
        grid.Enabled = true;
        _screen.Frames();
        Assert.Equal(290, grid.Object.Rect.Height);
    }
}
