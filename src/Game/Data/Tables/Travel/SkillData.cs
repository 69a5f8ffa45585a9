public sealed class SkillData
{
    public int id;
    public E_SkillEnableType skill_enable_type;
    public E_SkillEffectType skill_effect_type;
    public string skill_effect_local = "";

    /// <summary>Seconds between two uses of an active skill.</summary>
    public int skill_cooltime;

    /// <summary>Material or recipe that the skill gives, -1 for a random one.</summary>
    public int acquire_id;

    public string icon_path = "", icon_name = "";
}
