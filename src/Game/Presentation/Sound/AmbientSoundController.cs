/// <summary>Sounds of the places that the camera sees.</summary>
public partial class AmbientSoundController : Component
{
    public void ReleaseAll() { }
}
