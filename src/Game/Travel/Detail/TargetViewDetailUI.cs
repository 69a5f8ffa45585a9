/// <summary>The screen of the traveler that the camera looks at.</summary>
public partial class TargetViewDetailUI : UIBase
{
    /// <summary>Where icons of found things fly to while this screen is open.</summary>
    internal SceneObject? inventoryBtnTr;

    public override void Init() { }

    public override void Remove() { }

    /// <summary>-1 for none.</summary>
    public int GetTargetActorId() => -1;
}
