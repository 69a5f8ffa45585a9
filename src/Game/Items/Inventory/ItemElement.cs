/// <summary>An item as the player owns it.</summary>
public class ItemElement
{
    public int Id { get; protected set; }

    public int Count { get; protected set; }

    /// <summary>The count has changed.</summary>
    public event Action? onUpdate;

    public virtual string GetName() => "";

    public virtual string GetCount() => Count.ToString();

    public virtual Sprite? GetIcon() => null;

    public virtual void UpdateData() => onUpdate?.Invoke();

    public void AddItem(int count, bool bNew) { }

    public void RemoveItem(int count) { }

    /// <summary>The item is on sale today.</summary>
    public void SetNotiShopBuy(bool bNoti) { }
}
