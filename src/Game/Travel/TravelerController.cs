public partial class TravelerController : Component;
