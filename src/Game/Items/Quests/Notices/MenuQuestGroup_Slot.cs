/// <summary>A piece of the main quest's line.</summary>
public abstract class MenuQuestGroup_Slot : Component
{
    /// <summary>Seconds until it goes by itself. Endless: it stays.</summary>
    internal float _fPlayTime = 2;

    protected Sequence? _sequence;

    private TweenPart[]? _openAnimations;
    private TweenPart[]? _closeAnimations;

    internal bool Stays => float.IsPositiveInfinity(_fPlayTime);

    protected static QuestElement? Quest => QuestController.Instance.QuestHandler.GetQuest();

    public virtual void SetData()
    {
        // Looked up once and kept. SetData has to come before ShowInfo and HideInfo, which
        // otherwise skip their motions.
        _openAnimations ??= Object.FindTweens("OpenQuestInfo");
        _closeAnimations ??= Object.FindTweens("CloseQuestInfo");
    }

    public virtual void ShowInfo()
    {
        // Ends the countdown of an earlier showing, which would otherwise hide this one too soon.
        // With an endless _fPlayTime no new countdown starts, and only a call to HideInfo closes
        // the piece.
        _sequence?.Kill();
        _openAnimations?.Restart();
        if (!Stays)
        {
            _sequence = this.Sequence().Interval(_fPlayTime).Call(HideInfo);
        }
    }

    public virtual void HideInfo()
    {
        _sequence?.Kill();
        _closeAnimations?.Restart();
    }
}
