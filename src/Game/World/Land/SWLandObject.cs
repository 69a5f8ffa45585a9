/// <summary>A piece of land with films of its own.</summary>
public partial class SWLandObject : BaseSwLandObject
{
    protected int _id;

    /// <summary>The cameras of its films.</summary>
    internal SceneObject? cameraBox;

    internal FilmPlayer? startAniDirector;
    internal EventPlayableDictionary eventDirectorDictionary = [];

    public override void Init(int id) => _id = id;

    public void DoStartAni(bool openPlace, Action? onComplete)
    {
        OnStartComplete(true);
        onComplete?.Invoke();
    }

    /// <summary>False when the piece has no such film; then nothing is called.</summary>
    public bool DoEventAni(int id, bool closeUI, Action? endCall) => false;

    /// <inheritdoc cref="DoEventAni"/>
    public bool DoTravelerEventAni(int id, Action? endCall) => false;

    /// <summary>The piece stands.</summary>
    /// <param name="updateGraph">It has just risen.</param>
    public virtual void OnStartComplete(bool updateGraph) { }

    /// <summary>Whatever its films move goes back to where it rests.</summary>
    public void SetTimeLineObjsInit() { }
}
