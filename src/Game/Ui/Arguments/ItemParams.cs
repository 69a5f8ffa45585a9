/*
 * Bundles what the screens for accessories, found treasure, crafting and decoration rewards are
 * opened with. The constructors only copy their arguments into public fields, without any check.
 */
using Brambleworks.Actor;

namespace UI;

public sealed class UIParamItemAccessory(int actorId, AttachPivotType partType) : UIParam
{
    public int actorId = actorId;
    public AttachPivotType partType = partType;
}

/// <summary>What was found while the player was away. Recipes: id and count.</summary>
public sealed class UIParamTreasureInfo(List<MaterialElement> materialList, Dictionary<int, int> newRecipeDic, Dictionary<int, int> existingRecipeDic) : UIParam
{
    /// <summary>
    /// The caller's own list and dictionaries, not copies: whoever clears or refills them after
    /// opening the screen changes what it reads here.
    /// </summary>
    public List<MaterialElement> materialList = materialList;
    public Dictionary<int, int> newRecipeDic = newRecipeDic;
    public Dictionary<int, int> existingRecipeDic = existingRecipeDic;
}

public sealed class UIParamCraftData(BaseActor baseActor, bool isDirect, Action? callAction) : UIParam
{
    public BaseActor baseActor = baseActor;
    public bool isDirect = isDirect;
    public Action? callAction = callAction;
}

public sealed class DecoRewardUIData(int itemId, bool isRecipe, bool isNew) : UIParam
{
    public int itemId = itemId;
    public bool isRecipe = isRecipe;
    public bool isNew = isNew;
}
