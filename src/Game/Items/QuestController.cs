public partial class QuestController : Component;
