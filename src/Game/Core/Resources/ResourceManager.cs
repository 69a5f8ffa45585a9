using System.Globalization;
using Brambleworks;

/// <summary>Templates and pictures that come with the game, by folder and name. What is missing gives null. The engine keeps what was loaded.</summary>
public class ResourceManager : Singleton<ResourceManager>
{
    public const string defaulPath = "atlas";

    // Written in tables where there is no picture.
    private const string NoPicture = "b";

    public T? LoadAsset<T>(string? path, string? assetName) where T : class =>
        string.IsNullOrEmpty(path) || string.IsNullOrEmpty(assetName) ? null : Assets.Load<T>($"{path}/{assetName}");

    public SceneObject? LoadAsset(string? path, string? assetName) => LoadAsset<SceneObject>(path, assetName);

    /// <param name="atlasName">The sheet.</param>
    /// <param name="spriteName">The picture in it.</param>
    /// <param name="path">Folder of the sheet. All our sheets are in one.</param>
    public Sprite? LoadSpriteFromAtlas(string? atlasName, string? spriteName, string path = defaulPath) =>
        string.IsNullOrEmpty(atlasName) || string.IsNullOrEmpty(spriteName) || atlasName == NoPicture || spriteName == NoPicture
            ? null
            : Assets.Sprite(atlasName, spriteName);

    public Sprite[] LoadAllAtlasSprite(string atlasName) => LoadAtlasSprites(defaulPath, atlasName);

    /// <inheritdoc cref="LoadSpriteFromAtlas"/>
    public Sprite[] LoadAtlasSprites(string path, string atlasName) => [.. Host.Current.Assets.Sheets.All(atlasName)];

    public Sprite? GetStoryBookPageArt(int bookId, int pageId) => LoadAsset<Sprite>(string.Format(CultureInfo.InvariantCulture, DefsPath.StoryBookPath, bookId), $"Page_{pageId}");

    /// <summary>Where content that comes later would lie. None does yet.</summary>
    public string GetLocalAssetBundleDirectory() => Path.Combine(Host.Current.Options.DataFolder ?? "", "Asset");

    public string GetAssetBundleLoadDirectory(string name) => GetLocalAssetBundleDirectory();

    /// <summary>What ships with the game.</summary>
    public string GetStreamingAssetBundleDirectory() => Host.Current.Options.ContentFolder;

    public bool IsExist(string bundleName, string assetName) => File.Exists(Path.Combine(GetLocalAssetBundleDirectory(), bundleName));

    /// <summary>Lists all sheets in the log.</summary>
    public void CheckCurrentAtlasDic()
    {
        foreach (var sheet in Host.Current.Assets.Sheets.Names)
        {
            Log.Error(sheet);
        }
    }

    /// <summary>Forgets what was loaded and is not used any more, then calls back.</summary>
    public static void ClearAllAtlasAndUnloadUnusedAssets(Action? onCallBack) => RunOrCall(_DoUnloadUnusedAssets(), onCallBack);

    /// <summary>Collects garbage in a moment that nobody minds, then calls back.</summary>
    public static void DoCollectGC(Action? onCallBack) => RunOrCall(_DoCollectGC(), onCallBack);

    internal static IEnumerable<Wait> _DoUnloadUnusedAssets()
    {
        Host.Current.Assets.Forget();
        yield return Next.Frame;
        foreach (var wait in _DoCollectGC())
        {
            yield return wait;
        }
    }

    private static IEnumerable<Wait> _DoCollectGC()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        yield return Next.Frame;
    }

    private static void RunOrCall(IEnumerable<Wait> work, Action? onCallBack)
    {
        if (CheckInstance)
        {
            Instance.Run(Steps(work, onCallBack));
        }
        else
        {
            onCallBack?.Invoke();
        }

        static IEnumerable<Wait> Steps(IEnumerable<Wait> work, Action? onCallBack)
        {
            foreach (var wait in work)
            {
                yield return wait;
            }

            onCallBack?.Invoke();
        }
    }
}
