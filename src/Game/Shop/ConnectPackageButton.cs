/// <summary>Leads from another screen to an offer of the shop. Without offers it hides.</summary>
public class ConnectPackageButton : Component
{
    public void Init(PackageSubscribePathInType pathInType, int itemId, bool closeMenuUI) => Close();

    public void Close() => Object.Active = false;
}
