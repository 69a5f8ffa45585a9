using Brambleworks;

/// <summary>The texts of the chosen language, by key.</summary>
public partial class Localization : Singleton<Localization>
{
    /// <summary>The texts of the current language by key.</summary>
    internal readonly Dictionary<string, string> languageMap = [];

    public event Action? onChangeLanguange;

    public SystemLanguage currentLanguage { get; private set; } = SystemLanguage.Unknown;

    public void Init() { }

    public void ChangeLocalizationLanguage(SystemLanguage systemLanguage)
    {
        currentLanguage = systemLanguage;
        onChangeLanguange?.Invoke();
    }

    public string GetLocalText(string _localKey) => languageMap.GetValueOrDefault(_localKey, _localKey);

    /// <summary>Null when the text does not fit the arguments.</summary>
    public string? GetLocalTextFormat(string _localKey, params object[] args) => string.Format(GetLocalText(_localKey), args);
}
