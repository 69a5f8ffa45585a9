using UI;

/// <summary>A few words of the story over the softly blurred world. All other screens make way.</summary>
public class NarrationUI : UIBase
{
    internal Group canvasGroup = null!;
    internal SceneObject storyArea = null!;
    internal Label storyTxt = null!;

    /// <summary>Lies behind words that are dark.</summary>
    internal SceneObject darkWordsObj = null!;
    internal Image frontIcon = null!;
    internal Image backIcon = null!;
    internal ButtonEX closeBtn = null!;

    /// <summary>A tenth of the blur's focal length in millimeters.</summary>
    internal float bokehRate = 25;

    // Of red, green and blue together.
    private const float HalfLight = 2;

    // World units.
    private const float Near = 4;

    private UIParamNarrationInfo? _data;
    private bool _isBokehOn;
    private TweenPart[] _showAnis = [];
    private List<UIBase> _covered = [];
    private Sequence? _printing;

    public override void Init()
    {
        _showAnis = Object.FindTweens("NarrationShow");
        Blank();
        storyArea.Active = false;
    }

    public override void Remove() { }

    /// <summary>The words have their time; afterwards the key goes on like the button.</summary>
    public override bool BackKey() => !closeBtn.Interactable || base.BackKey();

    public override void OnOpenStart(UIParam? data)
    {
        // Before it begins to show, or both would flash.
        closeBtn.Interactable = false;
        canvasGroup.Alpha = 1;
        base.OnOpenStart(data);
        if (data is UIParamNarrationInfo narration)
        {
            _data = narration;
            _SetNarration();
            CoveredScreens.Current.Uncover(_covered);
            _covered = CoveredScreens.Current.CoverAll(this);
        }

        _isBokehOn = false;
        _SetBokehDistance();
    }

    public override void OnCloseStart(bool bForceHide)
    {
        _printing?.Kill();
        CoveredScreens.Current.Uncover(_covered);
        base.OnCloseStart(bForceHide);
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        _isBokehOn = false;
        CameraManager.Instance.ToggleBokeh(false, -1);
        var end = _data?.endCallBack;
        _data = null;
        end?.Invoke();
    }

    internal void _SetBokehDistance()
    {
        var cameras = CameraManager.Instance;
        if (!_isBokehOn)
        {
            _isBokehOn = true;
            // Before everything that can be seen, or a part of the world would stay sharp behind the words.
            cameras.ToggleBokeh(true, Near);
        }

        cameras.SetBokehFocalLength(bokehRate * 10);
    }

    internal void _SetNarration()
    {
        Object.Active = true;
        var dialogue = _data!.dialogueInfo;
        var row = CSVDataManager.Instance.GetNarrationData(dialogue.narrationId);
        Blank();
        storyArea.Active = true;
        (storyTxt.Text, storyTxt.Size, storyTxt.Color) = ("", dialogue.fontSize, dialogue.color);
        var dark = dialogue.color.R + dialogue.color.G + dialogue.color.B < HalfLight;
        darkWordsObj.Active = dark;
        storyTxt.Rim = dark ? Color.Clear : Theme.Ink.WithAlpha(0.85f);
        _printing?.Kill();
        _printing = null;
        if (dialogue.startDelay > 0)
        {
            _printing = this.Sequence().Interval(dialogue.startDelay).Call(() => Print(row, dialogue));
        }
        else
        {
            Print(row, dialogue);
        }
    }

    private static void Show(Image icon, string atlas, string name)
    {
        if (name.Length > 0)
        {
            icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(atlas, name);
            icon.Object.Active = true;
        }
    }

    private void Blank()
    {
        frontIcon.Object.Active = backIcon.Object.Active = false;
        closeBtn.Object.Active = true;
        closeBtn.Interactable = false;
        _showAnis.ToStart();
    }

    private void Print(NarrationData? row, NarrationDialogueInfo dialogue)
    {
        storyTxt.Text = Localization.Instance.GetLocalText(row?.local_key);
        _showAnis.Restart();

        var shown = _data;
        GamePlayManager.Instance.CallAfterDelay((float)_showAnis.Length() * 0.5f + dialogue.minShowTime, () =>
        {
            // The next narration waits for its own time.
            closeBtn.Interactable |= _data == shown;
        });
        if (row is not null)
        {
            Show(frontIcon, row.atlas, row.front_icon);
            Show(backIcon, row.atlas, row.back_icon);
        }
    }
}
