using UI;

/// <summary>The window of a visit. While it is open the controller tells it what has changed; when the visit has left, it closes.</summary>
public abstract class EventBaseUI : UIBase
{
    // Seconds between two looks at the clock.
    private const float LookTime = 0.5f;

    /// <summary>How long the visit stays.</summary>
    internal Label endDateTxt = null!;

    /// <summary>The visit's packages. One that is bought hides.</summary>
    internal SceneObject[] packageBtnObj = [];

    protected EventData? _eventData;

    private float _sinceLook;
    private int _emptyLooks;

    protected static EventController Visits => EventController.Instance;

    protected bool IsEventOn => Visits.GetEventLocalData(GetEventId()) is { isEventOn: true };

    /// <summary>-1 for none.</summary>
    public int GetEventId() => _eventData?.id ?? -1;

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        if (!IsEventOn)
        {
            Object.Active = false;
            UIManager.Instance.Close(uiType, true);
            return;
        }

        base.OnOpenStart(data);
        Visits.ConnectEventUI(this);
        (_sinceLook, _emptyLooks) = (0, 0);
        UpdateNewDay();
        Look();
    }

    public override void Execute(float fElapsed)
    {
        _sinceLook += fElapsed;
        if (_sinceLook < LookTime)
        {
            return;
        }

        _sinceLook = 0;
        if (IsEventOn)
        {
            _emptyLooks = 0;
            Look();
        }
        else if (++_emptyLooks > 1)
        {
            // Not at once: while the server is asked anew, nobody is here for a moment.
            Close();
        }
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        if (IsOpening)
        {
            return;
        }

        Visits.CutConnectEventUI(_eventData?.btnIdx ?? -1);
        if (!IsEventOn)
        {
            UIManager.Instance.CloseDestory(this);
        }
    }

    public void OnClickEventPackage(int packageIdx)
    {
        if (!IsEventOn)
        {
            Close();
        }
        else if (UIManager.Instance.CheckNetwork() && Visits.IsEventPackageExist(GetEventId(), packageIdx)
            && ShopManager.Instance.GetShopBase(ShopCategoryType.Package, Visits.GetEventPackageId(GetEventId(), packageIdx)) is { } offer)
        {
            UIManager.Instance.Show(E_UIType.PackagePopupUI, new UIParamShopPackageData(PackageSubscribePathInType.Event, offer));
        }
    }

    /// <summary>Who comes when all is done.</summary>
    public virtual void OnClickPreview() { }

    /// <param name="previewId">A traveler.</param>
    public virtual void OnClickPreview(int previewId) { }

    /// <summary>Anything may be different: a day has begun, or the visit was read anew.</summary>
    public virtual void UpdateNewDay() { }

    public virtual void UpdateBoxOpenInfo(Event_Box_Open_Type boxType) { }

    /// <summary>Both errands are new.</summary>
    public virtual void SetQuestSlot() { }

    public virtual void UpdateEventQuest(QuestElement questElement) { }

    /// <param name="id">The material or accessory of which there is more or less now.</param>
    public virtual void UpdateEventCraft(int id) { }

    /// <summary>Something has been cooked.</summary>
    public virtual void ShowCompleteCraftPop(EventCraftData craftData) { }

    /// <summary>Twice a second.</summary>
    protected virtual void Look()
    {
        Visits.SetRemainTimeTxt(endDateTxt, TimeSpan.FromSeconds(Visits.GetRemainEventTime(GetEventId())));
        for (var i = 0; i < packageBtnObj.Length; i++)
        {
            packageBtnObj[i].Active = Visits.IsEventPackageExist(GetEventId(), i);
        }
    }

    /// <summary>The window makes way, and somebody comes with the ticket that is in the bag.</summary>
    protected void Invite(TravelerData guest, Action? first = null)
    {
        var screens = UIManager.Instance;
        screens.Close(uiType);
        // The main screen comes back without its parts. Touches would open something else meanwhile.
        screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllHide, true);
        screens.HideTopUI();
        screens.blackScreenUI?.DoTransparentBlock(GetHideAniTime + 0.2f, null);
        GamePlayManager.Instance.CallAfterDelay(GetHideAniTime + 0.1f, () =>
        {
            first?.Invoke();
            TravelerController.Instance.InviteVipTravler(guest, true, false);
            if (!TravelerController.Instance.IsHaveTraveler(guest.id))
            {
                screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllShow, true);
                screens.ShowTopUI(true);
            }
        });
    }
}
