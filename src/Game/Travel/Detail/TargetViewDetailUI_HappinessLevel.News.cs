/*
 * Shows what gifts have just brought: a number that rises, waits and fades, and a letter that
 * flies to the traveler's page and leaves a button for a while. Gifts that arrive while the number
 * is up add to _addPoint, and _aniState decides whether the running sequence goes on or is
 * replaced. HidePoints ends such a run, and ResetNews cuts everything short when Init shows a
 * traveler.
 */
using Brambleworks.Actor;
using UI;

/// <summary>What gifts have just brought: points, and at a new level a letter.</summary>
public partial class TargetViewDetailUI_HappinessLevel
{
    // Units above its place where the number begins and stays.
    private const float Low = 16, High = 40;

    // Seconds.
    private const double RiseTime = 0.7, Beat = 0.2, StayTime = 1, FadeTime = 0.7, LetterTime = 3, LetterFade = 0.8;

    /// <summary>A new letter, before it flies to the traveler's page.</summary>
    internal SceneObject letterIconObj = null!;

    /// <summary>For a moment a way to the new letter.</summary>
    internal Group letterButtonCanvasGroup = null!;
    internal Button letterButton = null!;
    internal Label happinessAddPointText = null!;

    private Sequence? _letterButtonSequence, _addPointSequence;
    private AniState _aniState = AniState.End;

    /// <summary>All points since the number came up.</summary>
    private int _addPoint;

    /// <summary>
    /// Start lasts while the number rises, Aning from there until it is hidden, and End while there
    /// is none.
    /// </summary>
    private enum AniState
    {
        Start,
        Aning,
        End,
    }

    public void HappinessAddPointTween(int giftPoint)
    {
        if (!_baseActor.Alive() || _baseActor.HappinessLevel.IsMaxLevel)
        {
            return;
        }

        var (text, one) = (happinessAddPointText, happinessAddPointText.Object);
        one.Active = true;
        _addPoint += giftPoint;
        text.Text = $"+{_addPoint}";
        // The text already holds the new sum, and the sequence that is still rising will go on to
        // hold and fade it.
        if (_aniState == AniState.Start)
        {
            return;
        }

        _addPointSequence?.Kill();
        _addPointSequence = this.Sequence();
        if (_aniState == AniState.End)
        {
            _aniState = AniState.Start;
            (one.Rect!.AnchoredPosition, one.LocalScale, text.Alpha) = (new Vector2(0, Low), Vector3.One, 0);
            _addPointSequence.Append(one.SlideTo(new Vector2(0, High), RiseTime, Ease.InOutCirc)).Join(text.FadeTo(1, RiseTime, Ease.InOutCirc)).Call(() => _aniState = AniState.Aning);
        }
        else
        {
            (one.LocalScale, text.Alpha) = (Vector3.One, 1);
            // The killed sequence may have been in mid-beat or mid-fade, hence the reset of scale
            // and alpha; the place stays, as the rise is over. A gift of 10 and then one of 5
            // reads +15.
            _addPointSequence.Append(one.ScaleTo(1.2, Beat, Ease.InOutCirc)).Append(one.ScaleTo(1, Beat, Ease.InOutCirc));
        }

        // Follows either beginning, so a gift after the rise starts the full waiting time again.
        _addPointSequence.Interval(StayTime).Append(text.FadeTo(0, FadeTime, Ease.InOutCirc)).Call(HidePoints);
    }

    /// <summary>A level has been reached while the player looks on.</summary>
    public void OpenLetterOfMindIcon(BaseActor actor)
    {
        // The screen above is needed because it owns the pool that the flying letter comes from.
        if (!Object.IsLive || actor != _baseActor || Object.GetAbove<TargetViewDetailUI>() is not { } screen)
        {
            return;
        }

        letterIconObj.Active = true;
        screen.FlyItemByLetter(letterIconObj.Position, () =>
        {
            letterIconObj.Active = false;
            // Handlers would pile up otherwise, and one click would open the page once for each
            // letter so far.
            letterButton.Clicked.Clear();
            letterButton.Clicked.Add(() => OnClickBtnLetterIcon(actor));
            (letterButton.Object.Active, letterButtonCanvasGroup.Alpha) = (true, 1);
            _letterButtonSequence?.Kill();
            _letterButtonSequence = this.Sequence().Interval(LetterTime).Append(letterButtonCanvasGroup.FadeTo(0, LetterFade, Ease.Linear)).Call(() => letterButton.Object.Active = false);
        });
    }

    /// <summary>Letters are read on the traveler's page.</summary>
    public void OnClickBtnLetterIcon(BaseActor actor)
    {
        letterButton.Object.Active = false;
        UIManager.Instance.Show(E_UIType.TravelerDetailUI, new UIParamBaseActor(actor, null));
    }

    private void HidePoints() => (_addPointSequence, _aniState, _addPoint, happinessAddPointText.Object.Active) = (null, AniState.End, 0, false);

    private void ResetNews()
    {
        // Killed before HidePoints, which lets go of the sequence without stopping it.
        _addPointSequence?.Kill();
        _letterButtonSequence?.Kill();
        HidePoints();
        letterIconObj.Active = letterButton.Object.Active = false;
    }
}
