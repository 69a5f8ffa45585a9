/*
 * Shows the current settings on opening and applies each change at once, with no step to confirm.
 * Init builds the language list and listens for changes of language and server state; Remove must
 * drop the same two handlers. _InfoInit runs on each opening and reads the values anew from the
 * managers, so changes made elsewhere are seen. The top bar is hidden there and returns in
 * OnCloseStart.
 */
using UI;

/// <summary>Sound, picture, language, the player's account and its copy on the server.</summary>
public partial class OptionUI : UIBase
{
    /// <summary>By quality: the marks of the chosen one.</summary>
    internal SceneObject[] graphicButtons = [];

    // Shown while their option is on.
    internal SceneObject bgmButton = null!;
    internal SceneObject sfxButton = null!;
    internal SceneObject notificationButton = null!;

    /// <summary>A switch: 0 or 1.</summary>
    internal Slider specialEffectsSlider = null!;
    internal Label userIDText = null!;
    internal Label gameVerstionText = null!;

    /// <summary>
    /// The slide of the special effects switch, kept so that a new press can stop it.
    /// </summary>
    private Tween? _sequence;

    private static VolumeController Volume => SoundManager.Instance.volumeController;

    public override void Init()
    {
        CreateLanguageButtons();
        notificationButton.Active = LocalUserInfo.Instance.isPushNoti;
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.OptionLanguageChange, OnLanguageChange);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, OnServerStateChange);
    }

    public override void Remove()
    {
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.OptionLanguageChange, OnLanguageChange);
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ServerStateChange, OnServerStateChange);
    }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        _InfoInit();
    }

    /// <summary>Whoever comes back from the question about signing out may be signed out.</summary>
    public override void OnUpdateUI(UIData update_data) => _UpdateLogInOutButton();

    /// <summary>The list of languages closes first.</summary>
    public override void Close()
    {
        // The first call with the list open hides only the list; it takes a second to close the
        // options.
        if (languageScrollRect.Active)
        {
            languageScrollRect.Active = false;
            return;
        }

        base.Close();
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        UIManager.Instance.ShowTopUI(true);
    }

    /// <summary>
    /// The index is the value of QualityType and also the place of its mark in graphicButtons, so
    /// both must keep the same order. _InfoInit calls this as well, which means that opening the
    /// options sets the current quality again.
    /// </summary>
    public void OnClickBtnGraphic(int index)
    {
        for (var i = 0; i < graphicButtons.Length; i++)
        {
            graphicButtons[i].Active = i == index;
        }

        GraphicManager.Instance.QualityChanage((QualityType)index);
    }

    public void OnClickBtnBGM()
    {
        // Works as a switch, not a level: a volume of 0.4 goes to 0, and the next press brings it
        // to 1, not back to 0.4.
        Volume.BGMVolume = Volume.BGMVolume > 0 ? 0 : 1;
        bgmButton.Active = Volume.BGMVolume > 0;
    }

    public void OnClickBtnSFX()
    {
        Volume.SFXVolume = Volume.SFXVolume > 0 ? 0 : 1;
        sfxButton.Active = Volume.SFXVolume > 0;
    }

    public void OnClickBtnNotification()
    {
        PushNotiManager.Instance.ToglePushNoti();
        // Read back after the switch rather than flipped here, so the mark shows what was really
        // stored.
        notificationButton.Active = LocalUserInfo.Instance.isPushNoti;
    }

    public void OnClickBtnSpecialEffects()
    {
        // Seconds.
        const double slide = 0.5;
        var on = !GraphicManager.Instance.GraphicOption.IsSpecialEffect;
        // A quick second press would otherwise leave two tweens pulling the slider in opposite
        // directions.
        _sequence?.Kill();
        _sequence = specialEffectsSlider.ValueTo(on ? 1 : 0, slide, Ease.InOutCirc);
        // Takes effect right away; the slider is still moving for half a second.
        GraphicManager.Instance.ChangeSpecialEffect(on);
    }

    private void _InfoInit()
    {
        OnClickBtnGraphic((int)GraphicManager.Instance.QualityType);
        // Set without a slide, because on opening the switch only shows the state and nothing has
        // changed.
        specialEffectsSlider.Value = GraphicManager.Instance.GraphicOption.IsSpecialEffect ? 1 : 0;
        bgmButton.Active = Volume.BGMVolume > 0;
        sfxButton.Active = Volume.SFXVolume > 0;
        userIDText.Text = LocalUserInfo.Instance.User.guid;
        gameVerstionText.Text = Version();
        UpdateLanguageText();
        // A list left open by an earlier visit would make the first Close hide it instead of
        // closing the options.
        languageScrollRect.Active = false;
        UIManager.Instance.HideTopUI();
        _UpdateLogInOutButton();
        UpdateCommunityButton();
    }

    private static string Version()
    {
        var version = $"Game Ver : {App.Device.Version}";
        // The live build shows the version alone; others put the name of their build type in front
        // of it.
        return Main.Instance.buildType == BuildType.Live ? version : $"{Main.Instance.buildType} {version}";
    }
}
