/*
 * Short factory methods for layers, states and conditions; each condition made here has one test.
 */
namespace Tindra.Engine;

/// <summary>The words in which machines are written; import them with <c>using static</c>.</summary>
public static class MachineWords
{
    /// <summary>
    /// Throws an ArgumentException when a transition names a state that is not among these.
    /// </summary>
    public static MachineLayer Layer(string name, params MachineState[] states) => new(name, states);

    public static MachineState State(string name, Clip? clip = null) => new(name, clip);

    public static Condition Is(string parameter, int value) => new(ParameterKind.Int, parameter, Condition.Comparison.Is, value);

    public static Condition IsNot(string parameter, int value) => new(ParameterKind.Int, parameter, Condition.Comparison.IsNot, value);

    /// <summary>
    /// Flags are stored as 1 and 0, so On and Off both test for equality.
    /// </summary>
    public static Condition On(string parameter) => new(ParameterKind.Bool, parameter, Condition.Comparison.Is, 1);

    public static Condition Off(string parameter) => new(ParameterKind.Bool, parameter, Condition.Comparison.Is, 0);

    /// <summary>
    /// Passes while the trigger is set; the transition that is taken sets it back to 0.
    /// </summary>
    public static Condition Trigger(string name) => new(ParameterKind.Trigger, name, Condition.Comparison.Is, 1);
}
