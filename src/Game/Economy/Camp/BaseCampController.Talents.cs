/// <summary>The talents of the camp: one element for each kind that the tables know.</summary>
public partial class BaseCampController
{
    private const int QuickId = 1;
    private const int AllTalents = -1;

    private readonly Dictionary<E_BaseCampTalentType, TalentElement> _dicTalentElement = [];

    public TalentElement? GetTalentElement(E_BaseCampTalentType talentType) => _dicTalentElement.GetValueOrDefault(talentType);

    /// <summary>In the order of the table.</summary>
    public IEnumerable<TalentElement> GetTalentElementEnumerator() => _dicTalentElement.Values;

    /// <summary>Gives bonus levels to whatever is below the cap. A gift of several levels may end above it.</summary>
    /// <param name="id">The talent, -1 for all of them.</param>
    /// <param name="levelUp">Bonus levels.</param>
    public void TalentLevelUp(int id, int levelUp)
    {
        foreach (var (type, talent) in _dicTalentElement)
        {
            if (id is AllTalents || id == (int)type)
            {
                talent.BonusLevelUp(levelUp);
            }
        }
    }

    private void InitTalents()
    {
        var tables = CSVDataManager.Instance;
        foreach (var info in tables.BaseCampTalentInfo)
        {
            if (tables.IsExistTalentData(info.talent_type))
            {
                _dicTalentElement[info.talent_type] = new TalentElement(info);
            }
        }
    }

    /// <summary>The shortcut and the badge that say how many talents can be raised.</summary>
    private void _CheckTalentLevelUpAble()
    {
        var able = 0;
        foreach (var talent in _dicTalentElement.Values)
        {
            able += talent.IsUpgradeAble() ? 1 : 0;
        }

        if (able > 0)
        {
            MessageSender.Instance.QuickMenuAdd(
                E_QuickMenuType.TalentLevelUp, QuickId, DefsPath.lobby_atlas, DefsIcon.ICON_TALENT_LEVELUP, DefsShortcut.OpenMenuTalent, DefsColor.QUICK_BUTTON_BG_TALENT_LEVELUP);
        }
        else
        {
            MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.TalentLevelUp, QuickId);
        }

        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.GameAlarmController?.UpdateAlarm(E_AlarmType.Talent, able);
        }
    }

    private void _OnChangeTalentMoney(IMessage message) => _CheckTalentLevelUpAble();

    private void _OnTalentLevelUp(IMessage message)
    {
        _CheckTalentLevelUpAble();
        var total = 0;
        foreach (var talent in _dicTalentElement.Values)
        {
            total += talent.TotalLevel;
        }

        LogManager.Milestone(AttributionLogToken.TALENT_LEVEL_UP, AnalyticsLogToken.TALENT_LEVEL_UP, total - 1);
    }
}
