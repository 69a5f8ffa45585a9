using Scene;

/// <summary>Stands in every content scene and announces it. The scene is called like its kind, because it is unloaded by that name.</summary>
public abstract class ContentsScene : Component
{
    internal ContentsThemaType mType;

    public ContentsThemaType Type => mType;

    public virtual string ThemaName => mType.ToString();

    public virtual string SceneName => ThemaName;

    public virtual void OnSceneStart() { }

    public virtual void BackKey() { }

    /// <summary>Nothing: no content scene leads back to another one.</summary>
    public void BackScene() { }

    protected override void OnStarted() => SceneManager.Instance.SetCurrentContentsScene(this);
}
