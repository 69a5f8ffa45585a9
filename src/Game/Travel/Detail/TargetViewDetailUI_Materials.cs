/*
 * Manages the gift slots, one for each wished material that has room and one for the special
 * material while the player owns it. Init fills them for a traveler; afterwards MaterialChange
 * messages and the sheet's refreshes reach them through MaterialAmountUpdate. Execute shows the
 * wait between gifts on the slots and ends it. The slots report gifts and hair balls through
 * callbacks, and the sheet then flies the icons. InitEvent and RemoveEvenet are a pair that the
 * sheet calls as it is enabled and disabled.
 */
using Brambleworks.Actor;
using UI;

/// <summary>What the traveler wishes for, and the fluff that it takes as well.</summary>
public class TargetViewDetailUI_Materials : Component
{
    // Page of the help about gifts.
    private const int Guide = 12;

    // Seconds, and how much larger the bag gets when something falls into it.
    private const double BumpTime = 0.4;
    private const double Bump = 1.2;

    /// <summary>From there things fall into the bag.</summary>
    internal Vector3 materialStartPos = new(0, 120, 0);
    internal SceneObject? invenButtonTr;
    internal MaterialItemSlot specialMaterialSlot = null!;
    internal MaterialItemSlot[] materialItemSlots = [];

    private BaseActor? _baseActor;
    private TargetViewDetailUI _targetViewDetailUI = null!;
    private Sequence? _btnScaleSeq;

    /// <summary>
    /// Must hold before Row is read, because CanGrow is also what establishes that PrivateData is
    /// there.
    /// </summary>
    private bool IsUsed => _baseActor.Alive() && TargetViewDetailUI_HappinessLevel.CanGrow(_baseActor);

    private TravelerData Row => _baseActor!.PrivateData!.tableData;

    public void Init(TargetViewDetailUI panel, BaseActor actor)
    {
        (_targetViewDetailUI, _baseActor) = (panel, actor);
        Object.Active = IsUsed;
        if (!Object.Active)
        {
            return;
        }

        var wishes = Row.wantedMaterialIds;
        for (var i = 0; i < materialItemSlots.Length; i++)
        {
            // With 4 slots and 3 wishes the last slot is hidden; wishes beyond the number of slots
            // are not shown.
            if (i < wishes.Length)
            {
                Fill(materialItemSlots[i], wishes[i]);
            }
            else
            {
                materialItemSlots[i].Object.Active = false;
            }
        }

        // Forces a full Init of the slot, which may still be set up for the traveler before.
        FillSpecial(anew: true);
    }

    public void InfoUpdate()
    {
        if (IsUsed)
        {
            MaterialAmountUpdate();
        }
    }

    public void MaterialAmountUpdate()
    {
        if (!IsUsed)
        {
            return;
        }

        foreach (var slot in materialItemSlots)
        {
            // A hidden slot has no wish of this traveler and may still hold an older material.
            if (slot.Object.Active)
            {
                slot.AmountUpdate();
            }
        }

        FillSpecial(anew: false);
    }

    public void Execute(float fElapsed)
    {
        if (!_baseActor.Alive())
        {
            return;
        }

        var happy = _baseActor.HappinessLevel;
        // Set ahead of the return below, so the heart effect keeps its own wait even when no gift
        // wait is running.
        happy.showHeartEffect = happy.EffectRemainCoolTime <= 0;
        // Zero means that no wait is running, and the slots are left alone.
        if (happy.giftCooltime == 0)
        {
            return;
        }

        var isOver = happy.RemainCoolTime <= 0;
        foreach (var slot in materialItemSlots)
        {
            ShowMeal(slot, isOver);
        }

        ShowMeal(specialMaterialSlot, isOver);
        if (isOver)
        {
            // Cleared after the slots have been told, so that the next call returns early and
            // CoolTimeOff comes once for each wait.
            happy.giftCooltime = 0;
        }

        void ShowMeal(MaterialItemSlot slot, bool over)
        {
            if (over)
            {
                slot.CoolTimeOff();
            }
            else
            {
                slot.CoolTimeUpdate((float)happy.FillValueRemainCoolTime);
            }
        }
    }

    public void InitEvent() => MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MaterialChange, _OnMaterialChange);

    public void RemoveEvenet() => MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MaterialChange, _OnMaterialChange);

    public void OnClickBtnInventory()
    {
        if (Tutor.MayOpen(E_UIType.InventoryUI))
        {
            UIManager.Instance.Show(E_UIType.InventoryUI, new UIParamPreMenuType(E_UIType.TargetViewDetailUI));
        }
    }

    public void OnClickBtnMaterialTooltipOpen()
    {
        if (!UIManager.Instance.IsTutorialOn)
        {
            UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(Guide, null));
        }
    }

    private void _OnMaterialChange(IMessage message) => MaterialAmountUpdate();

    private void Fill(MaterialItemSlot slot, int id)
    {
        slot.Object.Active = true;
        slot.Init(id, _baseActor!, _targetViewDetailUI.FlyMaterialItem, _OnHairBall, OnClickBtnMaterialTooltipOpen);
    }

    /// <summary>It is there while the player has some.</summary>
    private void FillSpecial(bool anew)
    {
        var (slot, id) = (specialMaterialSlot, Row.wanted_special_material_id);
        // Owning none hides the slot. A new traveler, an empty slot or one that was hidden needs a
        // full Fill, and otherwise just the amount changes.
        if (!InventoryController.Instance.IsHaveItem(id))
        {
            slot.Object.Active = false;
        }
        else if (anew || slot.materialData is null || !slot.Object.Active)
        {
            Fill(slot, id);
        }
        else
        {
            slot.AmountUpdate();
        }
    }

    /// <summary>
    /// Two flights in a row: the fluff leaves the traveler's head, and when that flight reports its
    /// end, the bag swells and a second icon flies into it. Without a visible bag button the chain
    /// stops after the first.
    /// </summary>
    private void _OnHairBall(int count) => _targetViewDetailUI.FlyHairBallItem(count, () =>
    {
        if (invenButtonTr is not { Active: true } bag)
        {
            return;
        }

        _btnScaleSeq?.Kill();
        // The killed bump may have left the bag partly enlarged, so the next one starts from
        // normal size.
        bag.LocalScale = Vector3.One;
        _btnScaleSeq = this.Sequence().Append(bag.ScaleTo(Bump, BumpTime, Ease.InOutQuart)).Append(bag.ScaleTo(1, BumpTime, Ease.OutBack));
        _targetViewDetailUI.FlyInvenItem(CSVDataManager.Instance.constantData.hairball_drop_material_id, bag.Position + materialStartPos, null);
    });
}
