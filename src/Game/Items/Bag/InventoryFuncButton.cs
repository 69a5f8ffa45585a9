/// <summary>The foot of the bag: the way back, and beside it the way to trade.</summary>
public class InventoryFuncButton : MoveFuncButton
{
    internal SceneObject _sellButtonObj = null!;

    public void SetSellButton(bool bActive) => _sellButtonObj.Active = bActive;
}
