/// <summary>Runs every frame while the game is played, after all updates and after the camera.</summary>
public interface IGameRoutineLateUpdate
{
    /// <param name="fElapsed">Seconds of game time.</param>
    void Execute(float fElapsed);
}
