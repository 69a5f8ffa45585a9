/// <summary>The tickets below each other: first the one for somebody, then those for certain travelers, then the special guests.</summary>
public class TravelerUI_TicketListView : Component
{
    // The shop's packages that sell tickets for special guests, by ticket. A guest waits until the package may be offered.
    private static readonly IReadOnlyDictionary<int, int> Packages = new Dictionary<int, int>
    {
        [39001] = 18, [39002] = 19, [39003] = 20, [39005] = 22, [39006] = 33, [39009] = 17, [39010] = 39,
    };

    internal ScrollView scroll = null!;
    internal LayoutGroup ticketListContentTr = null!;

    /// <summary>How to get more room, when there is none but a way to it. Otherwise what the tickets in the purse are for, which are no train's.</summary>
    internal Label? hintText;

    /// <summary>The one for somebody.</summary>
    internal TravelerUI_Ticket normalTicket = null!;

    /// <summary>Hidden ones to copy.</summary>
    internal TravelerUI_Ticket fixedTicket = null!, vipTicket = null!;

    /// <summary>Everybody who is here, below the tickets: shown when nobody is left to come.</summary>
    internal SceneObject friends = null!, friendList = null!;
    internal TravelerUI_Friend friendOrigin = null!;

    private readonly List<TravelerUI_Friend> _friends = [];
    /// <summary>
    /// The copies in use, in the order in which they are shown. normalTicket is not among them, so
    /// whatever goes through this list has to treat it separately.
    /// </summary>
    private readonly List<TravelerUI_Ticket> _placed = [];
    /// <summary>
    /// One pool for each template, since copies of the two are not interchangeable. Reset sorts a
    /// ticket back by the grade of its Row.
    /// </summary>
    private readonly Queue<TravelerUI_Ticket> _fixedTicketPool = [], _vipTicketPool = [];
    private TweenPart[] _loopAnis = [];

    public void Init()
    {
        (fixedTicket.Object.Active, vipTicket.Object.Active) = (false, false);
        _loopAnis = Object.FindTweens("Loop");
    }

    public void SetData()
    {
        // Brings the tickets of the last call back to their pools, from which Take draws below.
        // Without it they would stay in view and the list would grow with each showing.
        Reset();
        _loopAnis.Restart();

        hintText?.Text = !TravelerController.Instance.CanInviteNormalTravelerByArea && TravelAreaController.Instance.GetNextTravelElement() is not null ? Localization.Instance.GetLocalText("local_guide_4_line_2")
            : MoneyDataController.Instance.GetTotalTicket() > 0 ? Localization.Instance.GetLocalText("local_ticket_purse")
            : "";
        normalTicket.InitNormal(0);
        foreach (var id in TravelerController.Instance.GetCanInviteFixedNormalList)
        {
            Take(_fixedTicketPool, fixedTicket).InitNormal(id);
        }

        foreach (var row in CSVDataManager.Instance.GetTravelers(E_TravelerGrade.Vip))
        {
            // Guests who are here already get no ticket; IsListed decides about the others.
            if (!TravelerController.Instance.IsHaveTraveler(row.id) && IsListed(row))
            {
                var ticket = Take(_vipTicketPool, vipTicket);
                ticket.InitVip(row);
                // The fee value serves as key: ticket 39001 gives package 18, and a value without
                // an entry gives -1.
                ticket.packageButton?.Init(PackageSubscribePathInType.Traveler, Packages.GetValueOrDefault(row.invite_fee_value, -1), true);
            }
        }

        // The order matters: the friends go below tickets that are already placed, and the glide
        // starts from the top and searches the finished list.
        ShowFriends();
        ResetContentTrPosition();
        RunToSpecialGuest();
    }

    /// <summary>All tickets are whole again and go back.</summary>
    public void Reset()
    {
        foreach (var motion in _loopAnis)
        {
            motion.Pause();
        }

        normalTicket.Reset();
        // Each ticket is made whole and hidden before it is queued, so Take has only to switch it
        // on and fill it.
        foreach (var ticket in _placed)
        {
            ticket.Reset();
            ticket.Object.Active = false;
            (ticket.Row?.grade == E_TravelerGrade.Vip ? _vipTicketPool : _fixedTicketPool).Enqueue(ticket);
        }

        _placed.Clear();
    }

    public void ResetContentTrPosition()
    {
        // Stopped first, or a list still in motion could run on from the top.
        scroll.Stop();
        scroll.Content!.AnchoredPosition = scroll.Content.AnchoredPosition with { Y = 0 };
    }

    protected override void OnEnabled()
    {
        // Changes are not heard while the list is disabled; SetData draws all prices afresh.
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ChangeGold, _OnChangeGold);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ChangeRuby, _OnChangeRuby);
    }

    protected override void OnDisabled()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ChangeGold, _OnChangeGold);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ChangeRuby, _OnChangeRuby);
        }
    }

    /// <summary>Special guests stand last. While the window comes in, the list runs down to one whose ticket is in the purse.</summary>
    private void RunToSpecialGuest()
    {
        // Finds the first such guest in list order who can be invited right now; a ticket in the
        // purse is not enough if something else is in the way. During a tutorial the list stays at
        // the top.
        var ticket = _placed.Find(static ticket => ticket.Row is { grade: E_TravelerGrade.Vip, invite_fee_type: E_TravelerInviteFeeType.Ticket } row && TravelerController.Instance.IsInviteAble(row));
        if (ticket is null || UIManager.Instance.IsTutorialOn)
        {
            return;
        }

        this.Glide(0, 1, 0.5, share =>
        {
            var (list, view) = (scroll.Content!, scroll.Object.Rect!);
            // The shift that brings the ticket to the middle of the view, held between 0 and the
            // part of the list that does not fit. With a list of 1000 and a view of 400, a ticket
            // 900 below the top gives 700, held to 600; one 150 below gives -50, held to 0. The
            // sizes are read at each step, so a layout that still settles is followed.
            var below = list.High.Y - ticket.Object.LocalPosition.Y - view.Height / 2;
            list.AnchoredPosition = list.AnchoredPosition with { Y = share * Math.Max(0, Math.Min(below, list.Height - view.Height)) };
        }, Ease.OutCubic);
    }

    private void ShowFriends()
    {
        // The same count that makes the ticket for somebody say that nobody is left.
        friends.Active = TravelerController.Instance.RandomInviteNormalPossibleCount == 0;
        // Take moves each ticket to the end as well, so this has to happen after the last of them.
        friends.SiblingIndex = int.MaxValue;
        if (!friends.Active)
        {
            return;
        }

        var here = TravelerController.Instance.travelerDic;
        // Entries are copied only when they run short and are kept afterwards: with 3 at hand and
        // 5 travelers here, 2 are added.
        while (_friends.Count < here.Count)
        {
            _friends.Add(friendOrigin.Copy(friendList));
        }

        // Zip stops at the shorter side, so entries beyond the travelers would go on showing
        // earlier ones. A traveler without a table row leaves a hidden entry, too.
        _friends.ForEach(static friend => friend.Object.Active = false);
        foreach (var ((id, actor), friend) in here.Zip(_friends))
        {
            if (CSVDataManager.Instance.GetTravelerDataInAll(id) is { } row)
            {
                friend.Init(row, actor);
                friend.Object.Active = true;
            }
        }
    }

    /// <summary>
    /// A guest who is not paid with a ticket is listed at once. The others need two things:
    /// ticket_disable other than 0 or a ticket in the purse, and a package that passes the unlock
    /// check. With ticket_disable 0 and an empty purse the guest stays off the list, whatever the
    /// package says.
    /// </summary>
    private static bool IsListed(TravelerData row) =>
        row.invite_fee_type != E_TravelerInviteFeeType.Ticket
        || (row.ticket_disable != 0 || MoneyDataController.Instance.GetVipTicket(row.invite_fee_value) > 0)
        && CSVDataManager.Instance.PackageUnlockCheck(Packages.GetValueOrDefault(row.invite_fee_value, -1));

    private TravelerUI_Ticket Take(Queue<TravelerUI_Ticket> pool, TravelerUI_Ticket template)
    {
        var ticket = pool.TryDequeue(out var spare) ? spare : template.Copy(ticketListContentTr.Object);
        ticket.Object.Active = true;
        // A spare keeps its old place among its siblings; moved to the end, tickets stand in the
        // order in which they were taken.
        ticket.Object.SiblingIndex = int.MaxValue;
        _placed.Add(ticket);
        return ticket;
    }

    private void _OnChangeGold(IMessage message)
    {
        // The ticket for somebody is paid in gold but has no Row and is not in _placed, so Update
        // would pass it over.
        normalTicket.UpdateInfo();
        Update(E_TravelerInviteFeeType.Gold);
    }

    private void _OnChangeRuby(IMessage message) => Update(E_TravelerInviteFeeType.Ruby);

    private void Update(E_TravelerInviteFeeType paidWith)
    {
        foreach (var ticket in _placed)
        {
            // Tickets paid in another way keep what they show, as their price does not depend on
            // this purse.
            if (ticket.Row?.invite_fee_type == paidWith)
            {
                ticket.UpdateInfo();
            }
        }
    }
}
