/// <summary>The Carpenter is at it. Ruby ends it at once, and a tip when little is left.</summary>
public class DecoMakingSlot_InProduction : DecoMakingSlot_StateBase
{
    internal LocalFont remainTimeText = null!;
    internal Slider _remainBar = null!;
    internal BaseUpgradeButton _rubyButton = null!;
    internal SceneObject adButtonObj = null!;

    /// <summary>The tip button's two signs: a tip, and one of the tickets that skip it.</summary>
    internal SceneObject adFreeObj = null!, adItemObj = null!;
    internal Label adItemAmountText = null!;

    /// <summary>
    /// What is on show now, so that texts are rewritten only on a change. Open sets both to -1; the
    /// seconds never fall below 0, so the first pass after it always writes them.
    /// </summary>
    private int _price, _second;

    public override void Open()
    {
        (_price, _second) = (-1, -1);
        Execute(0);
    }

    public override void Execute(float fElapsed)
    {
        if (_decoMakingHandler is not { } making)
        {
            return;
        }

        var left = Math.Max(0, making.RemainTime);
        // Moves on every call, before the early return below. With a making time of 200 and 50
        // left it stands at 1 - 0.25 = 0.75.
        _remainBar.Value = 1 - left / making.decoMakingData.making_time;
        // The rest is refreshed once per whole second: 59.9 and 59.2 both give 59, so the second
        // call stops here.
        if ((int)left == _second)
        {
            return;
        }

        _second = (int)left;
        remainTimeText.text = TimeManager.Instance.TimeLeft(_second);
        adButtonObj.Active = making.IsTipEnough;
        AdManager.ShowWay(adFreeObj, adItemObj, adItemAmountText);
        if (making.Price != _price)
        {
            _price = making.Price;
            _rubyButton.GetButtonState()?.SetValue(_price);
        }
    }

    public void OnClickBtnRubyComplete()
    {
        if (_decoMakingHandler is { } making)
        {
            making.Finish(making.Price, making.makingInfoItem.startTime);
        }
    }

    public void OnClickBtnAdComplete()
    {
        if (_decoMakingHandler is { } making)
        {
            // Read before the video starts. The callback keeps this start time and this handler,
            // so choosing another idea meanwhile does not change what gets finished.
            var started = making.makingInfoItem.startTime;
            AdManager.Instance.ShowRewardedVideoAd(AdType.Craft, end =>
            {
                if (end.resultType == AdResultType.SUCCESS_REWARD)
                {
                    making.Finish(0, started);
                }
            });
        }
    }

    protected override void OnCreated() => _rubyButton.Init(E_MoneyType.Ruby, OnClickBtnRubyComplete);
}
