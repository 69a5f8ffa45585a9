/// <summary>How a ticket tears.</summary>
public partial class TravelerUI_Ticket
{
    // Of the time in which the window closes.
    private const float PartingTime = 0.9f;

    internal Rect leftTicket = null!, rightTicket = null!;
    internal SceneObject tearEffectObj = null!;

    private static readonly Vector2 Apart = new(20, 10);

    /// <summary>
    /// Where the halves lie on a whole ticket, read once in OnCreated. Reset needs them because
    /// Part slides the halves away.
    /// </summary>
    private Vector2 _originLeftPos, _originRightPos;
    private Sequence? _tearSeq, _tearSeq2;
    private TweenPart[] _tearAnis = [];

    /// <summary>Whole again.</summary>
    public void Reset()
    {
        // Killed before anything is put back: a sequence still running could move the halves
        // again, or reach Part and close the window.
        _tearSeq?.Kill();
        _tearSeq2?.Kill();
        (_tearSeq, _tearSeq2) = (null, null);
        _tearAnis.ToStart();

        (leftTicket.Object.LocalEuler, rightTicket.Object.LocalEuler) = (default, default);
        (leftTicket.AnchoredPosition, rightTicket.AnchoredPosition) = (_originLeftPos, _originRightPos);
        tearEffectObj.Active = false;
    }

    protected override void OnCreated()
    {
        (_originLeftPos, _originRightPos) = (leftTicket.AnchoredPosition, rightTicket.AnchoredPosition);
        tearEffectObj.Active = false;
        _tearAnis = Object.FindTweens("TearTicket");
    }

    /// <summary>The ticket tears, the window closes, and then the guest is invited.</summary>
    private void DoTearTicket()
    {
        tearEffectObj.Active = true;
        _tearAnis.Restart();

        // The invitation is only handed over here. The window keeps it, which blocks the back key,
        // and runs it in OnCloseEnd.
        UIManager.Instance.GetUI<TravelerUI>(E_UIType.TravelerUI)?.DoTearTicketAni(InvitationOf(Row));
        _tearSeq = this.Sequence().Interval(_tearAnis.Length()).Call(Part);
    }

    /// <summary>
    /// The row is bound when the tearing starts, so a Row set later does not change who is invited.
    /// </summary>
    private static Action InvitationOf(TravelerData? row) => row switch
    {
        null => TravelerController.Instance.InviteRandomTravler,
        { grade: E_TravelerGrade.Vip } => () => TravelerController.Instance.InviteVipTravler(row, bSaveServer: true, isFree: false),
        _ => () => TravelerController.Instance.InviteFixedTraveler(row.id),
    };

    private void Part()
    {
        UIManager.Instance.Close(E_UIType.TravelerUI, false, true);
        // With a hide animation of 0.5 seconds the halves part in 0.45, just before the window is
        // gone.
        var time = PartingTime * (UIManager.Instance.GetUI<TravelerUI>(E_UIType.TravelerUI)?.GetHideAniTime ?? 0);
        // The left half moves by (-20, 10) and the right by (20, 10), each from where it lies now.
        _tearSeq2 = this.Sequence()
            .Append(leftTicket.Object.SlideTo(leftTicket.AnchoredPosition + Apart with { X = -Apart.X }, time))
            .Join(rightTicket.Object.SlideTo(rightTicket.AnchoredPosition + Apart, time));
    }
}
