/// <summary>What may come out of something, and how likely each thing is.</summary>
/// <param name="share">Of 1.</param>
public sealed record Odds(Sprite? icon, string name, string count, float share)
{
    private const float AllRates = 10000;
    private const int Pieces = 5;

    /// <summary>A parcel of the shop: each grade has its rate, and all things of a grade are as likely as each other. What does not divide is nobody's.</summary>
    public static List<Odds> OfParcel(int group)
    {
        var (odds, tables) = (new List<Odds>(), CSVDataManager.Instance);
        foreach (var grade in tables.GetRandomBoxGradeSelectDataList(group))
        {
            if (grade.reward_type == E_RandomBoxRewardType.Accessory)
            {
                Add(tables.GetAccessoryRandomBoxDataList(grade.grade), static _ => "x1");
            }
            else
            {
                Add(tables.GetMaterialList(grade.grade), static thing => Range(thing.drop_count_min, thing.drop_count_max));
            }

            void Add<T>(T[] things, Func<T, string> count) where T : BaseItemData =>
                odds.AddRange(things.Select(thing => new Odds(thing.GetIcon(), DefsString.WholeName(thing), count(thing), grade.rate / things.Length / AllRates)));
        }

        return odds;
    }

    /// <summary>The cards of the pot.</summary>
    public static List<Odds> OfPot(int eventId)
    {
        var cards = CSVDataManager.Instance.GetEventGachaDatas(eventId);
        float all = cards.Sum(static card => card.select_rate);
        return [.. cards.Select(card => Of(card.item_type, card.item_id, Range(card.item_amount_min, card.item_amount_max), card.select_rate / all))];
    }

    /// <summary>What a piece turns into that one has already.</summary>
    public static List<Odds> OfDuplicate(int dataId)
    {
        var rows = CSVDataManager.Instance.GetEventBoxDuplicatePoolData(dataId);
        float all = rows.Sum(static row => row.select_rate);
        return [.. rows.Where(static row => row.select_rate > 0).Select(row => Of(row.reward_type, row.reward_id, $"x{row.reward_amount}", row.select_rate / all))];
    }

    /// <summary>A box of the raincoat. Where every so many-th one is certain to be of the best grade, that counts.</summary>
    public static List<Odds> OfBox(int boxId)
    {
        var tables = CSVDataManager.Instance;
        if (tables.GetEventBoxData(boxId) is not { } box)
        {
            return [];
        }

        float all = box.common_box_rate + box.uncommon_box_rate + box.rare_box_rate + box.epic_box_rate;
        var certain = Math.Max(0, box.epic_fixed_count);
        var shares = new OrderedDictionary<(Event_Reward_Type Type, int Id, int Amount), float>();
        foreach (var (grade, rate) in ((Event_Box_Grade, int)[])
            [(Event_Box_Grade.Common, box.common_box_rate), (Event_Box_Grade.Uncommon, box.uncommon_box_rate), (Event_Box_Grade.Rare, box.rare_box_rate), (Event_Box_Grade.Epic, box.epic_box_rate)])
        {
            var share = certain == 0 ? rate / all : (rate / all * certain + (grade == Event_Box_Grade.Epic ? 1 : 0)) / (certain + 1);
            var pool = tables.GetEventBoxPoolDatas(box.data_id, grade);
            float weights = pool.Sum(static row => row.select_rate);
            foreach (var row in pool)
            {
                var thing = (row.reward_type, row.reward_id, row.reward_amount);
                shares[thing] = shares.GetValueOrDefault(thing) + row.select_rate / weights * share;
            }
        }

        return [.. shares.Where(static one => one.Value > 0).Select(static one => Of(one.Key.Type, one.Key.Id, $"x{one.Key.Amount}", one.Value))];
    }

    private static string Range(int min, int max) => min == max ? $"x{min}" : $"x{min} ~ x{max}";

    /// <summary>How a thing looks that a visit can give, and what it is called.</summary>
    internal static (Sprite? Icon, string Name) Look(Event_Reward_Type type, int id)
    {
        var (tables, texts, pictures) = (CSVDataManager.Instance, Localization.Instance, ResourceManager.Instance);
        return type switch
        {
            Event_Reward_Type.Ruby => (DefsFunc.GetRewardIcon(E_RewardType.Ruby, 0), texts.GetLocalText("local_currency")),
            Event_Reward_Type.Material when tables.GetEventMaterialData(id) is { } row => (pictures.LoadSpriteFromAtlas(row.atlas, row.icon), texts.GetLocalText(row.local_name)),
            Event_Reward_Type.Accessory when tables.GetAccessoryDataInAll(id) is { } row => (row.GetIcon(), row.GetLocalName()),
            Event_Reward_Type.Item or Event_Reward_Type.Material when tables.GetItemData(id) is { } row => (row.GetIcon(), row.GetLocalName()),
            Event_Reward_Type.PuzzlePiece when id is >= 1 and <= Pieces => (pictures.LoadSpriteFromAtlas("Event_1", $"piece_{id:00}"), texts.GetLocalText($"local_event_1_puzzle_{id}")),
            _ => (null, ""),
        };
    }

    /// <summary>Null for ruby, pieces of the raincoat and what only the pot can use.</summary>
    internal static BaseItemData? Row(Event_Reward_Type type, int id) => type switch
    {
        Event_Reward_Type.Accessory => CSVDataManager.Instance.GetAccessoryDataInAll(id),
        Event_Reward_Type.Item => CSVDataManager.Instance.GetItemData(id),
        _ => null,
    };

    private static Odds Of(Event_Reward_Type type, int id, string count, float share)
    {
        var (icon, name) = Look(type, id);
        return new Odds(icon, Row(type, id) is { } row ? DefsString.WholeName(row) : name, count, share);
    }
}
