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

    /// <summary>The landmark, the traveler or the package.</summary>
    public int ownerId;
    public int skillId;

    /// <summary>At the level it has. A share, or seconds or pieces for skills that give something.</summary>
    public float effectValue;

    /// <summary>At the next level, to be shown.</summary>
    public float nextEffectValue;

    /// <summary>The value has changed.</summary>
    public event Action? OnSkillUpdate;

    public virtual E_SkillEnableType SkillEnableType => enableType;

    public void SetOwner(E_SkillOwner owner, int id) => (skillOwner, ownerId) = (owner, id);

    public void SetLevelData(float value) => effectValue = value;

    public void SetNextLevelData(float value) => nextEffectValue = value;

    /// <summary>After a new value: everybody who counts with it learns of it.</summary>
    public void Update() => OnSkillUpdate?.Invoke();

    public virtual void Execute(float fElapsed) { }

    /// <summary>The skill no longer counts.</summary>
    public virtual void Remove() { }
}
