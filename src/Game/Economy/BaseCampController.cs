public partial class BaseCampController : Component;
