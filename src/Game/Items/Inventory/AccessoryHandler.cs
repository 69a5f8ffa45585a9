/// <summary>All things to wear. There are none yet.</summary>
public class AccessoryHandler
{
    public AccessoryElement? GetAccessoryItem(int id) => null;
}
