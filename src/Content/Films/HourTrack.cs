namespace Tindra.Content.Films;

/// <summary>The time of day of a film. It is never earlier than the real one, so that evenings stay evenings.</summary>
/// <param name="night">Over the seconds of the film: 0 day, 1 night.</param>
internal sealed class HourTrack(Curve night) : FilmTrack("Hour")
{
    protected override void Show(double time, double duration)
    {
        if (WeatherController.Instance is { } weather)
        {
            weather.UpdateTime(MathF.Max(weather.dayTime, night.At(time)));
        }
    }
}
