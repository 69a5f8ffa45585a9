/// <summary>Runs every frame while the game is played.</summary>
public interface IGameRoutineUpdate
{
    /// <param name="fElapsed">Seconds of game time.</param>
    void Execute(float fElapsed);
}
