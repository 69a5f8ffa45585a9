public partial class LandmarkController : Component;
