namespace Brambleworks;

public static partial class PluginUtil
{
    /// <summary>A line of the log that somebody wants to handle like a failure.</summary>
    public sealed class StillwaterException(string condition, string stackTrace, LogKind type) : Exception($"Condition : {condition}, Type : {type}")
    {
        public override string StackTrace => stackTrace;
    }
}
