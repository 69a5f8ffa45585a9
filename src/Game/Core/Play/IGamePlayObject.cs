/// <summary>Something of the world that can be held and go on.</summary>
public interface IGamePlayObject
{
    void OnCreate();

    void OnResume();

    void OnPause();
}
