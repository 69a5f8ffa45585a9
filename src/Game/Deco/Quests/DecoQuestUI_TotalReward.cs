/// <summary>All quests as dots on a line, with the great present at its end.</summary>
public class DecoQuestUI_TotalReward : Component
{
    /// <summary>As many as there are presents.</summary>
    internal RewardIcon[] _listReward = [];

    /// <summary>Copied for every quest.</summary>
    internal DecoQuestUI_TotalUnit _originUnit = null!;
    internal SceneObject _unitParent = null!;

    /// <summary>Takes the present.</summary>
    internal SceneObject _objReward = null!;

    /// <summary>From the first dot to the last one, in units.</summary>
    internal float _totalSize = 434;
    internal Vector2 _startPosition;

    private readonly List<DecoQuestUI_TotalUnit> _listUnit = [];
    private DecoQuestUI_Reward? _rewardUI;

    private static CustomizeQuestHandler Quests => QuestController.Instance.CustomizeQuestHandler;

    /// <summary>
    /// To be called once: units are added to the list and never cleared, so a second call would set
    /// its dots behind the first ones.
    /// </summary>
    public void Init(DecoQuestUI_Reward rewardUI)
    {
        _rewardUI = rewardUI;
        // There is one gap fewer than there are dots: 8 quests on 434 units stand 62 apart. Max
        // keeps a single quest from dividing by zero.
        var space = _totalSize / Math.Max(1, Quests.AllQuestCount - 1);
        foreach (var element in Quests.GetDicQuestElement.Values)
        {
            var unit = _originUnit.Object.Copy(_unitParent).Get<DecoQuestUI_TotalUnit>()!;
            unit.Object.Active = true;
            // The unit is not in the list yet, so the count is its index and the first dot stands
            // right at the start.
            unit.Object.Rect!.AnchoredPosition = _startPosition + new Vector2(space * _listUnit.Count, 0);
            // Nothing leads on from the last one.
            unit.SetSpace(_listUnit.Count < Quests.AllQuestCount - 1 ? space : 0);
            unit.SetElement(element);
            _listUnit.Add(unit);
        }

        _originUnit.Object.Active = false;
        for (var i = 0; i < _listReward.Length; i++)
        {
            // Icons without a reward are switched off; rewards beyond the last icon are not shown
            // here.
            var isPromised = _listReward[i].Object.Active = i < Quests.GetRewardInfoList.Count;
            if (isPromised)
            {
                var present = Quests.GetRewardInfoList[i];
                _listReward[i].RewardInit(present.RewardType, present.RewardCount, present.RewardId);
            }
        }

        UpdateQuestElement();
    }

    public void UpdateQuestElement()
    {
        foreach (var unit in _listUnit)
        {
            unit.UpdateInfo();
        }

        // The present can be taken only between finishing the last quest and claiming it.
        _objReward.Active = Quests is { IsAllClear: true, IsGetAllCompleteReward: false };
    }

    public void OnClickGetAllReward()
    {
        if (Quests is { IsAllClear: true, IsGetAllCompleteReward: false })
        {
            // Hidden at once, without waiting for a message to refresh the line.
            _objReward.Active = false;
            // The window is filled before claiming, since its slots compare ideas with what the
            // inventory holds at that moment.
            _rewardUI?.SetData(Quests.GetRewardInfoList);
            _rewardUI?.Open();
            Quests.GetAllCompleteReward();
        }
    }
}
