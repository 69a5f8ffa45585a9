/// <summary>Says that a reward waits: one line for the main quest, a cup for achievements. A touch opens them.</summary>
public class NoticeClearInfo : MenuComponentElement
{
    internal SceneObject questObj = null!;
    internal SceneObject achievementObj = null!;
    internal Group questCanvasGroup = null!;
    internal Group achievementCanvasGroup = null!;
    internal LocalFont questDescText = null!;
    internal LocalFont achievementDescText = null!;

    private TweenPart[] _questOpenAnimations = [];
    private TweenPart[] _achievementOpenAnimations = [];
    private bool _isReady;
    /// <summary>
    /// The finished quest last shown, by which UpdateQuest notices that another one has taken its
    /// place.
    /// </summary>
    private int _questId;

    private static QuestElement? Quest => QuestController.Instance.QuestHandler.GetQuest();

    private static AchievementElement? Achievement => QuestController.Instance.AchivementHandler.GetCompleteAchievement();

    public void ShowInfo(bool isQuest, bool isAni)
    {
        var (panel, group, motions) = isQuest ? (questObj, questCanvasGroup, _questOpenAnimations) : (achievementObj, achievementCanvasGroup, _achievementOpenAnimations);
        // A message about something already on show does not play the opening again. Without isAni
        // the code goes on and puts the panel into its final look, even when it is active.
        if (isAni && panel.Active)
        {
            return;
        }

        panel.Active = true;
        if (isAni)
        {
            UIManager.Instance.TakeTurn();
            motions.Restart();
        }
        else
        {
            // Puts the motions at their end, then sets full alpha and size, so the panel looks
            // open even if an opening was broken off halfway.
            Array.ForEach(motions, static motion => motion.ToEnd());
            (group.Alpha, panel.LocalScale) = (1, Vector3.One);
        }
    }

    public void HideInfo(bool isQuest) => (isQuest ? questObj : achievementObj).Active = false;

    public void OnClickBtnQuest() => UIManager.Instance.Show(E_UIType.QuestUI);

    public void OnClickBtnAchievement() => UIManager.Instance.Show(E_UIType.AchievementUI);

    protected override void OnStarted()
    {
        (_questOpenAnimations, _achievementOpenAnimations) = (Object.FindTweens("OpenQuestInfo"), Object.FindTweens("OpenAchievementInfo"));
        // The motions are found before this, because UpdateAll at the end hands them to ShowInfo.
        // Both panels are hidden first, so that only a reward that waits brings one back.
        Listen(MessageManager.Instance.AddMessageEvent);
        HideInfo(isQuest: true);
        HideInfo(isQuest: false);
        _isReady = true;
        UpdateAll();
    }

    protected override void OnEnabled()
    {
        if (_isReady)
        {
            // Messages bring changes with a motion; coming back to the screen brings them without
            // one.
            UpdateAll();
        }
    }

    protected override void OnDisabled()
    {
        // An opening stopped here is not resumed. The UpdateAll of the next OnEnabled moves it to
        // its end if the reward still waits, or hides the panel.
        Array.ForEach(_questOpenAnimations, static motion => motion.Pause());
        Array.ForEach(_achievementOpenAnimations, static motion => motion.Pause());
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.MenuNoticeQuestClear, _OnQuest);
        how(eMESSAGE_CODE.MenuNoticeQuestComplete, _OnQuest);
        how(eMESSAGE_CODE.MenuNoticeQuestRewardComplete, _OnQuest);
        how(eMESSAGE_CODE.MenuNoticeAchievementComplete, _OnAchievement);
    }

    private void _OnQuest(IMessage message) => UpdateQuest(isAni: true);

    private void _OnAchievement(IMessage message) => UpdateAchievement(isAni: true);

    private void UpdateAll()
    {
        UpdateQuest(isAni: false);
        UpdateAchievement(isAni: false);
    }

    private void UpdateQuest(bool isAni)
    {
        // Before the game is set up there is no quest, and the panel stays as OnStarted left it,
        // hidden.
        if (Quest is not { } quest)
        {
            return;
        }

        // After a reward the same element already holds the next quest. If that one is short of
        // its target, the panel goes away here.
        if (!quest.IsClearQuest() || !MenuGroupQuest.IsTime)
        {
            HideInfo(isQuest: true);
            return;
        }

        // Hiding makes the panel inactive, so ShowInfo does not take it for one already on show.
        // If quest 5 was shown and quest 6 is finished from its start, the ids differ and the
        // opening plays again for 6.
        if (quest.QuestId != _questId)
        {
            // The next one was done already: it comes as the one before it came.
            HideInfo(isQuest: true);
            _questId = quest.QuestId;
        }

        // Measuring comes after the words are written, or the line would keep the width of the old
        // text. A panel without a MenuQuestGroup_Complete is simply not fitted.
        questDescText.SetChangeLocalText(() =>
        {
            questDescText.text = QuestTexts.ShortGoal(quest);
            // Its line is as wide as the words.
            questObj.Get<MenuQuestGroup_Complete>()?.FitWords();
        });
        ShowInfo(isQuest: true, isAni);
    }

    private void UpdateAchievement(bool isAni)
    {
        // No achievement, one already paid, one short of its target, or a first chapter still
        // running: each hides the cup. This is checked before the text callback, which needs an
        // achievement.
        if (Achievement is not { IsRewardComplete: false } achievement || !achievement.IsClearQuest() || !MenuGroupQuest.IsTime)
        {
            HideInfo(isQuest: false);
            return;
        }

        achievementDescText.SetChangeLocalText(() => achievementDescText.text = QuestTexts.ShortGoal(achievement));
        ShowInfo(isQuest: false, isAni);
    }
}
