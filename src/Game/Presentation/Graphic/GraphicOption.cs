/// <summary>What the player chose for the picture.</summary>
public partial class GraphicOption
{
    public bool isSpecialEffect = true;
}
