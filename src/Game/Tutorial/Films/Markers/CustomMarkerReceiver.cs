/*
 * Turns the markers a film passes to OnNotify into calls on the game's controllers and screens.
 * The marker's type picks the case and its properties become the arguments. Sending a traveler
 * goes on through CallActor, which also needs an EventSpotController on the receiver's object. A
 * notification of another type matches no case and does nothing.
 */
using Brambleworks.Interaction;

/// <summary>Does in the game what the markers of a film say.</summary>
public class CustomMarkerReceiver : Component, IFilmReceiver
{
    public void OnNotify(FilmPlayer origin, object notification, object? context)
    {
        if (MapToolScene.IsActive)
        {
            return;
        }

        switch (notification)
        {
            case CustomMarker_BlackScreen fade:
                UIManager.Instance.ShowBlackScreen(fade.isFadeIn, fade.fadeTime, fade.waitTime, fade.easeType, null);
                break;
            // Must stand before the next case, which takes the markers of this type that are left:
            // those with isShow false.
            case CustomMarker_ShowAndHideUI { isShow: true } screen:
                UIManager.Instance.Show(screen.uIType);
                break;
            case CustomMarker_ShowAndHideUI screen:
                UIManager.Instance.Close(screen.uIType);
                break;
            case CustomMarker_CallActor call:
                CallActor(call.callInvitedActor);
                break;
            case CustomMarker_CallEventAni film:
                TravelAreaController.Instance.DoEventAni(film.eventId, film.closeUI, null);
                break;
            case CustomMarker_ChangeWeather weather:
                WeatherController.Instance.StartChangeWeather(weather.weatherType);
                break;
        }
    }

    private void CallActor(bool invited)
    {
        var travelers = TravelerController.Instance;
        // With no traveler to send, the marker passes without effect.
        if ((invited ? travelers.GetLastInvitedActor() : travelers.GetFirstActor()) is { } actor)
        {
            Get<EventSpotController>()?.DoStartEventSpotAction(actor);
        }
    }
}
