/// <summary>Explains one thing with pictures. Nothing asks for it yet.</summary>
public class GuidePopUpUI : UIBase
{
    /// <summary>It stands in for an advertisement.</summary>
    public bool isAD => false;

    public override void Init() { }

    public override void Remove() { }
}
