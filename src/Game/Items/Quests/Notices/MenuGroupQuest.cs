/*
 * Turns the state of the current main quest into a gauge, a progress piece and a sound.
 * _UpdateState reads the quest into _eQuestState, and ShowQuest shows or hides the piece by that
 * state, so the state has to be refreshed first. Quest messages, subscribed in OnStarted and
 * dropped in OnDestroyed, drive both. While the state is None, ShowQuest reads the quest again
 * through LookAgain before it decides.
 */
using Brambleworks.Sound;

/// <summary>The main quest on the screen of play: what is next, and how far it has come.</summary>
public class MenuGroupQuest : Component
{
    internal Slider _questGage = null!;
    internal MenuQuestGroup_Progress _questProgress = null!;

    /// <summary>Heard when a quest is done.</summary>
    internal AudioEvent? _sound;

    private TweenPart[] _prograssTweens = [];
    private E_QuestState _eQuestState;

    /// <summary>It was done behind another screen or during a film, and is heard when the player is back.</summary>
    private bool _isUnheard;
    /// <summary>
    /// Keeps OnEnabled from showing anything until OnStarted has found the tweens and read the
    /// state.
    /// </summary>
    private bool _isReady;

    private enum E_QuestState
    {
        None = 0,
        Progress = 1,
        Complete = 2,
    }

    /// <summary>The first chapter is over: from here on there is always a next thing.</summary>
    internal static bool IsTime => Tutor.IsFirstChapterOver;

    private static QuestElement? Quest => QuestController.Instance.QuestHandler.GetQuest();

    public void ShowQuest()
    {
        if (_eQuestState == E_QuestState.None)
        {
            LookAgain();
        }

        var (piece, shown) = (_questProgress.Object, _eQuestState == E_QuestState.Progress);
        var isNew = shown && !piece.Active;
        piece.Active = shown;
        // A timed piece is shown again on each call, but one that stays plays its opening only
        // when it was hidden before.
        if (isNew || (shown && !_questProgress.Stays))
        {
            _questProgress.ShowInfo();
        }
    }

    protected override void OnStarted()
    {
        SoundManager.Instance?.LoadEvent(_sound);
        _prograssTweens = [.. _questGage.Object.AllBelow<TweenPart>()];
        Listen(MessageManager.Instance.AddMessageEvent);
        _UpdateState();
        ShowQuest();
        _isReady = true;
    }

    protected override void OnEnabled()
    {
        if (_isUnheard)
        {
            PlayDone();
        }

        if (_isReady)
        {
            ShowQuest();
        }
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
        how(eMESSAGE_CODE.MenuNoticeQuestClear, _OnMenuNoticeQuestClear);
        how(eMESSAGE_CODE.MenuNoticeQuestComplete, _OnMenuNoticeQuestComplete);
        how(eMESSAGE_CODE.MenuNoticeQuestRewardComplete, _OnMenuNoticeQuestComplete);
    }

    private void _UpdateState()
    {
        if (Quest is not { } quest || !IsTime)
        {
            (_questGage.Value, _eQuestState) = (0, E_QuestState.None);
            return;
        }

        // A finished quest gives 1 without dividing, which also covers a target of 0. Otherwise
        // the cast keeps the fraction: 3 of 4 gives 0.75, not 0.
        _questGage.Value = quest.IsClearQuest() ? 1 : quest.Count / (float)quest.MaxCount;
        // The order counts: only a finished quest reaches the second arm. Finished and paid, as
        // when no quest follows, gives None; finished and unpaid gives Complete.
        _eQuestState = quest switch
        {
            _ when !quest.IsClearQuest() => E_QuestState.Progress,
            { IsRewardComplete: true } => E_QuestState.None,
            _ => E_QuestState.Complete,
        };
        if (_eQuestState == E_QuestState.Progress)
        {
            _questProgress.SetData();
        }
    }

    private void _OnMenuNoticeQuestClear(IMessage message)
    {
        _prograssTweens.Restart();
        _UpdateState();
    }

    private void _OnMenuNoticeQuestComplete(IMessage message)
    {
        var isDone = Quest is { IsRewardComplete: false } quest && quest.IsClearQuest();
        // Nothing changes if the state already agrees, so a repeated message does not play the
        // sound twice. After a reward the next quest is unfinished while the state is still
        // Complete, and the update goes on.
        if (isDone == (_eQuestState == E_QuestState.Complete))
        {
            return;
        }

        _UpdateState();
        ShowQuest();
        if (_eQuestState == E_QuestState.Complete)
        {
            PlayDone();
        }
    }

    /// <summary>The first chapter may have ended meanwhile, and its quest with it.</summary>
    private void LookAgain()
    {
        _UpdateState();
        if (_eQuestState == E_QuestState.Complete)
        {
            PlayDone();
            // Sent after the state has become Complete, so this object's own handler returns at
            // once and only other listeners act on it.
            MessageSender.Instance.MenuNoticeQuestComplete();
        }
    }

    private void PlayDone()
    {
        // While the object is not live the sound is only noted; OnEnabled calls this again, which
        // plays it and clears the note.
        _isUnheard = !Object.IsLive;
        if (!_isUnheard)
        {
            SoundManager.Instance?.PlayEvent(_sound);
        }
    }
}
