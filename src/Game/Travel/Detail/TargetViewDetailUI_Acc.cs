/*
 * Fills the row of accessory buttons from the traveler's saved data and gives the visible ones
 * backgrounds that join into a strip. Init keeps the traveler, and AccInfoUpdate does the work
 * both then and at later refreshes. Each button shown receives _ShowLockDesc, through which it can
 * have the unlock level displayed.
 */
using Brambleworks.Actor;

/// <summary>What the traveler wears, as a row of buttons.</summary>
public class TargetViewDetailUI_Acc : Component
{
    /// <summary>When a place opens that is still closed.</summary>
    internal LocalFont lockDescText = null!;
    internal SceneObject lockDescObj = null!;
    internal AccButton[] accButtons = [];

    private BaseActor? _baseActor;

    public void Init(BaseActor actor)
    {
        _baseActor = actor;
        AccInfoUpdate();
    }

    public void InfoUpdate() => AccInfoUpdate();

    public void AccInfoUpdate()
    {
        lockDescObj.Active = false;
        if (!_baseActor.Alive())
        {
            return;
        }

        var saved = LocalUserInfo.Instance.GetLocalTravelerData(_baseActor.actorId);
        // At least one saved accessory is required, so saved cannot be null past the return below.
        Object.Active = TargetViewDetailUI_HappinessLevel.CanGrow(_baseActor) && Tutor.MayTouch(_baseActor.actorId) && saved is { accParts.Count: > 0 };
        if (!Object.Active)
        {
            return;
        }

        var shown = new List<AccButton>();
        foreach (var button in accButtons)
        {
            var part = saved!.GetLocalTravelerAccData(button.attachPivotType);
            button.Object.Active = part is not null;
            if (part is not null)
            {
                button.Init(_baseActor, part, _ShowLockDesc);
                shown.Add(button);
            }
        }

        for (var i = 0; i < shown.Count; i++)
        {
            // Counts places among the shown buttons, not in accButtons: three give First, Middle
            // and Last, two give First and Last.
            shown[i].BgInit(shown.Count == 1 ? AccButton.BgOrderType.OnlyOne : i == 0 ? AccButton.BgOrderType.First : i == shown.Count - 1 ? AccButton.BgOrderType.Last : AccButton.BgOrderType.Middle);
        }
    }

    private void _ShowLockDesc(int level)
    {
        lockDescObj.Active = false;
        lockDescText.SetLocalizedText("local_travelerdetail_unlock_desc", level);
        lockDescObj.Active = true;
    }
}
