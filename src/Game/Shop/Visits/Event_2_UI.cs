/*
 * Runs the window of an event in which moon is fed to a pot that deals reward cards, with errands
 * and a cooking list on the same page. Init loads the tables and tweens the other methods read, so
 * it has to run before OnOpenStart, which subscribes to ruby and material messages and begins at
 * the pot. Button handlers ask MayPress first; it refuses while Block is on or the event is over.
 * Longer animations switch Block on and lift it in an After callback. Close goes back one step at
 * a time before it leaves the window.
 */
using UI;

/// <summary>A pot full of moon: the pot with its errands, the ladle, and the table on which its cards lie.</summary>
public sealed partial class Event_2_UI : EventBaseUI
{
    /// <summary>The page. It makes way for the cards.</summary>
    internal SceneObject basicPanel = null!;

    /// <summary>One of the two is on the page.</summary>
    internal SceneObject magicPotPanel = null!;
    internal SceneObject craftItemPanel = null!;
    internal MenuTab bottomBtn = null!;
    internal MoveFuncButton backButtonPanel = null!;

    /// <summary>Chips of moon and ruby, on the page and beside the cards.</summary>
    internal Label[] eventMoneyTxt = [];
    internal Label[] rubyTxt = [];

    /// <summary>Feeds the pot, on the page and beside the cards.</summary>
    internal ButtonEX[] doMagicBtn = [];
    internal Label[] magicValueTxt = [];

    /// <summary>Named sequences of the pot.</summary>
    internal EventAniBox eventAniBox = null!;

    private const int Moon = ConstantValue.EVENT_2_MATERIAL_ID;
    /// <summary>
    /// Index of the pot in bottomBtn; any other index opens the cooking list.
    /// </summary>
    private const int PotTab = 0;

    /// <summary>
    /// Null until Init has run; prices and limits in both halves of the class come from it.
    /// </summary>
    private EventConstantData constantData = null!;
    private TweenPart[] _showBasicPanelAnis = [];
    private TweenPart[] _hideBasicPanelAnis = [];
    /// <summary>
    /// Written by Block alone, so that it stays in step with the pointer group; MayPress and Close
    /// read it.
    /// </summary>
    private bool _blockClose;

    private static UIManager Screens => UIManager.Instance;

    private static Localization Texts => Localization.Instance;

    private static InventoryController Bag => InventoryController.Instance;

    private static MoneyDataController Wallet => MoneyDataController.Instance;

    /// <summary>Cards that were paid for and of which none has been taken.</summary>
    private bool IsDealPending => Visits.GetEventRewardInfo(GetEventId()) is { Length: > 0 };

    public override void Init()
    {
        _eventData = CSVDataManager.Instance.GetEventData(EventController.PotId);
        constantData = CSVDataManager.Instance.GetEventConstantData(EventController.PotId)!;
        (_showBasicPanelAnis, _hideBasicPanelAnis) = (Object.FindTweens("MagicPotShow"), Object.FindTweens("MagicPotHide"));
        (_showRewardPanelAnis, _showRewardBottomAnis) = (Object.FindTweens("RewardShow"), Object.FindTweens("RewardBottomShow"));
        (_showCompleteAnis, _hideCompleteAnis) = (Object.FindTweens("CompleteShow"), Object.FindTweens("CompleteHide"));
        // Prices are written once here, as they come from tables; what depends on the balance is
        // redrawn by ShowRuby, _SetRefreshButton and _UpdateMoonPieceInfo.
        Array.ForEach(magicValueTxt, text => text.Text = $"-{constantData.normal_open_fee1}");
        refreshRubyTxt.Text = $"-{constantData.cooltime_skip_ruby}";
        (rubySlot1Txt.Text, rubySlot2Txt.Text) = ($"-{constantData.ruby_open_fee1}", $"-{constantData.ruby_open_fee2}");
        bottomBtn.Init(OnClickBottomBtn);
        backButtonPanel.Init();
    }

    public override void OnOpenStart(UIParam? data)
    {
        // OnCloseStart lifts no block, so one left from an animation cut short by closing is
        // lifted here; otherwise the window would open deaf to presses.
        Block(false);
        base.OnOpenStart(data);
        // Without activation nothing is subscribed and no panel is started.
        if (!IsActivated)
        {
            return;
        }

        Screens.HideTopUI();
        // Removing first keeps a second opening without a close between from subscribing the same
        // handlers twice, which would run them twice for one message.
        Listen(MessageManager.Instance.RemoveMessageEvent);
        Listen(MessageManager.Instance.AddMessageEvent);
        completeCraftPop.Active = eventRewardPanel.Active = false;
        backButtonPanel.DoShowBackButton(true);
        bottomBtn.Open();
        _StartMagicPotPanel();
        // Cards paid for earlier are laid out again over the page. Nothing is paid now, hence
        // isFed is false.
        if (IsDealPending)
        {
            _ShowEventRewardPanel(isFed: false);
        }
    }

    /// <summary>From the cards back to the page, from there back to the world. Of cards that lie there one is taken first.</summary>
    public override void Close()
    {
        // The order of the cases matters. An event that is over closes the window even during a
        // block, and pending cards are asked about before the plain card panel, so that leaving it
        // cannot pass over a reward already paid for.
        if (!IsEventOn)
        {
            base.Close();
        }
        else if (_blockClose)
        {
            // Something is on its way.
        }
        else if (eventRewardPanel.Active && IsDealPending)
        {
            OnClickRewardCardSlot(1);
        }
        else if (eventRewardPanel.Active)
        {
            _StartMagicPotPanel();
        }
        else if (completeCraftPop.Active)
        {
            // Takes the same way as the popup's own button, including its tweens and the rebuilt
            // list.
            OnClickGetCraftReward();
        }
        else
        {
            base.Close();
        }
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        Listen(MessageManager.Instance.RemoveMessageEvent);
        eventAniBox.Stop("BasicMagicPotIdle");
        eventAniBox.Stop("RewardMagicPotIdle");
        PushCards();
        eventRewardPanel.Active = false;
        bottomBtn.Close();
        backButtonPanel.DoHideBackButton();
        Screens.ShowTopUI(true);
    }

    public override void UpdateNewDay()
    {
        _UpdateMoonPieceInfo();
        ShowRuby();
        SetQuestSlot();
        // A hidden list can wait, since OnClickBottomBtn rebuilds it when it is opened.
        if (craftItemPanel.Active)
        {
            _ShowCraftItemPanel();
        }
    }

    public override void OnClickPreview(int previewId)
    {
        if (MayPress())
        {
            Screens.Show(E_UIType.EventPreviewPopupUI, new UIParamEventData(GetEventId(), [$"{previewId}"]));
        }
    }

    public void OnClickBottomBtn(int idx)
    {
        if (!MayPress())
        {
            return;
        }

        if (idx == PotTab)
        {
            // Changing tabs skips the opening animation, so nothing is blocked and the pot goes
            // straight to its idle sequence.
            _ShowMagicPotPanel(false);
        }
        else
        {
            _ShowCraftItemPanel();
        }
    }

    public void OnClickMagicPotRateInfo()
    {
        if (MayPress())
        {
            Screens.Show(E_UIType.GachaDropProbabilityUI, new UIParamGachaDropProbabilityData(
                Texts.GetLocalTextFormat("local_event_box_rate_title", Texts.GetLocalText("local_event_2_magic_gacha")) ?? "",
                Texts.GetLocalText("local_event_box_rate_desc"),
                ResourceManager.Instance.LoadSpriteFromAtlas("Event_2", "Img_pumpkin"),
                _eventData!.data_id,
                GetEventId(),
                true,
                false));
        }
    }

    public void OnClickGuidePopUpUI(int guideId)
    {
        if (MayPress() && Tutor.MayOpen(E_UIType.GuidePopUpUI))
        {
            Screens.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(guideId, null));
        }
    }

    /// <param name="isRestart">From beside the cards.</param>
    public void OnClickDoMagic(bool isRestart)
    {
        // Both places have a button, and isRestart must match the panel that is open: true with
        // the cards showing, false without. Cards still waiting have to be taken first. No moon
        // item at all is treated like too little moon, while a count equal to the fee is enough.
        if (!MayPress() || isRestart != eventRewardPanel.Active || IsDealPending || Bag.GetItem(Moon) is not { } moon || moon.Count < constantData.normal_open_fee1)
        {
            return;
        }

        // Payment comes before the cards are shown, so the count on the chips is already lower
        // when they appear.
        moon.RemoveItem(constantData.normal_open_fee1);
        _UpdateMoonPieceInfo();
        _ShowEventRewardPanel(isFed: true);
    }

    protected override void Look()
    {
        base.Look();
        ShowRuby();
        _SetRefreshButton();
    }

    /// <summary>
    /// Takes the adding or the removing method as its argument, so both go over the same pairs. A
    /// handler entered here is subscribed and unsubscribed alike.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.ChangeRuby, _OnReceiveChangeRuby);
        how(eMESSAGE_CODE.MaterialChange, _OnReceiveMaterialChange);
    }

    private void _OnReceiveChangeRuby(IMessage message)
    {
        ShowRuby();
        // The refresh button depends on the ruby balance too, not just the chips.
        _SetRefreshButton();
    }

    private void _OnReceiveMaterialChange(IMessage message) => _UpdateMoonPieceInfo();

    /// <summary>False while something moves. When the visit has left, the window does so too.</summary>
    private bool MayPress()
    {
        if (!IsEventOn)
        {
            // Asking has a side effect: once the event is over, Close takes its first branch and
            // shuts the window. Callers need only return on false.
            Close();
            return false;
        }

        return !_blockClose && IsActivated;
    }

    /// <summary>Meanwhile nothing can be pressed, and Escape waits.</summary>
    private void Block(bool blocks)
    {
        // Two locks for two ways in: the flag stops Close and the handlers, the group stops the
        // pointer. The window's object must carry a Group.
        _blockClose = blocks;
        Object.Get<Group>()!.CatchesPointer = !blocks;
    }

    private void _UpdateMoonPieceInfo()
    {
        var count = Bag.GetItem(Moon)?.Count ?? 0;
        Array.ForEach(eventMoneyTxt, text => text.Text = $"{count}");
        // Looks at the balance alone; OnClickDoMagic still turns down a press while cards are
        // waiting.
        Array.ForEach(doMagicBtn, button => button.Interactable = count >= constantData.normal_open_fee1);
    }

    private void ShowRuby()
    {
        // Color 0 marks a price that is too high, color 1 one that can be paid. Ruby equal to the
        // fee counts as enough.
        var ruby = Wallet.GetTotalRuby();
        Array.ForEach(rubyTxt, text => text.Text = $"{ruby}");
        (rubySlot1Txt.Color, rubySlot2Txt.Color) = (rubySlotColor[ruby < constantData.ruby_open_fee1 ? 0 : 1], rubySlotColor[ruby < constantData.ruby_open_fee2 ? 0 : 1]);
    }

    private void _StartMagicPotPanel()
    {
        // Has to be read before basicPanel is switched on below. If the page was already there,
        // its entrance is not played.
        var comesBack = !basicPanel.Active;
        PushCards();
        eventAniBox.Stop("RewardMagicPotIdle");
        (basicPanel.Active, eventRewardPanel.Active) = (true, false);
        if (comesBack)
        {
            _showBasicPanelAnis.Restart();
            backButtonPanel.DoShowBackButton(true);
        }

        bottomBtn.SelectTabUI(PotTab);
        _ShowMagicPotPanel(true);
    }

    private void _ShowMagicPotPanel(bool showAni)
    {
        (magicPotPanel.Active, craftItemPanel.Active) = (true, false);
        if (!showAni)
        {
            eventAniBox.Play("BasicMagicPotIdle");
            return;
        }

        Block(true);
        // Play returns how long the opening takes, and After waits that long. The idle sequence
        // then takes over and the block is lifted, in one callback.
        After(eventAniBox.Play("BasicMagicPotOpen"), () =>
        {
            eventAniBox.Play("BasicMagicPotIdle");
            Block(false);
        });
    }
}
