/*
 * Shows the plain view with its three buttons and, while a mission is on, the reward; each button
 * only sends the state it wants, and PictureUI changes the panels.
 */
using Brambleworks;

/// <summary>The world in its frame, and the shutter.</summary>
public class PictureUI_Normal : Component
{
    /// <summary>Somebody wants a picture, and what it pays.</summary>
    internal SceneObject missionRewardObj = null!;
    internal Label missionRewardText = null!;

    public void Open()
    {
        Object.Active = true;
        var missions = PhotoMissionController.Instance;
        missionRewardText.Text = NumericalFormatter.Format(missions.GetRewardValue());
        // Asks for the same two things as MissionComplete, so no reward is promised that would not
        // be paid at that moment. It is decided on opening only, and a mission that starts later
        // shows at the next Open.
        missionRewardObj.Active = WASServerClient.Instance.IsConnectNetwork() && missions.IsActiveMission;
    }

    public void Close() => Object.Active = missionRewardObj.Active = false;

    public void OnClickBtnCapture() => MessageSender.Instance.PictureStateUpdate(PictureStateType.Save);

    public void OnClickBtnFilter() => MessageSender.Instance.PictureStateUpdate(PictureStateType.filter);

    public void OnClickBtnClose() => MessageSender.Instance.PictureStateUpdate(PictureStateType.Close);
}
