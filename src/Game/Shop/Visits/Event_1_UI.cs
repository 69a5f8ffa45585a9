/*
 * Runs the window of the raincoat event, where boxes are opened with keys, an ad or ruby. A click
 * handler checks whether a box may open, lets Visits open it, and hands the result to ShowReward,
 * where Opened turns it into the data of the reward window. UpdateNewDay redraws the whole panel,
 * while Look follows the waiting times and the number of keys. Limits, prices and counts are read
 * from Visits each time; _keys only remembers the last count seen. Init has to run first, since it
 * fetches the event row and the tweens that the rest relies on.
 */
using UI;

/// <summary>The scattered raincoat: three boxes, and the coat that is made of what is in them.</summary>
public sealed partial class Event_1_UI : EventBaseUI
{
    /// <summary>Boxes and rules.</summary>
    internal SceneObject basicPanel = null!;

    /// <summary>In their place, once the coat is whole.</summary>
    internal SceneObject rewardPanel = null!;
    internal Label rewardDescTxt = null!;
    internal Label rewardTakeTxt = null!;

    internal ButtonEX keyBtn = null!;
    internal ButtonEX adBtn = null!;
    internal ButtonEX rubyBtn = null!;

    /// <summary>Keys and the price, and below the box when the next key comes.</summary>
    internal Label currentKeyTxt = null!;
    internal Label keyRemainTimeTxt = null!;

    /// <summary>How many silver boxes today still has, or how long it rests.</summary>
    internal Label adRemainTimeTxt = null!;
    internal Label adItemAmountText = null!;
    internal SceneObject adItemObj = null!;
    internal SceneObject adFreeObj = null!;

    internal Label rubyRemainTxt = null!;
    internal Label[] rubyPriceTxt = [];

    /// <summary>The rules.</summary>
    internal Label[] detailTxt = [];
    internal ScrollView scrollRect = null!;
    internal MoveFuncButton backButtonPanel = null!;

    // More keys are not counted.
    private const int ManyKeys = 99;

    private TweenPart[] _getKeyAnis = [];
    private TweenPart[] _useKeyAnis = [];
    private TweenPart[] _showRewardPanelAnis = [];
    private TweenPart[] _hideRewardPanelAnis = [];
    /// <summary>
    /// The count at the last look. Look compares it with the present one to learn whether keys were
    /// gained or spent.
    /// </summary>
    private int _keys;

    private static UIManager Screens => UIManager.Instance;

    private static Localization Texts => Localization.Instance;

    public override void Init()
    {
        _eventData = CSVDataManager.Instance.GetEventData(EventController.RaincoatId);
        (_getKeyAnis, _useKeyAnis) = (Object.FindTweens("GetKey"), Object.FindTweens("UseKey"));
        (_showRewardPanelAnis, _hideRewardPanelAnis) = (Object.FindTweens("RewardShow"), Object.FindTweens("RewardHide"));
        backButtonPanel.Init();
    }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // The base call decides whether the window is live. If it is not, nothing is registered
        // and no panel is chosen.
        if (!IsActivated)
        {
            return;
        }

        scrollRect.VerticalPosition = 1;
        backButtonPanel.DoShowBackButton(true);
        MessageSender.Instance.MusicButtonUpdate(false);
        // Both registrations are taken back in OnCloseStart with the same methods. Without that, a
        // closed window would still be called.
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ChangeRuby, _OnReceiveChangeRuby);
        Localization.Instance.AddRegistChangeLanguange(ShowRules);
        // Three cases. A coat that is whole but whose reward has not been taken shows the reward
        // panel again, for instance after the window was closed too early. Otherwise
        // _CheckCompletePuzzle may find it whole just now and open that panel itself. Only when
        // both fail do the boxes appear.
        if (Visits.CheckCanGetReward(GetEventId()) && !Visits.CheckAlreadyGetReward(GetEventId()))
        {
            _DoOpenRewardPanel();
        }
        else if (!_CheckCompletePuzzle())
        {
            (basicPanel.Active, rewardPanel.Active) = (true, false);
        }
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        backButtonPanel.DoHideBackButton();
        MessageSender.Instance.MusicButtonUpdate(true);
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ChangeRuby, _OnReceiveChangeRuby);
        Localization.Instance.RemoveRegistChangeLanguange(ShowRules);
    }

    /// <summary>
    /// The list stays empty because the preview reads a guest from it only for the pot; here the
    /// guest stands in the event row.
    /// </summary>
    public override void OnClickPreview() => Screens.Show(E_UIType.EventPreviewPopupUI, new UIParamEventData(GetEventId(), []));

    public override void UpdateNewDay()
    {
        // Taken over before the next Look, so that the keys already shown here do not set off the
        // animation for a gain or a loss.
        _keys = Visits.GetEventKeyCount(GetEventId());
        _SetKeyCntText();
        Array.ForEach(rubyPriceTxt, text => text.Text = $"x{Visits.GetEventBoxFee(GetEventId(), Event_Box_Open_Type.Ruby)}");
        _SetRubyBoxEnable();
        ShowSilver();
        ShowRules();
        ShowPieces();
    }

    public override void UpdateBoxOpenInfo(Event_Box_Open_Type boxType)
    {
        _SetRubyBoxEnable();
        ShowSilver();
    }

    public void OnClickNormalBox()
    {
        if (MayOpen())
        {
            // The keys are not counted here. A result whose rewardId is INDEX_NONE makes Opened
            // return null, and then no reward window appears.
            ShowReward(Event_Box_Open_Type.Event_Key, Visits.OpenEventBox(GetEventId(), Event_Box_Open_Type.Event_Key));
        }
    }

    public void OnClickSilverBox()
    {
        // CanEventAdBoxOn tells whether a silver box is left today, CanEventAd whether the rest
        // since the last one is over. Both must hold before an ad is started.
        if (!MayOpen() || !Visits.CanEventAd(GetEventId()) || !Visits.CanEventAdBoxOn(GetEventId()))
        {
            return;
        }

        LogManager.SimpleEvent(AttributionLogToken.ADS_EVENT_BOX_TRY, AnalyticsLogToken.ADS_EVENT_BOX_TRY);
        // The callback runs when the ad has ended. Any result but SUCCESS_REWARD leaves the box
        // shut and starts no rest.
        AdManager.Instance.ShowRewardedVideoAd(AdType.Event, end =>
        {
            if (end.resultType != AdResultType.SUCCESS_REWARD)
            {
                return;
            }

            LogManager.SimpleEvent(AttributionLogToken.ADS_EVENT_BOX_SUCCESS, AnalyticsLogToken.ADS_EVENT_BOX_SUCCESS);
            var reward = Visits.OpenEventBox(GetEventId(), Event_Box_Open_Type.Ads);
            // The rest begins only after a box has really opened and only if another is left
            // today. After the last one the label speaks of tomorrow, so there is no rest to time.
            if (reward.rewardId != ConstantValue.INDEX_NONE && Visits.CanEventAdBoxOn(GetEventId()))
            {
                Visits.StartBoxAdTimeCheck(GetEventId());
            }

            // Comes after the rest has started, so that the button and the label already show it.
            ShowSilver();
            ShowReward(Event_Box_Open_Type.Ads, reward);
        });
    }

    public void OnClickGoldBox()
    {
        var price = Visits.GetEventBoxFee(GetEventId(), Event_Box_Open_Type.Ruby);
        if (!MayOpen() || MoneyDataController.Instance.GetTotalRuby() < price)
        {
            return;
        }

        // The box opens before the ruby is taken, so an opening that yields nothing costs nothing.
        // The price was read before opening, and the same amount is logged and charged.
        var reward = Visits.OpenEventBox(GetEventId(), Event_Box_Open_Type.Ruby);
        if (reward.rewardId != ConstantValue.INDEX_NONE)
        {
            LogManager.OnAnalyticsLogEvent("Ruby_Use", "EventGoldBox", price);
            MoneyDataController.Instance.UseRuby(price, true);
            ShowReward(Event_Box_Open_Type.Ruby, reward);
        }
    }

    /// <param name="boxType">1 plain, 2 silver, 3 gold, 4 what a piece turns into that one has already.</param>
    public void OnClickBoxRateInfo(int boxType)
    {
        // Numbers 1 to 3 are one above the value of the box type, so 3 asks for value 2. Number 4
        // is no box: its odds are found under the event's own data_id, and the first piece serves
        // as its picture.
        if (boxType == 4)
        {
            ShowOdds(Texts.GetLocalText("local_event_1_duplicate_title"), "local_event_1_duplicate_decs", Visits.GetPuzzleSprite(GetEventId(), 1), _eventData!.data_id, isDuplicate: true);
        }
        else if (Visits.GetBoxData(GetEventId(), (Event_Box_Open_Type)(boxType - 1)) is { } box)
        {
            ShowOdds(Texts.GetLocalTextFormat("local_event_box_rate_title", NameOf(box)) ?? "", "local_event_box_rate_desc", PictureOf(box), box.id, isDuplicate: false);
        }
    }

    protected override void Look()
    {
        base.Look();
        var (id, texts) = (GetEventId(), Texts);
        keyRemainTimeTxt.Text = Visits.CanEventKeyGet(id)
            ? texts.GetLocalTextFormat("local_event_key_next", DefsFunc.LargestUnit(TimeSpan.FromSeconds(Visits.GetEventKeyRemainTime(id)))) ?? ""
            : texts.GetLocalText("local_event_key_tomorrow");
        ShowSilver();
        // Catches changes from any source, since it compares counts instead of waiting for a
        // report. The animation method also rewrites the text and the state of the key button.
        var keys = Visits.GetEventKeyCount(id);
        if (keys != _keys)
        {
            _DoKeyAni(keys > _keys);
            _keys = keys;
        }
    }

    /// <summary>Those one has, and how many a box takes.</summary>
    private string Keys
    {
        get
        {
            var (keys, price) = (Visits.GetEventKeyCount(GetEventId()), Visits.GetEventBoxFee(GetEventId(), Event_Box_Open_Type.Event_Key));
            // Only the display is capped. With a price of 3, 99 keys read "99/3" and 100 read
            // "99+/3".
            return keys > ManyKeys ? $"{ManyKeys}+/{price}" : $"{keys}/{price}";
        }
    }

    private static string NameOf(EventBoxData box) => Texts.GetLocalText(box.open_type switch
    {
        Event_Box_Open_Type.Ads => "local_event_silverbox",
        Event_Box_Open_Type.Ruby => "local_event_goldbox",
        _ => "local_event_normalbox",
    });

    private static Sprite? PictureOf(EventBoxData box) => ResourceManager.Instance.LoadSpriteFromAtlas(box.atlas, box.box_icon);

    /// <summary>One box after the other.</summary>
    private bool MayOpen()
    {
        // A visit that has ended closes its window at the first press on a box.
        if (!IsEventOn)
        {
            Close();
            return false;
        }

        // An open popup blocks further presses, so a second box cannot be opened from here while
        // one is still being shown.
        return IsActivated && !Screens.IsOpenPopup();
    }

    private void ShowReward(Event_Box_Open_Type type, EventRewardInfo reward)
    {
        if (Opened(type, reward) is { } opened)
        {
            Screens.Show(E_UIType.GachaOpenUI, opened);
        }
    }

    /// <summary>What is told about a box; null when none has opened.</summary>
    private UIParamGachaOpenData? Opened(Event_Box_Open_Type type, EventRewardInfo reward)
    {
        // INDEX_NONE marks an opening without a reward. It leaves here before the save, so nothing
        // is sent to the server for it.
        if (reward.rewardId == ConstantValue.INDEX_NONE || Visits.GetBoxData(GetEventId(), type) is not { } box)
        {
            return null;
        }

        // Runs once for each box that has opened, including those opened through next, because
        // they pass through this method too.
        Visits.SaveToServer("box");
        var (icon, name) = Odds.Look(reward.rawardType, reward.rewardId);
        // Set only for an item that waits in the shop. It then decides three things: the whole
        // name is shown, the entry is long, and a note points to the shop.
        var hours = Odds.Row(reward.rawardType, reward.rewardId) is ItemData { WaitsInShop: true } row ? row : null;
        var isLong = hours is not null || reward.rawardType == Event_Reward_Type.PuzzlePiece;
        var opened = new UIParamGachaOpenData(NameOf(box), PictureOf(box), [new GachaReward(icon, hours is null ? name : DefsString.WholeName(hours), reward.rewardAmount, isLong: isLong)])
        {
            eventId = GetEventId(),
            eventRewardInfoList = [reward],
            foundTitle = reward.beforeChangeType == Event_Reward_Type.PuzzlePiece ? Texts.GetLocalText("local_event_1_duplicate_title") : null,
            note = hours is null ? "" : Texts.GetLocalText("local_find_in_shop"),
        };

        // One box after the other, until there is a new piece to be sewn on.
        if (type == Event_Box_Open_Type.Event_Key && Visits.GetEventKeyCount(GetEventId()) >= Visits.GetEventBoxFee(GetEventId(), type))
        {
            // Offered only while the keys left still cover the price: with 1 key and a price of 2
            // there is no next box. The price is shown even after a new piece, but next is then
            // null.
            opened.nextPrice = Keys;
            // Each call opens one more box and builds its data here again, with a next of its own.
            // The chain ends when the keys run short, a new piece turns up, the visit is over or
            // an opening yields nothing.
            opened.next = reward.rawardType == Event_Reward_Type.PuzzlePiece ? null : () => IsEventOn ? Opened(type, Visits.OpenEventBox(GetEventId(), type)) : null;
        }

        return opened;
    }

    private void ShowOdds(string title, string desc, Sprite? icon, int group, bool isDuplicate) =>
        Screens.Show(E_UIType.GachaDropProbabilityUI, new UIParamGachaDropProbabilityData(title, Texts.GetLocalText(desc), icon, group, GetEventId(), true, isDuplicate));

    private void _SetKeyCntText()
    {
        currentKeyTxt.Text = Keys;
        // Compares the real numbers, not the capped text.
        keyBtn.Interactable = Visits.GetEventKeyCount(GetEventId()) >= Visits.GetEventBoxFee(GetEventId(), Event_Box_Open_Type.Event_Key);
    }

    private void _DoKeyAni(bool add)
    {
        _SetKeyCntText();
        // The opposite motion is paused first, so that a gain right after a spending does not
        // leave both running at once.
        foreach (var motion in add ? _useKeyAnis : _getKeyAnis)
        {
            motion.Pause();
        }

        (add ? _getKeyAnis : _useKeyAnis).Restart();
    }

    private void ShowSilver()
    {
        var (id, texts) = (GetEventId(), Texts);
        var (isLeft, isRested) = (Visits.CanEventAdBoxOn(id), Visits.CanEventAd(id));
        adBtn.Interactable = isLeft && isRested;
        // The daily limit is asked before the rest. With no box left the label speaks of tomorrow,
        // even if a rest is still running; only after that does it choose between the number left
        // and the waiting time.
        adRemainTimeTxt.Text = !isLeft ? texts.GetLocalText("local_event_box_tomorrow")
            : isRested ? texts.GetLocalTextFormat("local_event_box_today", Visits.GetBoxesToday(id, Event_Box_Open_Type.Ads)) ?? ""
            : texts.GetLocalTextFormat("local_event_box_rests", DefsFunc.LargestUnit(TimeSpan.FromSeconds(Visits.GetEventBoxAdRemainTime(id)))) ?? "";
        AdManager.ShowWay(adFreeObj, adItemObj, adItemAmountText);
    }

    private void _SetRubyBoxEnable()
    {
        // Whether a box is left and whether the ruby suffices are separate questions: both govern
        // the button, but only the first affects the text. A positive number left, such as 2, is
        // told; if boxes are open but the number is 0 or less, the text for no limit appears.
        var (id, isLeft) = (GetEventId(), Visits.CanEventRubyBoxOn(GetEventId()));
        rubyBtn.Interactable = isLeft && MoneyDataController.Instance.GetTotalRuby() >= Visits.GetEventBoxFee(id, Event_Box_Open_Type.Ruby);
        rubyRemainTxt.Text = !isLeft ? Texts.GetLocalText("local_event_box_tomorrow")
            : Visits.GetBoxesToday(id, Event_Box_Open_Type.Ruby) is > 0 and var left ? Texts.GetLocalTextFormat("local_event_box_today", left) ?? ""
            : Texts.GetLocalText("local_event_box_always");
    }

    /// <summary>
    /// The message only says that something has changed; the amount is read anew.
    /// </summary>
    private void _OnReceiveChangeRuby(IMessage message) => _SetRubyBoxEnable();

    /// <summary>
    /// Also called when the language changes, so it builds each text again from its key.
    /// </summary>
    private void ShowRules()
    {
        if (Visits.GetBoxData(GetEventId(), Event_Box_Open_Type.Event_Key) is not { } box)
        {
            return;
        }

        // What stands in brackets has a line of its own.
        var keys = Texts.GetLocalTextFormat("local_event_1_detail1", box.cool_time / 60, box.oneday_limit) ?? "";
        var guest = CSVDataManager.Instance.GetTravelerDataInAll(_eventData!.preview_id1);
        // With exactly one opening bracket the text breaks before it: "One key (five a day)"
        // becomes two lines, the second "(five a day)". Split removes the bracket, so it is put
        // back. A text without one stays whole.
        detailTxt[0].Text = keys.Split('(') is [var rule, var rest] ? $"{rule}\n({rest}" : keys.Split('(')[0];
        detailTxt[1].Text = Texts.GetLocalText("local_event_1_detail2");
        detailTxt[2].Text = Texts.GetLocalTextFormat("local_event_1_detail3", Texts.GetLocalText(guest?.local_name ?? "")) ?? "";
        detailTxt[3].Text = Texts.GetLocalText("local_event_1_detail4");
    }
}
