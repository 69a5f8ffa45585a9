namespace Tindra.Engine;

public class Button : Selectable, IPointerClick
{
    public Button() { }

    public Button(Action click) => Clicked.Always(click);

    public Signal Clicked { get; } = new();

    public virtual void OnPointerClick(PointerData data) => Click();

    /// <summary>As if it had been clicked; nothing while it cannot be used.</summary>
    public void Click()
    {
        if (IsRunning && CanBeUsed)
        {
            Clicked.Raise();
        }
    }
}
