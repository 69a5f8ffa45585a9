/// <summary>An item as the player owns it. Every item has one element, which stays the same for the whole game, so screens may hold it.</summary>
public abstract class ItemElement
{
    public int Id { get; protected set; }

    /// <summary>Of things to wear: the copies that nobody wears.</summary>
    public int Count { get; protected set; }

    /// <summary>On sale today.</summary>
    public bool IsNotiShopBuy { get; private set; }

    /// <summary>On offer at the bench.</summary>
    public bool IsNotiMakingNpc { get; private set; }

    /// <summary>Parcels may hold it.</summary>
    public bool IsNotiBoxDrop { get; private set; }

    /// <summary>The visit that is here gives it.</summary>
    public bool IsNotiEventDrop { get; private set; }

    /// <summary>The count has changed.</summary>
    public event Action? onUpdate;

    public void Init(int id) => Init(id, 0);

    /// <summary>An element of its own, for things that are only shown and not yet in the bag.</summary>
    public virtual void Init(int id, int count) => (Id, Count) = (id, count);

    public virtual string GetName() => "";

    public virtual string GetCount() => Count.ToString();

    public virtual Sprite? GetIcon() => null;

    /// <summary>Forgets everybody who listens.</summary>
    public virtual void Remove() => onUpdate = null;

    public virtual void UpdateData() => onUpdate?.Invoke();

    /// <summary>The player has looked at it.</summary>
    public virtual void RemoveNewMark() { }

    public virtual void SetNotiEventDrop() { }

    /// <param name="count">How many come in.</param>
    /// <param name="bNew">The bag shows that it is new.</param>
    public void AddItem(int count, bool bNew)
    {
        Change(count);
        if (bNew)
        {
            _UpdateNewMark();
        }
    }

    /// <summary>Callers ask first whether there are enough.</summary>
    public void RemoveItem(int count) => Change(-count);

    public void UpdateNewMark() => _UpdateNewMark();

    /// <summary>What is on sale need not be looked for in parcels.</summary>
    public void SetNotiShopBuy(bool bShopBuy)
    {
        IsNotiShopBuy = bShopBuy;
        if (bShopBuy)
        {
            IsNotiBoxDrop = false;
        }
        else
        {
            _SetNotiBoxDrop();
        }
    }

    public void SetNotiMakingNpc(bool bMakingNpc) => IsNotiMakingNpc = bMakingNpc;

    public void SetNotiBoxDrop(bool bBoxDrop) => IsNotiBoxDrop = bBoxDrop && !IsNotiShopBuy;

    public void SetNotiEventDrop(bool bEventDrop) => IsNotiEventDrop = bEventDrop && EventController.Instance is { } visits && visits.CheckEventExist();

    protected virtual void _UpdateNewMark() { }

    protected virtual void _SetNotiBoxDrop() { }

    private void Change(int count)
    {
        Count = Math.Max(0, Count + count);
        LocalUserInfo.Instance.UpdateInventoryData(Id, Count, false);
        UpdateData();
    }
}
