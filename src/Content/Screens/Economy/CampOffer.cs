namespace Tindra.Content.Screens.Economy;

/// <summary>A rainbow over the camp, for as long as a happy time is offered. For the main screen, below its buttons.</summary>
internal static class CampOffer
{
    public static BaseCampAdsBoostingUI Build()
    {
        var offer = new BaseCampAdsBoostingUI { _reach = 60 };
        var body = Element(new Image { Sprite = new CardPaper(Theme.Paper, 50) }, Icon(DefsPath.lobby_atlas, DefsIcon.ICON_HEARTBOOSTING_ADS, 74)).Sized(100, 100).Untouched().Bobs(7);
        return Element(offer, body).Named("Happy time").Sized(110, 110).With(new TouchArea(), new Group(), new ButtonEX(offer.OnClick), new UIButtonScale(), new HudPaper { Floats = true });
    }
}
