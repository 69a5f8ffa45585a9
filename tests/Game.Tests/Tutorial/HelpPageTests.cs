/*
 * Checks the popup for help pages in its two forms. With a page number it shows that page and
 * calls back when it closes; without one it shows a row of tips that slides on by itself. The
 * tests depend on exact waits on either side of the popup's own times, so changing those times
 * means changing the waits too.
 */
using UI;

namespace Tindra.Tests;

public sealed class HelpPageTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_page_can_be_closed_after_two_seconds_and_the_next_one_follows()
    {
        var ends = new List<int>();
        Open(12, () =>
        {
            ends.Add(12);
            // The next page is opened from within the end of the first, so closing has to cope
            // with a new popup of the same type.
            Open(9, () => ends.Add(9));
        });
        _game.Wait(1.5);
        Assert.Contains("Gifts", _game.Text);
        Assert.Contains("Fluff is welcome everywhere.", _game.Text);
        // At 1.5 s this tap is too early and has no effect; the same tap at 2.3 s closes the page.
        _game.Tap("All right");
        _game.Wait(0.8);
        Assert.Empty(ends);
        _game.Tap("All right");
        _game.Wait(1.5);
        Assert.Contains("Tibor's bench", _game.Text);
        Assert.DoesNotContain("Fluff is welcome everywhere.", _game.Text);
        // The second page has its own two seconds; Escape never waits.
        _game.Tap("All right");
        _game.Wait(0.3);
        Assert.Equal([12], ends);
        // Still before the page's two seconds are over, at 1.8 s at most.
        _game.Host.Pointer.PressBack();
        _game.Wait(1);
        Assert.Equal([12, 9], ends);
        Assert.Equal(Vector3.One, UIManager.Instance.menuUI!.Object.LocalScale);
    }

    [Fact]
    public void A_long_tip_slides_on_every_eight_seconds()
    {
        CSVDataManager.Instance.constantData.guide_ad_show_time = 20;
        UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(null));
        _game.Wait(0.5);
        var boxes = UIManager.Instance.GetUI(E_UIType.GuidePopUpUI)!.AllBelow<GuideBox>().Where(static box => box.Object.Parent!.Name == "Tips").ToArray();
        var (places, titles) = (Places(), boxes.Select(static box => box.titleTxt.Text).ToArray());
        Assert.Equal(3, titles.Distinct().Count());
        // The tips must not simply be the first three rows in their order.
        Assert.NotEqual(CSVDataManager.Instance.GuidePopUpData.Take(3).Select(static row => Localization.Instance.GetLocalText(row.local_title)), titles);
        // Together with the half second above this passes one slide at eight seconds, but not a
        // second one at sixteen.
        _game.Wait(9);
        // Each box moves on by one place and the first goes round to the last. Only that box gets
        // a new title, one that was not on show before; the other two carry theirs along.
        Assert.Equal([places[2], places[0], places[1]], Places());
        Assert.DoesNotContain(boxes[0].titleTxt.Text, titles);
        Assert.Equal(titles[1..], boxes[1..].Select(static box => box.titleTxt.Text));

        float[] Places() => [.. boxes.Select(static box => box.rectTransform.AnchoredPosition.X)];
    }

    private static void Open(int page, Action end) => UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(page, end));
}
