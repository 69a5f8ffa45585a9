namespace DefsValue;

/// <summary>Weather over the world. Boosted hearts bring the rainbow.</summary>
public enum WeatherType
{
    Sunny,
    Rain,
    Rainbow,
}
