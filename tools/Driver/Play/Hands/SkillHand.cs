/*
 * Reaches for the first active skill slot on the screens; Use looks it up again and returns false
 * if it has gone meanwhile.
 */
namespace Tindra.Driver;

/// <summary>Uses what landmarks and special guests are good at.</summary>
public sealed class SkillHand : Hand
{
    public override string Feature => "skills";

    protected override double Rest => 30;

    protected override bool IsWanted => Ready is not null;

    private static SkillStatusUI_ActiveSlot? Ready => Screens.Object.AllBelow<SkillStatusUI_ActiveSlot>(withInactive: false).FirstOrDefault();

    protected override bool Use() => Ready is { } skill && Reach(skill.Object);
}
