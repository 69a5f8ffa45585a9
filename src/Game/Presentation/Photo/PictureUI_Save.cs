using Brambleworks;
using Brambleworks.Sound;

/// <summary>The picture as a print in the hand: to keep, to share, or to take once more.</summary>
public partial class PictureUI_Save : Component
{
    /// <summary>Shows the picture.</summary>
    internal Image panel = null!;

    /// <summary>The print with all that can be done with it.</summary>
    internal SceneObject print = null!;

    /// <summary>White all over.</summary>
    internal Image blink = null!;
    internal AudioEvent? cameraSound;
    internal Button saveButton = null!;

    /// <summary>Takes the place of the one that keeps, once it has.</summary>
    internal Button leaveButton = null!;
    internal SceneObject missionRewardObj = null!;
    internal Label missionRewardText = null!;

    // Seconds.
    private const float BlinkTime = 0.15f;
    private const float BlinkFadeTime = 0.8f;
    private const float RewardTime = 3;

    // Units beside and above the picture that belong to the print and its buttons.
    private static readonly Vector2 Room = new(88, 400);

    private bool _isCapture;
    private Sprite? _captureImage;
    private Vector2 _fitted;
    private Routine? _reward;

    /// <summary>Nobody leaves while the shutter or the disk is at work.</summary>
    public bool IsCapture => _isCapture || _writing is not null;

    public void Open()
    {
        Count();
        Object.Active = true;
        print.Active = missionRewardObj.Active = false;
        OnClickBtnCapture();
    }

    public void Close()
    {
        _captureImage = panel.Sprite = null;
        Object.Active = false;
        MissionCompleteAniEnd();
    }

    /// <summary>What the mission has paid has been seen.</summary>
    public void MissionCompleteAniEnd()
    {
        _reward?.Stop();
        missionRewardObj.Active = false;
        UIManager.Instance.HideTopUI();
    }

    /// <summary>Something covers the camera while the shutter is at work: that picture is lost, not the way out.</summary>
    protected override void OnDisabled()
    {
        _isCapture = false;
        _writing = null;
        blink.Object.Active = false;
    }

    public void OnClickBtnCapture()
    {
        if (!IsCapture)
        {
            Run(_Capture());
        }
    }

    public void OnClickBtnClose()
    {
        if (!IsCapture)
        {
            MessageSender.Instance.PictureStateUpdate(PictureStateType.Normal);
        }
    }

    /// <summary>Back to where the player came from.</summary>
    public void OnClickBtnLeave()
    {
        if (!IsCapture)
        {
            MessageSender.Instance.PictureStateUpdate(PictureStateType.Close);
        }
    }

    /// <summary>The print is as large as the window allows.</summary>
    internal void Fit()
    {
        var window = UIManager.Instance.WindowSize;
        if (_captureImage is { } picture && _fitted != window)
        {
            _fitted = window;
            var room = window - Room;
            panel.Rect.Size = picture.Size * MathF.Min(room.X / picture.Size.X, room.Y / picture.Size.Y);
        }
    }

    /// <summary>The first ones are milestones.</summary>
    private static void Count()
    {
        var save = LocalUserInfo.Instance;
        if (save.User.pictureCount < AnalyticsLogToken.TAKE_PICTURE.Length)
        {
            LogManager.Milestone(AttributionLogToken.TAKE_PICTURE, AnalyticsLogToken.TAKE_PICTURE, save.User.pictureCount++);
            save.SaveLocalUserData();
        }
    }

    private IEnumerable<Wait> _Capture()
    {
        _isCapture = true;
        (blink.Object.Active, blink.Alpha) = (true, 1);
        SoundManager.Instance?.PlayEvent(cameraSound, Object);
        // The window is white by now, and the world behind it stands as it was seen.
        yield return Next.EndOfFrame;
        _captureImage = Host.Current.Photographer?.Invoke();
        yield return Next.Seconds(BlinkTime);
        if (_captureImage is null)
        {
            (_isCapture, blink.Object.Active) = (false, false);
            OnClickBtnClose();
            UIManager.Instance.Tell("local_picture_title", "local_picture_failed", null);
            yield break;
        }

        ShowPrint(_captureImage);
        PayMission();
        blink.FadeTo(0, BlinkFadeTime, Ease.Linear).Then(() => _isCapture = blink.Object.Active = false);
    }

    private void ShowPrint(Sprite picture)
    {
        panel.Sprite = picture;
        _fitted = default;
        Fit();
        print.Active = true;
        (saveButton.Object.Active, saveButton.Interactable, leaveButton.Object.Active) = (true, true, false);
        Say(null);
    }

    private void PayMission()
    {
        var missions = PhotoMissionController.Instance;
        if (!missions.IsActiveMission || !WASServerClient.Instance.IsConnectNetwork())
        {
            return;
        }

        missionRewardText.Text = NumericalFormatter.Format(missions.GetRewardValue());
        UIManager.Instance.ShowTopUI(false);
        missionRewardObj.Active = true;
        missions.MissionComplete(Object.ToLocal(missionRewardObj.Position));
        _reward = After(RewardTime, MissionCompleteAniEnd);
    }
}
