/// <summary>
/// Names the quality steps; their numbers index a slot's materials, so None falls outside and gets
/// the first.
/// </summary>
public enum QualityType
{
    None = -1,
    Low = 0,
    Medium = 1,
    High = 2,
}
