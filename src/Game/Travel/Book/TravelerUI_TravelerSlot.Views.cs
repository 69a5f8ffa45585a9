/*
 * Fills a card's views for the traveler that Init has put into _travelerData. Init calls the three
 * Show methods for somebody who is here, while Waits gives the text for somebody who is not; which
 * view is seen is left to InfoChange. That method also looks whether the first place for clothes
 * is active, so ShowClothes has to run before it. Cards are reused, so marks are set both on and
 * off, and leftover places are hidden.
 */
using Brambleworks.Actor;

/// <summary>What a card tells: how happy the traveler is, what it wishes for, what it wears.</summary>
public partial class TravelerUI_TravelerSlot
{
    /// <summary>Which ticket, or which visit, brings somebody who is not here.</summary>
    private static string Waits(TravelerData row)
    {
        var texts = Localization.Instance;
        if (row.invite_condition_type == E_TravelerInviteConditionType.None)
        {
            return texts.GetLocalText("local_book_any_ticket");
        }

        // Only the base camp's level is told as a number; the value of any other condition is
        // taken as the id of an area, whose name goes into the text.
        if (!Travelers.IsInviteConditionMet(row))
        {
            return row.invite_condition_type == E_TravelerInviteConditionType.BaseCampLevel
                ? texts.GetLocalTextFormat("local_achieve_travelarea_level", row.invite_condition_value) ?? ""
                : texts.GetLocalTextFormat("local_open", texts.GetLocalText(CSVDataManager.Instance.GetTravelAreaDataDontCheckShowing(row.invite_condition_value)?.local_name ?? "")) ?? "";
        }

        if (row.id == ConstantValue.SUBSCRIBE_ACTOR_ID)
        {
            // No ticket brings Corri.
            return texts.GetLocalText("local_shop_22_name");
        }

        // Only a ticket fee that is not covered gets past "ready". Then a visit with id 3 gives
        // the key local_event_3_title, and no visit gives the general text.
        return Travelers.IsAbleInviteCost(row) || row.invite_fee_type != E_TravelerInviteFeeType.Ticket
            ? texts.GetLocalText("local_book_ready")
            : texts.GetLocalText(EventController.Instance.VisitWith(row.id) is { } visit ? $"local_event_{visit.id}_title" : "local_book_own_ticket");
    }

    private void ShowHappiness(BaseActor actor)
    {
        var level = actor.HappinessLevel.GetHappinessLevel;
        var grows = _travelerData.happy_level_max > 0;
        var isMax = grows && actor.HappinessLevel.IsMaxLevel;
        nameMarkImg.Sprite = grows ? DefsFunc.GetHappyLevelIcon(level) : Travelers.GetGradeMarkImage(_travelerData.grade);
        exp.Object.Active = grows && !isMax;
        objMax.Active = isMax;
        var name = actorNameTxt.font!.Rect;
        name.AnchoredPosition = name.AnchoredPosition with { X = grows ? NameBesideMark : 0 };
        if (!exp.Object.Active)
        {
            return;
        }

        var tables = CSVDataManager.Instance;
        var row = tables.GetHappyLevelData(level) ?? tables.GetHappyLevelData(_travelerData.happy_level_max);
        // The divisor is at least 1, which covers a missing row and one that asks for no
        // experience. 30 of 120 fills a quarter; a traveler without saved data starts at 0.
        exp.Value = (LocalUserInfo.Instance.GetLocalTravelerData(_travelerData.id)?.hexp ?? 0) / (float)Math.Max(1, row?.exp_for_next_level ?? 1);
        imgExp.Color = levelColor[Math.Min(level, levelColor.Length - 1)];
    }

    private void ShowWishes(BaseActor actor)
    {
        var (gift, used) = (Travelers.GetTravelerMaterialAlarmItem(actor), 0);
        foreach (var id in _travelerData.wantedMaterialIds)
        {
            // Fluff takes up no place, and wishes beyond the last place are dropped.
            if (id != TravelerController.Fluff && used < materials.Length)
            {
                var has = InventoryController.Instance.IsHaveItem(id);
                materials[used]._asked?.Active = actor.HappinessLevel.IsAskedFor(id);
                materials[used]._gift?.Active = gift?.Id == id;
                materials[used++].Show(CSVDataManager.Instance.GetItemData(id)?.GetIcon(), has, has ? 1 : emptyAlpha);
            }
        }

        Hide(materials, used);
    }

    private void ShowClothes()
    {
        var used = 0;
        foreach (var part in LocalUserInfo.Instance.GetLocalTravelerData(_travelerData.id)?.accParts ?? [])
        {
            if (used < accessories.Length)
            {
                // Only an open place with a known item shows that item; otherwise the icon of the
                // body part stands in, faint when the place is closed.
                var worn = part is { open: true, id: not 0 } ? CSVDataManager.Instance.GetItemData(part.id)?.GetIcon() : null;
                accessories[used++].Show(worn ?? DefsFunc.GetAccessoryMenuIconInfo(part.type), part.open, part.open ? 1 : emptyAlpha);
            }
        }

        Hide(accessories, used);
    }

    private static void Hide(TravelerCardPlace[] places, int from)
    {
        for (var i = from; i < places.Length; i++)
        {
            places[i].Object.Active = false;
        }
    }
}
