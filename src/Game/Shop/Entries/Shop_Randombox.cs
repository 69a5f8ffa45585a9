/// <summary>A parcel: some things by chance, each from a kind and grade that its rates choose.</summary>
public sealed class Shop_Randombox : Shop_Item
{
    // Rates are given in parts of this.
    private const int AllRates = 10000;

    private List<RandomSelectGroupData> _selectGroupList = [];

    /// <summary>What the latest one held.</summary>
    public List<RandomItemData> RewardItemList { get; private set; } = [];

    protected override string PaidFor => "RandomeBox";

    public override void Init(ShopData row)
    {
        base.Init(row);
        var rate = 0;
        _selectGroupList = [];
        foreach (var grade in CSVDataManager.Instance.GetRandomBoxGradeSelectDataList(row.product_group_id))
        {
            rate += grade.rate;
            _selectGroupList.Add(new RandomSelectGroupData(grade, rate, Candidates(grade)));
        }
    }

    public override void BuyItem()
    {
        base.BuyItem();
        RewardItemList = [];
    }

    public override void BuyComplete()
    {
        // A parcel that would stay empty is not sold.
        if (!_selectGroupList.Exists(static group => group.IsDrawn) || !UseItem())
        {
            return;
        }

        RewardItemList = [.. Enumerable.Range(0, shopData.product_item_amount).Select(_ => Draw())];
        foreach (var (id, count) in RewardItemList)
        {
            InventoryController.Instance.AddItem(id, count, true);
        }

        UIManager.Instance.Show(E_UIType.GachaOpenUI, new UI.UIParamGachaOpenData(
            Localization.Instance.GetLocalText(shopData.local_name),
            ResourceManager.Instance.LoadSpriteFromAtlas(shopData.atlas, shopData.product_icon),
            RewardItemList.ConvertAll(static item => GachaReward.Of(item.id, item.count))));
        QuestController.Instance.UpdateQuest(E_QuestTermType.OpenMaterialBox, 0);
        Bought();
        Upload();
        Notify();
    }

    /// <summary>One thing. Draws that lead nowhere do not count.</summary>
    internal RandomItemData Draw()
    {
        var random = Host.Current.Random;
        while (true)
        {
            var draw = random.Next(AllRates);
            if (_selectGroupList.Find(group => group.rate > draw) is { IsDrawn: true } group)
            {
                var thing = group.candidates[random.Next(group.candidates.Length)];
                return new RandomItemData(thing.id, thing is MaterialData found ? random.Next(found.drop_count_min, found.drop_count_max + 1) : 1);
            }
        }
    }

    private static BaseItemData[] Candidates(RandomBoxGradeSelectData grade) => grade.reward_type switch
    {
        E_RandomBoxRewardType.Material => CSVDataManager.Instance.GetMaterialList(grade.grade),
        E_RandomBoxRewardType.Accessory => [.. CSVDataManager.Instance.GetAccessoryRandomBoxDataList(grade.grade)],
        _ => [],
    };

    public readonly record struct RandomItemData(int id, int count);

    /// <param name="selectData">Kind and grade.</param>
    /// <param name="rate">Of this one and all before it.</param>
    /// <param name="candidates">What it may be.</param>
    private sealed record RandomSelectGroupData(RandomBoxGradeSelectData selectData, int rate, BaseItemData[] candidates)
    {
        public bool IsDrawn => candidates.Length > 0 && selectData.rate > 0 && rate - selectData.rate < AllRates;
    }
}
