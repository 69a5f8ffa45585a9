public partial class InventoryController : Component;
