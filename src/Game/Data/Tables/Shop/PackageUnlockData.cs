/// <summary>What a package waits for. A package without a row is always on sale.</summary>
public sealed class PackageUnlockData
{
    public int id, package_id;
    public PackageUnlockType condition_type;

    /// <summary>Travel place or tutorial step.</summary>
    public int condition_value;
}

public enum PackageUnlockType
{
    AreaOpen = 0,
    TutorialClear = 1,
}
