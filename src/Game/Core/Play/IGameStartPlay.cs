/// <summary>Hears when the player leaves the title and play begins.</summary>
public interface IGameStartPlay
{
    void StartPlay();
}
