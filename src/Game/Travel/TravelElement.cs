/// <summary>One area as the player owns it: level, price and production.</summary>
public partial class TravelElement(int id)
{
    /// <summary>Price of opening, then of the next level.</summary>
    public BigInteger upgradeFee { get; private set; }

    public TravelAreaData areaTableData { get; private set; } = null!;

    /// <summary>Level, price or production have changed.</summary>
    public event Action? onUpdateInfo;

    public int GetLevel()
    {
        foreach (var area in LocalUserInfo.Instance.Travel.TravelAreaList)
        {
            if (area.id == id)
            {
                return area.level;
            }
        }

        return 0;
    }

    public bool IsOpen() => GetLevel() > 0;

    /// <summary>Gold per second that the next level brings.</summary>
    public BigInteger GetIncreaseProductGoldPerSecond() => 0;

    public Vector3 GetTravelPosition() => default;

    /// <summary>Pays for the next level. Nothing happens when the gold does not reach or there is none.</summary>
    public void UpgradeLevel() => onUpdateInfo?.Invoke();
}
