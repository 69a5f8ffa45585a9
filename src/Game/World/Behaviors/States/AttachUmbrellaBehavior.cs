/// <summary>Opens the traveler's own umbrella.</summary>
public class AttachUmbrellaBehavior : AttachActionBehavior
{
    protected override AttachPart? Template => _target?.umbrellaTemplate;
}
