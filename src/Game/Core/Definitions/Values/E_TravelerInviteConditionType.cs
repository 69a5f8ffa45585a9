namespace DefsValue;

/// <summary>What must be reached before a traveler can be invited.</summary>
public enum E_TravelerInviteConditionType
{
    None,
    AreaOpen,
    BaseCampLevel,
}
