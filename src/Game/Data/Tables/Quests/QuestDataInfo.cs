/// <summary>How a quest term is shown.</summary>
public sealed class QuestDataInfo
{
    public int id;
    public E_QuestTermType quest_type;
    public string local_name = "", local_quest_condition = "";
    public string icon_assets = "", icon_name = "";

    /// <summary>Guide behind the help button, 0 for no button.</summary>
    public int linked_guide_info_id;
}
