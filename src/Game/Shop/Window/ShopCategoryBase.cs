/// <summary>A shelf of the shop: a heading with a short note, and boards with goods on them. It is filled anew when something else stands on it.</summary>
public class ShopCategoryBase : Component
{
    internal ShopCategoryType shopCategoryType;

    /// <summary>Copied for each thing.</summary>
    internal ShopItemBase itemOrigin = null!;

    /// <summary>Copied for each few things; without one they stand below each other.</summary>
    internal ShopBoard? boardOrigin;
    internal SceneObject productParents = null!;

    /// <summary>At the end of the heading.</summary>
    internal Label noteText = null!;

    protected List<ShopItemBase> _shopItemBases = [];

    // More find no room side by side.
    private const int PerBoard = 3;

    private readonly List<ShopBase> _shown = [];

    /// <summary>What stands on it now.</summary>
    protected virtual IEnumerable<ShopBase> Entries() => ShopManager.Instance.GetShopCategoryList(shopCategoryType);

    protected virtual string? Note() => "";

    /// <summary>A badge is on one of its goods.</summary>
    public bool IsSomethingFree => _shopItemBases.Exists(static item => item.notificationObj.Active);

    public ShopItemBase? Find(int shopId) => _shopItemBases.Find(item => item.ShopId == shopId);

    public virtual void InfoUpdate()
    {
        List<ShopBase> entries = [.. Entries()];
        if (!entries.SequenceEqual(_shown))
        {
            _shown.Clear();
            _shown.AddRange(entries);
            Fill();
        }

        _shopItemBases.ForEach(static item => item.InfoUpdate());
        noteText.Text = Note() ?? "";
        Object.Active = entries.Count > 0 || StaysEmpty;
    }

    /// <summary>Once a second.</summary>
    public void Excute()
    {
        if (Object.Active)
        {
            _shopItemBases.ForEach(static item => item.Excute());
            noteText.Text = Note() ?? "";
        }
    }

    /// <summary>An empty shelf is shown, too.</summary>
    protected virtual bool StaysEmpty => false;

    protected virtual void Fill()
    {
        _shopItemBases.Clear();
        foreach (var old in productParents.Children.ToArray())
        {
            old.Destroy();
        }

        // As even as they can stand: two and two rather than three and one.
        var boards = (_shown.Count + PerBoard - 1) / PerBoard;
        for (var i = 0; i < _shown.Count; i++)
        {
            if (boardOrigin is not null && (i == 0 || i * boards / _shown.Count != (i - 1) * boards / _shown.Count))
            {
                _board = boardOrigin.Copy(productParents).goods;
            }

            var item = itemOrigin.Copy(boardOrigin is null ? productParents : _board!);
            item.InfoInit(_shown[i]);
            _shopItemBases.Add(item);
        }
    }

    private SceneObject? _board;
}

/// <summary>A board for some goods side by side.</summary>
public sealed class ShopBoard : Component
{
    internal SceneObject goods = null!;
}
