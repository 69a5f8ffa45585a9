/// <summary>The head of the camp's page: the level, the next one, and what a level brings. A new level is celebrated before the texts change.</summary>
public class BaseCampLevelInfo : Component
{
    internal LocalFont _tfLevel = null!, _tfNextLevel = null!, _tfNextValue = null!;

    /// <summary>Away at the highest level.</summary>
    internal SceneObject _objNextValue = null!;

    /// <summary>Seconds from the "Start" motions to the "End" ones.</summary>
    internal float _delayTime = 0.5f;

    private TweenPart[]? _startAnims, _endAnims;
    private Sequence? _seq;

    public void SetLevelData()
    {
        var level = BaseCampController.Instance.EnvLevel;
        _tfLevel.SetLocalizedText("local_condition_camp_level", level);
        _tfNextLevel.SetLocalizedText(BaseCampController.Instance.IsHighest ? "local_max_level" : "local_basecamp_next_level", level + 1);
        _tfNextValue.text = BaseCampController.LevelBonus;
        _objNextValue.Active = !BaseCampController.Instance.IsHighest;
    }

    public void UpdateLevelUp()
    {
        _startAnims ??= Object.FindTweens("Start");
        _endAnims ??= Object.FindTweens("End");
        Stop();
        _startAnims.Restart();
        _seq = this.Sequence().Interval(_delayTime).Call(() =>
        {
            _seq = null;
            _endAnims.Restart();
            SetLevelData();
        });
    }

    protected override void OnDisabled()
    {
        if (_seq is null && _endAnims?.IsPlaying() != true)
        {
            return;
        }

        Stop();
        foreach (var motion in _endAnims!)
        {
            motion.ToEnd();
        }

        SetLevelData();
    }

    private void Stop()
    {
        _seq?.Kill();
        _seq = null;
        foreach (var motion in (TweenPart[])[.. _startAnims!, .. _endAnims!])
        {
            motion.Pause();
        }
    }
}
