public partial class BannerController : Component;
