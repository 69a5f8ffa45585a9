/// <summary>A text of the interface that follows the chosen language.</summary>
public partial class LocalFont : Component
{
    internal Label? _tfText;
    internal string _localKey = "";
    private object[] _args = [];
    private Action? _onChangeText;
    /// <summary>
    /// Null until the font is first set; from then on the label's own font, to which other
    /// languages return.
    /// </summary>
    private Font? _originFont;
    private bool _originCuts;

    public string text
    {
        get => _tfText?.Text ?? "";
        set
        {
            if (_tfText is not null)
            {
                _tfText.Text = value;
            }
        }
    }

    /// <summary>The label itself.</summary>
    public Label? font
    {
        get => _tfText;
        set => _tfText = value;
    }

    /// <summary>
    /// Key and arguments are kept, because OnLanguageChanged builds the text from them again.
    /// </summary>
    public void SetLocalizedText(string localizedText, params object[] args)
    {
        (_localKey, _args) = (localizedText, args);
        _SetLocalizedFont();
        _SetLocalizedText();
    }

    /// <summary>Calls at once and after every change of language: for texts that are put together.</summary>
    public void SetChangeLocalText(Action? onChangeLocalCallback)
    {
        _onChangeText = onChangeLocalCallback;
        _onChangeText?.Invoke();
    }

    protected override void OnCreated() => _tfText ??= Get<Label>();

    protected override void OnStarted()
    {
        if (_tfText is null)
        {
            // "No font".
            Log.Error("Font 없음");
        }

        Localization.Instance.AddRegistChangeLanguange(OnLanguageChanged);
        // Catches up with the language at the start. A callback given earlier runs a second time
        // here, so it must bear repeating.
        OnLanguageChanged();
    }

    protected override void OnDestroyed()
    {
        (_args, _onChangeText) = ([], null);
        if (Localization.CheckInstance)
        {
            // The list of listeners would otherwise hold on to this component and go on calling it
            // after its end.
            Localization.Instance.RemoveRegistChangeLanguange(OnLanguageChanged);
        }
    }

    private void OnLanguageChanged()
    {
        _SetLocalizedFont();
        _SetLocalizedText();
        // Comes last, so what the callback writes stands over the text of the key.
        _onChangeText?.Invoke();
    }

    /// <summary>Japanese and Thai letters are higher: their texts may run on below their area.</summary>
    private void _SetLocalizedFont()
    {
        if (_tfText is null)
        {
            return;
        }

        // Taken once, before the first change; taken later, it would be the altered font, and the
        // way back would be lost.
        if (_originFont is null)
        {
            (_originFont, _originCuts) = (_tfText.Font, _tfText.Cuts);
        }

        var texts = Localization.Instance;
        // With a line height of 30 here and 36 in the language's font the lines get 36; a height
        // of 40 stays 40. Cutting stays on only where it was on and the label has a MinSize above
        // zero.
        if (texts.currentLanguage is SystemLanguage.Japanese or SystemLanguage.Thai)
        {
            // Titles stay titles: only the lines stand farther apart.
            _tfText.Font = _originFont with { LineHeight = Math.Max(_originFont.LineHeight, texts.GetFont("").LineHeight) };
            _tfText.Cuts &= _tfText.MinSize > 0;
        }
        else
        {
            (_tfText.Font, _tfText.Cuts) = (_originFont, _originCuts);
        }
    }

    private void _SetLocalizedText()
    {
        // Without a key the label keeps its text, as when only a callback fills it.
        if (_localKey.Length > 0)
        {
            text = _args.Length > 0 ? Localization.Instance.GetLocalTextFormat(_localKey, _args) ?? "" : Localization.Instance.GetLocalText(_localKey);
        }
    }
}
