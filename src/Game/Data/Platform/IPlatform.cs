/// <summary>A games service that knows its player.</summary>
public interface IPlatform
{
    /// <summary>Empty when signed out.</summary>
    string Id();

    /// <summary>An older form of the id, where there is one.</summary>
    string LegacyId();

    void Init();

    /// <param name="onReturnCallback">Whether the player is signed in now.</param>
    /// <param name="force">Also for somebody who chose to play as a guest.</param>
    void Login(Action<bool>? onReturnCallback, bool force);

    void Logout(Action<bool>? onReturnCallback);

    bool IsLogin();

    void Save(Action<bool>? onReturnCallback);

    void Load(Action<bool>? onReturnCallback);

    string NickName();
}
