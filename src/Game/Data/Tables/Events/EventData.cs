/// <summary>A limited event.</summary>
public sealed class EventData
{
    public int id;

    /// <summary>Which event button of the main menu.</summary>
    public int btnIdx;

    public Event_Game_Type type;

    /// <summary>Names the event's boxes and reward pools.</summary>
    public int data_id;

    public string event_prefab = "";
    public TargetViewTargetType preview_type1;
    public int preview_id1;
    public TargetViewTargetType preview_type2;
    public int preview_id2;
    public TargetViewTargetType preview_type3;
    public int preview_id3;
    public Event_Reward_Type reward_type1;
    public int reward_id1;
    public Event_Reward_Type reward_type2;
    public int reward_id2;
    public Event_Reward_Type reward_type3;
    public int reward_id3;
}

public enum Event_Game_Type
{
    Puzzle = 0,
    MagicPot = 1,
    Roulette = 2,
}
