using Brambleworks;
using Brambleworks.Interaction;

/// <summary>A piece of land with films of its own: it opens with one, and has others by number.</summary>
public partial class SWLandObject : BaseSwLandObject
{
    // Those who live around the camp: films of travelers play among them.
    private const int CampGroup = 1;

    protected int _id;

    /// <summary>The cameras of its films. They are off while no film uses them.</summary>
    internal SceneObject? cameraBox;

    internal FilmPlayer? startAniDirector;
    internal EventPlayableDictionary eventDirectorDictionary = [];

    private static CutSceneController Films => GamePlayManager.Instance.cutSceneController;

    public override void Init(int id)
    {
        base.Init(id);
        _id = id;
        ActiveCameraBox(false);
    }

    public void ActiveCameraBox(bool isActive)
    {
        if (cameraBox is not null)
        {
            cameraBox.Active = isActive;
        }
    }

    public void DoStartAni(bool openPlace, Action? onComplete)
    {
        if (openPlace)
        {
            // Its cloud leaves, whoever has opened it.
            CameraManager.Instance.ChangeBasicCloudPos(TravelAreaController.Instance.OpenTravelPlaceCount);
        }

        if (startAniDirector is null)
        {
            if (openPlace)
            {
                // With a film this happens in the middle of it.
                CameraManager.Instance.UpdateCameraDataByOpenPlace();
            }

            End();
            return;
        }

        ActiveCameraBox(true);
        Films.StartTimeLineCutScene(startAniDirector, true, openPlace, End);

        void End()
        {
            ActiveCameraBox(false);
            OnStartComplete(true);
            onComplete?.Invoke();
        }
    }

    /// <summary>False when the piece has no such film; then nothing is called.</summary>
    public bool DoEventAni(int id, bool closeUI, Action? endCall)
    {
        if (Prepare(id, endCall) is not var (director, end))
        {
            return false;
        }

        Films.StartTimeLineCutScene(director, closeUI, false, end);
        return true;
    }

    /// <inheritdoc cref="DoEventAni"/>
    public bool DoTravelerEventAni(int id, Action? endCall)
    {
        if (Prepare(id, endCall) is not var (director, end))
        {
            return false;
        }

        InteractiveObjectManager.Instance.StopCheckActorLOD();
        InteractiveObjectManager.Instance.ForceLODLevel(CampGroup);
        Films.StartTimeLineCutSceneByTraveler(director, end);
        return true;
    }

    /// <summary>The piece stands.</summary>
    /// <param name="updateGraph">It has just risen.</param>
    public virtual void OnStartComplete(bool updateGraph) { }

    /// <summary>Whatever its films move goes back to where it rests: onto its parent.</summary>
    public void SetTimeLineObjsInit()
    {
        var moved = new HashSet<SceneObject>();
        foreach (var player in Object.AllBelow<FilmPlayer>())
        {
            foreach (var track in player.Film?.Tracks ?? [])
            {
                Collect(track);
                foreach (var child in track.Children)
                {
                    Collect(child);
                }
            }
        }

        foreach (var one in moved)
        {
            PluginUtil.InitLocalTransform(one);
        }

        void Collect(FilmTrack track)
        {
            if (track.Target is SceneObject target)
            {
                moved.Add(target);
            }
        }
    }

    private (FilmPlayer Director, Action End)? Prepare(int id, Action? endCall)
    {
        if (!eventDirectorDictionary.TryGetValue(id, out var director))
        {
            return null;
        }

        var hasCamera = director.Film?.Tracks.Any(static track => track.Name == DefsString.TimeLineTrackStr.SubTrack_Camera) ?? false;
        if (hasCamera)
        {
            ActiveCameraBox(true);
        }

        return (director, () =>
        {
            if (hasCamera)
            {
                ActiveCameraBox(false);
            }

            endCall?.Invoke();
        });
    }
}
