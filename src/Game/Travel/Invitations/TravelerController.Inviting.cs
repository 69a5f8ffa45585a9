/*
 * Brings a new traveler in, by chance, by id, or as a special guest. The public methods check
 * whether the invitation is allowed, then Arrive makes the save entry and the body, Pay takes the
 * fee, and Show plays the film and leads to Introduce. This order matters: Arrive can fail and
 * then undoes its own entry, so payment comes only after it has succeeded. Messages, quest
 * progress and the server save follow at the end, when the traveler and the fee are both settled.
 */
using Brambleworks.Actor;
using UI;

/// <summary>How somebody new comes: a body, the price, the arrival, and the introduction.</summary>
public partial class TravelerController
{
    /// <summary>Nobody knows who it will be.</summary>
    public void InviteRandomTravler()
    {
        if (CanInviteRandomNormalTraveler)
        {
            // The upper bound is not drawn, so 4 candidates give an index from 0 to 3.
            _InviteNormalTraveler(_canInviteRandomList[Chance.Range(0, _canInviteRandomList.Count)]);
        }
    }

    public void InviteFixedTraveler(int nInviteId)
    {
        if (_canInviteFixedNormalList.Contains(nInviteId) && IsInviteAble(nInviteId))
        {
            _InviteNormalTraveler(nInviteId);
        }
    }

    /// <param name="vipData">The guest.</param>
    /// <param name="bSaveServer">The server gets the save at once.</param>
    /// <param name="isFree">A present: nothing is paid.</param>
    public void InviteVipTravler(TravelerData vipData, bool bSaveServer, bool isFree)
    {
        // Arrive stands last because it changes the save: it runs only when the guest is free or
        // can be paid for.
        if (!isFree && !IsAbleInviteCost(vipData) || Arrive(vipData) is not { } guest)
        {
            return;
        }

        if (!isFree)
        {
            Pay(vipData);
        }

        UpdateTravelerData();
        Show(guest, vipData);
        MessageSender.Instance.ChangeRuby();
        MessageSender.Instance.TravelerVisit(vipData.id, true);
        if (bSaveServer)
        {
            WASServerClient.Instance.UpdateUserInfo(null);
        }
    }

    /// <summary>
    /// Does not check the price itself; its callers must have settled that the invitation is
    /// allowed. The id needs a row in the table.
    /// </summary>
    private void _InviteNormalTraveler(int id)
    {
        var row = CSVDataManager.Instance.GetTravelerData(id)!;
        if (Arrive(row) is not { } guest)
        {
            return;
        }

        Pay(row);
        UpdateTravelerData();
        Show(guest, row);
        MessageSender.Instance.TravelerVisit(id, false);
        QuestController.Instance.UpdateQuest(E_QuestTermType.TravelerInvitation, 0);
        WASServerClient.Instance.UpdateUserInfo(null);
    }

    /// <returns>Null when the traveler is here already or has no body. Then nothing has changed, and nothing may be paid.</returns>
    private BaseActor? Arrive(TravelerData row)
    {
        if (IsHaveTraveler(row.id))
        {
            return null;
        }

        var save = LocalUserInfo.Instance;
        // Has to be read before the save call below, which makes an entry for the traveler;
        // afterwards a new one could not be told from an old one.
        var isKnown = save.GetLocalTravelerData(row.id) is not null;
        if (AddTraveler(save.SaveLocalTravelerData(row.id, row), row, isInviting: true) is { } guest)
        {
            return _lastInvitedActor = guest;
        }

        // Takes back only an entry made just now. A traveler known from before keeps its saved
        // level and letters.
        if (!isKnown)
        {
            save.SaveLocalTravelerRemove(row.id);
        }

        return null;
    }

    private void Pay(TravelerData row)
    {
        var wallet = MoneyDataController.Instance;
        switch (row.invite_fee_type)
        {
            case E_TravelerInviteFeeType.Ruby:
                LogManager.OnAnalyticsLogEvent("Ruby_Use", "InviteTraveler", (long)row.invite_fee_value);
                wallet.UseRuby(row.invite_fee_value, true);
                break;
            case E_TravelerInviteFeeType.Ticket:
                wallet.UseVipTicket(row.invite_fee_value);
                break;
            // Other fee types are paid in gold, with the amount from GetInviteGold and not
            // straight from the row.
            default:
                wallet.UseGold(GetInviteGold(row), true);
                break;
        }
    }

    /// <summary>The film of the arrival, then who it is. Without a film the guest has simply come.</summary>
    private void Show(BaseActor guest, TravelerData row)
    {
        // False means that no film plays and the callback will not come, so the guest is made
        // ready and introduced here. Otherwise the introduction waits for the callback.
        if (!TravelAreaController.Instance.DoEventAniTraveler(() => Introduce(guest, row)))
        {
            guest.OnEnableInteraction();
            Introduce(guest, row);
        }
    }

    private void Introduce(BaseActor guest, TravelerData row)
    {
        CameraManager.Instance.CurrentCamera?.UpdateTouchMoveOnOff(false);
        // The step is the number of travelers less 2: with 5 here, it is 3. The guest must already
        // be in the dictionary for this to count it.
        LogManager.Milestone(AttributionLogToken.TRAVELER_INVITE, AnalyticsLogToken.TRAVELER_INVITE, travelerDic.Count - 2);
        var texts = Localization.Instance;
        var nickName = texts.GetLocalText(guest.PrivateData!.statData.private_local);
        var icon = ResourceManager.Instance.LoadSpriteFromAtlas(row.ui_icon_path, row.ui_icon_name);
        UIManager.Instance.Show(E_UIType.CommonResultUI, new UIParamCommonResultData(
            TargetViewTargetType.Traveler, guest.Object, guest.targetViewOffset, icon,
            texts.GetLocalText(row.local_name), texts.GetLocalText(row.local_desc), nickName, LikesOf(row), null));
    }

    private static List<string> LikesOf(TravelerData row)
    {
        var likes = new List<string>();
        foreach (var tag in CSVDataManager.Instance.TravelerTagData)
        {
            // One label per match, so a like listed twice appears twice; the order is that of the
            // tag table, not of the traveler's likes.
            foreach (var _ in row.likeTags.Where(like => like == tag.like))
            {
                likes.Add(Localization.Instance.GetLocalText(tag.local_name));
            }
        }

        return likes;
    }
}
