/// <summary>What a traveler asks of its legs.</summary>
public enum NavMoveType
{
    /// <summary>Walk, then turn to a direction.</summary>
    Move_Dir = 0,

    /// <summary>Turn on the spot.</summary>
    Dir = 1,

    /// <summary>Walk, and stay as it comes.</summary>
    Move = 2,
}
