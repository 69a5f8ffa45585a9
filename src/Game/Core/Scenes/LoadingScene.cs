using Scene;

/// <summary>Runs the boot, then makes room for the Game scene.</summary>
public class LoadingScene : ContentsScene
{
    internal Bootstrap bootstrap = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        bootstrap.Init(_OnCompleteBooting);
    }

    private static void _OnCompleteBooting() => SceneManager.Instance.ChangeScene(ContentsThemaType.Game, static _ => GameScene.OnLoaded());
}
