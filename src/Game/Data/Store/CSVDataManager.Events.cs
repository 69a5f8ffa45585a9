public partial class CSVDataManager
{
    /// <summary>
    /// Each cache is null until its property is first read. An empty table is kept as well, because
    /// `??=` tests for null and not for length.
    /// </summary>
    private EventData[]? _eventData;
    private EventBoxData[]? _eventBoxData;
    private EventBoxPoolData[]? _eventBoxPoolData;
    private EventBoxDuplicatePoolData[]? _eventBoxDuplicatePoolData;
    private EventConstantData[]? _eventConstantDatas;
    private EventCraftData[]? _eventCraftDatas;
    private EventGachaData[]? _eventGachaDatas;
    private EventMaterialData[]? _eventMaterialDatas;
    private EventQuestData[]? _eventQuestDatas;

    public EventData[] EventData => _eventData ??= Load<EventData>();

    public EventBoxData[] EventBoxData => _eventBoxData ??= Load<EventBoxData>();

    public EventBoxPoolData[] EventBoxPoolData => _eventBoxPoolData ??= Load<EventBoxPoolData>();

    public EventBoxDuplicatePoolData[] EventBoxDuplicatePoolData => _eventBoxDuplicatePoolData ??= Load<EventBoxDuplicatePoolData>();

    public EventConstantData[] EventConstantDatas => _eventConstantDatas ??= Load<EventConstantData>();

    public EventCraftData[] EventCraftDatas => _eventCraftDatas ??= Load<EventCraftData>();

    public EventGachaData[] EventGachaDatas => _eventGachaDatas ??= Load<EventGachaData>();

    public EventMaterialData[] EventMaterialDatas => _eventMaterialDatas ??= Load<EventMaterialData>();

    public EventQuestData[] EventQuestDatas => _eventQuestDatas ??= Load<EventQuestData>();

    public EventData? GetEventData(int id) => First(EventData, static row => row.id, id);

    public EventBoxData? GetEventBoxData(int id) => First(EventBoxData, static row => row.id, id);

    /// <summary>
    /// The key is the data_id that EventData also carries, not the event's id. Each row found is
    /// another way to open the same box.
    /// </summary>
    public EventBoxData[] GetEventBoxDatas(int dataId) => All(EventBoxData, static row => row.data_id, dataId);

    /// <summary>
    /// Both halves of the tuple must match: asking for (3, Rare) passes over a row with (3, Epic).
    /// No match gives an empty array, not null.
    /// </summary>
    public EventBoxPoolData[] GetEventBoxPoolDatas(int dataId, Event_Box_Grade boxGrade) => All(EventBoxPoolData, static row => (row.data_id, row.box_grade), (dataId, boxGrade));

    public EventBoxDuplicatePoolData[] GetEventBoxDuplicatePoolData(int dataId) => All(EventBoxDuplicatePoolData, static row => row.data_id, dataId);

    /// <summary>
    /// Looks by event_id and not by the row's own id. If two rows name the same event, the first in
    /// the table wins.
    /// </summary>
    public EventConstantData? GetEventConstantData(int eventId) => First(EventConstantDatas, static row => row.event_id, eventId);

    /// <summary>
    /// Rows keep table order. Nothing here sorts by slot_order or checks unlock_craft_count.
    /// </summary>
    public EventCraftData[] GetEventCraftDatas(int eventId) => All(EventCraftDatas, static row => row.event_id, eventId);

    public EventGachaData? GetEventGachaData(int id) => First(EventGachaDatas, static row => row.id, id);

    public EventGachaData[] GetEventGachaDatas(int eventId) => All(EventGachaDatas, static row => row.event_id, eventId);

    /// <summary>
    /// GetItemData has no band for ids above 50000, so event materials have to be looked up here.
    /// </summary>
    public EventMaterialData? GetEventMaterialData(int id) => First(EventMaterialDatas, static row => row.id, id);

    public EventQuestData? GetEventQuestData(int id) => First(EventQuestDatas, static row => row.id, id);

    /// <summary>
    /// Gives the quests of both slots together and unweighted. Choosing by slot_id and select_rate
    /// is left to the caller.
    /// </summary>
    public EventQuestData[] GetEventQuestDatas(int eventId) => All(EventQuestDatas, static row => row.event_id, eventId);
}
