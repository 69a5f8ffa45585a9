/// <summary>The very first film.</summary>
public partial class IntroCutScene : Component
{
    public void DoStartCutScene() { }
}
