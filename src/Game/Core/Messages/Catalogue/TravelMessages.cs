/*
 * Carries events of travel places and travelers to subscribers. MessageSender fills a record and
 * MessageManager finds the handlers by the code that GetCode returns, so records with equal
 * parameters still reach different handlers. Handlers run in the order in which they subscribed,
 * and each gets the record as an IMessage to cast.
 */
using Brambleworks.Actor;

namespace Message;

public readonly record struct TravelUpgradeLevel(int id) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelUpgradeLevel;
}

public readonly record struct TravelOpen(int id) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelOpen;
}

/// <summary>
/// appearMotion travels with the id so that a handler can tell an appearance with motion from one
/// without.
/// </summary>
public readonly record struct TravelObjectAppear(int id, bool appearMotion) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelObjectAppear;
}

public readonly record struct TravelAreaSellInfoClose(int travelId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelAreaSellInfoClose;
}

/// <summary>
/// Carries no amount: a handler has to get the total itself when it is called.
/// </summary>
public readonly record struct TravelUpdateTotalProductGold : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelUpdateTotalProductGold;
}

public readonly record struct TravelAreaLevelUpEffect(Vector3 Position) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelAreaLevelUpEffect;
}

/// <summary>
/// Has the same parameter as TravelAreaLevelUpEffect but another code, so a handler of one does not
/// hear the other and the poster must choose.
/// </summary>
public readonly record struct TravelAreaLevelUpEffectToWorld(Vector3 Position) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelAreaLevelUpEffectToWorld;
}

/// <summary>Hide the status of the places, or show it again.</summary>
public readonly record struct TravelOpenUIActive(bool bActive) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelOpenUIActive;
}

/// <summary>A traveler was invited.</summary>
public readonly record struct TravelerVisit(int travelerId, bool isVip) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelerVisit;
}

/// <summary>A heart appeared above a traveler.</summary>
public readonly record struct TravelHeartAppear(int productId, SceneObject traveler, int scale, bool autoCollect) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelHeartAppear;
}

/// <summary>Product 0 without a traveler: all hearts of the tutorial went.</summary>
public readonly record struct TravelHeartDisappear(int productId, SceneObject? traveler) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelHeartDisappear;
}

/// <summary>
/// A bare signal that the list changed; the list itself is not sent.
/// </summary>
public readonly record struct TravelerPossibleListUpdate : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelerPossibleListUpdate;
}

public readonly record struct TravelerHappinessLevelUp(int actorId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelerHappinessLevelUp;
}

public readonly record struct TravelerHappinessGiftMaterial(int actorId, MaterialData materialData) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelerHappinessGiftMaterial;
}

public readonly record struct TravelerLetterReward : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelerLetterReward;
}

/// <summary>
/// Takes a BaseActor, while the happiness messages identify the actor by id.
/// </summary>
public readonly record struct TravelerFavoritesUpdate(BaseActor baseActor) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.TravelerFavoritesUpdate;
}
