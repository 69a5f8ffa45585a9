/// <summary>The strip of buttons at the lower edge. It says when the favorite traveler could use something that was found.</summary>
public class MainMenuBottom : MenuComponentElement
{
    internal SceneObject? _travelerMaterialAlarm;
    internal Image? _travelerMaterialIcon;

    /// <summary>
    /// While the strip is off it hears no messages, so each enabling checks the material anew
    /// besides subscribing.
    /// </summary>
    protected override void OnEnabled()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MaterialChange, _OnMaterialChange);
        _UpdateMaterialAlarm();
    }

    protected override void OnDisabled()
    {
        // The manager may already be gone at shutdown, so it is asked for only while it exists.
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MaterialChange, _OnMaterialChange);
        }
    }

    private void _OnMaterialChange(IMessage message) => _UpdateMaterialAlarm();

    private void _UpdateMaterialAlarm()
    {
        // A wish needs two things: the quest cleared and a traveler found through the view
        // controller. If either is missing, the result is null and the alarm goes off.
        var wish = LocalUserInfo.Instance.IsClearedQuest(UnlockConditionQuestValue.openHappyLevelPointId) && CameraManager.Instance.targetViewController?.GetTargetViewButtonActor() is { } traveler
            ? TravelerController.Instance.GetTravelerMaterialAlarmItem(traveler)
            : null;
        DefsFunc.SetObjectActive(_travelerMaterialAlarm, wish is not null);
        if (wish is not null && _travelerMaterialIcon is not null)
        {
            _travelerMaterialIcon.Sprite = wish.GetIcon();
        }
    }
}
