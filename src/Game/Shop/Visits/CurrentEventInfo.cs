using DataObject;

public partial class EventController
{
    /// <summary>An event that goes on now. What is saved of it stands in texts; these are the same, taken apart.</summary>
    public sealed class CurrentEventInfo(LocalEventData localEventData, EventData eventData)
    {
        public readonly LocalEventData localEventData = localEventData;
        public readonly EventData eventData = eventData;
        public EventConstantData? constantData;

        /// <summary>Entries of the shop, in the server's order.</summary>
        public readonly List<int> eventPackageIdList = [];

        public readonly Dictionary<Event_Box_Open_Type, EventBoxData> boxDatas = [];

        /// <summary>Openings of a box until the next certain epic one.</summary>
        public readonly Dictionary<EventBoxData, int> fixedEpicCountChecker = [];

        /// <summary>The two errands.</summary>
        public readonly List<EventQuestElement> eventQuestList = [];

        public EventCraftData[] eventCraftData = [];

        /// <summary>The raincoat: keys, then 1 for each piece that is owned. The pot: crafts made, then both errands.</summary>
        public string[] eventInfo = [];

        /// <summary>Keys, silver boxes and gold boxes that today still has; -1 for no end.</summary>
        public string[] limitInfo = [];

        /// <summary>The raincoat: 1 when it is whole, 1 when its guest has come. The pot: cards that lie on the table.</summary>
        public string[] rewardGetInfo = [];

        /// <summary>Seconds. The raincoat: since the last key, and since the last silver box. The pot: until new errands are free.</summary>
        public readonly double[] passedEventValueTimes = new double[2];

        public double remainEventTime;
    }
}
