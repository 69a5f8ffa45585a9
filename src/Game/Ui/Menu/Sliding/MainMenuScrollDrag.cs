/// <summary>On a list inside the main menu: sideways drags that begin there reach the menu too.</summary>
public class MainMenuScrollDrag : Component, IBeginDrag, IDrag, IEndDrag
{
    internal MainMenuSlide _scrollRect = null!;

    public void OnBeginDrag(PointerData data) => _scrollRect.OnBeginDrag(data);

    public void OnDrag(PointerData data) => _scrollRect.OnDrag(data);

    public void OnEndDrag(PointerData data) => _scrollRect.OnEndDrag(data);
}
