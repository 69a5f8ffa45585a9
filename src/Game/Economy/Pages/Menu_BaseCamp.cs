using Brambleworks;

/// <summary>The camp's page of the main menu: what the next level asks for and brings, and below it all landmarks, owned ones first.</summary>
public partial class Menu_BaseCamp : BaseMenu
{
    internal BaseCampLevelInfo _basecampLevelInfo = null!;

    /// <summary>One of three parts is shown: the area that is missing, the hearts that are missing, or the button.</summary>
    internal SceneObject _objNeedTravelAreal = null!, _objNeedHeart = null!, _objLevelUp = null!;

    /// <summary>Holds the three; away at the highest level.</summary>
    internal SceneObject _nextLevel = null!;
    internal LocalFont _tfNeedTravelArea = null!;
    internal Label _tfNeedHeart = null!, _tfUpgradeHeart = null!;
    internal Slider _levelUpGage = null!;

    /// <summary>Shown with each new level; it hides itself.</summary>
    internal SceneObject _levelUpEffect = null!;
    internal CustomScrollRect _scrollRect = null!;

    /// <summary>A way back of its own, which steps aside while the list is dragged. The menu's foot may have one that lies below no list.</summary>
    internal MoveFuncButton? _moveFuncButton;

    public override E_MainMenuType MenuType => E_MainMenuType.BaseCamp;

    private static BaseCampController Camp => BaseCampController.Instance;

    public override void Init()
    {
        _listLandMarkSlot = Menu_LandMark.MakeRows(_orinSlot, _parentTransform);
        _basecampLevelInfo.SetLevelData();
        _UpdateInfo();
        _UpdateLevelUpInfo();
        Menu_LandMark.Fill(_listLandMarkSlot);
        Listen(MessageManager.Instance.AddMessageEvent);
        if (_moveFuncButton is { } back)
        {
            back.Init();
            _scrollRect.SetDragEventDelegate(back.DoHideBackButton, () => back.DoShowBackButton(true));
        }

        base.Init();
    }

    public override void Open(bool bOpenAnim)
    {
        base.Open(bOpenAnim);
        _moveFuncButton?.DoShowBackButton(true);
    }

    public override void Release()
    {
        base.Release();
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    /// <summary>Buys the level. With it comes a landmark, or a level of one, or nothing but more gold.</summary>
    public void OnClickBaseCampEnvLevelUp()
    {
        if (!Camp.LevelUpEnvLevel())
        {
            return;
        }

        if (!LandmarkController.Instance.BringOne())
        {
            MessageSender.Instance.TravelAreaLevelUpEffect(_objLevelUp.Position);
            UIManager.Instance.OpenPowerUP("Money_gold", Localization.Instance.GetLocalText("local_powerup_gold"), BaseCampController.LevelBonus, true);
        }

        _scrollRect.VerticalPosition = 1;
        WASServerClient.Instance.UpdateUserInfo(null);
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.ChangeHeart, _OnChangeHeart);
        how(eMESSAGE_CODE.BaseCampEnvLevelUp, _OnBaseCampEnvLevelUp);
        how(eMESSAGE_CODE.TravelObjectAppear, _OnTravelObjectAppear);
        how(eMESSAGE_CODE.LandMarkOpen, _OnLandMarkOpen);
        how(eMESSAGE_CODE.LandMarkLevelUp, _OnLandMarkLevelUp);
        how(eMESSAGE_CODE.SelectLandMarkToolTip, _OnSelectLandMarkToolTip);
    }

    private void _OnChangeHeart(IMessage message) => _UpdateLevelUpInfo();

    private void _OnBaseCampEnvLevelUp(IMessage message)
    {
        _UpdateLevelUpInfo();
        _basecampLevelInfo.UpdateLevelUp();
        _UpdateInfo();
        _levelUpEffect.Active = true;
    }

    private void _OnTravelObjectAppear(IMessage message)
    {
        Menu_LandMark.Fill(_listLandMarkSlot);
        _UpdateLevelUpInfo();
    }

    /// <summary>The price, and the name of the area that must be open.</summary>
    private void _UpdateInfo()
    {
        _tfNeedHeart.Text = _tfUpgradeHeart.Text = $"- {NumericalFormatter.Format(Camp.NeedHeart)}";
        var area = CSVDataManager.Instance.GetTravelAreaDataDontCheckShowing(Camp.OpenConditionTraveId);
        _tfNeedTravelArea.SetChangeLocalText(() => _tfNeedTravelArea.text = area is null
            ? ""
            : Localization.Instance.GetLocalTextFormat("local_landmark_discovery_value", Localization.Instance.GetLocalText(area.local_name)) ?? "");
    }

    private void _UpdateLevelUpInfo()
    {
        var (hearts, price) = (MoneyDataController.Instance.GetTotalHeart(), Camp.NeedHeart);
        var (open, enough) = (Camp.IsOpenTravelArea, hearts >= price);
        _nextLevel.Active = !Camp.IsHighest;
        _objNeedTravelAreal.Active = !open;
        _objLevelUp.Active = open && enough;
        _objNeedHeart.Active = open && !enough;
        if (!enough)
        {
            _levelUpGage.Value = (int)(hearts * 100 / price) * 0.01f;
        }
    }
}
