/// <summary>The layer above all screens that fades to black and catches touches.</summary>
public partial class BlackScreenUI : Component
{
    /// <summary>Catches touches until it is told otherwise.</summary>
    public void BlockUI(bool bBlock) { }

    /// <summary>Catches touches for some seconds, then calls.</summary>
    public void DoTransparentBlock(float fTime, Action? onCompleteFunc) => After(fTime, () => onCompleteFunc?.Invoke());
}
