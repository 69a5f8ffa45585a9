public partial class TravelAreaController : Component;
