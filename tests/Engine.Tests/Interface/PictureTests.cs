/*
 * Checks when elements are painted into pictures and when existing pictures are used again. Each
 * test changes the screen, calls Draw and reads three counters: Pictures.Painted grows with every
 * painting, Pictures.Count is what is kept, and Quads.Count is what the last Collect would draw.
 * One test instead measures that an unchanged screen allocates nothing.
 */
using static Tindra.Tests.Interface.Screen;

namespace Tindra.Tests.Interface;

public sealed class PictureTests : IDisposable
{
    private readonly Screen _screen = new();

    public void Dispose() => _screen.Dispose();

    [Fact]
    public void Equal_elements_share_one_picture_and_motion_repaints_nothing()
    {
        var pictures = _screen.Host.Pictures;
        var cards = Enumerable.Range(0, 10).Select(i => _screen.Add(Element(new Image { Sprite = new CardPaper(Color.White) }, 100, 60), 0, i * 70 - 300)).ToArray();
        var text = _screen.Add(Element(new Label { Text = "12.40A" }, 100, 30));
        Draw();
        // Ten equal cards share one picture, and the text needs the other.
        Assert.Equal(2, pictures.Painted);

        // Place, scale, alpha and colour are not part of a picture, so these changes must be met
        // without painting.
        cards[0].Rect.AnchoredPosition = new Vector2(50, 30);
        cards[1].Object.LocalScale = new Vector3(0.96f);
        cards[2].Alpha = 0.5f;
        cards[3].Color = Theme.Rose;
        text.Color = Theme.Alert;
        Draw();
        Assert.Equal(2, pictures.Painted);

        text.Text = "12.41A";
        cards[4].Rect.Width = 120;
        Draw();
        // A new text and a new width need one picture each; the other cards keep theirs.
        Assert.Equal(4, pictures.Painted);
    }

    [Fact]
    public void A_screen_that_opens_again_shows_its_old_pictures()
    {
        var card = _screen.Add(Element(new Image { Sprite = new CardPaper(Color.White) }, 100, 60));
        Draw();
        card.Object.Active = false;
        Draw();
        // Nothing is drawn now, but the picture has to outlive the hidden frame for the count
        // below to stay at 1.
        Assert.Equal(0, _screen.Host.Quads.Count);
        card.Object.Active = true;
        Draw();
        Assert.Equal((1, 1), (_screen.Host.Quads.Count, _screen.Host.Pictures.Painted));
    }

    [Fact]
    public void Rows_below_the_edge_are_painted_when_they_come_into_view()
    {
        // Each row has its own height, so no two can share a picture and the count tells how many
        // rows were in view.
        var rows = Enumerable.Range(0, 10).Select(i => _screen.Add(Element(new Image { Sprite = new CardPaper(Color.White) }, 100, 60 + i), 0, -i * 300)).ToArray();
        Draw();
        // Half the screen is 640 high, so the rows at 0, -300 and -600 are visible and the one at
        // -900 is not.
        Assert.Equal(3, _screen.Host.Pictures.Painted);
        Array.ForEach(rows, static row => row.Rect.AnchoredPosition += new Vector2(0, 600));
        Draw();
        // Moved up by 600, the first five rows are visible, and only two of them are new.
        Assert.Equal(5, _screen.Host.Pictures.Painted);
    }

    [Fact]
    public void A_running_counter_leaves_no_pictures_behind()
    {
        var label = _screen.Add(Element(new Label { Size = 60 }, 700, 200));
        for (var i = 0; i < 400; i++)
        {
            label.Text = $"{i}";
            Draw();
        }

        Assert.Equal(400, _screen.Host.Pictures.Painted);
        // Every number was painted once, so old pictures must be dropped along the way or 400
        // would remain.
        Assert.True(_screen.Host.Pictures.Count < 100, $"{_screen.Host.Pictures.Count}");
    }

    [Fact]
    public void A_still_screen_allocates_nothing()
    {
        var row = Element(new LineGroup(vertical: false), 700, 60);
        for (var i = 0; i < 50; i++)
        {
            row.Add(Element(new Image { Sprite = new CardPaper(Color.White) }, 0, 50, Element(new Label { Text = $"{i}" }, 20, 20)));
        }

        _screen.Add(row).Object.Attach(new ClipArea());
        _screen.Add(Element(new ScrollView(), 100, 100));
        Draw();
        // These frames let caches and buffers reach their final size before the measurement
        // starts.
        _screen.Frames(100);
        Steady.AllocatesNothing(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                _screen.Host.Step(1 / 60.0);
                _screen.Host.Quads.Collect();
            }
        });
    }

    [Fact]
    public void What_lies_outside_a_clip_is_not_drawn()
    {
        var inside = Element(new Image { Sprite = new PlainPaper(Color.White) }, 40, 40);
        var outside = Element(new Image { Sprite = new PlainPaper(Color.White) }, 40, 40);
        _screen.Add(Element(new ClipArea(), 100, 100, inside, outside));
        // The clip reaches 50 up from its centre, while this element begins at 70.
        outside.Rect.AnchoredPosition = new Vector2(0, 90);
        Draw();
        Assert.Equal(1, _screen.Host.Quads.Count);
    }

    /// <summary>
    /// Frames has to come first, so that Collect gathers quads from a finished layout.
    /// </summary>
    private void Draw()
    {
        _screen.Frames();
        _screen.Host.Quads.Collect();
    }
}
