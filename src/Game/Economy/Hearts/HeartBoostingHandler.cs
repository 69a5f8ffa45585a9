/// <summary>Happy time: hearts come faster, and a rainbow stands over the world. It goes on while the game is closed.</summary>
public partial class HeartBoostingHandler
{
    // Seconds of the game's clock.
    private double _boostingEndTime;
    private double? _viewAdStartTime;

    public bool IsBoosting { get; private set; }

    /// <summary>Seconds; 0 or less when none runs.</summary>
    public double RemainBoostingTime => _boostingEndTime - GameTimer.Instance.CurrentTime;

    /// <summary>Goes on where the save left off.</summary>
    public void Init()
    {
        _boostingEndTime = LocalUserInfo.Instance.User.boostingEndTime;
        if (RemainBoostingTime > 0)
        {
            Begin();
        }
    }

    public void Execute()
    {
        if (IsBoosting && RemainBoostingTime <= 0)
        {
            StopBoosting();
        }
    }

    /// <summary>Starts a happy time or makes the running one longer.</summary>
    public void StartBoosting(float seconds)
    {
        if (IsBoosting)
        {
            _boostingEndTime += seconds;
        }
        else
        {
            _boostingEndTime = GameTimer.Instance.CurrentTime + seconds;
            Begin();
        }

        LocalUserInfo.Instance.User.boostingEndTime = _boostingEndTime;
        LocalUserInfo.Instance.SaveLocalData(false, 0);
        QuestController.Instance.UpdateQuest(E_QuestTermType.ObservationMission, 0);
    }

    public void StopBoosting()
    {
        if (IsBoosting)
        {
            IsBoosting = false;
            MessageSender.Instance.HeartBoostingStop();
            WeatherController.Instance.StartChangeWeather(WeatherType.Sunny);
        }
    }

    /// <summary>The player begins to watch something.</summary>
    public void ViewAd()
    {
        if (IsBoosting)
        {
            _viewAdStartTime = GameTimer.Instance.CurrentTime;
        }
    }

    /// <summary>The player is back. The happy time goes on for as long as that took.</summary>
    public void CheckFocusViewAd()
    {
        if (IsBoosting && _viewAdStartTime is { } start)
        {
            _viewAdStartTime = null;
            if (GameTimer.Instance.CurrentTime - start is > 0 and var seconds)
            {
                StartBoosting((float)seconds);
            }
        }
    }

    private void Begin()
    {
        IsBoosting = true;
        MessageSender.Instance.HeartBoostingStart();
        WeatherController.Instance.StartChangeWeather(WeatherType.Rainbow);
    }
}
