/// <summary>How long a skill still rests. Hidden when it is ready, and without a skill.</summary>
public class SkillRemainTimeObject : Component
{
    // Seconds between two looks at the clock.
    private const float Term = 0.5f;

    internal Label _remainTime = null!;

    /// <summary>As full as the time that is left.</summary>
    internal Image _img = null!;

    private float _updateTimer;
    private SkillElement_Active? _skillElement;

    public void SetInit(SkillElement_Active? skillElement)
    {
        _skillElement = skillElement;
        if (skillElement is null)
        {
            Object.Active = false;
        }
        else
        {
            _UpdateTime(skillElement);
        }
    }

    /// <summary>Its owner calls it in every frame.</summary>
    public void Execute(float fElapsed)
    {
        if (_skillElement is { } skill && (_updateTimer += fElapsed) >= Term)
        {
            _updateTimer = 0;
            _UpdateTime(skill);
        }
    }

    private void _UpdateTime(SkillElement_Active skill)
    {
        var remain = Math.Max(0, skill.RemainTime);
        _img.Fill = skill.cooltime > 0 ? (float)(remain / skill.cooltime) : 0;
        var (hours, minutes, seconds) = ((int)(remain / 3600), (int)(remain / 60), (int)remain);
        var (key, value) = hours > 0 ? ("local_time_hour", hours) : minutes > 0 ? ("local_time_min", minutes) : ("local_time_sec", seconds);
        var texts = Localization.Instance;
        _remainTime.Text = texts.GetLocalTextFormat("local_remaining_cooltime", texts.GetLocalTextFormat(key, value) ?? "") ?? "";
        Object.Active = !skill.IsUseSkill;
    }
}
