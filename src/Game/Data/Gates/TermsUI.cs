/*
 * Keeps the start button disabled until both toggles are on, while OnClickConfirm turns both on
 * and starts at once. Both ways end in _Start, which records the agreement and closes the window,
 * and that lets TermsCheck go on.
 */
using UI;

/// <summary>Two pages to agree to, once, before the first game.</summary>
public class TermsUI : UIBase
{
    internal Toggle termsToggle = null!;
    internal Toggle privacyToggle = null!;
    internal Button startButton = null!;

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        termsToggle.Value = privacyToggle.Value = false;
        // Called directly, so the button is disabled even if the toggles were already off.
        CheckToggle();
        base.OnOpenStart(data);
    }

    /// <summary>Whenever one of the two changes.</summary>
    public void CheckToggle() => EnableStartButton(termsToggle.Value && privacyToggle.Value);

    public void EnableStartButton(bool enable) => startButton.Interactable = enable;

    public void OnClickTerms() => Pages.Open(Page("terms"));

    public void OnClickPrivacy() => Pages.Open(Page("privacy"));

    /// <summary>Yes to both.</summary>
    public void OnClickConfirm()
    {
        termsToggle.Value = privacyToggle.Value = true;
        _Start();
    }

    public void OnClickStart() => _Start();

    /// <summary>
    /// The language "ko" gives Pages/terms.ko.html, and others get the English page.
    /// </summary>
    private static string Page(string name) => $"Pages/{name}.{(App.Device.Language == "ko" ? "ko" : "en")}.html";

    private void _Start()
    {
        LocalUserInfo.Instance.isTerms = true;
        Close();
    }
}
