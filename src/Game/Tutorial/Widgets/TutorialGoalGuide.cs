using Brambleworks;

namespace Stillwater.Tutorial;

/// <summary>How many are done of how many, for what is counted one by one.</summary>
public sealed class TutorialGoalGuide : Component
{
    internal Label goalText = null!;

    private TweenPart[] _showAnis = [], _hideAnis = [];
    private string _localKey = "";
    private int _currentValue, _maxValue;

    public void Init()
    {
        (_showAnis, _hideAnis) = (Object.FindTweens("GuideShow"), Object.FindTweens("GuideHide"));
        Object.Active = false;
    }

    /// <param name="localKey">The text, with a gap for "2/3".</param>
    /// <param name="startValue">How many are done already.</param>
    /// <param name="maxValue">The goal.</param>
    public void ShowGoalGuide(string localKey, int startValue, int maxValue)
    {
        (_localKey, _currentValue, _maxValue) = (localKey.Trim(), startValue, maxValue);
        UpdateText(true, 0);
        Show();
    }

    /// <summary>How much gold there is of what the next invitation costs.</summary>
    /// <param name="localKey">The text, with a gap for both amounts.</param>
    public void ShowInviteNormalFriendFeeGuide(string localKey)
    {
        _localKey = localKey.Trim();
        UpdateTextForIniviteNormalFriend();
        Show();
    }

    /// <param name="update">Adds to what is done; otherwise takes its place.</param>
    /// <param name="addValue">So many.</param>
    public void UpdateText(bool update, int addValue)
    {
        _currentValue = Math.Min(update ? _currentValue + addValue : addValue, _maxValue);
        Write($"{_currentValue}/{_maxValue}");
    }

    public void UpdateTextForIniviteNormalFriend() =>
        Write($"{NumericalFormatter.Format(MoneyDataController.Instance.GetTotalGold())}/{NumericalFormatter.Format(TravelerController.Instance.InviteFee)}");

    public void Close()
    {
        if (Object.Active)
        {
            _hideAnis.Restart();
        }
    }

    private void Show()
    {
        Object.Active = true;
        _showAnis.Restart();
    }

    private void Write(string progress) => goalText.Text = Localization.Instance.GetLocalTextFormat(_localKey, progress) ?? "";
}
