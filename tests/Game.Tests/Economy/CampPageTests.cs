/*
 * Drives the camp page on a CampStage: the constructor shows the page before calling Init, and the
 * test then gives hearts, opens the area and clicks. Shown turns the three switched parts of the
 * page into one string, so a comparison also proves that the other parts are hidden.
 */
using Tindra.Content.Screens.Economy;

namespace Tindra.Tests;

public sealed class CampPageTests : IDisposable
{
    private readonly CampStage _stage = new();
    private readonly Menu_BaseCamp _page = CampPage.Build().Get<Menu_BaseCamp>()!;

    public CampPageTests()
    {
        _stage.Show(_page);
        _page.Init();
    }

    private string Shown => $"{(_page._objNeedTravelAreal.Active ? "area " : "")}{(_page._objNeedHeart.Active ? "hearts " : "")}{(_page._objLevelUp.Active ? "button " : "")}";

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void It_says_what_is_missing_and_sells_one_level()
    {
        _stage.Wallet.AddHeart(15, true);
        Assert.Equal("area ", Shown);
        _stage.OpenCamp();
        Assert.Equal(("hearts ", 0.5f), (Shown, _page._levelUpGage.Value));
        _stage.Wallet.AddHeart(15, true);
        Assert.Equal("button ", Shown);

        // Level one costs 30 hearts, so 15 filled the gauge to 0.5. The second click finds no
        // hearts and must change nothing.
        _page.OnClickBaseCampEnvLevelUp();
        _page.OnClickBaseCampEnvLevelUp();
        Assert.Equal((1, 0, "area "), (_stage.Camp.EnvLevel, (int)_stage.Wallet.GetTotalHeart(), Shown));
        Assert.Equal("- 200", _page._tfNeedHeart.Text);
    }
}
