using Brambleworks;

namespace Scene;

/// <summary>Takes the content scene away and brings the next one. The start scene stays beside it for the whole run.</summary>
public class SceneManager : Singleton<SceneManager>
{
    private readonly Stack<SceneStackData> _sceneStack = [];
    private readonly Queue<(ContentsThemaType Type, Action<bool>? Done)> _waitingChanges = [];
    private SceneStackData? _curScene;
    private ContentsThemaType _prevSceneType = ContentsThemaType.MAX;
    private ContentsScene? _currentContentScene;
    private bool _changing;
    private bool _asyncOperationStarted;
    private float _asyncOperationProgress;
    private string _currentCustomEnvironmetSceneName = "";

    public ContentsScene? CurrentContentScene => _currentContentScene;

    public ContentsThemaType CurrentSceneType => _curScene?.type ?? ContentsThemaType.MAX;

    public string CustomEnvironmetSceneName => _currentCustomEnvironmetSceneName;

    public float LoadingSceneProgress => _asyncOperationStarted ? _asyncOperationProgress : 0;

    public ContentsThemaType GetPrevScene => _prevSceneType;

    public bool IsCurrentSceneExist => _curScene is not null;

    public ContentsThemaType GetPrevSceneBySceneStack => _sceneStack.TryPeek(out var top) ? top.type : CurrentSceneType;

    public bool IsOpenScene(ContentsThemaType type) => _sceneStack.Any(scene => scene.type == type);

    /// <summary>A change that is asked for in the middle of another one waits for it: a scene that is just coming cannot be sent away.</summary>
    /// <param name="changeContentsScene">Which one comes.</param>
    /// <param name="changeDone">Called when it is there. The scene that asked is gone by then.</param>
    public void ChangeScene(ContentsThemaType changeContentsScene, Action<bool>? changeDone)
    {
        if (_changing)
        {
            _waitingChanges.Enqueue((changeContentsScene, changeDone));
            return;
        }

        _changing = true;
        ClearLoadingState();
        if (_curScene is not { } current)
        {
            Open();
        }
        else if (_currentCustomEnvironmetSceneName.Length > 0)
        {
            _UnloadScene(_currentCustomEnvironmetSceneName, _ =>
            {
                _currentCustomEnvironmetSceneName = "";
                _UnloadScene(current.name, _ => Open());
            });
        }
        else
        {
            _UnloadScene(current.name, _ => Open());
        }

        void Open()
        {
            ClearLoadingState();
            _LoadScene(SceneDefs.GetSceneName(changeContentsScene), Finish, progress => _asyncOperationProgress = progress);
            _asyncOperationStarted = true;
        }

        void Finish(bool done)
        {
            _changing = false;
            try
            {
                changeDone?.Invoke(done);
            }
            finally
            {
                if (!_changing && _waitingChanges.TryDequeue(out var next))
                {
                    ChangeScene(next.Type, next.Done);
                }
            }
        }
    }

    /// <summary>Every content scene announces itself when it starts.</summary>
    public void SetCurrentContentsScene(ContentsScene scene)
    {
        if (_curScene is not null)
        {
            _prevSceneType = _curScene.type;
        }

        _curScene = new SceneStackData(scene.Type, scene.SceneName);
        _currentContentScene = scene;
        scene.OnSceneStart();
    }

    /// <summary>A further scene beside the content scene; it leaves with it.</summary>
    public void LoadEnviromentScene(string sceneName, Action<bool>? result)
    {
        sceneName = sceneName.Length > 0 ? sceneName : "Environment_Default";
        if (_currentCustomEnvironmetSceneName.Length > 0)
        {
            _UnloadScene(_currentCustomEnvironmetSceneName, _ => Open());
        }
        else
        {
            Open();
        }

        void Open()
        {
            _currentCustomEnvironmetSceneName = sceneName;
            _LoadScene(sceneName, result, null);
        }
    }

    /// <summary>Back to the scene on top of the stack, if there is one.</summary>
    public bool ReturnScene(Action<bool>? changeDone)
    {
        if (!_sceneStack.TryPop(out var top))
        {
            return false;
        }

        ChangeScene(top.type, changeDone);
        return true;
    }

    /// <summary>Remembers a scene to return to. The empty scene leads back to none of those before it.</summary>
    public void _InsertSceneStack(SceneStackData? prevScene, ContentsThemaType newSceneType)
    {
        if (prevScene is null)
        {
            return;
        }

        if (newSceneType == ContentsThemaType.Empty)
        {
            _sceneStack.Clear();
        }

        _sceneStack.Push(prevScene);
    }

    public void ClearLoadingState() => (_asyncOperationStarted, _asyncOperationProgress) = (false, 0);

    private void _LoadScene(string name, Action<bool>? result, Action<float>? progress)
    {
        Run(Steps());

        IEnumerable<Wait> Steps()
        {
            var load = Host.Current.Scenes.Load(name);
            while (!load.Done)
            {
                progress?.Invoke(load.Progress);
                yield return Next.Frame;
            }

            progress?.Invoke(1);
            yield return Next.Frame;
            result?.Invoke(true);
        }
    }

    private void _UnloadScene(string name, Action<bool>? result)
    {
        Run(Steps());

        IEnumerable<Wait> Steps()
        {
            var unload = Host.Current.Scenes.Unload(name);
            while (!unload.Done)
            {
                yield return Next.Frame;
            }

            yield return Next.Frame;
            result?.Invoke(true);
        }
    }
}
