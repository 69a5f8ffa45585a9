using Brambleworks;
using Scene;

/// <summary>The root of the program, in the start scene: it begins the boot, and begins it again.</summary>
public class Main : Singleton<Main>
{
    internal BuildType buildType;

    /// <summary>No first film and no tutorial.</summary>
    internal bool isTutorialSkip;

    /// <summary>The shop also has what money would buy without end: ruby, and tickets that skip tips.</summary>
    internal bool isTestShop;

    /// <summary>To the Game scene, without its music.</summary>
    public void _OnCompleteBooting() => SceneManager.Instance.ChangeScene(ContentsThemaType.Game, static _ => GameScene.OnLoadedInSilence());

    /// <summary>Leaves everything and boots anew, for another account or another save.</summary>
    public void RestartGame()
    {
        LeaveGame();
        WASServerClient.Instance.ServerLogout();
        MessageManager.Instance.RemoveAllEvent();
        var screens = UIManager.Instance;
        if (screens.startBackground is { } background)
        {
            background.Active = true;
        }

        screens.RemoveAll();
        SaveAndEmpty();
    }

    /// <summary>What a restart and a change of the screen's shape end first.</summary>
    internal static void LeaveGame()
    {
        // A screen that had switched this off is removed and will not switch it on again.
        TouchManager.Instance.isTravelerCanTouch = true;
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.EndGame();
        }

        if (WeatherController.CheckInstance)
        {
            WeatherController.Instance.Reset();
        }

        if (SoundManager.CheckInstance)
        {
            SoundManager.Instance.ReleaseAudioEvents();
            SoundManager.Instance.ambientController.ReleaseAll();
        }
    }

    /// <summary>What both end with.</summary>
    internal static void SaveAndEmpty()
    {
        if (GamePlayManager.CheckInstance && GamePlayManager.Instance.HasPlayed)
        {
            GamePlayManager.Leave(0, 0);
        }
        else
        {
            // The time away stays what it is: the next start pays it.
            LocalUserInfo.Instance.SaveAllData();
        }

        SceneManager.Instance.ChangeScene(ContentsThemaType.Empty, null);
    }

    protected override void OnCreated()
    {
        App.KeepAwake(true);
        Host.Current.Scenes.Keep(Object);
    }

    protected override void OnStarted() => SceneManager.Instance.ChangeScene(ContentsThemaType.Loading, null);
}
