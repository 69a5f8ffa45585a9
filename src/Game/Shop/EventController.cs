public partial class EventController : Component;
