/*
 * Shows the gold and hearts that MoneyTimeReward_Offline.OpenUI has worked out, with the time away
 * against the longest time that is paid. The player takes them plainly, or doubled after a video.
 * Both ways end in GetOfflineReward, which pays the amounts kept in the reward object, not the
 * texts shown here.
 */
using Brambleworks;
using UI;

/// <summary>What came in while the player was away, and how much more the jar would have held.</summary>
public partial class MoneyRewardUI_Offline : MoneyRewardUI
{
    internal Label _tfGoldValue = null!, _tfHeartValue = null!;
    internal Label _tfMaxTime = null!, _tfCurrentTime = null!;
    internal Slider _slider = null!;

    private MoneyTimeReward_Offline _rewardData = null!;

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        _rewardData = (MoneyTimeReward_Offline)((UIParamUIMoneyReward)data!).timeReward;
        _tfGoldValue.Text = NumericalFormatter.Format(_rewardData.GetGoldRewardValue());
        _tfHeartValue.Text = NumericalFormatter.Format(_rewardData.GetHeartRewardValue());
        _SetTime();
        ShowTicket();
    }

    public void OnClickGetReward()
    {
        if (WASServerClient.Instance.IsConnectNetwork())
        {
            // Paying clears the amounts in the reward object, so a second press finds nothing left
            // to pay.
            _rewardData.GetOfflineReward(false);
            Close();
        }
        else
        {
            Close();
            UIManager.Instance.ShowNetworkErrorPop(null);
        }
    }

    public void OnClickGetRewardAfterAds()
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

        Watch(
            AdType.OfflineReward,
            (AttributionLogToken.ADS_OFFLINE_TRY, AnalyticsLogToken.ADS_OFFLINE_TRY),
            (AttributionLogToken.ADS_OFFLINE_SUCCESS, AnalyticsLogToken.ADS_OFFLINE_SUCCESS),
            watched =>
            {
                // A video that was broken off pays nothing and leaves the reward's state alone, so
                // it can be offered again.
                if (watched)
                {
                    _rewardData.GetOfflineReward(true);
                }
            });
    }

    /// <summary>In minutes, however many.</summary>
    private static string _SetBoostingTime(int seconds) => $"{seconds / 60:00}:{seconds % 60:00}";

    private void _SetTime()
    {
        var longest = (int)CSVDataManager.Instance.GetOffLineRewardMaxTime();
        // Saved seconds may exceed what is paid. With 9000 saved and a longest time of 7200, both
        // texts read 120:00 and the slider stands at 1.
        var away = Math.Min(LocalUserInfo.Instance.User.offlineReward, longest);
        (_tfMaxTime.Text, _tfCurrentTime.Text) = (_SetBoostingTime(longest), _SetBoostingTime(away));
        // The cast keeps the fraction: 5400 of 7200 gives 0.75, where whole numbers would give 0.
        _slider.Value = away / (float)longest;
    }
}
