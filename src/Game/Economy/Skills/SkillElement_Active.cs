/// <summary>A skill that the player uses; then it rests. Its time is the game's clock, so it also rests while the game is closed.</summary>
public partial class SkillElement_Active : SkillElement
{
    private bool _bUseAble;
    private double _endCooltime;

    public override E_SkillEnableType SkillEnableType => E_SkillEnableType.Active;

    public bool IsUseSkill => _bUseAble;

    /// <summary>Seconds of rest; negative once it is over.</summary>
    public double RemainTime => _endCooltime - GameTimer.Instance.CurrentTime;

    private bool IsRested => GameTimer.Instance.IsSyncTimeServer && RemainTime < 0;

    /// <param name="lastUseSkillTime">On the game's clock; 0 for never.</param>
    public void Init(double lastUseSkillTime)
    {
        _endCooltime = cooltime + lastUseSkillTime;
        if (GameTimer.Instance.IsSyncTimeServer)
        {
            SetUseSkill(IsRested);
        }
    }

    public override void Execute(float fElapsed)
    {
        if (!_bUseAble && IsRested)
        {
            SetUseSkill(true);
        }
    }

    public void SetUseSkill(bool bUse)
    {
        if (bUse != _bUseAble)
        {
            _bUseAble = bUse;
            UpdateQuickButton();
        }
    }

    /// <summary>Tells everybody whether it can be used.</summary>
    public void UpdateQuickButton()
    {
        if (_bUseAble)
        {
            MessageSender.Instance.ActiveUseSkill(this);
        }
        else
        {
            MessageSender.Instance.DeactiveUseSkill(this);
        }
    }

    /// <param name="position">Where the things that it gives start to fly.</param>
    public void UseSkill(Vector3 position)
    {
        if (!_bUseAble)
        {
            return;
        }

        Give(position);
        var now = GameTimer.Instance.CurrentTime;
        switch (skillOwner)
        {
            case E_SkillOwner.Actor:
                LocalUserInfo.Instance.UseSkillTraveler(ownerId, now);
                break;
            case E_SkillOwner.LandMark:
                LocalUserInfo.Instance.UseSkillLandMark(ownerId, now);
                break;
        }

        _endCooltime = now + cooltime;
        SetUseSkill(false);
    }

    public override void Remove()
    {
        _bUseAble = false;
        MessageSender.Instance.DeactiveUseSkill(this);
    }
}
