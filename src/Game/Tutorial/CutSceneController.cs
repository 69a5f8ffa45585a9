public partial class CutSceneController : Component;
