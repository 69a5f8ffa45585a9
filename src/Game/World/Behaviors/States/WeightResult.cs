/// <summary>A value for the animation, and how likely it is beside others.</summary>
public record struct WeightResult
{
    public int resultParam;
    public float weight;
}
