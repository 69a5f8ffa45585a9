/// <summary>What is found in the world. Nothing is, yet.</summary>
public partial class InventoryController
{
    /// <summary>Nothing was found while the player was away, so the first screens follow at once.</summary>
    /// <param name="checkGC">The game comes back from a pause; then no first screens are due.</param>
    public void GetTreasureInOffline(bool checkGC)
    {
        if (!checkGC)
        {
            UIManager.Instance.ShowFirstOpenUIs(true);
        }
    }
}
