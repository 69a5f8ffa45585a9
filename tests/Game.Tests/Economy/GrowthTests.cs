/*
 * Measures one value of the game, adds one talent or landmark level and measures it again. The
 * text of a row steers both halves: the digit before the comma picks what is raised, and the words
 * after it pick the case in Measure. A new row therefore needs a matching case, or it falls
 * through to the default, which collects a heart.
 */
namespace Tindra.Tests;

/// <summary>Every talent and every landmark changes what its row says. Of features that are still to come it is the value that they will read.</summary>
public sealed class GrowthTests : IDisposable
{
    private readonly CampStage _stage = new(Player.WithSixPlaces with { CampLevel = 0 });

    private static TravelElement Camp => TravelAreaController.Instance.GetTravelElement(1)!;

    private MoneyTimeReward_GiftGold Whale => _stage.Wallet.giftGold!;

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// The second number is the factor expected of one level, the third what is added on top. Time
    /// away grows from 1200 to 1290 seconds, hence 1290 / 1200.
    /// </summary>
    [Theory]
    [InlineData("talent 0, gold of all places", 1.1)]
    [InlineData("talent 1, hearts", 1.1)]
    [InlineData("talent 2, raising a place", 0.98)]
    [InlineData("talent 3, the whale's box", 1.1)]
    [InlineData("talent 4, longest time away", 1290 / 1200.0)]
    [InlineData("talent 6, a ticket", 0.97)]
    [InlineData("talent 7, a picture", 1.1)]
    [InlineData("landmark 1, gold at once", 1, 120)]
    [InlineData("landmark 2, the whale's box", 1.1)]
    [InlineData("landmark 3, a ticket", 0.95)]
    [InlineData("landmark 4, a picture", 1.1)]
    [InlineData("landmark 5, time away", 1.05)]
    [InlineData("landmark 6, a big heart", 1.1)]
    [InlineData("landmark 7, a heart in happy time", 1.1)]
    [InlineData("landmark 8, finds", 1.1)]
    public void One_level_changes_what_the_row_says(string row, double times, double plus = 0)
    {
        // For "talent 4, longest time away" this gives "longest time away" and 4. Just one digit
        // is read, so ids above 9 do not fit.
        var (what, id) = (row[(row.IndexOf(',') + 2)..], row[row.IndexOf(',') - 1] - '0');
        var before = Measure(what);
        if (row.StartsWith("talent", StringComparison.Ordinal))
        {
            _stage.Camp.TalentLevelUp(id, 1);
        }
        else
        {
            LandmarkController.Instance.AddLandmark(id, 1);
        }

        // With a value of zero before, any factor would expect zero and the row would prove
        // nothing. Only a row with an added part may start from zero.
        Assert.True(plus > 0 || before > 0);
        // Hearts are whole.
        var (after, wanted) = (Measure(what), before * times + plus);
        // Rounding to whole hearts may cost almost one, so those rows get 0.99; the others get
        // 0.2% of the wanted value.
        Assert.Equal(wanted, after, what.Contains("heart", StringComparison.Ordinal) ? 0.99 : wanted * 0.002);
    }

    /// <summary>
    /// Runs twice for each row and is not a pure reading: some cases use a skill, start a boost or
    /// collect a heart. They return a difference or a freshly heard sum, so the first run does not
    /// spoil the second.
    /// </summary>
    private double Measure(string what)
    {
        var (wallet, skills) = (_stage.Wallet, _stage.Skills);
        switch (what)
        {
            case "gold of all places":
                return (double)wallet.GetGoldPerSecond();
            case "hearts":
                return (double)wallet.GetBaseHeartProduct();
            case "raising a place":
                return (double)Camp.GetLevelUpgradeFee();
            case "the whale's box":
                return (double)Whale.GetGoldValue(600);
            case "longest time away":
                return CSVDataManager.Instance.GetOffLineRewardMaxTime();
            case "time away":
                return (double)wallet.offlineReward!.GetGoldRewardTotal();
            case "a ticket":
                return (double)_stage.Travelers.InviteFee;
            case "a picture":
                // Skill and talent are multiplied, so one case serves both the talent row and the
                // landmark row.
                return skills.GetSkillEffectValue(E_SkillEffectType.IncreaseCameraMissionReward) * (1 + _stage.Camp.GetTalentElement(E_BaseCampTalentType.IncreaseCameraMissionReward)!.Value);
            case "finds":
                return skills.GetSkillEffectValue(E_SkillEffectType.Reduce_Material_Drop_Term);
            case "gold at once":
                var paid = _stage.Hear<Message.MoneyAcquireIconEffect>();
                // Without the landmark the skill has no value and nothing is paid, so the first
                // measure is 0.
                if (LandmarkController.Instance.GetLandmarkElement(1)!.skillElement is SkillElement_Active { effectValue: > 0 } skill)
                {
                    // Makes the skill ready without waiting for its rest.
                    skill.SetUseSkill(true);
                    skill.UseSkill(default);
                }

                // Dividing by the income turns gold into seconds, so 120 means two minutes of
                // income.
                return paid.Sum(one => (double)one.value / (double)wallet.GetGoldPerSecond());
            default:
                if (what == "a heart in happy time")
                {
                    wallet.HeartBoosting.StartBoosting(60);
                }

                // The local total is read because it grows at once, while the real one waits for
                // the flight.
                var had = wallet.GetTotalLocalHeart();
                wallet.AcquireHeart(1, _stage.Guest(1).Object, what == "a big heart" ? 2 : 1);
                return (double)(wallet.GetTotalLocalHeart() - had);
        }
    }
}
