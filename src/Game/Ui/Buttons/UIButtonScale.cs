/// <summary>Shrinks while it is pressed.</summary>
public partial class UIButtonScale : CustomButtonScale, IPointerDown, IPointerUp
{
    public void OnPointerDown(PointerData data) => PlayEndTween();

    public void OnPointerUp(PointerData data) => PlayStartTween();
}
