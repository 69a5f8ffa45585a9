public partial class PhotoMissionController : Component;
