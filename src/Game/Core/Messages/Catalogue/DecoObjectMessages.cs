/*
 * Carries decoration events from MessageSender to whoever subscribed through MessageManager. Each
 * record answers GetCode with the code of its own name, and the upper 16 bits of that code choose
 * the queue in which subscribers are looked up. The records with parameters carry an index, an id
 * or a state; the others are bare signals, so a handler reads whatever else it needs elsewhere.
 */
namespace Message;

public readonly record struct SelectDecoObject(int DecoIdx) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.SelectDecoObject;
}

/// <summary>
/// Selecting and unselecting have separate codes, so a view that follows the selection subscribes
/// to both.
/// </summary>
public readonly record struct UnSelectDecoObject(int DecoIdx) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UnSelectDecoObject;
}

public readonly record struct BuildDecoObject(int DecoIdx) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.BuildDecoObject;
}

public readonly record struct UnBuildDecoObject(int DecoIdx) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UnBuildDecoObject;
}

public readonly record struct OpenCustomizePlace : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.OpenCustomizePlace;
}

public readonly record struct DecoQuestClear : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.DecoQuestClear;
}

public readonly record struct DecoQuestComplete : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.DecoQuestComplete;
}

public readonly record struct DecoQuestRewardComplete : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.DecoQuestRewardComplete;
}

public readonly record struct DecoQuestAllClear : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.DecoQuestAllClear;
}

/// <summary>
/// Not the same event as DecoQuestAllClear: the two have separate codes, and posting one does not
/// post the other.
/// </summary>
public readonly record struct DecoQuestAllClearRewardComplete : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.DecoQuestAllClearRewardComplete;
}

public readonly record struct UpdateDecoCustomUIPosition : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UpdateDecoCustomUIPosition;
}

/// <summary>A place of the workshop changed its state.</summary>
public readonly record struct UpdateDecoMakingState(int recipeId, DecoMakingSlotState makingState, int value) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UpdateDecoMakingState;
}

/// <summary>
/// Carries an object id, whereas UpdateDecoMakingState carries a recipe id; both are plain ints, so
/// the compiler does not catch a mix-up.
/// </summary>
public readonly record struct UpdateDecoMakingGetReward(int objectId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UpdateDecoMakingGetReward;
}

/// <summary>The player chose a piece that he does not own.</summary>
public readonly record struct DecoObjectNoticeNotHave : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.DecoObjectNoticeNotHave;
}

/// <summary>The player chose a piece of which all stand already.</summary>
public readonly record struct DecoObjectNoticeTotalBuild : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.DecoObjectNoticeTotalBuild;
}

/// <summary>Show this tab.</summary>
public readonly record struct DecoCustomMenuSelect(int selectMenu) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.DecoCustomMenuSelect;
}
