/*
 * Lists the possible contents of a parcel, a pot or a box with the chance of each. On opening, the
 * parameter's flags choose which calculation in Odds supplies the list, and each entry is handed
 * to a row that turns it into text. Rows are copied from rowOrigin when there are too few and kept
 * for later openings.
 */
using UI;

/// <summary>What may be in it, and how likely.</summary>
public sealed class GachaDropProbabilityUI : UIBase
{
    internal Label titleText = null!;
    internal Label descText = null!;
    internal Image itemIcon = null!;
    internal MoveFuncButton backButtonPanel = null!;
    internal ScrollView scrollRect = null!;

    /// <summary>Copied for each thing.</summary>
    internal GachaDropProbabilitySlot rowOrigin = null!;
    internal SceneObject rowParent = null!;

    private const int RaincoatVisit = 1;

    private readonly List<GachaDropProbabilitySlot> _rows = [];

    public override void Init() => backButtonPanel.Init();

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        var box = (UIParamGachaDropProbabilityData)data!;
        (titleText.Text, descText.Text, itemIcon.Sprite) = (box.title, box.desc, box.itemIcon);
        // The first match counts. Without isEventData the event id is ignored; with event 2 the
        // pot is used even if isDuplicateData is set; only event 1 gets as far as the choice
        // between duplicates and box.
        var odds = box switch
        {
            { isEventData: false } => Odds.OfParcel(box.itemGroupId),
            { eventId: not RaincoatVisit } => Odds.OfPot(box.itemGroupId),
            { isDuplicateData: true } => Odds.OfDuplicate(box.itemGroupId),
            _ => Odds.OfBox(box.itemGroupId),
        };
        while (_rows.Count < odds.Count)
        {
            _rows.Add(rowOrigin.Copy(rowParent));
        }

        for (var i = 0; i < _rows.Count; i++)
        {
            // Rows left from a longer list are hidden, not removed.
            _rows[i].Object.Active = i < odds.Count;
            if (i < odds.Count)
            {
                _rows[i].Init(odds[i]);
            }
        }

        scrollRect.VerticalPosition = 1;
        backButtonPanel.DoShowBackButton(true);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        backButtonPanel.DoHideBackButton();
    }
}

public sealed class GachaDropProbabilitySlot : Component
{
    internal Image itemIcon = null!;
    internal Label nameText = null!;
    internal Label countText = null!;
    internal Label dropRateText = null!;

    /// <summary>
    /// The share is a part of 1, so 0.0125 becomes 1.250%; Numbers decides how the figure is
    /// written.
    /// </summary>
    public void Init(Odds odds) =>
        (itemIcon.Sprite, nameText.Text, countText.Text, dropRateText.Text) = (odds.icon, odds.name, odds.count, string.Create(Localization.Instance.Numbers, $"{odds.share * 100:F3}%"));
}
