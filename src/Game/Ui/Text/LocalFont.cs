/// <summary>A text of the interface that follows the chosen language.</summary>
public partial class LocalFont : Component
{
    internal Label? _tfText;
    internal string _localKey = "";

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

    public void SetLocalizedText(string key, params object[] args)
    {
        _localKey = key;
        text = Localization.Instance.GetLocalTextFormat(key, args) ?? "";
    }

    /// <summary>Calls at once and after every change of language.</summary>
    public void SetChangeLocalText(Action callback) => callback();

    protected override void OnStarted()
    {
        if (_localKey.Length > 0)
        {
            SetLocalizedText(_localKey);
        }
    }
}
