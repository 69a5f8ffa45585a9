/*
 * Checks the heart icons that hang over a guest, from the message that brings them to the pay. The
 * tests send numbered hearts through MessageSender, look up their slots in the icon pool, and then
 * touch them, wait, or take away the heart or its guest. A heart must leave the pool in each of
 * these cases and pay no more than once.
 */
namespace Tindra.Tests;

public sealed class WorldIconTests : IDisposable
{
    private readonly CampStage _stage = new();
    private readonly WorldIconUI _icons;
    private readonly SceneObject _guest;

    public WorldIconTests()
    {
        _stage.Wallet.CalcBaseHeartProduct();
        _guest = _stage.Guest(2).Object;
        _icons = _stage.Host.Stage.Find<WorldIconUI>()!;
        _stage.Frames();
    }

    /// <summary>
    /// Built anew from the pool on each read, so a slot that is needed after its heart has gone has
    /// to be kept in a variable.
    /// </summary>
    private List<WorldIconHeartSlot> Hearts => [.. _icons._graphicPool!.GetActiveList.Cast<WorldIconHeartSlot>()];

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_touched_heart_is_paid_once()
    {
        MessageSender.Instance.TravelHeartAppear(7, _guest, 1, false);
        MessageSender.Instance.TravelHeartAppear(8, _guest, 2, false);
        var (small, big) = (Hearts[0], Hearts[1]);
        Assert.Equal((0.7f, 1), (small._icon.Object.LocalScale.X, big._icon.Object.LocalScale.X));
        small.Object.Get<Button>()!.Click();
        // The slot is already spent, so the total below stays at 10 instead of 20.
        small.Object.Get<Button>()!.Click();
        Assert.Equal(10, _stage.Wallet.GetTotalHeart());

        // Too late: it is gone already.
        MessageSender.Instance.TravelHeartDisappear(7, _guest);
        Assert.Same(big, Assert.Single(Hearts));
        MessageSender.Instance.TravelHeartDisappear(8, _guest);
        Assert.Empty(Hearts);
    }

    [Fact]
    public void Some_hearts_come_by_themselves_after_half_a_second()
    {
        MessageSender.Instance.TravelHeartAppear(7, _guest, 1, true);
        // A heart sent with true does not answer to touch: nothing is paid at 0.4 seconds, and the
        // 10 come at 0.5 without another click.
        Hearts[0].Object.Get<Button>()!.Click();
        _stage.Wait(0.4);
        Assert.Equal(0, _stage.Wallet.GetTotalHeart());
        _stage.Wait(0.1);
        Assert.Equal(10, _stage.Wallet.GetTotalHeart());
        Assert.Empty(Hearts);
    }

    [Fact]
    public void A_heart_goes_with_whoever_left_it()
    {
        MessageSender.Instance.TravelHeartAppear(7, _guest, 1, false);
        _guest.DestroyNow();
        // No message says that the heart is gone; the icons find out by themselves in the next
        // frame.
        _stage.Frames();
        Assert.Empty(Hearts);
    }
}
