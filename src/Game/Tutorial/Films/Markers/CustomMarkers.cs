/// <summary>A moment of a film at which the game does something. Receivers on the object of its track hear it.</summary>
public abstract record CustomMarker
{
    public string id { get; init; } = "";
}

/// <summary>Carries markers and moves nothing.</summary>
public class CustomMarkerTrack(string name, object? target) : FilmTrack(name, target);

/// <summary>Fades to black, or back from it.</summary>
public sealed record CustomMarker_BlackScreen : CustomMarker
{
    public bool isFadeIn { get; init; } = true;

    /// <summary>Seconds.</summary>
    public float fadeTime { get; init; } = 1;

    /// <summary>Seconds before it begins.</summary>
    public float waitTime { get; init; }

    public Ease easeType { get; init; } = Ease.InCubic;
}

/// <summary>Opens or closes a screen.</summary>
public sealed record CustomMarker_ShowAndHideUI : CustomMarker
{
    public E_UIType uIType { get; init; }

    public bool isShow { get; init; } = true;
}

/// <summary>Sends a traveler to the event spots of the receiver's object.</summary>
public sealed record CustomMarker_CallActor : CustomMarker
{
    /// <summary>The one invited last; otherwise the first of all.</summary>
    public bool callInvitedActor { get; init; }
}

/// <summary>Plays another film of the travel places.</summary>
public sealed record CustomMarker_CallEventAni : CustomMarker
{
    public int eventId { get; init; }

    public bool closeUI { get; init; } = true;
}

public sealed record CustomMarker_ChangeWeather : CustomMarker
{
    public WeatherType weatherType { get; init; }
}

/// <summary>Stretches the rainbow road and lets it shine.</summary>
public sealed record CustomMarker_RainbowRoad : CustomMarker
{
    public float roadLength { get; init; } = 4;
}
