/*
 * Turns presses on one material into gifts for one traveler. Init binds the slot to both and must
 * come first, since the other methods do nothing much without a material. OnPointPress gives the
 * first gift and starts the held press; Execute, registered as a routine while the slot is
 * enabled, then asks the held press when the next is due. Each gift goes through _OnGiftMaterial
 * to HappinessLevel, which calls back for the flying picture and the fluff. Release, disabling,
 * pausing, or a gift that is no longer possible ends the press.
 */
using Brambleworks.Actor;

/// <summary>Something that a traveler wishes for. A press gives one; held, it gives more and more quickly.</summary>
public partial class MaterialItemSlot : Component, IHeldButton, IGameRoutineUpdate
{
    internal Group canvasGroup = null!;

    /// <summary>Fills up while a meal is eaten.</summary>
    internal Image cooltimeIcon = null!;
    internal SceneObject ownObj = null!;

    /// <summary>Holds the marks of the main quest, shown while it could be given for one.</summary>
    internal SceneObject? _askedObj;

    /// <summary>The traveler is busy: what is eaten is not seen being eaten.</summary>
    internal SceneObject notAniObj = null!;
    internal Image[] icon = [];
    internal Label[] amountText = [], pointText = [];

    private readonly HeldPress _held = new();
    private BaseActor _baseActor = null!;
    private CustomButtonScale? _buttonScale;
    private CustomButtonSound? _buttonSound;
    private Action<MaterialItemSlot>? _giftMaterialAction;
    private Action<int>? _hairBallAction;
    private Action? _tooltipAction;

    /// <summary>The press began below the last level and ends there. Whoever wants to give more presses again.</summary>
    private bool _makesHappier;

    /// <summary>Null until it is filled.</summary>
    public MaterialData? materialData { get; private set; }

    /// <summary>Gifts since the button was pressed.</summary>
    public int UsesInARow => _held.Uses;

    /// <summary>
    /// A positive cooltime makes it food; an empty slot is not food.
    /// </summary>
    private bool IsFood => materialData is { gift_cooltime: > 0 };

    /// <summary>
    /// The material is tested first, so before Init the missing actor is not touched.
    /// </summary>
    private bool _IsGiftable => materialData is { } row && _baseActor.Alive() && _baseActor.HappinessLevel.IsGiftable(row.id);

    public void Init(int id, BaseActor baseActor, Action<MaterialItemSlot> giftAction, Action<int> hairBallAction, Action tooltipAction)
    {
        // A press still held from the previous material must not go on giving the new one.
        OnPointRelease();
        (materialData, _baseActor) = (CSVDataManager.Instance.GetMaterialData(id), baseActor);
        (_giftMaterialAction, _hairBallAction, _tooltipAction) = (giftAction, hairBallAction, tooltipAction);
        foreach (var picture in icon)
        {
            picture.Sprite = materialData?.GetIcon();
        }

        AmountUpdate();
        CoolTimeOff();
        ShowBusy();
    }

    public void AmountUpdate()
    {
        // With no such item in the inventory the slot keeps its old numbers and tag.
        if (materialData is not { } row || InventoryController.Instance.GetMaterialItem(row.id) is not { } item)
        {
            return;
        }

        ownObj.Active = item.Count > 0;
        Object.Tag = ownObj.Active ? "Tag_GiftBtn" : "";
        foreach (var text in amountText)
        {
            text.Text = $"{item.Count}";
        }

        foreach (var text in pointText)
        {
            text.Text = $"{item.GetGainHappyPoint()}";
        }
    }

    public void CoolTimeOff() => (cooltimeIcon.Fill, canvasGroup.Alpha) = (1, 1);

    /// <param name="remainTime">Share of the meal that is left.</param>
    public void CoolTimeUpdate(float remainTime)
    {
        // The picture fills as the rest shrinks: a quarter left gives 0.75. Other gifts have no
        // meal to wait for and stay as they are.
        if (IsFood)
        {
            (cooltimeIcon.Fill, canvasGroup.Alpha) = (1 - remainTime, 0.6f);
        }
    }

    public void OnPointPress()
    {
        if (!_IsGiftable)
        {
            _buttonScale?.PlayEndTween();
            return;
        }

        // A second press event during a held press gives nothing extra and does not restart the
        // count.
        if (!_held.IsOn)
        {
            _held.Begin();
            // Must be noted before the first gift, which may itself reach the last level. Whoever
            // starts at the last level gets false and can keep giving.
            _makesHappier = !_baseActor.HappinessLevel.IsMaxLevel;
            _buttonScale?.PlayStartTween();
            _OnGiftMaterial();
        }
    }

    public void OnPointRelease()
    {
        _buttonScale?.PlayStartTween();
        _held.End();
    }

    public void Execute(float fElapsed)
    {
        // Asked on every run, because stock, meal and quest can change without any call to this
        // slot.
        _askedObj?.Active = materialData is { } row && _baseActor.Alive() && _baseActor.HappinessLevel.IsAskedFor(row.id);
        foreach (var text in pointText)
        {
            text.Object.Active = _baseActor.Alive() && _baseActor.HappinessLevel.CountsHearts;
        }

        if (IsFood)
        {
            ShowBusy();
        }

        if (!_held.IsOn)
        {
            return;
        }

        // Read as: not giftable, or the press was meant to raise the level and the last one is
        // reached. So a held press stops at the last level instead of using up more gifts.
        if (!_IsGiftable || _makesHappier && _baseActor.HappinessLevel.IsMaxLevel)
        {
            _held.End();
            return;
        }

        // The held press decides from the elapsed time whether a gift is due; other states need
        // nothing.
        switch (_held.Pass(fElapsed))
        {
            case HeldPress.E_PressState.Press:
                _OnGiftMaterial();
                break;
            case HeldPress.E_PressState.Update:
                _buttonScale?.PlayStartTween();
                break;
        }
    }

    protected override void OnCreated() => (_buttonScale, _buttonSound) = (Get<CustomButtonScale>(), Get<CustomButtonSound>());

    protected override void OnEnabled()
    {
        OnPointRelease();
        GamePlayManager.Instance?.AddRegistRoutine(this);
    }

    protected override void OnDisabled()
    {
        OnPointRelease();
        if (GamePlayManager.CheckInstance)
        {
            // Paired with the registration in OnEnabled; the check before it avoids reaching for a
            // manager that is already gone.
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }
    }

    protected override void OnPaused(bool paused)
    {
        // The release may not arrive while the game is paused, and the slot would go on giving
        // afterwards.
        if (paused && _held.IsOn)
        {
            OnPointRelease();
        }
    }

    /// <summary>
    /// Reads the actor only for food, so an empty slot does not need one.
    /// </summary>
    private void ShowBusy() => notAniObj.Active = IsFood && !_baseActor.IsWanadering;

    private void _OnGiftMaterial()
    {
        if (!_IsGiftable)
        {
            _held.End();
            return;
        }

        // Before the gift, as feeding may change whether the traveler can be interacted with.
        TellOnce();
        // The gift action runs before the item leaves the inventory, and before Use below counts
        // this gift, so UsesInARow does not include it yet. The fluff action runs after the
        // removal, and only if fluff comes off.
        _baseActor.HappinessLevel.GiftMaterial(materialData!.id, () => _giftMaterialAction?.Invoke(this), count => _hairBallAction?.Invoke(count));
        _buttonScale?.PlayEndTween();
        _buttonSound?.PlaySound();
        _held.Use();
    }

    /// <summary>Whoever is busy eats later. The player learns that the first time.</summary>
    private void TellOnce()
    {
        const string told = ConstantValue.TARGET_VIEW_MATERIAL_TOOLTIP;
        var store = Host.Current.Stores.Protected;
        if (IsFood && !_baseActor.IsInteractable && !store.Has(told))
        {
            // Stored before the action runs, so the hint is not shown again even if the action
            // leads back here.
            store.Set(told, "true");
            _tooltipAction?.Invoke();
        }
    }
}
