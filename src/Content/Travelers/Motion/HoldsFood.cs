/*
 * Reads a material number from the animator whenever the state is entered, and finds the food part
 * of that name for Template to return.
 */
namespace Tindra.Content.Travelers;

/// <summary>Holds what it was given to eat.</summary>
internal sealed class HoldsFood : AttachActionBehavior
{
    private static readonly IReadOnlyDictionary<int, string> _food = new Dictionary<int, string> { [10013] = "Berry", [10014] = "Bun", [10015] = "Mint", [10016] = "Honey", [10017] = "Plum", [10018] = "Cup" };

    private AttachPart? _held;

    protected override AttachPart? Template => _held;

    public override void OnEntered(Animator animator, int layer, double time)
    {
        base.OnEntered(animator, layer, time);
        // A number outside the table gives null, so the food held before is not kept.
        _held = _food.TryGetValue(animator.GetInt(DefsAnimation.param_Material), out var name) ? Tools.Find(name) : null;
        Register(_held);
    }
}
