/*
 * Opens the photo mission from the quick menu, presses the shutter and leaves the picture screen
 * again.
 */
namespace Tindra.Driver;

/// <summary>Takes the picture that somebody wants.</summary>
public sealed class PictureHand : Hand
{
    public override string Feature => "pictures";

    protected override bool IsWanted => PhotoMissionController.Instance.IsActiveMission && Wish is not null;

    private static SceneObject? Wish => Screens.menuUI!.Object.AllBelow<QuickMenuButton>(withInactive: false).Find(static button => button.QuickMenuType == E_QuickMenuType.PhotoMission)?.Object;

    protected override bool Use()
    {
        if (!Tap(Wish, 3) || !Tap("Shutter", 2))
        {
            return false;
        }

        // The mission was active when this hand was wanted, so its end after the shutter means
        // that the picture was accepted.
        var isPaid = !PhotoMissionController.Instance.IsActiveMission;
        for (var screen = 0; screen < 3 && Screens.IsOpen(E_UIType.PictureUI); screen++)
        {
            Back();
        }

        return isPaid;
    }
}
