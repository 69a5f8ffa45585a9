/// <summary>A language that the game offers.</summary>
public sealed class LumoLanguageData
{
    public SystemLanguage language = SystemLanguage.Unknown;

    /// <summary>In the language itself.</summary>
    public string displayName = "";

    /// <summary>Off while its column of the texts is not filled.</summary>
    public bool isUse = true;

    /// <summary>Who speaks one of these gets this language.</summary>
    public List<SystemLanguage> exceptions = [];
}
