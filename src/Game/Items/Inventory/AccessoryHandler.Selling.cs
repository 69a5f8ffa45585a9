/// <summary>What lies ready to be traded for gold.</summary>
public partial class AccessoryHandler
{
    private readonly Dictionary<int, int> _dicSellHelper = [];
    private BigInteger _sellPrice;

    /// <summary>Each thing counts with the gold of the moment in which it was put on the list or taken off.</summary>
    public BigInteger SellPrice() => BigInteger.Max(0, _sellPrice);

    /// <summary>How many of one thing are on the list.</summary>
    public int GetSellCount(int accId) => _dicSellHelper.GetValueOrDefault(accId);

    /// <summary>How many different things are on the list.</summary>
    public int GetSellCount() => _dicSellHelper.Count;

    /// <returns>False when all copies that nobody wears are on the list already.</returns>
    public bool AddSellItem(int accId)
    {
        var listed = GetSellCount(accId);
        if (GetAccessoryItem(accId) is not { } element || listed >= element.Count)
        {
            return false;
        }

        _dicSellHelper[accId] = listed + 1;
        _sellPrice += Price(element);
        MessageSender.Instance.AccessoryAddSell(accId, listed + 1);
        return true;
    }

    public void RemoveSellItem(int accId)
    {
        var listed = GetSellCount(accId) - 1;
        if (listed < 0 || GetAccessoryItem(accId) is not { } element)
        {
            return;
        }

        if (listed == 0)
        {
            _dicSellHelper.Remove(accId);
        }
        else
        {
            _dicSellHelper[accId] = listed;
        }

        _sellPrice -= Price(element);
        MessageSender.Instance.AccessoryRemoveSell(accId, listed);
    }

    /// <summary>The things go. Whoever calls it has paid for them.</summary>
    public void SellAccItem()
    {
        foreach (var (id, count) in _dicSellHelper)
        {
            GetAccessoryItem(id)?.AddItem(-count, false);
        }

        CloseSellUI();
        MessageSender.Instance.AccessorySellComplete();
    }

    public void CloseSellUI()
    {
        _dicSellHelper.Clear();
        _sellPrice = 0;
    }

    private static BigInteger Price(AccessoryElement element) => MoneyDataController.Instance.GetGoldPerSecond() * element.TableData().sell_price_gold_scale;
}
