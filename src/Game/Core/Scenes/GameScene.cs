using Brambleworks.Interaction;

/// <summary>The game's world. It wakes up over seven frames, each with a part of the work, behind the loading screen.</summary>
public class GameScene : ContentsScene
{
    /// <summary>The scene has just been loaded. Whoever asked for it is gone with his own scene.</summary>
    public static void OnLoaded()
    {
        OnLoadedInSilence();
        SoundManager.Instance.bgmController.StartBGM();
    }

    /// <summary>The same without the music.</summary>
    public static void OnLoadedInSilence()
    {
        var scenes = Host.Current.Scenes;
        scenes.Active = scenes.Find(nameof(Scene.ContentsThemaType.Game))!;
        GamePlayManager.Instance.LoadEnd();
    }

    public override void OnSceneStart() => Run(OrTell(_CoGameSceneInit()));

    /// <summary>The title's start button.</summary>
    public void StartGame()
    {
        if (Tutor.IsFirstChapterOver)
        {
            ShopManager.Instance.SubscriptionInfoInit();
        }

        var screens = UIManager.Instance;
        screens.Show(E_UIType.MenuUI);
        screens.Show(E_UIType.TopUI);
        screens.Show(E_UIType.UICameraEffect);
        screens.Show(E_UIType.TreasureGetUI);
        if (!Main.Instance.isTutorialSkip && !Tutor.IsFirstChapterOver)
        {
            screens.Show(E_UIType.TutorialUI);
        }

        GamePlayManager.Instance.PlayGame();
    }

    private static void _DoShowStartUI()
    {
        var screens = UIManager.Instance;
        screens.Close(E_UIType.BTSLoadingUI);
        LogManager.AttributionSimpleEvent(AttributionLogToken.GAMESTART);
        LogManager.AnalyticsSimpleEvent(AnalyticsLogToken.GAMESTART);
        if (Tutor.IsLampLit || Main.Instance.isTutorialSkip)
        {
            screens.Show(E_UIType.TitleUI);
        }
        else if (ResourceManager.Instance.LoadAsset<IntroCutScene>(DefsPath.cutScene_Path, nameof(IntroCutScene)) is { } film)
        {
            film.Copy().DoStartCutScene();
        }
        else
        {
            // The film ends with the title. Without it there would be a world and no button.
            screens.Show(E_UIType.TitleUI);
        }
    }

    /// <summary>A world that wakes up only half would stay behind the loading screen for ever, without a word. Until it is awake, nothing is written over the save.</summary>
    private static IEnumerable<Wait> OrTell(IEnumerable<Wait> start)
    {
        LocalUserInfo.Instance.IsHeld = true;
        using var steps = start.GetEnumerator();
        while (true)
        {
            try
            {
                if (!steps.MoveNext())
                {
                    break;
                }
            }
            catch (Exception failure)
            {
                Log.Failure(null, nameof(GameScene), failure);
                FailedStart.Tell();
                yield break;
            }

            yield return steps.Current;
        }

        LocalUserInfo.Instance.IsHeld = false;
        FailedStart.Forget();
    }

    private static IEnumerable<Wait> _CoGameSceneInit()
    {
        yield return Next.Frame;
        CameraManager.Instance.StartGame();
        GamePlayManager.Instance.Init();
        yield return Next.Frame;
        yield return Next.Frame;
        GamePlayManager.Instance.SyncGameData();
        yield return Next.Frame;
        yield return Next.Frame;
        GraphicManager.Instance.InfoInit();
        InteractiveObjectManager.Instance.PostInitialized();
        yield return Next.Frame;
        _DoShowStartUI();
    }
}
