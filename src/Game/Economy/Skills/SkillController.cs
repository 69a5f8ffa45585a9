using Brambleworks;

/// <summary>All skills that count, by what they do. Whoever owns a skill builds it here, gives it its value and hands it in.</summary>
public partial class SkillController : SingletonMB<SkillController>, IGameRoutineUpdate
{
    // One for every effect, from the start: a message of one skill may bring another one in.
    private readonly SkillElementContainer[] _skillElements = [.. Enumerable.Range(0, (int)E_SkillEffectType.Max).Select(static _ => new SkillElementContainer())];

    /// <summary>A factor, 1 without skills.</summary>
    public float GetSkillEffectValue(E_SkillEffectType effectType) => _skillElements[(int)effectType].Value;

    /// <summary>A new skill as the tables describe it. It does not count before <see cref="AddSkillEffect"/>.</summary>
    public SkillElement? GetSkillElement(int skillId)
    {
        if (CSVDataManager.Instance.GetSkillData(skillId) is not { } row)
        {
            Log.Error($"There is no skill {skillId}");
            return null;
        }

        var element = row.skill_enable_type switch
        {
            E_SkillEnableType.Passive => new SkillElement_Passive(),
            E_SkillEnableType.Active => new SkillElement_Active(),
            _ => new SkillElement(),
        };
        (element.skillId, element.enableType, element.effectType) = (row.id, row.skill_enable_type, row.skill_effect_type);
        (element.cooltime, element.localDescKey, element.acquireId) = (row.skill_cooltime, row.skill_effect_local, row.acquire_id);
        (element.icon_path, element.icon_name) = (row.icon_path, row.icon_name);
        return element;
    }

    public void AddSkillEffect(SkillElement element) => _skillElements[(int)element.effectType].AddSkillElement(element);

    public void RemoveSkillElement(SkillElement? element)
    {
        if (element is not null)
        {
            _skillElements[(int)element.effectType].RemoveSkillElement(element);
        }
    }

    public void Execute(float fElapsed)
    {
        foreach (var skills in _skillElements)
        {
            skills.Execute(fElapsed);
        }
    }

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }
}
