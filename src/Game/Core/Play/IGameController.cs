/// <summary>A part of the game that builds its state from the save when the Game scene starts. The order among siblings is the order of the calls.</summary>
public interface IGameController
{
    void Init();

    void SyncData();

    void Release();

    SceneObject GetGameObject();
}
