/*
 * Holds tests on an animator's parameters, which must pass together. LayerRun asks Holds for each
 * way it tries and calls Consume just for the one it takes, so the triggers of other ways stay
 * set.
 */
namespace Tindra.Engine;

/// <summary>What must hold for a transition. Join several with <c>&amp;</c>.</summary>
public sealed class Condition
{
    private readonly Test[] _tests;

    internal Condition(ParameterKind kind, string name, Comparison comparison, double value) =>
        _tests = [new Test(kind, name, AnimatorId.Of(name), comparison, value)];

    private Condition(Test[] tests) => _tests = tests;

    internal enum Comparison { Is, IsNot }

    internal readonly record struct Test(ParameterKind Kind, string Name, int Id, Comparison Comparison, double Value);

    internal IReadOnlyList<Test> Tests => _tests;

    /// <summary>
    /// Makes a new condition from both lists; the operands stay as they were and can be used again.
    /// </summary>
    public static Condition operator &(Condition one, Condition other) => new([.. one._tests, .. other._tests]);

    internal bool Holds(Animator animator)
    {
        foreach (ref readonly var test in _tests.AsSpan())
        {
            // With no trigger set the answer is 0 without a lookup.
            var value = test.Kind == ParameterKind.Trigger && !animator.HasTriggers ? 0 : animator.Value(test.Id);
            // Fails when equality is not what was asked: for IsNot 1, a value of 2 gives false on
            // both sides and passes, a value of 1 fails.
            if (value == test.Value != (test.Comparison == Comparison.Is))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>A transition uses its triggers up.</summary>
    internal void Consume(Animator animator)
    {
        foreach (ref readonly var test in _tests.AsSpan())
        {
            if (test.Kind == ParameterKind.Trigger)
            {
                animator.ResetTrigger(test.Id);
            }
        }
    }
}
