/// <summary>For systems without a games service: everybody counts as signed in, and nobody has a name.</summary>
public sealed class Platform_Default : IPlatform
{
    public string Id() => "";

    public string LegacyId() => "";

    public string NickName() => "";

    public void Init() { }

    public bool IsLogin() => true;

    public void Login(Action<bool>? onReturnCallback, bool force) => onReturnCallback?.Invoke(true);

    public void Logout(Action<bool>? onReturnCallback) { }

    public void Save(Action<bool>? onReturnCallback) => onReturnCallback?.Invoke(true);

    public void Load(Action<bool>? onReturnCallback) => onReturnCallback?.Invoke(true);
}
