/// <summary>Explains something when it is tapped, until it is hidden itself.</summary>
public class BaseTooltipButton : Component, IPointerClick
{
    internal SceneObject _objTooptipInfo = null!;

    public void OnPointerClick(PointerData data)
    {
        if (data.Button == PointerButton.Primary)
        {
            _objTooptipInfo.Active = true;
        }
    }

    protected override void OnDisabled() => _objTooptipInfo.Active = false;
}

/// <summary>Shows something that goes by itself.</summary>
public class ClickOpenObject : Component, IPointerClick
{
    internal AutoDisableObj _showObject = null!;

    public void OnPointerClick(PointerData data) => _showObject.Object.Active = true;

    protected override void OnStarted() => _showObject.Object.Active = false;
}
