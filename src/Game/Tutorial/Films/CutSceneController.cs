using Brambleworks;

/// <summary>Plays films in the world.</summary>
public partial class CutSceneController : SingletonMB<CutSceneController>
{
    /// <summary>What follows the film of a traveler who was invited during it.</summary>
    public void SetIniviteFriendAction(Action? inviteAction) => inviteAction?.Invoke();
}
