/// <summary>The little music player of the top bar.</summary>
public partial class BGMPlayerUI : Component
{
    internal Label title = null!;
    internal Slider playingSlider = null!;
    internal Label currentTIme = null!;
    internal Label duration = null!;

    /// <summary>Seconds.</summary>
    private float _duration;

    /// <summary>The second that is shown: texts are made once a second, not in every frame.</summary>
    private int _shown = -1;

    private static BGMController? Music => SoundManager.Instance?.bgmController;

    public void OnNext()
    {
        // The controller sets the name and length of the new piece before it returns, so the
        // display is refreshed after this call.
        Music?.OnNext();
        UpdateBGMInfo();
    }

    public void OnPrev()
    {
        Music?.OnPrev();
        UpdateBGMInfo();
    }

    /// <summary>
    /// The texts go back to 00:00 here, so the shown second becomes 0 and the next text is made at
    /// second 1.
    /// </summary>
    public void UpdateBGMInfo()
    {
        if (Music is not { } music)
        {
            return;
        }

        (title.Text, _duration, _shown) = (music.BGMName, music.CurrentBGMDuration, 0);
        (currentTIme.Text, duration.Text) = (_TranslateLength(0), _TranslateLength(_duration));
    }

    protected override void OnUpdate()
    {
        if (Music is not { } music)
        {
            return;
        }

        playingSlider.Value = music.PlayingPosition;
        // The position is a share of the length: 0.5 of 150 seconds is second 75.
        var seconds = music.PlayingPosition * _duration;
        if (_duration > 0 && (int)seconds != _shown)
        {
            _shown = (int)seconds;
            currentTIme.Text = _TranslateLength(seconds);
        }
    }

    /// <summary>
    /// Fractions are cut off and minutes run past 59: 75.9 seconds give 01:15, 3700 give 61:40.
    /// </summary>
    internal static string _TranslateLength(float seconds) => $"{(int)(seconds / 60):00}:{(int)(seconds % 60):00}";
}
