public partial class TravelerInviteController : Component;
