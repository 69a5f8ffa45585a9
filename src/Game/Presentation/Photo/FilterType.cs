/// <summary>Filters of the camera.</summary>
public enum FilterType
{
    DepthOfField = 0,
    LineRender = 1,
    FilmGrain = 2,
    Color = 3,
    None = 4,
}
