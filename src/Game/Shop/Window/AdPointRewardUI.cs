/// <summary>Tips heard: each one counts, and enough of them bring ruby.</summary>
public class AdPointRewardUI : Component
{
    internal Slider _pointProgress = null!;
    internal Label _pointCount = null!;
    internal Image[] _rewardIcon = [];
    internal Label[] _rewardAmount = [];

    /// <summary>Not yet, and ready to be taken.</summary>
    internal SceneObject[] _rewardButtonObj = [];
    internal SceneObject _notificationObj = null!;

    // Seconds.
    private const double FillTime = 0.5;
    private const int Icons = 5;

    /// <summary>
    /// Kept so that the next update can stop it while it still runs.
    /// </summary>
    private Tween? _addPointSliderSequence;

    /// <summary>
    /// Draws bar, count and buttons from the saved points. It runs on each AdPointUpdate message
    /// and can be called from outside.
    /// </summary>
    public void UpdatePoint()
    {
        var (points, rules) = (LocalUserInfo.Instance.User.adPoint, CSVDataManager.Instance.constantData);
        // Two tweens on one slider would pull it to different values, so the old one goes first.
        _addPointSliderSequence?.Kill();
        // The cast keeps the fraction, which whole-number division would drop: 30 of 100 gives
        // 0.3. Min caps a surplus, so 130 of 100 fills the bar to 1.
        _addPointSliderSequence = _pointProgress.ValueTo(Math.Min(1, points / (float)rules.point_reward_max_point), FillTime, Ease.OutBack);
        _pointCount.Text = $"{points}p / {rules.point_reward_max_point}p";
        // The reward has its own threshold, apart from the bar's maximum: with 50 needed and a
        // maximum of 100, the button is ready at half a bar.
        var isDue = points >= rules.point_reward_need_point;
        (_rewardButtonObj[0].Active, _rewardButtonObj[1].Active, _notificationObj.Active) = (!isDue, isDue, isDue);
    }

    public void OnClickReward()
    {
        var (save, rules) = (LocalUserInfo.Instance, CSVDataManager.Instance.constantData);
        // Checked against the save itself, whatever button is showing.
        if (save.User.adPoint < rules.point_reward_need_point)
        {
            return;
        }

        LogManager.OnAnalyticsLogEvent("Ruby_Get", "AdPoint", rules.point_reward_amount);
        MoneyDataController.Instance.AddFreeRuby(rules.point_reward_amount, false);
        MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Ruby, rules.point_reward_amount, _rewardButtonObj[1].Position, Icons, false, false, false);
        // Hands over the needed points, not the whole count: at 70 points with 50 needed, 50 are
        // passed.
        save.UsePoint(rules.point_reward_need_point);
        MessageSender.Instance.ShopPriceUpdate();
        ShopManager.Instance.NotificationUpdate();
    }

    /// <summary>
    /// Fills in icon and amount and starts listening, but does not draw the points; that takes a
    /// call to UpdatePoint or a message.
    /// </summary>
    protected override void OnEnabled()
    {
        var rules = CSVDataManager.Instance.constantData;
        Array.ForEach(_rewardIcon, icon => icon.Sprite = DefsFunc.GetRewardIcon(rules.point_reward_type, 0));
        Array.ForEach(_rewardAmount, text => text.Text = Localization.Instance.Join($"x{rules.point_reward_amount}", Localization.Instance.GetLocalText("local_shop_receive")));
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.AdPointUpdate, _OnAdPointUpdate);
    }

    protected override void OnDisabled()
    {
        // The manager may already be gone when the game shuts down, so it is asked for before
        // Instance is touched.
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.AdPointUpdate, _OnAdPointUpdate);
        }
    }

    private void _OnAdPointUpdate(IMessage message) => UpdatePoint();
}
