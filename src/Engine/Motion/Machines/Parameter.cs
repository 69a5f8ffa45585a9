namespace Tindra.Engine;

public enum ParameterKind { Int, Float, Bool, Trigger }

/// <summary>A value by which the game steers a state machine.</summary>
internal sealed class Parameter(string name, ParameterKind kind)
{
    public string Name => name;

    public ParameterKind Kind => kind;

    public int Id { get; } = AnimatorId.Of(name);

    /// <summary>A set trigger and true are 1.</summary>
    internal double Value { get; set; }
}
