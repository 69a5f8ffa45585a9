/// <summary>What a traveler does with a gift, and what is left of it.</summary>
public partial class HappinessLevel
{
    // Points of gifts until hearts rise, and seconds until they may rise again.
    private const int HeartsAfter = 100;
    private const double HeartsPause = 5;

    private double _effectStartCooltime;
    private int _effectTermValue;

    /// <summary>Hearts may rise now.</summary>
    public bool showHeartEffect { get; set; }

    /// <summary>Seconds until they may.</summary>
    public double EffectRemainCoolTime => _effectStartCooltime - Now;

    /// <summary>Whoever is petted loses some fluff.</summary>
    private void _CreateHairBall(int point, Action<int>? hairballAction)
    {
        var (saved, rules) = (localTravelerData!, Rules);
        saved.hdropPt += point;
        if (rules.hairball_drop_term <= 0)
        {
            return;
        }

        var threshold = (int)(rules.hairball_drop_rate * SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.Increase_Hairball_Drop_Rate) * 100);
        for (; saved.hdropPt >= rules.hairball_drop_term; saved.hdropPt -= rules.hairball_drop_term)
        {
            if (Chance.Range(0, 101) <= threshold)
            {
                InventoryController.Instance.AddItem(rules.hairball_drop_material_id, 1, true);
                hairballAction?.Invoke(1);
            }

            _baseActor!.ShowDoubleHeartEffect();
        }
    }

    private void _PlayReaction(MaterialData gift)
    {
        if (gift.gift_cooltime > 0)
        {
            _baseActor!.StartFeedMaterial(gift.id);
            return;
        }

        _effectTermValue += gift.gain_happy_point;
        if (_effectTermValue >= HeartsAfter && showHeartEffect)
        {
            (_effectTermValue, _effectStartCooltime) = (0, Now + HeartsPause);
            _baseActor!.ShowDoubleHeartEffect();
        }
    }
}
