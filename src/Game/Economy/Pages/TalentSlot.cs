using System.Globalization;

/// <summary>The row of one talent: what it does, what the next level adds, and the button that buys it or says what is missing.</summary>
public partial class TalentSlot : Component
{
    // The row that the tutorial points at.
    private const int FirstTalent = 1;

    internal Image _imgIcon = null!;
    internal LocalFont _tfLevel = null!, _tfName = null!, _tfDesc = null!;

    /// <summary>What the next level adds.</summary>
    internal Label _tfNextValue = null!;

    /// <summary>The button, and in its place what keeps the player from it.</summary>
    internal SceneObject _objSellOpen = null!, _objDisable = null!, _objMaxLevel = null!, _objNotConnect = null!, _objOver = null!;

    /// <summary>Of the two things that may be missing one is shown: a level of the camp, or money.</summary>
    internal SceneObject _objConditionLevel = null!, _objConditionRuby = null!;
    internal LocalFont _tfConditionLevel = null!;
    internal Label _tfConditionRuby = null!;
    internal Image _iconCondition = null!;

    internal Image _iconMoney = null!;
    internal LocalFont _tfPrice = null!;

    /// <summary>The button's paper, and its colors: for money, and for a tip.</summary>
    internal Image _bgSlot = null!;
    internal Color[] _bgColors = [];

    /// <summary>A tip pays, or one of the tickets that skip it.</summary>
    internal SceneObject _objAdPoint = null!, _objAdTicket = null!;
    internal Label _tfAdTicket = null!;

    private TalentElement? _element;
    private MainMenuInOutSlot? _inOutSlot;
    private ItemElement? _adItemElement;

    public TalentElement? Element => _element;

    public void Init(TalentElement element)
    {
        _element = element;
        _tfName.SetLocalizedText(element.TalentNameLocalId);
        _imgIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(element.IconAsset, element.IconName);
        _adItemElement = InventoryController.Instance.GetShopItem(ShopManager.Instance.subscribeItemId);
        if (_adItemElement is not null)
        {
            _adItemElement.onUpdate += UpdateInfo;
        }

        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnServerState);
        _tfDesc.SetChangeLocalText(UpdateInfo);
        _objSellOpen.Tag = element.Id == FirstTalent ? "Tag_FirstTalentSlot" : "";
    }

    public void Remove()
    {
        if (_adItemElement is not null)
        {
            _adItemElement.onUpdate -= UpdateInfo;
            _adItemElement = null;
        }

        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnServerState);
        _element = null;
    }

    /// <summary>Texts, price and button. The next level may ask for something else than this one did.</summary>
    public void UpdateInfo()
    {
        if (_element is not { } talent)
        {
            return;
        }

        var texts = Localization.Instance;
        _tfLevel.text = $"{texts.GetLocalText("local_common_ui_level")} {talent.TotalLevel}";
        _tfConditionLevel.SetLocalizedText("local_condition_camp_level", talent.LevelCondition);
        (_tfDesc.text, _tfNextValue.Text) = Told(talent);
        ShowPrice(talent);
        ShowState(talent);
    }

    /// <summary>Buys the next level. What has been gained is told once it is there: a tip takes a while.</summary>
    public void OnClickOpenSellSlot() => _element?.LevelUp(() =>
    {
        var rules = CSVDataManager.Instance.constantData;
        switch (_element?.TalentType)
        {
            case E_BaseCampTalentType.IncreaseProductGold:
                Grown("Money_gold", "local_powerup_gold", rules.product_bonus_scale_by_talent_level);
                break;
            case E_BaseCampTalentType.IncreaseProductHeart:
                Grown("Money_heart", "local_powerup_heart", rules.product_heart_bonus_scale_by_talent_level);
                break;
        }

        MessageSender.Instance.TravelAreaLevelUpEffect(_objSellOpen.Position);
    });

    /// <summary>How much later than the first row it moves when the page slides.</summary>
    public void SetInOutOffset(float offset) => (_inOutSlot ??= Object.GetBelow<MainMenuInOutSlot>())?.SetOffset(offset);

    private static void Grown(string icon, string key, float scale) =>
        UIManager.Instance.OpenPowerUP(icon, Localization.Instance.GetLocalText(key), DefsString.Growth(scale), true);

    private void ShowPrice(TalentElement talent)
    {
        var money = talent.NeedMoneyType;
        var (isTip, isFree, skips) = (money == E_MoneyType.Ads, money == E_MoneyType.Free, _adItemElement?.Count ?? 0);
        _iconMoney.Sprite = _iconCondition.Sprite = DefsFunc.GetMoneyIcon(money);
        _iconMoney.Object.Active = !isTip && !isFree;
        _tfPrice.text = isTip ? Localization.Instance.GetLocalText("local_veiw_ad")
            : isFree ? Localization.Instance.GetLocalText("local_free_purchase")
            : talent.NeedMoneyValue.ToString(CultureInfo.InvariantCulture);
        _tfConditionRuby.Text = $"-{talent.NeedMoneyValue}";
        _bgSlot.Color = _bgColors[isTip ? 1 : 0];
        _tfAdTicket.Text = $"{skips}";
        (_objAdPoint.Active, _objAdTicket.Active, _tfPrice.Object.Active) = (isTip && skips == 0, isTip && skips > 0, !isTip || skips == 0);
    }

    private void ShowState(TalentElement talent)
    {
        var (isHighest, isCampReady) = (talent.IsMaxLevel(), talent.IsUpgradeAbleWithLevel());
        var isOver = !isHighest && talent.IsOver;
        var isOffline = talent.NeedMoneyType == E_MoneyType.Ads && !WASServerClient.Instance.IsConnectNetwork();
        var isPaid = talent.IsUpgradeAble();
        (_objMaxLevel.Active, _objOver.Active) = (isHighest, isOver);
        _objNotConnect.Active = isPaid && isOffline;
        _objSellOpen.Active = isPaid && !isOffline;
        _objDisable.Active = !isHighest && !isOver && !isPaid;
        (_objConditionLevel.Active, _objConditionRuby.Active) = (!isCampReady, isCampReady);
        _tfNextValue.Object.Parent!.Active = !isHighest && !isOver;
    }

    private void _OnServerState(IMessage message) => UpdateInfo();
}
