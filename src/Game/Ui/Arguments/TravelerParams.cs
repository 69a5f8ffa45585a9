/*
 * Carries the arguments of the traveler screens: an actor, a callback, a happiness level, or the
 * way by which the player came in. The enums name those ways and the kinds of list, and travel
 * inside the UIParam classes below them. The constructors only store what they are given.
 */
using Brambleworks.Actor;

namespace UI;

/// <summary>From where the detail screen of a traveler was opened.</summary>
public enum TargetViewPathInType
{
    Direct = 0,
    TargetViewDetail = 1,
    Picture = 2,
}

public enum TravelerBookPathInType
{
    Direct = 0,
    TravelerDetail = 1,
}

/// <summary>
/// Direct is 1 here but 0 in the two enums above, so a default value means TargetViewDetail, and a
/// cast from one enum to another changes the meaning.
/// </summary>
public enum PicturePathInType
{
    TargetViewDetail = 0,
    Direct = 1,
    CommonResult = 2,
}

public enum UITravelerListType
{
    TicketList = 0,
    TravelerList = 1,
}

public sealed class UIParamBaseActor(BaseActor baseActor, Action? callAction) : UIParam
{
    public BaseActor baseActor = baseActor;
    public Action? callAction = callAction;
}

public sealed class UIParamTargetView(TargetViewPathInType pathInType, BaseActor baseActor, Action? callAction) : UIParam
{
    public TargetViewPathInType pathInType = pathInType;
    public BaseActor baseActor = baseActor;
    public Action? callAction = callAction;
}

public sealed class UIParamTravelerBook(TravelerBookPathInType pathInType) : UIParam
{
    public TravelerBookPathInType pathInType = pathInType;
}

public sealed class UIParamPictureData(PicturePathInType picturePathInType) : UIParam
{
    public PicturePathInType picturePathInType = picturePathInType;
}

public sealed class UIParamLetterData(BaseActor baseActor, int happinessLevel) : UIParam
{
    public BaseActor baseActor = baseActor;
    public int happinessLevel = happinessLevel;
}

public sealed class UIParamTravelerData(UITravelerListType uITravelerListType) : UIParam
{
    public UITravelerListType uITravelerListType = uITravelerListType;
}
