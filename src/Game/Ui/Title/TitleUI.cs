/*
 * Shows the title, lets the player touch it once the entrance is nearly over, and then hands over
 * to the game. Init finds the motions and picks the logo, OnOpenStart plays the entrance and frees
 * the button after a delay. OnClickStartGame plays the closing motions, and StartWhenClosed waits
 * for them before it starts the game and closes the screen.
 */
using Scene;
using UI;

/// <summary>The first screen of play. A touch anywhere starts the game.</summary>
public class TitleUI : UIBase
{
    // Touches count when so much of the entrance is over.
    private const double WaitShare = 0.8;

    internal Image _titleLogo = null!;
    internal Button startTouchPanelBtn = null!;

    /// <summary>Not shown before the player has been in the game once.</summary>
    internal List<SceneObject> _bgImgs = [];

    private TweenPart[] _openAnim = [];
    private TweenPart[] _closeAnim = [];
    private bool _bCloseAnim;

    public override void Init()
    {
        if (!Tutor.IsLampLit)
        {
            _bgImgs.ForEach(static background => background.Active = false);
        }

        (_openAnim, _closeAnim) = (Object.FindTweens("Open"), Object.FindTweens("Close"));
        startTouchPanelBtn.Interactable = false;
        _titleLogo.Sprite = Assets.Load<Sprite>($"UI/Texture/Img_title_tindra_{LogoLanguage()}");
    }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        _openAnim.Restart();
        startTouchPanelBtn.Object.Active = true;
        startTouchPanelBtn.Interactable = false;
        // An entrance of 2 seconds frees the button after 1.6.
        After(_openAnim.Length() * WaitShare, () => startTouchPanelBtn.Interactable = true);
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        UIManager.Instance.CloseDestory(this);
    }

    public void OnClickStartGame()
    {
        // The flag is not set back, so a second touch during the closing cannot start the game
        // twice.
        if (_bCloseAnim)
        {
            return;
        }

        _bCloseAnim = true;
        _closeAnim.Restart();
        // Stands before Run, so that the routine started next is not among those stopped.
        StopAll();
        Run(StartWhenClosed());
    }

    /// <summary>
    /// Gives the end of the logo's asset name; languages without a logo of their own, such as Thai,
    /// take the English one.
    /// </summary>
    private static string LogoLanguage() => Localization.Instance.currentLanguage switch
    {
        SystemLanguage.Japanese => "Japan",
        SystemLanguage.ChineseSimplified => "Simplified",
        SystemLanguage.ChineseTraditional => "Traditional",
        SystemLanguage.Korean => "Korean",
        _ => "English",
    };

    private IEnumerable<Wait> StartWhenClosed()
    {
        while (UIShowTween.IsPlaying(_closeAnim))
        {
            yield return Next.Frame;
        }

        (SceneManager.Instance.CurrentContentScene as GameScene)?.StartGame();
        LogManager.SimpleEvent(AttributionLogToken.TITLE, AnalyticsLogToken.TITLE);
        // Comes after StartGame, so the title is still open when the game starts.
        Close();
    }
}
