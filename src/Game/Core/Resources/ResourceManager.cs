using Brambleworks;

/// <summary>Templates and pictures that come with the game, by folder and name. What is missing gives null.</summary>
public partial class ResourceManager : Singleton<ResourceManager>
{
    public T? LoadAsset<T>(string? path, string? assetName) where T : class =>
        string.IsNullOrEmpty(path) || string.IsNullOrEmpty(assetName) ? null : Assets.Load<T>($"{path}/{assetName}");

    public SceneObject? LoadAsset(string? path, string? assetName) => LoadAsset<SceneObject>(path, assetName);

    /// <summary>Collects garbage in a moment that nobody minds, then calls back.</summary>
    public static void DoCollectGC(Action? onCallBack)
    {
        if (CheckInstance)
        {
            Instance.Run(_DoCollectGC(onCallBack));
        }
        else
        {
            onCallBack?.Invoke();
        }
    }

    private static IEnumerable<Wait> _DoCollectGC(Action? onCallBack)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        yield return Next.Frame;
        onCallBack?.Invoke();
    }
}
