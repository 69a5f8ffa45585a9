public enum E_AlarmDisplayType
{
    /// <summary>The number.</summary>
    Count = 0,

    /// <summary>Only the dot.</summary>
    Active = 1,
}
