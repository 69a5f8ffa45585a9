using Brambleworks;

/// <summary>The base camp: its environment level and the talents.</summary>
public partial class BaseCampController : SingletonMB<BaseCampController>
{
    public int EnvLevel { get; private set; }

    /// <summary>The area that the next level asks for.</summary>
    public int conditionTravelAreaId { get; private set; }

    public TalentElement? GetTalentElement(E_BaseCampTalentType talentType) => null;

    /// <param name="id">The talent, -1 for all of them.</param>
    /// <param name="levelUp">Bonus levels.</param>
    public void TalentLevelUp(int id, int levelUp) { }
}
