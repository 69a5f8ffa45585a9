using Brambleworks;

/// <summary>Tips: pages in any order, side by side. A long one slides on from page to page.</summary>
public partial class GuidePopUpUI
{
    private const float PageTime = 8;
    private const double SlideTime = 1;
    private const double BarFadeTime = 0.3;

    // Of pages beside the one in the middle.
    private const float PaleAlpha = 0.45f;

    internal SceneObject adGuideBox = null!;

    /// <summary>Holds the pages, from the left.</summary>
    internal SceneObject adGuideScrollTr = null!;
    internal Group adProgressCanvasGroup = null!;
    internal Slider adProgressBar = null!;

    private readonly List<Vector2> _adGuideOriginPos = [];
    private int[] _randomGuideIds = [];
    private int _radomGuideIdx;
    private List<GuideBox> _adGuideBoxList = [];

    private void ShowTips()
    {
        if (_adGuideBoxList.Count == 0)
        {
            _randomGuideIds = [.. CSVDataManager.Instance.GuidePopUpData.Select(static row => row.id)];
            _adGuideBoxList = adGuideScrollTr.AllBelow<GuideBox>();
            _adGuideOriginPos.AddRange(_adGuideBoxList.Select(static box => box.rectTransform.AnchoredPosition));
        }

        _randomGuideIds.Shuffle();
        _radomGuideIdx = 0;
        for (var place = 0; place < _adGuideBoxList.Count; place++)
        {
            var box = _adGuideBoxList[place];
            box.posIdx = place;
            box.rectTransform.AnchoredPosition = _adGuideOriginPos[place];
            box.canvasGroup.Alpha = AlphaAt(place);
            ShowNextPage(box);
        }

        // Side by side they are all as tall.
        var tallest = _adGuideBoxList.Max(static box => box.rectTransform.SizeDelta.Y);
        _adGuideBoxList.ForEach(box => box.rectTransform.SizeDelta = box.rectTransform.SizeDelta with { Y = tallest });
        Run(_CheckAdTime());
    }

    private IEnumerable<Wait> _CheckAdTime()
    {
        adProgressBar.Value = 1;
        adProgressCanvasGroup.FadeTo(1, BarFadeTime);
        float total = CSVDataManager.Instance.constantData.guide_ad_show_time, passed = 0, slid = 0;
        while (passed < total)
        {
            if (passed - slid >= PageTime)
            {
                slid = passed;
                _ShowNextGuide();
            }

            adProgressBar.Value = 1 - passed / total;
            // Nobody waits longer because the computer is slow.
            passed += TimeManager.Instance.deltaTime + TimeManager.Instance.stalledTime;
            yield return Next.Frame;
        }

        adProgressCanvasGroup.FadeTo(0, BarFadeTime);
        closeBtn.Interactable = true;
        confirmTxtObj.Active = true;
    }

    /// <summary>All pages move on by one to the left. The first one comes back at the right end with something new.</summary>
    private void _ShowNextGuide()
    {
        foreach (var box in _adGuideBoxList)
        {
            box.posIdx--;
            if (box.posIdx < 0)
            {
                box.posIdx = _adGuideBoxList.Count - 1;
                box.rectTransform.AnchoredPosition = _adGuideOriginPos[box.posIdx];
                ShowNextPage(box);
            }
            else
            {
                box.Object.SlideTo(_adGuideOriginPos[box.posIdx], SlideTime, Ease.InSine);
                box.canvasGroup.FadeTo(AlphaAt(box.posIdx), SlideTime, Ease.InSine);
            }
        }
    }

    private void ShowNextPage(GuideBox box)
    {
        _SetGuide(_randomGuideIds[_radomGuideIdx], box);
        _radomGuideIdx = (_radomGuideIdx + 1) % _randomGuideIds.Length;
    }

    private float AlphaAt(int place) => place == _adGuideBoxList.Count / 2 ? 1 : PaleAlpha;
}
