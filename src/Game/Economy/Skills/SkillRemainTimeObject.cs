/// <summary>How long a skill still rests. Hidden without a skill.</summary>
public class SkillRemainTimeObject : Component
{
    public void SetInit(SkillElement_Active? skillElement) => Object.Active = false;

    public void Execute(float fElapsed) { }
}
