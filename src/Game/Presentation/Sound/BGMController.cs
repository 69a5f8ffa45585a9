/// <summary>The music.</summary>
public partial class BGMController : Component
{
    /// <summary>
    /// The body is empty, so a call changes no state.
    /// </summary>
    public void StartBGM() { }
}
