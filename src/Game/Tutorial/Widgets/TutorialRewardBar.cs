/*
 * Announces a gain on a ribbon, then sends its icons off and hides the ribbon. ShowRewardBar fills
 * in the icon and amount, and a delayed callback, timed by the entry animation, does the rest;
 * IsComing is true in between.
 */
using Brambleworks;

namespace Stillwater.Tutorial;

/// <summary>What the player gets on the way, on a ribbon.</summary>
public sealed class TutorialRewardBar : Component
{
    private const int Icons = 5;

    internal Label rewardValueTxt = null!;
    internal Image rewardIconImg = null!;

    private TweenPart[] _rewardShowAnis = [], _rewardHideAnis = [];

    /// <summary>It is on its way: the wallet does not have it yet.</summary>
    public bool IsComing { get; private set; }

    public void Init()
    {
        (_rewardShowAnis, _rewardHideAnis) = (Object.FindTweens("RewardShow"), Object.FindTweens("RewardHide"));
        Object.Active = false;
    }

    public void ShowRewardBar(E_MoneyType moneyType, BigInteger value)
    {
        rewardIconImg.Sprite = DefsFunc.GetMoneyIcon(moneyType);
        rewardValueTxt.Text = $"+{NumericalFormatter.Format(value)}";
        // A second call drops the callback of the first, so only the latest gain finishes.
        StopAll();
        (Object.Active, IsComing) = (true, true);
        _rewardShowAnis.Restart();
        After(_rewardShowAnis.Length(), () =>
        {
            IsComing = false;
            // Other kinds of money get no icon effect; their ribbon just hides.
            if (moneyType is E_MoneyType.Gold or E_MoneyType.Heart or E_MoneyType.Ruby)
            {
                MessageSender.Instance.MoneyAcquireIconEffect(moneyType, value, default, Icons, true, true, false);
            }

            _rewardHideAnis.Restart();
        });
    }

    /// <summary>
    /// Keeps IsComing from staying true when the ribbon is switched off midway.
    /// </summary>
    protected override void OnDisabled() => IsComing = false;
}
