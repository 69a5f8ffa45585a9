namespace DefsValue;

/// <summary>What an invitation is paid with.</summary>
public enum E_TravelerInviteFeeType
{
    Gold,
    Ruby,
    Ticket,
}
