/// <summary>What lasts for a while and helps meanwhile.</summary>
public class MenuSkillInfoUI : Component
{
    /// <summary>
    /// Slots have no update of their own here: the owner calls Init once, then Execute with the
    /// elapsed seconds, and Remove at the end.
    /// </summary>
    internal List<MenuSkillInfoSlot> _skillSlot = [];

    public void Init() => _skillSlot.ForEach(static slot => slot.Init());

    public void Remove() => _skillSlot.ForEach(static slot => slot.Remove());

    public void Execute(float fElapsed)
    {
        foreach (var slot in _skillSlot)
        {
            slot.Execute(fElapsed);
        }
    }
}
