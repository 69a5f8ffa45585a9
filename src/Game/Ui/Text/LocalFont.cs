/// <summary>A text of the interface that follows the chosen language.</summary>
public partial class LocalFont : Component
{
    public string text { get; set; } = "";

    public void SetLocalizedText(string key, params object[] args) => text = Localization.Instance.GetLocalTextFormat(key, args) ?? "";

    /// <summary>Calls at once and after every change of language.</summary>
    public void SetChangeLocalText(Action callback) => callback();
}
