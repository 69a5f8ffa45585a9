/// <summary>One skill of a landmark, a traveler or a package.</summary>
public partial class SkillElement
{
    public E_SkillEnableType enableType = E_SkillEnableType.None;
    public E_SkillEffectType effectType;

    /// <summary>Seconds between two uses.</summary>
    public int cooltime;
    public string localDescKey = "";

    /// <summary>What the skill gives, -1 for anything.</summary>
    public int acquireId = -1;
    public string icon_path = "", icon_name = "";
    public E_SkillOwner skillOwner;
    public int ownerId;
    public int skillId;
    public float effectValue;
    public float nextEffectValue;

    public virtual E_SkillEnableType SkillEnableType => enableType;

    public void SetOwner(E_SkillOwner owner, int id) => (skillOwner, ownerId) = (owner, id);

    public virtual void Execute(float fElapsed) { }

    public virtual void Remove() { }
}
