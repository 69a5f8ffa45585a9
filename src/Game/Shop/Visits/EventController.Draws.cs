/// <summary>What comes out of boxes and out of the pot. Whoever opens one has paid for it before.</summary>
public partial class EventController
{
    /// <summary>
    /// Pieces of the raincoat. They stand at places 1 to 5 of eventInfo, since place 0 holds the
    /// keys.
    /// </summary>
    private const int Pieces = 5;
    private const int NothingId = -1;

    /// <summary>
    /// Also the pattern for real rewards: Reward copies it using with and changes three values, so
    /// beforeChangeId stays -1 until a duplicate sets it. The shared one is not changed.
    /// </summary>
    private static readonly EventRewardInfo NoResult = new() { rewardId = NothingId, beforeChangeId = NothingId, isReal = true };

    /// <returns>Its reward, which the player has by then; id -1 when it cannot be opened.</returns>
    public EventRewardInfo OpenEventBox(int eventId, Event_Box_Open_Type openType)
    {
        // The fee is asked for last, so a box that does not exist costs nothing.
        if (GetBoxData(eventId, openType) is not { } box || !TakeFee(Find(eventId)!, openType))
        {
            return NoResult;
        }

        var info = Find(eventId)!;
        // Read from the inside out: first the grade, then a reward of that grade, then the check
        // that swaps a duplicate and grants the result. The window is told only afterwards, when
        // keys and pieces have changed.
        var reward = _DuplicateCheck(info, _SelectEventReward(box.data_id, _SelectBoxGrade(info, box)));
        _connectedEventUI?.UpdateBoxOpenInfo(openType);
        return reward;
    }

    /// <summary>Different pieces, from a package. One that the player has becomes something else.</summary>
    public List<EventRewardInfo>? GetPuzzlePiece(int eventId, int puzzleCount)
    {
        if (eventId != RaincoatId || Find(eventId) is not { } info)
        {
            return null;
        }

        int[] pieces = [1, 2, 3, 4, 5];
        pieces.Shuffle();
        // Taking from the shuffled list gives different pieces, five at most. Example: the player
        // has 4, asks for 3 and gets 4, 1, 5; then 1 and 5 are new, and 4 is swapped. Each step
        // grants something, so the results are put in a list at once and not worked out a second
        // time.
        List<EventRewardInfo> rewards = [.. pieces.Take(puzzleCount).Select(piece => _DuplicateCheck(info, Reward(Event_Reward_Type.PuzzlePiece, piece, 1)))];
        var middle = UIManager.Instance.WindowSize / 2;
        rewards.ForEach(reward => DoAfterOpenUIAnimation(eventId, reward, new Vector3(middle, 0)));
        return rewards;
    }

    /// <summary>A piece of the raincoat flies to its place in the open window.</summary>
    /// <param name="eventId">The visit that it came from.</param>
    /// <param name="rewardInfo">Other things stay where they are.</param>
    /// <param name="endPos">Where it has been seen last, in the world.</param>
    public void DoAfterOpenUIAnimation(int eventId, EventRewardInfo rewardInfo, Vector3 endPos)
    {
        // A swapped duplicate counts too: its own type is something else by then, but
        // beforeChangeType still says that it was a piece.
        if (eventId == RaincoatId && _connectedEventUI is Event_1_UI window && Event_Reward_Type.PuzzlePiece is var piece && (rewardInfo.rawardType == piece || rewardInfo.beforeChangeType == piece))
        {
            window.DoPuzzleGetAni(rewardInfo, endPos);
        }
    }

    /// <summary>
    /// The range check keeps place 0 out: with one key left, id 0 would otherwise look like an
    /// owned piece.
    /// </summary>
    public bool CheckGetPuzzle(int eventId, int puzzleId) => eventId == RaincoatId && Find(eventId) is { } info && puzzleId is >= 1 and <= Pieces && Number(info.eventInfo[puzzleId]) == 1;

    /// <summary>The raincoat is whole.</summary>
    public bool CheckCanGetReward(int eventId) => IsRewardFlag(eventId, 0);

    /// <summary>And its guest has come.</summary>
    public bool CheckAlreadyGetReward(int eventId) => IsRewardFlag(eventId, 1);

    /// <summary>
    /// Only ever sets a flag: false marks the coat as whole, true marks its guest as arrived. Other
    /// visits have no such flags, and only _UpdateEventInfo runs for them.
    /// </summary>
    public void UpdateRewardInfo(int eventId, bool getReward)
    {
        if (Find(eventId) is not { } info)
        {
            return;
        }

        if (eventId == RaincoatId)
        {
            info.rewardGetInfo[getReward ? 1 : 0] = "1";
        }

        _UpdateEventInfo(info);
    }

    /// <param name="clearRewardInfo">The pot's cards leave the table.</param>
    public void GetEventReward(int eventId, EventRewardInfo rewardInfo, bool clearRewardInfo)
    {
        if (Find(eventId) is not { } info)
        {
            return;
        }

        Pay(rewardInfo);
        // An empty table is what lets SelectEventReward deal new cards next time.
        if (eventId == PotId && clearRewardInfo)
        {
            info.rewardGetInfo = [];
        }

        // This also passes on the key and piece that TakeFee and _DuplicateCheck have changed in
        // eventInfo, so it is needed even when the table is not cleared.
        _UpdateEventInfo(info);
        SaveToServer("reward");
    }

    /// <summary>Deals the pot's cards. Those that lie on the table already are dealt again, so nobody draws twice for one chip of moon.</summary>
    public List<EventRewardInfo>? SelectEventReward(int eventId, int realCnt, int fakeCnt)
    {
        var rows = Tables.GetEventGachaDatas(eventId);
        if (Find(eventId) is not { } info || rows.Length == 0)
        {
            return null;
        }

        // A card whose row is gone makes way for new ones.
        if (info.rewardGetInfo.Length == 0 || info.rewardGetInfo.Any(static card => Row(card) is null))
        {
            // A card is a text: 1 or 0 for real or not, then the row's id, as in 1_7. Real and
            // false cards are drawn from the same rows but by different weights, and a row can
            // come up more than once. The counts matter only here; cards already on the table keep
            // their number.
            info.rewardGetInfo =
            [
                .. Enumerable.Range(0, realCnt).Select(_ => $"1_{CSVDataManager.Draw(rows, static row => row.select_rate)!.id}"),
                .. Enumerable.Range(0, fakeCnt).Select(_ => $"0_{CSVDataManager.Draw(rows, static row => row.fake_rate)!.id}"),
            ];
            _UpdateEventInfo(info);
            SaveToServer("cards");
        }

        // The text keeps the row but no amount, so Card rolls the amount here.
        var cards = info.rewardGetInfo.Select(static card => Card(Row(card)!, IsReal(card))).ToList();
        // Real cards stand first in the saved list; without the shuffle their place would give
        // them away.
        cards.Shuffle();
        return cards;

    }

    /// <summary>The raincoat is whole: its guest's ticket, or ruby when the guest lives here already. Once in a run.</summary>
    /// <returns>Whether that was due.</returns>
    public bool CompletePuzzle(int eventId)
    {
        // SewCoat checks and pays; the server is told only when something was due.
        if (Find(eventId) is not { } info || !SewCoat(info))
        {
            return false;
        }

        SaveToServer("raincoat");
        return true;
    }

    private static bool SewCoat(CurrentEventInfo info)
    {
        // The visit's id is checked first because the pot uses the same arrays for other things.
        // Skip(1) leaves out the keys: with 3, 1, 1, 0, 1, 1 the third piece is missing and
        // nothing is paid.
        if (info.eventData.id != RaincoatId || Number(info.rewardGetInfo[0]) == 1 || info.eventInfo.Skip(1).Any(static piece => Number(piece) != 1))
        {
            return false;
        }

        // This flag makes the reward happen once: the check above turns the next call away.
        info.rewardGetInfo[0] = "1";
        if (TravelerController.Instance.IsHaveTraveler(info.eventData.preview_id1))
        {
            // The guest lives here already and will not come by ticket, so the second flag is set
            // now. With a ticket it stays open.
            info.rewardGetInfo[1] = "1";
            DefsFunc.GetReward(E_RewardType.Ruby, (BigInteger)Tables.AttendanceData[0].replace_ruby_count, 0);
        }
        else if (info.eventData.reward_type1 == Event_Reward_Type.TravelerTicket)
        {
            MoneyDataController.Instance.AddVipTicket(info.eventData.reward_id1);
        }

        _UpdateEventInfo(info);
        return true;
    }

    /// <summary>The pot leaves, and cards that were paid for lie on the table: one of them is the player's. What only the pot can use is none.</summary>
    private static void TakeCard(CurrentEventInfo info)
    {
        if (info.eventData.id != PotId)
        {
            return;
        }

        foreach (var card in info.rewardGetInfo)
        {
            // The first real card with an ordinary item is paid and ends the search. A real card
            // whose item id lies above the limit is passed over, and the next one is tried.
            if (IsReal(card) && Row(card) is { item_id: <= ConstantValue.CHECK_EVENT_MATERIAL_ID } row)
            {
                Pay(Card(row, true));
                break;
            }
        }

        // The cards go even when none of them could be paid.
        info.rewardGetInfo = [];
        _UpdateEventInfo(info);
    }

    /// <summary>
    /// A puzzle piece matches no case: owning it is the mark in eventInfo, which _DuplicateCheck
    /// has set before.
    /// </summary>
    private static void Pay(EventRewardInfo reward)
    {
        switch (reward.rawardType)
        {
            case Event_Reward_Type.Ruby:
                DefsFunc.GetReward(E_RewardType.Ruby, (BigInteger)reward.rewardAmount, 0);
                break;
            case Event_Reward_Type.Item or Event_Reward_Type.Accessory or Event_Reward_Type.Material:
                DefsFunc.GetReward(E_RewardType.Item, reward.rewardAmount, reward.rewardId, true);
                break;
        }
    }

    private static bool IsReal(string card) => card.StartsWith("1_", StringComparison.Ordinal);

    /// <summary>
    /// A text that does not split into exactly two parts gives null, just as an id without a row
    /// does; SelectEventReward then deals anew.
    /// </summary>
    private static EventGachaData? Row(string card) => card.Split('_') is [_, var id] ? Tables.GetEventGachaData(Number(id)) : null;

    public Sprite? GetEventRewardItemIcon(int eventId, Event_Reward_Type type, int id) => _CheckEventExist(eventId) ? Odds.Look(type, id).Icon : null;

    public string GetEventRewardItemName(int eventId, Event_Reward_Type type, int id) => _CheckEventExist(eventId) ? Odds.Look(type, id).Name : "";

    public Sprite? GetPuzzleSprite(int eventId, int puzzleId) => eventId == RaincoatId ? GetEventRewardItemIcon(eventId, Event_Reward_Type.PuzzlePiece, puzzleId) : null;

    public string GetPuzzlePieceName(int eventId, int puzzleId) => eventId == RaincoatId ? GetEventRewardItemName(eventId, Event_Reward_Type.PuzzlePiece, puzzleId) : "";

    /// <summary>
    /// The upper bound of Next is not included, hence the + 1: from 2 to 4 gives 2, 3 or 4.
    /// </summary>
    private static EventRewardInfo Card(EventGachaData row, bool isReal) => Reward(
        row.item_type,
        row.item_id,
        Host.Current.Random.Next(row.item_amount_min, row.item_amount_max + 1)) with { isReal = isReal, grade = row.reward_grade };

    private static EventRewardInfo Reward(Event_Reward_Type type, int id, int amount) => NoResult with { rawardType = type, rewardId = id, rewardAmount = amount };

    /// <summary>
    /// The raincoat check must stand before the reading: for the pot the same array holds cards, or
    /// nothing.
    /// </summary>
    private bool IsRewardFlag(int eventId, int place) => eventId == RaincoatId && Find(eventId) is { } info && Number(info.rewardGetInfo[place]) == 1;

    /// <summary>
    /// Takes one opening away and says whether there was one. Ads use up today's silver boxes, and
    /// anything else but a key uses up the gold ones.
    /// </summary>
    private bool TakeFee(CurrentEventInfo info, Event_Box_Open_Type openType)
    {
        if (openType != Event_Box_Open_Type.Event_Key)
        {
            return TakeAllowance(info, openType == Event_Box_Open_Type.Ads ? SilverToday : GoldToday);
        }

        var keys = Number(info.eventInfo[0]);
        if (keys <= 0)
        {
            return false;
        }

        info.eventInfo[0] = Text(keys - 1);
        // Uses the count from before: with 1 key the text is now 0 and the button is told false,
        // with 2 it is told true.
        ShowButton(info, keys > 1);
        return true;
    }

    /// <summary>After so many openings with luck the next one is certain.</summary>
    internal static Event_Box_Grade _SelectBoxGrade(CurrentEventInfo info, EventBoxData box)
    {
        if (box.epic_fixed_count >= 1)
        {
            // Example with a count of 3: three openings take it from 3 to 0, the fourth finds 0,
            // is certain, and sets it back to 3. An epic one drawn by luck does not set it back. A
            // box whose count is below 1 has no certain one.
            var left = info.fixedEpicCountChecker.GetValueOrDefault(box, box.epic_fixed_count);
            var isCertain = left <= 0;
            info.fixedEpicCountChecker[box] = left = isCertain ? box.epic_fixed_count : left - 1;
            // Stored under the box's id before the grade is returned, so the certain opening is
            // counted as well.
            Save.UpdateFixedEpicCount(info.localEventData, box.id, left);
            if (isCertain)
            {
                return Event_Box_Grade.Epic;
            }
        }

        // The draw is scaled by the sum of the rates, so they need not add up to 100. Example:
        // with 60, 25, 10 and 5 a draw of 90 lies above 85 but not above 95, which is Rare.
        var drawn = (float)(Host.Current.Random.NextDouble() * (box.common_box_rate + box.uncommon_box_rate + box.rare_box_rate + box.epic_box_rate));
        return drawn <= box.common_box_rate ? Event_Box_Grade.Common
            : drawn <= box.common_box_rate + box.uncommon_box_rate ? Event_Box_Grade.Uncommon
            : drawn <= box.common_box_rate + box.uncommon_box_rate + box.rare_box_rate ? Event_Box_Grade.Rare
            : Event_Box_Grade.Epic;
    }

    /// <summary>
    /// A pool without a row to draw gives NoResult, with id -1.
    /// </summary>
    internal static EventRewardInfo _SelectEventReward(int dataId, Event_Box_Grade grade) =>
        CSVDataManager.Draw(Tables.GetEventBoxPoolDatas(dataId, grade), static row => row.select_rate) is { } row ? Reward(row.reward_type, row.reward_id, row.reward_amount) : NoResult;

    /// <summary>
    /// Draws from a pool of its own, without a grade. What the reward was before is written on the
    /// result, even on an empty one, for DoAfterOpenUIAnimation.
    /// </summary>
    internal static EventRewardInfo _GetEventRewardByDuplicate(Event_Reward_Type originType, int originRewardId, int dataId) =>
        (CSVDataManager.Draw(Tables.GetEventBoxDuplicatePoolData(dataId), static row => row.select_rate) is { } row ? Reward(row.reward_type, row.reward_id, row.reward_amount) : NoResult)
            with { beforeChangeType = originType, beforeChangeId = originRewardId };

    /// <summary>Grants it. A piece that the player has is something else by then.</summary>
    private EventRewardInfo _DuplicateCheck(CurrentEventInfo info, EventRewardInfo reward)
    {
        if (reward is { rawardType: Event_Reward_Type.PuzzlePiece, rewardId: >= 1 and <= Pieces and var piece })
        {
            if (Number(info.eventInfo[piece]) == 1)
            {
                reward = _GetEventRewardByDuplicate(Event_Reward_Type.PuzzlePiece, piece, info.eventData.data_id);
            }
            else
            {
                // Marked at once, so the same piece coming again in this run of draws is a
                // duplicate.
                info.eventInfo[piece] = "1";
                var owned = info.eventInfo.Skip(1).Count(static one => Number(one) == 1);
                // The step counts from 0: the first piece gives 0, the fifth gives 4.
                LogManager.Milestone(AttributionLogToken.EVENT_1_PUZZLE_5, AnalyticsLogToken.EVENT_1_PUZZLE_5, owned - 1);
            }
        }

        // Pays, stores and sends, for new pieces too. False leaves the pot's cards on the table.
        GetEventReward(info.eventData.id, reward, false);
        return reward;
    }
}
