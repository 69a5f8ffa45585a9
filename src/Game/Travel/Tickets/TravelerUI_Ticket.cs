/*
 * Draws one ticket and decides what a press on it does. A null Row means the ticket for a random
 * guest, and the questions about room, use and price branch on it. Init sets what depends on the
 * traveler alone and ends in UpdateInfo, which draws price and condition and hangs either
 * DoTearTicket or SayWhyNot on the button; the list calls UpdateInfo again when gold or ruby
 * changes. The rules themselves are asked of TravelerController. Missing names the obstacle
 * besides the price, for the colour as well as for the refusal.
 */
using Brambleworks;
using UI;

/// <summary>A ticket: who would come, what it costs, and what the traveler waits for. One that can be used tears.</summary>
public partial class TravelerUI_Ticket : Component
{
    /// <summary>Shown while the ticket cannot be used.</summary>
    internal SceneObject disableImgObj = null!;
    internal ButtonEX ticketButton = null!;

    /// <summary>How much everything is worth with one more guest.</summary>
    internal Label detailValueTxt = null!;
    internal LocalFont getConditionTxt = null!;

    /// <summary>Reached, and not yet.</summary>
    internal Color[] conditionColor = [Color.White, Color.White];

    /// <summary>Ticks off what is reached.</summary>
    internal SceneObject? metMark;
    internal LocalFont priceTxt = null!;

    /// <summary>For a ticket that can be used, and for one that is too dear.</summary>
    internal Color[] priceColor = [Color.White, Color.White];

    /// <summary>Gold and ruby.</summary>
    internal Image[] priceMoneyImg = [];

    /// <summary>With a condition about the camp.</summary>
    internal SceneObject baseCampImg = null!;
    internal Label baseCampLevelTxt = null!;
    internal Image markImg = null!;

    /// <summary>Instead of a name and a face on the ticket for somebody.</summary>
    internal SceneObject? titleText, tindraLineImg;
    internal Image tindraImg = null!;
    internal LocalFont tindraNameTxt = null!;

    /// <summary>Invites to tear, while the ticket can be used.</summary>
    internal Label? tearTxt;

    /// <summary>On tickets that are paid with a thing from the bag.</summary>
    internal SceneObject? vipTicketImg, vipTicketLockImg;
    internal LocalFont? ticketTxt;
    internal Label? vipSkillTxt;

    /// <summary>The main quest asks for guests, or for what only this one can make.</summary>
    internal QuestHighlightComponent? questMark;

    /// <summary>To the package that has this ticket.</summary>
    internal ConnectPackageButton? packageButton;

    /// <summary>The traveler; null on the ticket for somebody.</summary>
    public TravelerData? Row { get; private set; }

    private static TravelerController Travelers => TravelerController.Instance;

    /// <summary>
    /// A ticket with a Row never counts as this, even when the random pool is empty.
    /// </summary>
    private bool IsNobodyLeft => Row is null && Travelers.RandomInviteNormalPossibleCount == 0;

    private bool HasPlace => Row is null ? Travelers.CanInviteNormalTravelerByArea : Travelers.HasPlace(Row);

    /// <summary>
    /// Decides alone between tearing and refusing. Missing only explains a refusal, and what it
    /// cannot explain is put down to the price.
    /// </summary>
    private bool IsUsable => Row is null ? Travelers.CanInviteRandomNormalTraveler : Travelers.IsInviteAble(Row);

    /// <param name="normalId">0 for the ticket for somebody.</param>
    public void InitNormal(int normalId) => Init(normalId == 0 ? null : CSVDataManager.Instance.GetTravelerData(normalId));

    public void InitVip(TravelerData data) => Init(data);

    private void Init(TravelerData? row)
    {
        Row = row;
        // Without a row the left side is null and equals no id, so the ticket for somebody is
        // never taken for the maker's.
        var isMaker = row?.id == CSVDataManager.Instance.constantData.craft_traveler_id;
        Object.Tag = row is null ? "Tag_RandomTicketBtn" : isMaker ? "Tag_CraftFriendTicketBtn" : "";
        questMark?.SetQuestType(isMaker ? E_QuestTermType.CraftSuccess : E_QuestTermType.TravelerInvitation, 0);
        detailValueTxt.Text = DefsString.Growth(CSVDataManager.Instance.constantData.product_bonus_scale_by_tourist_count);
        ShowPerson();
        UpdateInfo();
    }

    /// <summary>Whatever may change while the window is open.</summary>
    public void UpdateInfo()
    {
        ShowPrice();
        // Has to come before Missing, which takes its words from getConditionTxt; the other way
        // round it could return the text of an earlier traveler.
        ShowCondition();
        var (missing, usable) = (Missing(), IsUsable);
        // Something missing outranks the price: the colour for "not yet" is used even if the gold
        // would reach. The price colours decide only when nothing is missing.
        priceTxt.font!.Color = missing is not null ? conditionColor[1] : priceColor[usable ? 0 : 1];
        disableImgObj.Active = !usable;
        if (tearTxt is not null)
        {
            tearTxt.Color = tearTxt.Color.WithAlpha(usable ? 1 : 0);
        }

        Show(questMark, usable);
        // This method runs many times on the same ticket. Without clearing, handlers would pile
        // up, and one press could both refuse and tear.
        ticketButton.Clicked.Clear();
        ticketButton.Clicked.Add(usable ? DoTearTicket : SayWhyNot);
    }

    /// <summary>What the ticket waits for, besides its price.</summary>
    private string? Missing()
    {
        // The order decides which reason is told when several hold: the condition first, then
        // nobody left, then no room. Null leaves the price as the reason.
        if (Row is not null && !Travelers.IsInviteConditionMet(Row))
        {
            return getConditionTxt.text;
        }

        return IsNobodyLeft ? Localization.Instance.GetLocalText("local_ticket_nobody")
            : HasPlace ? null
            : Localization.Instance.GetLocalText("local_guide_4_line_2");
    }

    private void SayWhyNot()
    {
        var price = Row is { invite_fee_type: E_TravelerInviteFeeType.Ticket } ? "local_ticket_missing" : "local_ticket_dear";
        // The reason is worked out at the press and not at the last update, so it tells how things
        // stand now.
        UIManager.Instance.Show(E_UIType.SystemMessageUI, new SystemMessageUIData(Missing() ?? Localization.Instance.GetLocalText(price), null));
    }

    private static void Show(SceneObject? part, bool show)
    {
        // Several parts are optional and null on tickets that lack them; for those the call does
        // nothing.
        if (part is not null)
        {
            part.Active = show;
        }
    }

    private void ShowPerson()
    {
        Show(tindraLineImg, Row is null);
        Show(tindraImg, Row is not null);
        Show(tindraNameTxt, Row is not null);
        markImg.Sprite = Travelers.GetGradeMarkImage(Row?.grade ?? E_TravelerGrade.Normal);
        if (Row is not { } row)
        {
            return;
        }

        tindraImg.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.ui_icon_path, row.ui_icon_name);
        tindraNameTxt.SetLocalizedText(row.local_name);
        if (vipSkillTxt is not null && CSVDataManager.Instance.GetSkillData(row.skill_effect_type_id) is { } skill)
        {
            // The skill is described at level 1, with 0 as its value if the table has no such
            // level.
            var value = CSVDataManager.Instance.GetSkillLevelData(row.skill_group_id, 1)?.effect_value ?? 0;
            vipSkillTxt.Text = DefsFunc.GetSkillEffectDesc(skill.skill_effect_type, skill.skill_effect_local, value, skill.skill_cooltime, skill.acquire_id);
        }
    }

    private void ShowPrice()
    {
        // When full, priceTxt carries a notice in place of a price. That is why it is shown then
        // even on a ticket paid with a thing from the bag, where it is hidden otherwise.
        var isFull = IsNobodyLeft || !HasPlace;
        var type = Row?.invite_fee_type ?? E_TravelerInviteFeeType.Gold;
        var isTicket = type == E_TravelerInviteFeeType.Ticket;
        Show(priceMoneyImg[0], type == E_TravelerInviteFeeType.Gold && !isFull);
        Show(priceMoneyImg[1], type == E_TravelerInviteFeeType.Ruby && !isFull);
        Show(priceTxt, !isTicket || isFull);
        Show(vipTicketImg, isTicket);
        Show(ticketTxt, isTicket);
        if (isFull)
        {
            priceTxt.SetLocalizedText("local_no_more_invite_friend");
        }
        else if (isTicket)
        {
            // Row cannot be null here: without one the type falls back to Gold, and this branch
            // needs Ticket.
            var has = Travelers.IsAbleInviteCost(Row!);
            Show(vipTicketLockImg, !has);
            ticketTxt!.font!.Color = conditionColor[has ? 0 : 1];
        }
        else
        {
            priceTxt.SetLocalizedText("");
            // A ruby price is the table's own number, printed as it is. A gold price is asked of
            // TravelerController at each update and goes through the formatter.
            priceTxt.text = type == E_TravelerInviteFeeType.Ruby
                ? $"{Row!.invite_fee_value}"
                : NumericalFormatter.Format(Row is null ? Travelers.InviteFee : Travelers.GetInviteGold(Row));
        }
    }

    private void ShowCondition()
    {
        // Without a Row the type is None, so the places below that use Row as not null are reached
        // only when there is one.
        var type = Row?.invite_condition_type ?? E_TravelerInviteConditionType.None;
        // Stays false when there is no condition, so that a ticket that never asked for anything
        // gets no tick.
        var isMet = type != E_TravelerInviteConditionType.None && Travelers.IsInviteConditionMet(Row!);
        Show(metMark, isMet);
        Show(titleText, Row is null && !IsNobodyLeft);
        // The line of the condition is borrowed for the notice. Only a ticket without a Row comes
        // here, so no condition is lost by returning early.
        if (IsNobodyLeft)
        {
            Show(getConditionTxt, true);
            Show(baseCampImg, false);
            getConditionTxt.font!.Color = conditionColor[1];
            getConditionTxt.SetLocalizedText("local_ticket_nobody");
            return;
        }

        Show(getConditionTxt, type != E_TravelerInviteConditionType.None);
        Show(baseCampImg, type == E_TravelerInviteConditionType.BaseCampLevel);
        if (type == E_TravelerInviteConditionType.None)
        {
            return;
        }

        var value = Row!.invite_condition_value;
        getConditionTxt.font!.Color = conditionColor[isMet ? 0 : 1];
        if (type == E_TravelerInviteConditionType.BaseCampLevel)
        {
            getConditionTxt.SetLocalizedText("local_achieve_travelarea_level", value);
            baseCampLevelTxt.Text = Localization.Instance.Join(Localization.Instance.GetLocalText("local_common_ui_level"), value);
        }
        else
        {
            var texts = Localization.Instance;
            var area = CSVDataManager.Instance.GetTravelAreaDataDontCheckShowing(value);
            // Sentence and area name are looked up inside the callback, so each run takes them in
            // the language of that moment; a finished string would keep the old one. An area
            // missing from the table leaves its name empty.
            getConditionTxt.SetChangeLocalText(() => getConditionTxt.text = texts.GetLocalTextFormat("local_open", texts.GetLocalText(area?.local_name ?? "")) ?? "");
        }
    }
}
