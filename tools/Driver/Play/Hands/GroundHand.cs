/*
 * Goes to the sign for more island, opens the expansion window and presses its button; only a
 * higher CustomPlaceLevel counts as success.
 */
namespace Tindra.Driver;

/// <summary>Buys more island.</summary>
public sealed class GroundHand : Hand
{
    public override string Feature => "more island";

    public override bool IsFirst => true;

    /// <summary>
    /// Null means that there is no further place to buy. Hearts that exactly equal the fee are
    /// enough.
    /// </summary>
    protected override bool IsWanted => Island.IsCustomOpen && Island.HasArrived && Island.GetNextPlaceData() is { } next && MoneyDataController.Instance.GetTotalHeart() >= new BigInteger(next.open_fee);

    private static DecoObjectController Island => DecoObjectController.Instance;

    protected override bool Use()
    {
        var before = Island.CustomPlaceLevel;
        if (Game.TryFind("More island") is not { } sign || !Reach(sign) || Screens.GetUI<CustomizePlaceExpandUI>(E_UIType.CustomizePlaceExpandUI) is not { } offer)
        {
            return false;
        }

        Game.Wait(2);
        Tap(offer._btnOpenButton.Object, 16);
        return Island.CustomPlaceLevel > before;
    }
}
