/*
 * Deals the pot's rewards as cards and hands them out through three slots. _ShowEventRewardPanel
 * gets the cards from Visits and changes panels if it must, Think plays the pot's part, and Deal
 * lays out the cards. OnClickRewardCardSlot then gives out one real card for each slot. Presses
 * are blocked from the start of the show until the cards rest. _currentRewardCardList holds every
 * card on the table, _realRewardCardList the real ones not yet given, and _cardPool the idle ones
 * for the next deal.
 */
using Brambleworks;
using Brambleworks.Sound;

/// <summary>The pot has eaten and deals its cards. One is a present, two more cost ruby; which ones, the pot says.</summary>
public sealed partial class Event_2_UI
{
    internal SceneObject eventRewardPanel = null!;
    internal SceneObject cardContentsTr = null!;

    /// <summary>Copied for every card.</summary>
    internal EventRewardCard basicRewardCard = null!;

    /// <summary>Three places for cards. The second and third open one after the other.</summary>
    internal ButtonEX normalSlotBtn = null!;
    internal ButtonEX rubySlot1Btn = null!;
    internal ButtonEX rubySlot2Btn = null!;
    internal Label rubySlot1Txt = null!;
    internal Label rubySlot2Txt = null!;

    /// <summary>Of a price: too high, and not.</summary>
    internal Color[] rubySlotColor = [Color.White, Color.White];

    /// <summary>What the pot says.</summary>
    internal SceneObject magicPotDialogueObj = null!;
    internal LocalFont magicPotDialogueTxt = null!;
    internal AudioEvent? maginPotDialougeSound;
    internal AudioEvent? cardSound;
    internal AudioEvent? refusedSound;

    internal int realRewardCnt = 3;
    internal int fakeRewardCnt = 3;

    /// <summary>The pot's mouth, and where the cards come to rest.</summary>
    internal Vector2 cardStartPos;
    /// <summary>
    /// Deal takes one place per card by index, so there must be at least as many as cards dealt:
    /// six for three real and three false ones.
    /// </summary>
    internal Vector2[] cardEndPos = [];
    internal float cardStartScale = 0.2f;
    internal float cardEndScale = 1;

    // Seconds.
    internal double cardScaleTime = 0.45;
    internal double cardJumpTime = 0.6;
    internal double moveToSlotTime = 0.5;

    // Seconds.
    private const double BetweenCards = 0.1;
    private const double SpeechTime = 0.5;

    // Degrees.
    private const float Lean = 4;

    private readonly List<EventRewardCard> _currentRewardCardList = [];
    private readonly List<EventRewardCard> _realRewardCardList = [];
    private readonly Queue<EventRewardCard> _cardPool = [];
    private TweenPart[] _showRewardPanelAnis = [];
    private TweenPart[] _showRewardBottomAnis = [];

    /// <param name="slot">1 for the present, 2 and 3 for ruby.</param>
    public void OnClickRewardCardSlot(int slot)
    {
        // The second test protects _DoGetRewardCardAni, which takes the first real card without
        // asking.
        if (!MayPress() || _realRewardCardList.Count == 0)
        {
            return;
        }

        switch (slot)
        {
            // A slot that is not interactable matches no case. Each case switches its own slot
            // off, so it gives only one card, and the first two open the slot after them.
            case 1 when normalSlotBtn.Interactable:
                normalSlotBtn.Interactable = false;
                rubySlot1Btn.Object.Active = rubySlot1Btn.Interactable = true;
                Say(_DoGetRewardCardAni(normalSlotBtn));
                _showRewardBottomAnis.Restart();
                break;
            // Pays takes the ruby as it answers, so it must stay last in the condition: a closed
            // slot then costs nothing.
            case 2 when rubySlot1Btn.Interactable && Pays(constantData.ruby_open_fee1, rubySlot1Btn):
                rubySlot1Btn.Interactable = false;
                rubySlot2Btn.Object.Active = rubySlot2Btn.Interactable = true;
                _DoGetRewardCardAni(rubySlot1Btn);
                break;
            case 3 when rubySlot2Btn.Interactable && Pays(constantData.ruby_open_fee2, rubySlot2Btn):
                rubySlot2Btn.Interactable = false;
                _DoGetRewardCardAni(rubySlot2Btn);
                magicPotDialogueObj.ScaleTo(0, SpeechTime, Ease.InBack);
                break;
        }
    }

    /// <summary>
    /// Not a mere test: true means the price has already been taken. When the ruby falls short
    /// nothing is taken, and the slot shakes.
    /// </summary>
    private static bool Pays(int price, ButtonEX slot, AudioEvent? refused)
    {
        if (Wallet.GetTotalRuby() >= price)
        {
            Wallet.UseRuby(price, true);
            return true;
        }

        slot.Object.Shake(new Vector3(10, 0, 0));
        SoundManager.Instance?.PlayEvent(refused);
        return false;
    }

    private bool Pays(int price, ButtonEX slot) => Pays(price, slot, refusedSound);

    /// <param name="isFed">It has just eaten. Otherwise the cards of the last time are still there.</param>
    private void _ShowEventRewardPanel(bool isFed)
    {
        // Without cards it leaves before anything is hidden or blocked, so the window stays
        // usable.
        if (Visits.SelectEventReward(GetEventId(), realRewardCnt, fakeRewardCnt) is not { } cards)
        {
            return;
        }

        StopAll();
        // Both ways from here end in Deal, and its last step lifts the block. A new way out in
        // between would have to lift it too.
        Block(true);
        PushCards();
        (normalSlotBtn.Object.Active, rubySlot1Btn.Object.Active, rubySlot2Btn.Object.Active, magicPotDialogueObj.Active) = (false, false, false, false);
        Array.ForEach(_showRewardBottomAnis, static motion => motion.ToStart());
        // If the panel is already open, as after a second meal, the change of panels is skipped.
        if (eventRewardPanel.Active)
        {
            Think(isFed, cards);
            return;
        }

        eventAniBox.Stop("BasicMagicPotIdle");
        backButtonPanel.DoHideBackButton();
        // Play returns how long the motion takes, and the next step waits for just that.
        var leaves = eventAniBox.Play("BasicMagicPotClose");
        After(leaves, () =>
        {
            _hideBasicPanelAnis.Restart();
            After(_hideBasicPanelAnis.Length(), () =>
            {
                (basicPanel.Active, eventRewardPanel.Active) = (false, true);
                _showRewardPanelAnis.Restart();
                Think(isFed, cards);
            });
        });
    }

    /// <summary>It opens one eye, eats, and thinks about what it remembers.</summary>
    private void Think(bool isFed, List<EventRewardInfo> cards)
    {
        eventAniBox.Stop("RewardMagicPotIdle");
        // After a meal the wait is the length of the eating; otherwise it is that of the panel's
        // entrance. The cards come only then.
        After(isFed ? eventAniBox.Play("RewardMagicPotAction") : _showRewardPanelAnis.Length(), () => Deal(cards));
    }

    private void Deal(List<EventRewardInfo> cards)
    {
        for (var i = 0; i < cards.Count; i++)
        {
            var card = _PopRewardCard();
            card.SetData(GetEventId(), cards[i]);
            (card.Object.Active, card.Object.LocalScale, card.rectTransform.AnchoredPosition) = (false, new Vector3(cardStartScale), cardStartPos);
            card.Object.LocalEuler = new Vector3(0, 0, Chance.Range(-Lean, Lean));
            // Read now, because the delayed call below runs after the loop has moved i on.
            var end = cardEndPos[i];
            After(BetweenCards * i, () =>
            {
                card.Object.Active = true;
                SoundManager.Instance?.PlayEvent(cardSound);
                card.Object.ScaleTo(cardEndScale, cardScaleTime, Ease.OutBack);
                card.Object.SlideTo(end, cardJumpTime, Ease.OutBack);
            });
            _currentRewardCardList.Add(card);
            if (cards[i].isReal)
            {
                _realRewardCardList.Add(card);
            }
        }

        // The slots take from the front of this list, so the shuffle leaves to chance which reward
        // is the present and which cost ruby. The cards on the table do not move.
        _realRewardCardList.Shuffle();
        eventAniBox.Play("RewardMagicPotIdle");
        // Six cards with the times set above make 0.1 * 6 + 0.6 = 1.2 seconds. The last card
        // starts at 0.5 and rests at 1.1, so the bobbing does not begin in mid-flight.
        After(BetweenCards * cards.Count + Math.Max(cardScaleTime, cardJumpTime), () =>
        {
            normalSlotBtn.Object.Active = normalSlotBtn.Interactable = true;
            _currentRewardCardList.ForEach(static card => card.DoLoopAni(true));
            Block(false);
        });
    }

    private EventRewardInfo _DoGetRewardCardAni(ButtonEX slot)
    {
        var card = _realRewardCardList[0];
        _realRewardCardList.RemoveAt(0);
        // The reward is granted before the card moves, so it does not depend on the motion being
        // finished.
        Visits.GetEventReward(GetEventId(), card.GetRewardInfo(), true);
        // The bobbing must end first, or it would pull against the move to the slot.
        card.DoLoopAni(false);
        // As the last among its siblings the card is drawn over the others on its way.
        card.Object.SiblingIndex = int.MaxValue;
        card.Object.MoveWorldTo(slot.Object.Position, moveToSlotTime, Ease.InCubic);
        card.Object.TurnTo(default, moveToSlotTime);
        ShowRuby();
        return card.GetRewardInfo();
    }

    /// <summary>It speaks seldom.</summary>
    private void Say(EventRewardInfo reward)
    {
        // The id of the reward alone chooses between the two sayings: above the threshold the
        // second, at or below it the first.
        magicPotDialogueTxt.SetLocalizedText(reward.rewardId > ConstantValue.CHECK_EVENT_MATERIAL_ID ? "local_event_2_say_2" : "local_event_2_say_1");
        (magicPotDialogueObj.Active, magicPotDialogueObj.LocalScale) = (true, default);
        magicPotDialogueObj.ScaleTo(1, SpeechTime, Ease.OutBack);
        SoundManager.Instance?.PlayEvent(maginPotDialougeSound);
    }

    private EventRewardCard _PopRewardCard() => _cardPool.TryDequeue(out var idle) ? idle : basicRewardCard.Copy(cardContentsTr);

    /// <summary>
    /// Cards are hidden and kept for reuse, not destroyed. Both lists must be emptied as well, or
    /// the next call would put the same card into the pool twice and a spent card could be given
    /// out again.
    /// </summary>
    private void PushCards()
    {
        foreach (var card in _currentRewardCardList)
        {
            card.DoLoopAni(false);
            card.Object.Active = false;
            _cardPool.Enqueue(card);
        }

        _currentRewardCardList.Clear();
        _realRewardCardList.Clear();
    }
}
