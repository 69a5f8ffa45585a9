/// <summary>Something to give to travelers or to craft with.</summary>
public class MaterialElement : ItemElement
{
    /// <summary>How much happier it makes.</summary>
    public int GetGainHappyPoint() => 0;
}
