using UI;

/// <summary>
/// Help with pictures: one page that somebody has asked for, or as a tip, which stands in for an advertisement, a row of pages and a bar that has to run out.
/// All other screens make way.
/// </summary>
public partial class GuidePopUpUI : UIBase
{
    // Seconds of play.
    private const float ReadTime = 2;
    private const double FillTime = 0.5;

    internal Group canvasGroup = null!;
    internal ButtonEX closeBtn = null!;

    /// <summary>Shown when the window may be closed.</summary>
    internal SceneObject confirmTxtObj = null!;

    /// <summary>Height of a page by the number of its lines. From the last number on, the lines scroll.</summary>
    internal float[] popUpHeight = [];
    internal GuideBox basicGuideBox = null!;

    internal SceneObject tutorialProgressBarObj = null!;
    internal Slider tutorialProgressBar = null!;
    internal Label tutorialRateTxt = null!;

    private bool _isAD;
    private Action? _endCall;
    private List<UIBase> _covered = [];
    private UIParamGuideData? _shown;

    public override void Init()
    {
        closeBtn.Interactable = false;
        tutorialProgressBar.Value = adProgressBar.Value = 0;
        adProgressCanvasGroup.Alpha = 0;
    }

    public override void Remove() { }

    /// <summary>It stands in for an advertisement.</summary>
    public bool IsADGuidePopUpUI() => _isAD;

    /// <summary>A tip takes its time.</summary>
    public override bool BackKey() => !_isAD && base.BackKey();

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        var guide = _shown = (UIParamGuideData)data!;
        canvasGroup.Alpha = 1;
        (_isAD, _endCall) = (guide.isAd, guide.endCallBack);
        (adGuideBox.Active, basicGuideBox.Object.Active) = (_isAD, !_isAD);
        tutorialProgressBarObj.Active = guide.isTutorial;
        if (guide.isTutorial)
        {
            _SetTutorialProgressInfo(guide.tutorialStep, guide.tutorialMaxStep);
        }

        closeBtn.Interactable = false;
        confirmTxtObj.Active = !_isAD;
        if (_isAD)
        {
            ShowTips();
        }
        else
        {
            _SetGuide(guide.guideId, basicGuideBox);
            GamePlayManager.Instance.CallAfterDelay(ReadTime, () =>
            {
                // The next page has a time of its own.
                closeBtn.Interactable |= _shown == guide;
            });
        }

        CoveredScreens.Current.Uncover(_covered);
        _covered = CoveredScreens.Current.CoverAll(this);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        CoveredScreens.Current.Uncover(_covered);
        base.OnCloseStart(bForceHide);
    }

    public override void OnCloseEnd()
    {
        // Whoever is called may open the next page.
        var end = _endCall;
        (_endCall, _shown, _isAD) = (null, null, false);
        base.OnCloseEnd();
        end?.Invoke();
    }

    private void _SetTutorialProgressInfo(int step, int maxStep)
    {
        tutorialRateTxt.Text = $"{step}/{maxStep}";
        tutorialProgressBar.ValueTo(Math.Min(step / (float)maxStep, 1), FillTime, Ease.InCirc);
    }

    private void _SetGuide(int id, GuideBox guideBox)
    {
        var tables = CSVDataManager.Instance;
        if (tables.GetGuidePopUpData(id) is not { } row)
        {
            Log.Error($"There is no help page {id}");
            return;
        }

        var lines = tables.GetGuidePopUpInfoData(row.guide_info_id);
        guideBox.Init(row, lines, popUpHeight[Math.Clamp(lines.Length, 1, popUpHeight.Length) - 1], lines.Length >= popUpHeight.Length);
    }
}
