/*
 * Builds the guest book from the traveler tables: SetData takes a card for each row out of one of
 * two pools, depending on whether that traveler is here, then sets headings, tab marks and scroll
 * position. Choosing another tab keeps these cards and changes only their view. _cards holds them
 * in table order across both pools, so it must be emptied whenever the pools take their cards
 * back. Opening and closing are a pair: both ask IsFromFriend which bars to hide or bring back.
 */
using UI;

/// <summary>The guest book: whoever is here, then whoever is not yet.</summary>
public partial class TravelerBookUI : UIBase
{
    // Seconds between two cards that turn over.
    private const double Step = 0.02;

    // Units above the card at which it opens.
    private const float RoomAbove = 20;

    /// <summary>Of <see cref="TravelerUI_TravelerSlot"/>.</summary>
    internal UIObjectPool invitedPool = null!, notInvitedPool = null!;
    internal SceneObject invitedListTr = null!, notInvitedListTr = null!;

    /// <summary>Above each list; it goes with an empty one.</summary>
    internal SceneObject invitedTxtTr = null!, notInvitedTxtTr = null!;

    /// <summary>One for each tab: its look while chosen, and its mark.</summary>
    internal SceneObject[] infoOnButtonObj = [], buttonAlramObj = [];
    internal ScrollView scroll = null!;
    internal DynamicBackButtonPanel backButtonPanel = null!;

    private readonly List<TravelerUI_TravelerSlot> _cards = [];
    /// <summary>
    /// None means not opened since Init: the next opening then starts on Material, while a later
    /// one returns to the tab used last.
    /// </summary>
    private TravelerBookInfoType _infoType = TravelerBookInfoType.None;
    private UIParamTravelerBook? _uiParamTravelerBook;

    private static UIManager Screens => UIManager.Instance;

    private static TopUI? TopBar => Screens.GetUI<TopUI>(E_UIType.TopUI);

    private bool IsFromFriend => _uiParamTravelerBook is { pathInType: TravelerBookPathInType.TravelerDetail };

    public override void Init()
    {
        _infoType = TravelerBookInfoType.None;
        backButtonPanel.Init(Close);
    }

    public override void Remove()
    {
        invitedPool.RemoveAll();
        notInvitedPool.RemoveAll();
    }

    public void OnClickBtnTooltip() => UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(12, null));

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // An opening without a parameter of this type keeps the former one, so IsFromFriend goes
        // on answering as before.
        _uiParamTravelerBook = data as UIParamTravelerBook ?? _uiParamTravelerBook;
        backButtonPanel.DoShowBackButton();
        SetData(_infoType == TravelerBookInfoType.None ? TravelerBookInfoType.Material : _infoType);
        if (IsFromFriend)
        {
            Screens.ShowTopUI(false);
        }
        else
        {
            MessageSender.Instance.MusicButtonUpdate(false);
            Screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllHide, false);
        }

        TopBar?.ShowTravelerCountInfo();
    }

    /// <summary>All cards anew: special guests first, then by their table.</summary>
    public void SetData(TravelerBookInfoType infoType)
    {
        ReturnAll();
        var tables = CSVDataManager.Instance;
        foreach (var grade in (ReadOnlySpan<E_TravelerGrade>)[E_TravelerGrade.Vip, E_TravelerGrade.Epic, E_TravelerGrade.Normal])
        {
            foreach (var row in tables.GetTravelers(grade))
            {
                var isHere = TravelerController.Instance.IsHaveTraveler(row.id);
                var card = (isHere ? invitedPool : notInvitedPool).GetObject<TravelerUI_TravelerSlot>(isHere ? invitedListTr : notInvitedListTr);
                card.Init(row, infoType);
                // A card from the pool may still stand where its last use put it; the highest
                // index sends it behind its siblings, so that the list follows the order of the
                // loops.
                card.Object.SiblingIndex = int.MaxValue;
                _cards.Add(card);
            }
        }

        invitedTxtTr.Active = invitedListTr.Active = invitedPool.GetActiveList.Count > 0;
        notInvitedTxtTr.Active = notInvitedListTr.Active = notInvitedPool.GetActiveList.Count > 0;
        _infoType = infoType;
        ShowTab();
        for (var i = 0; i < buttonAlramObj.Length; i++)
        {
            _AlramUpdate((TravelerBookInfoType)i);
        }

        scroll.Position = new Vector2(0, 1);
        // The first marked card in table order. Only a guest who is here can carry the mark, and
        // it stands for a letter alone: a gift that marks the Material tab does not move the list.
        if (_cards.Find(static card => card.alarm.Active) is { } marked)
        {
            Run(scroll.BringUp(marked.Object.Rect!, RoomAbove));
        }
    }

    /// <summary>All cards turn over, one after the other.</summary>
    public void OnClickBtnInfoChanage(int index)
    {
        // Without this, a tap on the tab already chosen would turn over all cards for the same
        // view.
        if ((TravelerBookInfoType)index == _infoType)
        {
            return;
        }

        _infoType = (TravelerBookInfoType)index;
        ShowTab();
        var place = 0;
        foreach (var card in _cards)
        {
            card.InfoChange(_infoType);
            // The view changes at once and only the turn waits: the first card starts after 0 s,
            // the second after 0.02 s, the 51st after 1 s.
            card.Turn(Step * place++);
        }
    }

    public override void Execute(float fElapsed)
    {
        invitedPool.Execute(fElapsed);
        notInvitedPool.Execute(fElapsed);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        backButtonPanel.DoHideBackButton();
        // Has to give the same answer as in OnOpenStart, so _uiParamTravelerBook must not change
        // while the book is open.
        if (IsFromFriend)
        {
            Screens.ShowCloseLookOrHome();
        }
        else
        {
            Screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllShow, false);
        }

        MessageSender.Instance.MusicButtonUpdate(true);
        TopBar?.HideTravelerCountInfo();
    }

    private void ShowTab()
    {
        for (var i = 0; i < infoOnButtonObj.Length; i++)
        {
            infoOnButtonObj[i].Active = i == (int)_infoType;
        }
    }

    private void ReturnAll()
    {
        _cards.Clear();
        invitedPool.ReturnAll();
        notInvitedPool.ReturnAll();
    }

    private void _AlramUpdate(TravelerBookInfoType type)
    {
        // Only guests who are here count. The enum's value is the index of the tab, and Inventory
        // has no mark of its own.
        var here = TravelerController.Instance.travelerDic.Values;
        buttonAlramObj[(int)type].Active = type switch
        {
            TravelerBookInfoType.HappyLevel => here.Any(TravelerController.Instance.IsTravelerLetterAlarm),
            TravelerBookInfoType.Material => here.Any(static actor => TravelerController.Instance.GetTravelerMaterialAlarmItem(actor) is not null),
            _ => false,
        };
    }
}
