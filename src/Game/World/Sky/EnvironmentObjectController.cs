using Brambleworks;

/// <summary>Whales and lights in the sky. None has come by yet.</summary>
public class EnvironmentObjectController : SingletonMB<EnvironmentObjectController>
{
    /// <summary>What the whale would bring goes into the wallet at once.</summary>
    public void AppearBigWhale(BigInteger gold) => MoneyDataController.Instance.AddGold(gold, true);

    public void DisappearBigWhale() { }

    /// <returns>The calf that carries the box, if it has come.</returns>
    public SceneObject? AppearMiniWhale() => null;

    public void DisappearMiniWhale() { }

    public void LandMarkLevelUpEffect(Vector3 position) { }
}
