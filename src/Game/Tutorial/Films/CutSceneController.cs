using Brambleworks;

/// <summary>Plays films in the world.</summary>
public partial class CutSceneController : SingletonMB<CutSceneController>
{
    /// <param name="cutSceneDirector">The film.</param>
    /// <param name="closeUI">The interface hides meanwhile.</param>
    /// <param name="openPlace">A place opens in it: halfway, the camera may go there.</param>
    /// <param name="endAction">When camera and interface are back.</param>
    public void StartTimeLineCutScene(FilmPlayer cutSceneDirector, bool closeUI, bool openPlace, Action? endAction) => endAction?.Invoke();

    /// <summary>A film that a traveler starts.</summary>
    public void StartTimeLineCutSceneByTraveler(FilmPlayer cutSceneDirector, Action? endAction) => endAction?.Invoke();

    /// <summary>What follows the film of a traveler who was invited during it.</summary>
    public void SetIniviteFriendAction(Action? inviteAction) => inviteAction?.Invoke();
}
