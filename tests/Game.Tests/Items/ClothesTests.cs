/*
 * Dresses travelers through AccessoryHandler and follows each piece between bag, save and actor.
 * SetActor chooses who is dressed, previews and equips follow, and ReleaseActor ends the session
 * and brings the actor back to what is saved. Worn reads what the actor shows, Saved what the save
 * holds and Count what lies in the bag, and the tests rest on these three differing during a
 * preview.
 */
using Brambleworks.Actor;
using DataObject;

namespace Tindra.Tests;

/// <summary>Who wears what, and what comes back into the bag.</summary>
public sealed class ClothesTests : IDisposable
{
    private const int Fenni = 1, Liv = 2, Beret = 21001, Acorn = 21003, Pack = 23003, Case = 23002, Can = 24001;

    private readonly CampStage _stage = new(Player.WithFullBag);

    private static AccessoryHandler Clothes => InventoryController.Instance.AccessoryHandler;

    private static LocalTravelerData Saved(int id) => LocalUserInfo.Instance.GetLocalTravelerData(id)!;

    private BaseActor Friend(int id) => _stage.Travelers.GetActor(id)!;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void What_is_tried_on_comes_off_and_what_is_put_on_stays()
    {
        // Fenni's head place is closed at the start, and without opening it the beret could only
        // be tried on.
        Saved(Fenni).OpenAcc(AttachPivotType.Head);
        var gained = _stage.Save.Inventory.AccessoryAccumulationCount;
        Clothes.SetActor(Fenni);
        Assert.Equal(Pack, Worn(AttachPivotType.Back));
        Clothes.PreviewEquipAccessory(Case);
        Clothes.PreviewEquipAccessory(Beret);
        // A preview changes only what the actor shows. Both berets are still in the bag.
        Assert.Equal((Case, Beret, 2), (Worn(AttachPivotType.Back), Worn(AttachPivotType.Head), Count(Beret)));
        Clothes.EquipAccessory(Beret);
        Assert.Equal((1, 2), (Count(Beret), Clothes.GetAccessoryItem(Beret)!.TotalCount));
        Clothes.ReleaseActor();
        // The case was only tried on, so the saved pack returns. The beret was equipped and stays.
        Assert.Equal((Pack, Beret), (Worn(AttachPivotType.Back), Worn(AttachPivotType.Head)));

        // The next hat sends the first one home, and the same one again changes nothing.
        Clothes.SetActor(Fenni);
        Clothes.EquipAccessory(Acorn);
        Clothes.EquipAccessory(Acorn);
        // The replaced beret is back, making 2 again, and of the two acorns only one is gone
        // although it was put on twice.
        Assert.Equal((2, 1, Acorn), (Count(Beret), Count(Acorn), Saved(Fenni).GetAccId(AttachPivotType.Head)));
        Clothes.UnEquipAccessory(Acorn);
        Assert.Equal((2, 0, 0), (Count(Acorn), Saved(Fenni).GetAccId(AttachPivotType.Head), Worn(AttachPivotType.Head)));
        // Quests count what is new, not how often somebody changes.
        Assert.Equal(gained, _stage.Save.Inventory.AccessoryAccumulationCount);

        // Asks the actor and not the save, with 0 for a place that has nothing on it.
        int Worn(AttachPivotType part) => Friend(Fenni).GetAttachPart(part)?.AccessoryId ?? 0;
    }

    [Fact]
    public void A_closed_place_or_an_empty_bag_only_lets_one_try()
    {
        var news = _stage.Hear<Message.AccessoryItemEquip>();
        Clothes.SetActor(Fenni);
        Clothes.EquipAccessory(Beret);
        // Takes both cases out of the bag, so the back place is open but there is nothing to put
        // on.
        InventoryController.Instance.RemoveItem(Case, 2);
        Clothes.EquipAccessory(Case);
        Assert.Equal((0, Pack, 2), (Saved(Fenni).GetAccId(AttachPivotType.Head), Saved(Fenni).GetAccId(AttachPivotType.Back), Count(Beret)));
        Assert.Empty(news);
        // The refused case still shows on the actor, as a preview would, while the save and the
        // news know nothing of it.
        Assert.Equal(Case, Friend(Fenni).GetAttachPart(AttachPivotType.Back)!.AccessoryId);
    }

    [Fact]
    public void Tools_belong_to_their_owners()
    {
        // The same place gives a different list for each traveler: the can is offered to Liv, and
        // Fenni gets nothing.
        Assert.Contains(Clothes.GetAccerrosyElementList(AttachPivotType.Custom1, Liv), static tool => tool.Id == Can);
        Assert.Empty(Clothes.GetAccerrosyElementList(AttachPivotType.Custom1, Fenni));
    }

    [Fact]
    public void Whoever_leaves_gives_clothes_back_and_stays_a_friend()
    {
        Clothes.SetActor(Liv);
        Clothes.EquipAccessory(Beret);
        Clothes.ReleaseActor();
        (Saved(Liv).hlv, Saved(Liv).letters[0]) = (2, 1);
        Assert.Equal(1, Count(Beret));
        // Removing Liv sends the worn beret home, so the count goes from 1 to 2.
        _stage.Travelers.RemoveTraveler(Liv);
        Assert.False(_stage.Travelers.IsHaveTraveler(Liv));
        Assert.Equal(2, Count(Beret));

        var row = CSVDataManager.Instance.GetTravelerData(Liv)!;
        var back = _stage.Travelers.AddTraveler(LocalUserInfo.Instance.SaveLocalTravelerData(Liv, row), row, false)!;
        // Happiness and letters outlive the departure, so the returning Liv has level 2 and her
        // letter still raises the alarm. Her clothes do not come back with her.
        Assert.Equal((2, 1, true), (back.HappinessLevel.GetHappinessLevel, Saved(Liv).letters[0], _stage.Travelers.IsTravelerLetterAlarm(back)));
        Assert.Null(back.GetAttachPart(AttachPivotType.Head));
    }

    private static int Count(int id) => InventoryController.Instance.GetItem(id)!.Count;
}
