using Brambleworks;

public static partial class DefsString
{
    // Letters; tiles have room for no more.
    private const int LongestName = 5;

    /// <summary>A name as lists of things show it. English has short names for everything; elsewhere a long one is written smaller.</summary>
    public static string ShortName(string name) =>
        name.Length > LongestName && Localization.Instance.currentLanguage is (SystemLanguage.English or SystemLanguage.Unknown) ? $"{name[..LongestName]}..." : name;

    /// <summary>What a factor adds: +6% for 1.06.</summary>
    public static string Growth(double factor) => FormattableString.Invariant($"+{Math.Round((factor - 1) * 100, 2)}%");

    /// <summary>The first place costs nothing, and says so.</summary>
    public static string Price(BigInteger price) => price.IsZero ? Localization.Instance.GetLocalText("local_free_purchase") : NumericalFormatter.Format(price);
}
