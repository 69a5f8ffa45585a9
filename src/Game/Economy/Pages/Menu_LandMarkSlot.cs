/// <summary>A landmark in a list. There is none to show.</summary>
public class Menu_LandMarkSlot : Component
{
    public LandmarkElement? LandElement { get; private set; }

    public void SetData(LandmarkElement element) => LandElement = element;

    public void UpdateData() { }

    public void ActiveToolTip(bool bActive) { }

    public void SetInOutOffset(float offset) { }
}
