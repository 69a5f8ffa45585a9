/// <summary>One of the faces of an area's row. It follows what happens to the area.</summary>
public abstract class TravelSlotPanel : Component
{
    internal Image _areaIcon = null!;
    internal LocalFont _tfName = null!;

    protected TravelElement? _travelElement { get; private set; }

    public void SetElement(TravelElement element)
    {
        // Unsubscribes from the former area first, or that area would go on refreshing this panel,
        // and the same area set twice would refresh it twice.
        Forget();
        _travelElement = element;
        element.onUpdateInfo += UpdateInfo;
        var row = element.GetTravelTableData();
        _areaIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_assets, row.icon_name);
        _tfName.SetLocalizedText(row.local_name);
        // The event tells only of later changes, so the first fill is made here, once the area is
        // set.
        UpdateInfo();
    }

    public virtual void Release() => Forget();

    public abstract void UpdateInfo();

    protected override void OnDestroyed() => Release();

    private void Forget()
    {
        if (_travelElement is { } element)
        {
            element.onUpdateInfo -= UpdateInfo;
            // A later call then finds nothing to undo, as when OnDestroyed follows Release.
            _travelElement = null;
        }
    }
}
