public partial class MoneyDataController : Component;
