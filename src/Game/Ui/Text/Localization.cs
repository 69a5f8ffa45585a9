using System.Runtime.CompilerServices;
using Brambleworks;

/// <summary>The texts of the chosen language, by key. The choice is stored; the first time the system's language decides.</summary>
public partial class Localization : Singleton<Localization>
{
    public const string SAVE_LOCAL_NAME = "Localization";
    public const SystemLanguage defaultLanguage = SystemLanguage.English;

    /// <summary>As systems name them, and the folders of the texts.</summary>
    public static readonly IReadOnlyDictionary<string, SystemLanguage> Codes = new Dictionary<string, SystemLanguage>(StringComparer.OrdinalIgnoreCase)
    {
        ["en"] = SystemLanguage.English, ["ko"] = SystemLanguage.Korean, ["ja"] = SystemLanguage.Japanese, ["zh-Hant"] = SystemLanguage.ChineseTraditional,
        ["zh-Hans"] = SystemLanguage.ChineseSimplified, ["th"] = SystemLanguage.Thai, ["vi"] = SystemLanguage.Vietnamese, ["id"] = SystemLanguage.Indonesian,
        ["fr"] = SystemLanguage.French, ["de"] = SystemLanguage.German, ["es"] = SystemLanguage.Spanish, ["ru"] = SystemLanguage.Russian, ["pt"] = SystemLanguage.Portuguese,
    };

    /// <summary>The first one that fits is taken. English is among them.</summary>
    internal List<LumoLanguageData> listLanguage = [];

    internal Font _ui_bold = Font.Title;
    internal Font _ui_reqular = Font.Label;
    internal Font _ariel = Font.Body;
    internal Font _thai = Font.Body;
    internal Font _jp = Font.Body;

    /// <summary>The texts of the current language.</summary>
    internal readonly Dictionary<string, string> languageMap = [];
    private readonly List<Action> _listeners = [];

    /// <summary>What texts with filled gaps, and those of earlier languages, were made of. Each is a string of its own: the very same one is known again for as long as somebody shows it.</summary>
    private readonly ConditionalWeakTable<string, Origin> _origins = [];
    private bool _isInitialized;

    public SystemLanguage currentLanguage { get; private set; } = SystemLanguage.Unknown;

    private static SettingsStore Store => Host.Current.Stores.Protected;

    /// <summary>Once, before any text is needed.</summary>
    public void Init()
    {
        if (_isInitialized)
        {
            return;
        }

        _isInitialized = true;
        var stored = Store.Get(SAVE_LOCAL_NAME, (int)SystemLanguage.Unknown);
        Choose(stored is < 0 or >= (int)SystemLanguage.Unknown ? OfDevice() : (SystemLanguage)stored);
        LoadLocalizedLanguage();
    }

    public SystemLanguage CheckLanguage(SystemLanguage language) =>
        listLanguage.Find(data => data.isUse && (data.language == language || data.exceptions.Contains(language)))?.language ?? defaultLanguage;

    /// <summary>The texts are there in this call's frame, the listeners hear of it in the next.</summary>
    public void ChangeLocalizationLanguage(SystemLanguage systemLanguage)
    {
        Choose(systemLanguage);
        StopAll();
        Run(Reload());
        PushNotiManager.Instance?.SetPushSubscribe();
    }

    public LumoLanguageData? GetCurrentLanguageData() => listLanguage.Find(data => data.isUse && data.language == currentLanguage);

    public void AddRegistChangeLanguange(Action pChangeLanguange) => _listeners.Add(pChangeLanguange);

    public void RemoveRegistChangeLanguange(Action pChangeLanguange) => _listeners.Remove(pChangeLanguange);

    /// <summary>The font for a text whose own font has this name.</summary>
    public Font GetFont(string strFontName) => currentLanguage switch
    {
        SystemLanguage.Thai => _thai,
        SystemLanguage.Japanese => _jp,
        _ => strFontName switch
        {
            "Thai" => _thai,
            "JP" => _jp,
            "UI_Bold_Subset" => _ui_bold,
            "UI_Regular_Subset" => _ui_reqular,
            _ => _ariel,
        },
    };

    public static string GetFontAssetName(SystemLanguage language) => language switch
    {
        SystemLanguage.Korean => "Korean",
        SystemLanguage.Japanese => "Japan",
        _ => "Default_Font",
    };

    protected override void OnDestroyed()
    {
        _listeners.Clear();
        base.OnDestroyed();
    }

    private static SystemLanguage OfDevice() => Codes.GetValueOrDefault(App.Device.Language, SystemLanguage.Unknown);

    private void Choose(SystemLanguage language)
    {
        currentLanguage = CheckLanguage(language);
        Store.Set(SAVE_LOCAL_NAME, (int)currentLanguage);
        Host.Current.Language = currentLanguage == defaultLanguage ? "" : Codes.First(code => code.Value == currentLanguage).Key;
    }

    /// <summary>Labels that were given a text once, and listen to nothing.</summary>
    private void Translate()
    {
        foreach (var label in Host.Current.Scenes.Loaded.SelectMany(static scene => scene.Roots).SelectMany(static root => root.AllBelow<Label>()))
        {
            label.Text = Translated(label.Text);
        }
    }

    private string Translated(string text)
    {
        if (!_origins.TryGetValue(text, out var origin))
        {
            return text;
        }

        object[] parts = [.. origin.Parts.Select(part => part is string words ? Translated(words) : part)];
        return origin.Key.Length == 0 ? Join(parts) : parts.Length == 0 ? GetLocalText(origin.Key) : GetLocalTextFormat(origin.Key, parts) ?? text;
    }

    private IEnumerable<Wait> Reload()
    {
        foreach (var (key, text) in languageMap)
        {
            _origins.AddOrUpdate(text, new Origin(key, []));
        }

        LoadLocalizedLanguage();
        yield return Next.Frame;
        foreach (var listener in _listeners.ToArray())
        {
            listener();
        }

        Translate();
        yield return Next.Frame;
        foreach (var wait in ResourceManager._DoUnloadUnusedAssets())
        {
            yield return wait;
        }
    }

    private sealed record Origin(string Key, object[] Parts);
}
