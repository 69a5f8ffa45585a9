/*
 * Reaches the whale's box in the world, gives thanks and hears the tip.
 */
namespace Tindra.Driver;

/// <summary>Opens the box that the whale sends.</summary>
public sealed class WhaleHand : Hand
{
    public override string Feature => "whale";

    protected override bool IsWanted => MoneyDataController.Instance.giftGold?.IsRewardAble() == true && Box.IsLive;

    private static SceneObject Box => Screens.menuUI!._worldIcon._goldboxWorldIcon.Object;

    protected override bool Use()
    {
        if (!Reach(Box) || !Tap("Thank the whale"))
        {
            return false;
        }

        HearTip();
        // What HearTip returns is not used: a reward that is no longer ready is the proof.
        return !MoneyDataController.Instance.giftGold!.IsRewardAble();
    }
}
