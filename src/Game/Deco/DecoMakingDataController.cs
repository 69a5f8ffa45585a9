public partial class DecoMakingDataController : Component;
