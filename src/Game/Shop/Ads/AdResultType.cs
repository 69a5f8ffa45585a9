/// <summary>
/// Outcome carried by an AdResult; the callers pay out only on SUCCESS_REWARD.
/// </summary>
public enum AdResultType
{
    SUCCESS_REWARD = 0,
    FAIL_LOAD = 1,
    FAIL_NETWORK = 2,
    CANCEL = 3,
}
