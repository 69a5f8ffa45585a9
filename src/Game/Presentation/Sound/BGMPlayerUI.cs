/// <summary>The little music player of the top bar.</summary>
public partial class BGMPlayerUI : Component
{
    public void UpdateBGMInfo() { }
}
