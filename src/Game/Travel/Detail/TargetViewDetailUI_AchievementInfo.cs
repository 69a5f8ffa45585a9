/// <summary>An achievement that has just been reached.</summary>
public class TargetViewDetailUI_AchievementInfo : DetailBanner
{
    internal SceneObject _achievementInfoRoot = null!;
    internal LocalFont _tfAchievementDesc = null!;

    /// <summary>Has been told. As long as its reward waits, each further step is no news.</summary>
    private int _doneAchievement;

    private protected override SceneObject Root => _achievementInfoRoot;

    protected override void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how) => how(eMESSAGE_CODE.MenuNoticeAchievementComplete, _OnMenuNoticeAchivementComplete);

    private void _OnMenuNoticeAchivementComplete(IMessage message)
    {
        if (!Object.IsLive || QuestController.Instance.AchivementHandler.GetCompleteAchievement() is not { IsRewardComplete: false } achievement || !achievement.IsClearQuest() || achievement.QuestId == _doneAchievement)
        {
            return;
        }

        _tfAchievementDesc.SetChangeLocalText(() => _tfAchievementDesc.text = QuestTexts.ShortGoal(achievement));
        if (ShowInfo())
        {
            _doneAchievement = achievement.QuestId;
        }
    }
}
