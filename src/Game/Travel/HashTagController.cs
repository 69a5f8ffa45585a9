/// <summary>A row of little labels that say what a traveler likes.</summary>
public partial class HashTagController : Component
{
    public void Init(List<string> tags) { }
}
