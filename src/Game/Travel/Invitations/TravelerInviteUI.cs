/*
 * Lets the player choose guests and puts the choice into effect only when it is confirmed. SetData
 * builds a card for each traveler who may come and a face for each who is invited already. Clicks
 * go through _SelectTravelerSlot and change only _selectSlotList and what is shown.
 * OnClickBtnInvited compares that list with TravelerInviteController, removes and adds guests,
 * closes the screen and starts the arrival. Leaving any other way drops the choice, as the next
 * opening builds everything again from the saved invitations.
 */
using UI;

/// <summary>Who comes to the island: the places at the gate, and below them everybody who has time.</summary>
public class TravelerInviteUI : UIBase
{
    internal ScrollView scrollRect = null!;
    internal UIObjectPool travelerPool = null!, invitedPool = null!;

    /// <summary>Everybody who has time, and those who are chosen.</summary>
    internal SceneObject travelerContentTr = null!, invitedContentTr = null!;

    /// <summary>Appears when somebody else is chosen.</summary>
    internal SceneObject selectButtonObj = null!;
    internal SceneObject _emptyObj = null!;
    internal MoveFuncButton _backButton = null!;

    /// <summary>Over the places that more island brings.</summary>
    internal SceneObject[] emptyLockObj = [];
    /// <summary>
    /// Read with the same index as emptyLockObj, so it needs at least as many entries.
    /// </summary>
    internal LocalFont[] emptyLockDescText = [];

    /// <summary>
    /// In the order of the traveler table, which decides whose card MarkNext finds first.
    /// </summary>
    private readonly List<TravelerInviteSlot> _travelerSlotList = [];

    // In the order in which they were chosen.
    private readonly List<TravelerInviteSlot> _selectSlotList = [];

    private static TravelerInviteController Guests => TravelerInviteController.Instance;

    private static int Places => DecoObjectController.Instance.MaxInviteCount;

    public override void Init() => _backButton.Init();

    public override void Remove()
    {
        travelerPool.RemoveAll();
        invitedPool.RemoveAll();
    }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        _backButton.DoShowBackButton(true);
        IslandPage.Opened();
        SetData();
        scrollRect.VerticalPosition = 1;
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        _backButton.DoHideBackButton();
        IslandPage.Closed();
    }

    public void OnClickBtnTooltip() => UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(16, null));

    /// <summary>Those who are not chosen any more go home; the new ones are called.</summary>
    public void OnClickBtnInvited()
    {
        // The keys are copied because RemoveInviteTraveler takes entries out of the dictionary
        // during the loop.
        foreach (var id in Guests.travelerDic.Keys.ToArray())
        {
            if (!_selectSlotList.Exists(slot => slot.travelerData.id == id))
            {
                Guests.RemoveInviteTraveler(id);
            }
        }

        // Holds only the new guests, in the order of _selectSlotList, which is also their order at
        // the gate. With A and B invited and B and C chosen, A is removed, C is added and called,
        // and B stays without a second arrival.
        var called = new List<int>();
        foreach (var slot in _selectSlotList)
        {
            if (!Guests.IsInviteTraveler(slot.travelerData.id))
            {
                Guests.AddInviteTraveler(slot.travelerData.id);
                called.Add(slot.travelerData.id);
            }
        }

        // The quest hears of each new guest separately, not once for the whole press.
        called.ForEach(static _ => QuestController.Instance.UpdateQuest(E_QuestTermType.DecoInviteTraveler, 0));
        Close();
        if (called.Count > 0)
        {
            Guests.InviteAniStart(called);
        }
    }

    private void SetData()
    {
        travelerPool.ReturnAll();
        invitedPool.ReturnAll();
        _travelerSlotList.Clear();
        _selectSlotList.Clear();
        for (var i = 0; i < emptyLockObj.Length; i++)
        {
            // Places count from 0: with room for 3 and five locks, 0 to 2 are free and 3 and 4
            // stay covered.
            emptyLockObj[i].Active = i >= Places;
            Tell(emptyLockDescText[i], i);
        }

        foreach (var row in CSVDataManager.Instance.TravelerData)
        {
            if (row.deco_invite_type != 1 || !TravelerController.Instance.IsHaveTraveler(row.id))
            {
                continue;
            }

            var slot = travelerPool.GetObject<TravelerInviteSlot>(travelerContentTr);
            slot.Init(row, chosen => _SelectTravelerSlot(chosen.travelerData, isInviteSlot: false));
            _travelerSlotList.Add(slot);
            // The card needs no call to InvitedTraveler here, since Init has already set its mark
            // from the same saved invitation.
            if (Guests.IsInviteTraveler(row.id))
            {
                _CreateInvitedSlot(row);
            }
        }

        _emptyObj.Active = _travelerSlotList.Count == 0;
        selectButtonObj.Active = false;
        MarkNext();
    }

    /// <summary>Which part of the island brings this place.</summary>
    private static void Tell(LocalFont text, int place)
    {
        // Adds up the places of each part from level 1 until the sum passes the index. If the
        // parts bring 2, 1 and 2 places, index 2 is not reached by the sum 2 but by 3, so the
        // second part is named.
        var (part, places) = (default(DecoPlaceData), 0);
        for (var level = 1; places <= place && CSVDataManager.Instance.GetDecoPlaceData(level) is { } row; level++)
        {
            (part, places) = (row, places + row.invite_slot_max);
        }

        // When the table ends too early, part still holds the last row. The sum has to be checked
        // as well, or that row would be named for a place it does not bring.
        text.SetChangeLocalText(() => text.text = part is null || places <= place
            ? Localization.Instance.GetLocalText("local_common_ready")
            : Localization.Instance.GetLocalTextFormat("local_deco_invite_unlock_dec", Localization.Instance.GetLocalText(part.local_name)) ?? "");
    }

    private void _CreateInvitedSlot(TravelerData row)
    {
        var slot = invitedPool.GetObject<TravelerInviteSlot>(invitedContentTr);
        slot.Init(row, chosen => _SelectTravelerSlot(chosen.travelerData, isInviteSlot: true));
        // A slot from the pool may still have an old position among its siblings. Moving it to the
        // end keeps the faces in the order of _selectSlotList.
        slot.Object.SiblingIndex = invitedContentTr.Children.Count - 1;
        _selectSlotList.Add(slot);
    }

    /// <summary>A card in the list only chooses; a face at the gate gives its place back.</summary>
    private void _SelectTravelerSlot(TravelerData traveler, bool isInviteSlot)
    {
        var chosen = _selectSlotList.Find(slot => slot.travelerData == traveler);
        var listed = _travelerSlotList.Find(slot => slot.travelerData == traveler);
        // Two kinds of click change nothing: a new traveler when all places are taken, and the
        // card of somebody already chosen.
        if (chosen is null && _selectSlotList.Count < Places)
        {
            _CreateInvitedSlot(traveler);
            listed?.InvitedTraveler();
        }
        else if (chosen is not null && isInviteSlot)
        {
            _selectSlotList.Remove(chosen);
            invitedPool.ReturnObject(chosen);
            listed?.ReleaseTraveler();
        }

        // The count alone would miss an exchange. With A and B invited, choosing A and C leaves it
        // at 2, but C is not invited yet, so the button shows. The same guests in another order do
        // not bring it up.
        selectButtonObj.Active = _selectSlotList.Count != Guests.travelerDic.Count || _selectSlotList.Exists(static slot => !Guests.IsInviteTraveler(slot.travelerData.id));
        MarkNext();
    }

    private void MarkNext()
    {
        // With all places taken next is null, which equals no slot, so every mark goes out. The
        // search reads selectObj, so the cards must be up to date before this runs.
        var next = _selectSlotList.Count < Places ? _travelerSlotList.Find(static slot => slot.selectObj is { Active: false }) : null;
        _travelerSlotList.ForEach(slot => slot._questMark?.Object.Active = slot == next);
    }
}
