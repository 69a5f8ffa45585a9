/// <summary>
/// Adds no columns to QuestData; the type of its own keeps decoration quests apart from main ones.
/// </summary>
public sealed class DecoQuestData : QuestData;
