/*
 * Checks what a traveler's card shows for somebody who is here and somebody who is not. One card
 * is built for each test and hung below the screens; Show fills it from a traveler's row and the
 * chosen view, and may be called again on the same card.
 */
using Tindra.Content.Screens.Travel;

namespace Tindra.Tests;

public sealed class TravelerCardTests : IDisposable
{
    private const int Fenni = 1;
    private const int Liv = 2;

    private readonly CampStage _stage = new();
    /// <summary>
    /// Built after the stage, since fields are set in the order they are written.
    /// </summary>
    private readonly TravelerUI_TravelerSlot _card = TravelerCard.Build();

    public TravelerCardTests() => UIManager.Instance.Object.Add(_card);

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Somebody_here_tells_about_itself()
    {
        Show(Fenni, TravelerBookInfoType.Material);
        Assert.Equal((1f, "Tag_FirstTravelerSlot", 1), (_card.canvasGroup.Alpha, _card.Object.Tag, _card.slotBtn.Clicked.Count));
        // One view is shown at a time: the materials are the second, the inventory the first.
        Assert.Equal([false, true, false], _card.infoObj.Select(static view => view.Active));
        Assert.Equal(4, _card.accessories.Count(static place => place.Object.Active));

        // Level 0 has letters of no level yet; the first one arrives with level 1.
        Assert.False(_card.alarm.Active);
    }

    /// <summary>The dot of their tab leads to them.</summary>
    [Fact]
    public void Whoever_would_like_something_from_the_bag_has_a_mark_on_it()
    {
        var wish = CSVDataManager.Instance.GetTravelerData(Fenni)!.wantedMaterialIds.Last();
        // Added before the card is filled, so that the wish is already in the bag when the marks
        // are set.
        InventoryController.Instance.AddItem(wish, 1, true);
        Show(Fenni, TravelerBookInfoType.Material);
        // Single fails on none and on several, so exactly one place has the mark, and its picture
        // has to be that of the wish.
        Assert.Equal(CSVDataManager.Instance.GetItemData(wish)!.GetIcon(), Assert.Single(_card.materials, static place => place is { Object.Active: true, _gift.Active: true }).icon.Sprite);
    }

    [Fact]
    public void Somebody_away_is_a_shape_that_cannot_be_pressed()
    {
        // Fenni is shown first on the same card, so that its tag, click handler and full opacity
        // have to be taken away again for Liv.
        Show(Fenni, TravelerBookInfoType.Inventory);
        Show(Liv, TravelerBookInfoType.Inventory);
        Assert.Equal((0.5f, "", 0), (_card.canvasGroup.Alpha, _card.Object.Tag, _card.slotBtn.Clicked.Count));
        Assert.Equal([true, false, false], _card.infoObj.Select(static view => view.Active));
        Assert.False(_card.exp.Object.Active || _card.nameMarkImg.Object.Active);
    }

    private void Show(int id, TravelerBookInfoType view) => _card.Init(CSVDataManager.Instance.GetTravelerData(id)!, view);
}
