using Scene;

/// <summary>Stands between two Game scenes, so that nothing of the first is left when the second comes.</summary>
public class EmptyScene : ContentsScene
{
    // Seconds.
    private const float FadeTime = 0.3f;

    protected override void OnStarted()
    {
        base.OnStarted();
        Run(_CoResourceRelease());
    }

    private static IEnumerable<Wait> _CoResourceRelease()
    {
        if (!UIManager.Instance.isChangeScreen)
        {
            LocalUserInfo.Instance.LocalDataReset();
        }

        yield return Next.Frame;
        foreach (var wait in ResourceManager._DoUnloadUnusedAssets())
        {
            yield return wait;
        }

        if (UIManager.Instance.isChangeScreen)
        {
            SceneManager.Instance.ChangeScene(ContentsThemaType.Game, static _ => OnScreenChanged());
        }
        else
        {
            SceneManager.Instance.ChangeScene(ContentsThemaType.Loading, null);
        }
    }

    /// <summary>The same game goes on, on a screen of another shape.</summary>
    private static void OnScreenChanged()
    {
        var screens = UIManager.Instance;
        screens.isChangeScreen = false;
        TouchManager.Instance.Enabled = true;
        screens.blackScreenUI?.BlockUI(false);
        screens.ShowBlackScreen(false, FadeTime, 0, Ease.OutQuad, static () => CameraManager.Instance.BlockCameraUpdate(false));
        screens.SetBlockBackButton(false);
        GameScene.OnLoaded();
    }
}
