/*
 * Estimates by simulation whether modest play is enough to finish each visit. Both tests work out
 * from the game's tables how many draws 28 days allow, then let a thousand imagined players draw
 * through the game's own functions. No window is opened: the one running game supplies the tables,
 * the visit's state and the random numbers.
 */
namespace Tindra.Tests;

/// <summary>A thousand players who look in for ten minutes a day and buy nothing.</summary>
public sealed class VisitChanceTests : IDisposable
{
    private const int Players = 1000;
    private const int Days = 28;
    /// <summary>
    /// At least 98 percent must succeed. Asking for all 1000 would let plain bad luck fail the
    /// test.
    /// </summary>
    private const int AtLeast = 980;
    private const int Minutes = 10;

    private readonly TestGame _game = new TestGame(Player.AfterFirstChapter with { Days = 20 }).Play();

    public VisitChanceTests()
    {
        _game.Wait(1);
        // Nothing has to be uploaded.
        _game.Host.Web.Reachable = false;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_raincoat_is_whole_within_one_visit()
    {
        var info = EventController.Instance.Find(EventController.RaincoatId)!;
        var box = info.boxDatas[Event_Box_Open_Type.Event_Key];
        // The daily limit or the waiting time decides, whichever allows less. With a limit of 4
        // and 120 seconds between keys, ten minutes would allow 5, so 4 count, and 28 days make
        // 112.
        var keys = Math.Min(box.oneday_limit, Minutes * 60 / box.cool_time) * Days;
        var whole = Enumerable.Range(0, Players).Count(_ =>
        {
            // The thousand share one info, so what it has counted for one player must not help the
            // next.
            info.fixedEpicCountChecker.Clear();
            var pieces = new HashSet<int>();
            for (var key = 0; key < keys; key++)
            {
                // The grade is drawn first and then a reward of that grade. Only puzzle pieces
                // match the pattern, and the set ignores those drawn before.
                if (EventController._SelectEventReward(box.data_id, EventController._SelectBoxGrade(info, box)) is { rawardType: Event_Reward_Type.PuzzlePiece, rewardId: var piece })
                {
                    pieces.Add(piece);
                }
            }

            return pieces.Count == 5;
        });
        Assert.InRange(whole, AtLeast, Players);
    }

    /// <summary>Two errands a day are paid in moon, and of what each deal brings one card is free.</summary>
    [Fact]
    public void The_pots_guest_comes_to_supper_within_one_visit()
    {
        var tables = CSVDataManager.Instance;
        var (cards, crafts) = (tables.GetEventGachaDatas(EventController.PotId), tables.GetEventCraftDatas(EventController.PotId));
        // Reckons with the smallest reward for both errands, so a real player has at least this
        // much.
        var moon = 2 * tables.GetEventQuestDatas(EventController.PotId).Min(static row => row.reward_amount) * Days;
        // Whole deals only: 2800 moon at a fee of 100 would make 28, and any remainder is left
        // unspent.
        var deals = moon / tables.GetEventConstantData(EventController.PotId)!.normal_open_fee1;

        // What only the pot has, for everything that the guest's supper is made of.
        var guest = crafts.Single(static row => row.craft_type == CraftType.Type_Traveler);
        int[] courses = [guest.need_item_id_1, guest.need_item_id_2, guest.need_item_id_3];
        // Goes from the guest to the three courses and on to what they are made of. Ingredients
        // used by several courses are added up: 3 for one and 4 for another make a need of 7.
        var needs = crafts.Where(row => courses.Contains(row.result_item_id))
            .SelectMany(static row => ((int Id, int Amount)[])[(row.need_item_id_1, row.need_item_amount_1), (row.need_item_id_2, row.need_item_amount_2), (row.need_item_id_3, row.need_item_amount_3)])
            .Where(static need => need.Id > ConstantValue.CHECK_EVENT_MATERIAL_ID)
            .GroupBy(static need => need.Id, static need => need.Amount)
            .ToDictionary(static need => need.Key, static need => need.Sum());
        // Guards the result below, since an empty list of needs would count everybody as fed.
        Assert.Equal(3, needs.Count);
        var fed = Enumerable.Range(0, Players).Count(_ =>
        {
            var bag = new Dictionary<int, int>();
            for (var deal = 0; deal < deals; deal++)
            {
                var card = CSVDataManager.Draw(cards, static row => row.select_rate)!;
                // The upper bound of Next is exclusive, so the + 1 lets the largest amount come up
                // too.
                bag[card.item_id] = bag.GetValueOrDefault(card.item_id) + Host.Current.Random.Next(card.item_amount_min, card.item_amount_max + 1);
            }

            return needs.All(need => bag.GetValueOrDefault(need.Key) >= need.Value);
        });
        Assert.InRange(fed, AtLeast, Players);
    }
}
