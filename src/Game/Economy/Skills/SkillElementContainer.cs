/// <summary>All skills of one effect, and the factor that they make together. Many ask for it in every frame, so it is kept.</summary>
public class SkillElementContainer
{
    private readonly List<SkillElement> _listSkillElement = [];

    /// <summary>1 without skills.</summary>
    public float Value { get; private set; } = 1;

    public List<SkillElement> GetSkillElementList() => _listSkillElement;

    /// <summary>
    /// Adding an element that is already listed does nothing, so its update event calls the
    /// recalculation once and its factor counts once.
    /// </summary>
    public void AddSkillElement(SkillElement element)
    {
        if (!_listSkillElement.Contains(element))
        {
            element.OnSkillUpdate += CalcSkillEffectValue;
            _listSkillElement.Add(element);
            CalcSkillEffectValue();
        }
    }

    public void RemoveSkillElement(SkillElement element)
    {
        if (_listSkillElement.Contains(element))
        {
            element.Remove();
            element.OnSkillUpdate -= CalcSkillEffectValue;
            _listSkillElement.Remove(element);
            // Recalculated only after the element has left the list, so its factor is gone from
            // Value.
            CalcSkillEffectValue();
        }
    }

    public void Execute(float fElapsed)
    {
        // Counts by index and reads Count anew on each pass, because a skill that becomes ready
        // sends a message here, and a foreach would throw if the list changed meanwhile.
        for (var i = 0; i < _listSkillElement.Count; i++)
        {
            _listSkillElement[i].Execute(fElapsed);
        }
    }

    public void CalcSkillEffectValue()
    {
        Value = 1;
        foreach (var element in _listSkillElement)
        {
            // Factors multiply rather than add: effects of 0.2 and 0.5 give 1.2 * 1.5 = 1.8. The
            // fee effect is stored as a positive number but lowers the factor, so 0.2 gives 0.8.
            Value *= 1 + (element.effectType == E_SkillEffectType.DecreaseInviteTravelerFee ? -element.effectValue : element.effectValue);
        }
    }
}
