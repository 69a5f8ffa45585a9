/// <summary>
/// The modes that GamePlayManager.SetPlayMode switches between, with Normal as the default.
/// </summary>
public enum GamePlayMode
{
    Normal = 0,
    DecoObject = 1,
    VisitFriend = 2,
}
