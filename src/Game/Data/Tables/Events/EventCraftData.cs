/// <summary>
/// Describes one craft of an event, found by event_id: up to three pairs of item and amount go in,
/// one result comes out.
/// </summary>
public sealed class EventCraftData
{
    public int id, event_id;
    public int slot_order;

    /// <summary>Crafts to finish before this one opens.</summary>
    public int unlock_craft_count;

    public CraftType craft_type;
    public int result_item_id, result_item_amount;
    public int need_item_id_1, need_item_amount_1;
    public int need_item_id_2, need_item_amount_2;
    public int need_item_id_3, need_item_amount_3;
}
