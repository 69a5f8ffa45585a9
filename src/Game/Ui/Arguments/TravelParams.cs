/*
 * Wraps one object per class, a travel element, a landmark or a timed money reward, so that it can
 * be passed as a UIParam.
 */
namespace UI;

public sealed class UIParamTravelOpenPopup(TravelElement element) : UIParam
{
    public TravelElement element = element;
}

public sealed class UIParamLandmarkInfo(LandmarkElement Element) : UIParam
{
    public LandmarkElement Element = Element;
}

public sealed class UIParamUIMoneyReward(MoneyTimeReward timeReward) : UIParam
{
    public MoneyTimeReward timeReward = timeReward;
}
