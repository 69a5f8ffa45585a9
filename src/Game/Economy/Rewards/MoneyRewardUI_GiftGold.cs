/*
 * Shows the gold that MoneyTimeReward_GiftGold.OpenUI has just fixed and lets the player claim it
 * by watching a video. OnOpenStart takes the reward object from the parameter, and Show then
 * settles the package button. A press on the claim button closes the popup first; the result of
 * Watch goes straight to GetGiftGold, which alone decides whether the box is taken.
 */
using Brambleworks;
using UI;

/// <summary>The whale's box, and a way to the package that makes it bigger.</summary>
public partial class MoneyRewardUI_GiftGold : MoneyRewardUI
{
    private const int WhalePackage = 16;

    internal Label _tfValue = null!;
    internal ConnectPackageButton? _packageButton;

    private MoneyTimeReward_GiftGold _rewardData = null!;

    public override void Init()
    {
        if (_packageButton is not null)
        {
            _packageButton.Object.Active = false;
        }
    }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        _rewardData = (MoneyTimeReward_GiftGold)((UIParamUIMoneyReward)data!).timeReward;
        _tfValue.Text = NumericalFormatter.Format(_rewardData.GiftGold);
        ShowTicket();
    }

    public override void Show()
    {
        base.Show();
        if (_packageButton is null)
        {
            return;
        }

        // The button stays only while the package has no purchase record. Otherwise it is
        // destroyed and the field set to null, so that a later Show or OnCloseEnd does not touch a
        // dead object.
        if (LocalUserInfo.Instance.GetPackageBuyItem(WhalePackage) is null)
        {
            _packageButton.Init(PackageSubscribePathInType.Direct, WhalePackage, false);
        }
        else
        {
            _packageButton.Object.Destroy();
            _packageButton = null;
        }
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        _packageButton?.Close();
    }

    public void OnClickGetReward()
    {
        if (!IsActivated)
        {
            // It closes already: a second press would spend a second ticket.
            return;
        }

        Close();
        if (!UIManager.Instance.CheckNetwork())
        {
            return;
        }

        if (GamePlayManager.Instance.PlayMode == GamePlayMode.DecoObject)
        {
            GamePlayManager.Instance.SetPlayMode(GamePlayMode.Normal);
        }

        // The callback is bound to the reward object, not to this popup, so it still works after
        // the popup has closed.
        Watch(
            AdType.GiftBox,
            (AttributionLogToken.ADS_WHALE_TRY, AnalyticsLogToken.ADS_WHALE_TRY),
            (AttributionLogToken.ADS_WHALE_SUCCESS, AnalyticsLogToken.ADS_WHALE_SUCCESS),
            _rewardData.GetGiftGold);
    }
}
