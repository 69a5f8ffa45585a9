/// <summary>Whether somebody only looks at the world: then it may show something by itself.</summary>
public partial class CameraManager
{
    /// <summary>Screens that are open all the time.</summary>
    private readonly List<E_UIType> _always = [E_UIType.MenuUI, E_UIType.TopUI, E_UIType.UICameraEffect, E_UIType.TreasureGetUI];

    /// <summary>The player has the camera, and no screen, film, lesson or finger does anything.</summary>
    public bool IsQuiet
    {
        get
        {
            var screens = UIManager.Instance;
            // While a film plays, the interface is faded and takes no touches.
            return !screens.IsTutorialOn && screens.canvasGroup.CatchesPointer && screens.menuUI is { IsActivated: true, IsMainMenuOpen: false } && GamePlayManager.Instance.PlayMode == GamePlayMode.Normal
                && CurrentCamera is NormalCamera && !IsAutoCamMove && !targetViewController.IsTargetView && !Host.Current.Pointer.Held
                && !screens.IsOpenPopup() && screens.IsExistActivatedUIExceptsParam(_always);
        }
    }
}
