/*
 * Checks the rules of gifts without any screen: points, levels, food and fluff. Each test writes
 * points straight into the saved data of the first traveler, gives something through Give or
 * GiftMaterial, and compares the saved data with the bag. The bag begins with 30 of each gift used
 * here, so the counts also tell whether a gift was taken.
 */
using Brambleworks.Actor;

namespace Tindra.Tests;

/// <summary>What gifts do to a traveler.</summary>
public sealed class HappinessTests : IDisposable
{
    private const int Twig = 10002, Wool = 10008, Spark = 10012, Berry = 10013, Honey = 10016, Fluff = 10001;

    private readonly CampStage _stage = new(Player.WithFullBag);

    private BaseActor Fenni => _stage.Travelers.GetFirstActor()!;

    private HappinessLevel Happy => Fenni.HappinessLevel;

    private static InventoryController Bag => InventoryController.Instance;

    private static ConstantData Rules => CSVDataManager.Instance.constantData;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Gifts_become_points_and_points_levels()
    {
        // Listening has to begin before the gifts, or the messages about levels would be missed.
        var levelUps = _stage.Hear<Message.TravelerHappinessLevelUp>();
        _stage.Skill(E_SkillEffectType.Increase_Happy_Point, 0.5f);
        var saved = Happy.localTravelerData!;
        // 5, which the bag shows, and a half of it, without the fraction.
        Assert.Equal(5, Bag.GetMaterialItem(Twig)!.GetGainHappyPoint());
        Give(Twig);
        // 5 and its half make 7.5, kept as 7; level 1 needs 20.
        Assert.Equal((0, 7, 29), (saved.hlv, saved.hexp, Bag.GetItem(Twig)!.Count));

        // Two levels at once: 20 and 60 points are needed.
        saved.hexp = 79;
        // Both are read before the gift. 79 and 7 make 86; less 20 and 60, that leaves level 2
        // with 6 points.
        var (rate, all) = (_stage.Wallet.GetGoldPerSecond(), _stage.Save.Traveler.HappyAccumulationLevel);
        Give(Twig);
        Assert.Equal((2, 6, all + 2, 2), (saved.hlv, saved.hexp, _stage.Save.Traveler.HappyAccumulationLevel, levelUps.Count));
        // Happier travelers raise the income, so it has to follow the level at once.
        Assert.True(_stage.Wallet.GetGoldPerSecond() > rate);
        // The head opens with level 1, the eyes with level 2.
        Assert.True(saved.IsOpenAcc(AttachPivotType.Head) && saved.IsOpenAcc(AttachPivotType.Eye));
        Assert.True(_stage.Travelers.IsTravelerLetterAlarm(Fenni));
    }

    [Fact]
    public void The_last_level_keeps_no_more_points()
    {
        var saved = Happy.localTravelerData!;
        (saved.hlv, saved.hexp) = (4, CSVDataManager.Instance.GetHappyLevelData(4)!.exp_for_next_level - 1);
        Give(Spark);
        // 19 is what remains of the first spark once the missing point is paid. The second spark
        // is used up and adds nothing.
        Assert.Equal((5, 19, true), (saved.hlv, saved.hexp, Happy.IsMaxLevel));
        Give(Spark);
        Assert.Equal((5, 19, 28), (saved.hlv, saved.hexp, Bag.GetItem(Spark)!.Count));
    }

    [Fact]
    public void Whoever_eats_takes_nothing_else_to_eat()
    {
        Give(Berry);
        Assert.False(Happy.IsGiftable(Berry) || Happy.IsGiftable(Honey));
        Assert.True(Happy.IsGiftable(Twig));
        // A refused gift must not be taken out of the bag.
        Give(Honey);
        Assert.Equal(30, Bag.GetItem(Honey)!.Count);
        // One more than the pause after the berry, so it is surely over.
        _stage.Away(CSVDataManager.Instance.GetMaterialData(Berry)!.gift_cooltime + 1);
        Assert.True(Happy.IsGiftable(Honey));
        Bag.RemoveItem(Honey, 30);
        // What is not in the bag cannot be given, even when no pause forbids it.
        Assert.False(Happy.IsGiftable(Honey));
    }

    [Fact]
    public void Fluff_comes_off_after_so_many_points()
    {
        var saved = Happy.localTravelerData!;
        // It comes off every time.
        _stage.Skill(E_SkillEffectType.Increase_Hairball_Drop_Rate, 1000);
        // Wool brings 10 points, so the total passes two full terms by 3: two pieces fall and 3
        // points stay.
        saved.hdropPt = 2 * Rules.hairball_drop_term - 7;
        var fallen = 0;
        Happy.GiftMaterial(Wool, null, count => fallen += count);
        Assert.Equal((2, 32, 3), (fallen, Bag.GetItem(Fluff)!.Count, saved.hdropPt));
    }

    private void Give(int material) => Happy.GiftMaterial(material, null, null);
}
