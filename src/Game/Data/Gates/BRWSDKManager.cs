using System.Globalization;

/// <summary>Where the player seems to be, as far as the device tells: it decides who is asked for consent.</summary>
public static class BRWSDKManager
{
    // Countries of the phone networks.
    private static readonly int[] ConsentNetworks =
    [
        232, 206, 284, 280, 219, 230, 238, 288, 290, 248, 244, 208, 308, 340, 742, 543, 546, 547, 647, 262, 202, 216, 272, 222,
        247, 246, 270, 278, 204, 260, 268, 226, 231, 293, 214, 240, 234, 235, 266, 346, 348, 350, 354, 376, 750, 273, 295, 242,
    ];

    private static readonly string[] ConsentCountries =
    [
        "AT", "BE", "BG", "CY", "HR", "CZ", "DK", "FO", "GL", "EE", "FI", "FR", "PM", "GP", "FG", "WF", "NC", "PF", "NC", "DE", "GR", "HU", "IE",
        "IT", "LV", "LT", "LU", "MT", "SE", "PL", "PT", "RO", "SK", "SI", "ES", "GB", "GI", "KY", "VG", "MS", "TC", "FK", "IS", "LI", "NO",
    ];

    private static readonly string[] ConsentLanguages =
    [
        "fr", "de", "nl", "bg", "sh", "sr", "hr", "bs", "cs", "da", "et", "fi", "el", "hu", "it", "lv", "lt", "pl", "pt", "ro", "sk", "sl", "es", "sv", "is", "no", "nb", "nn",
    ];

    private static readonly string[] TermsCountries = ["KR", "US", "UM", "VI", "JP"];

    public static int GetMobileCountryCode() => _GetAndroidMCC();

    /// <summary>-1 without a phone network.</summary>
    public static int _GetAndroidMCC()
    {
        var network = App.Device.NetworkOperator.ToString(CultureInfo.InvariantCulture);
        return App.Device.NetworkOperator >= 100 ? int.Parse(network.AsSpan(0, 3), CultureInfo.InvariantCulture) : -1;
    }

    /// <summary>Two letters, or nothing.</summary>
    public static string? GetDeviceISO() => App.Device.Country is { Length: > 0 } country ? country : null;

    /// <summary>0: unknown; 1: a country of the consent region; 2: another one.</summary>
    public static int _Is_GDPR_MCC() => _GetAndroidMCC() is > 0 and var code ? ConsentNetworks.Contains(code) ? 1 : 2 : 0;

    /// <summary>An unknown country counts as one of the region.</summary>
    public static bool _is_GDPR_Locale() => GetDeviceISO() is not { } country || ConsentCountries.Contains(country);

    public static bool _Is_GDPR_Language() => ConsentLanguages.Contains(App.Device.Language);

    public static bool CheckGDPRUser() => (_Is_GDPR_MCC() == 1 || (_Is_GDPR_MCC() == 0 && _is_GDPR_Locale())) && _Is_GDPR_Language();

    public static bool CheckTermsCountry() => TermsCountries.Contains(GetDeviceISO());

    /// <summary>The game is not published there.</summary>
    public static bool isChinaUser() => false;
}
