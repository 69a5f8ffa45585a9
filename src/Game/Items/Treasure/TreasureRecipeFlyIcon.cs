using Brambleworks;

/// <summary>An idea that has been found. One that is known already turns into gold.</summary>
public class TreasureRecipeFlyIcon : TreasureFlyIcon
{
    internal SceneObject goldObj = null!;

    public void StartAni(Vector2 startPos, Sprite? icon, BigInteger goldValue, bool isNew, Action<IPoolObject> endCall)
    {
        goldObj.Active = !isNew;
        countTxt.Text = isNew ? "" : NumericalFormatter.Format(goldValue);
        Rise(startPos, icon, endCall);
    }
}
