namespace DataObject;

/// <summary>Who has been invited to the decoration island.</summary>
public sealed class LocalDecoInviteTravelerInfoList
{
    public List<LocalDecoInviteTravelerInfo> Travelers = [];
}

public sealed class LocalDecoInviteTravelerInfo
{
    public int travelerId;
}
