/// <summary>A main quest. Decoration quests and achievements have the same columns.</summary>
public class QuestData
{
    public int id;
    public E_QuestTermType quest_type;

    /// <summary>Area or theme that the term asks for, otherwise 0.</summary>
    public int condition_id;

    public int condition_count;
    public E_RewardType reward_type;
    public int reward_count, reward_id;
}
