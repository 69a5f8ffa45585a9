/// <summary>A box that a traveler has dug up. Nobody digs yet.</summary>
public class TreasureElement : BaseObject
{
    public void GetTreasure() { }
}
