/*
 * Keeps the decoration part of the save: owned objects and where they stand, themes, the island's
 * quest and the making of recipes. Each method that changes a record does so in memory and then
 * saves that section. SetDecoMakingData has to run before a recipe's state can change, as it
 * creates the records that UpdateDecoMakingDataInfo looks up.
 */
using DataObject;

/// <summary>The decoration island and what is being made for it.</summary>
public partial class LocalUserInfo
{
    public LocalDecoObjectData AddDecoObjectInventory(int id)
    {
        // With lastIdx at 7 the new object gets 7 and the counter moves to 8.
        var added = new LocalDecoObjectData { idx = DecoObjectInventory.lastIdx++, id = id };
        DecoObjectInventory.listObject.Add(added);
        SaveDecoObjectData();
        return added;
    }

    public LocalDecoObjectData? GetDecoObjectData(int idx) => DecoObjectInventory.listObject.Find(one => one.idx == idx);

    public void UpdateDecoObjectInfo(int idx, Vector3 pos, float rot, bool bBuild)
    {
        if (GetDecoObjectData(idx) is { } one)
        {
            // SetValue rounds up to two decimals, so 1.231 is kept as 1.24; the rotation is kept
            // as given.
            one.pos.SetValue(pos.X, pos.Y, pos.Z);
            one.rot = rot;
            one.isBuild = bBuild;
            SaveDecoObjectData();
        }
    }

    /// <summary>The player has got a theme.</summary>
    public void GetTheme(int id)
    {
        if (!DecoObjectInventory.listTheme.Contains(id))
        {
            DecoObjectInventory.listTheme.Add(id);
            SaveDecoObjectData();
        }
    }

    public void ChangeTheme(int id)
    {
        // A theme that the player does not own is ignored, and nothing is saved.
        if (DecoObjectInventory.listTheme.Contains(id))
        {
            DecoObjectInventory.theme = id;
            SaveDecoObjectData();
        }
    }

    public void SaveDecoQuestData(int id, int count, bool reward)
    {
        DecoObjectInventory.Quest.curId = id;
        DecoObjectInventory.Quest.cnt = count;
        DecoObjectInventory.Quest.reward = reward;
        SaveDecoObjectData();
    }

    public void SaveDecoQuestAllCompleteReward(bool bReward)
    {
        DecoObjectInventory.Quest.allReward = bReward;
        SaveDecoObjectData();
    }

    /// <summary>One record for every recipe of the table.</summary>
    public void SetDecoMakingData()
    {
        foreach (var recipe in CSVDataManager.Instance.DecoRecipeData)
        {
            // Recipes that have a record keep their state, so this can run again after the table
            // has grown. New records begin as NotOpen.
            if (GetDecoMakingData(recipe.id) is null)
            {
                DecoMaking.infoList.Add(new LocalDecoMakingInfoItem { recipeId = recipe.id });
            }
        }

        SaveDecoMakingData();
    }

    public LocalDecoMakingInfoItem? GetDecoMakingData(int recipeId) => DecoMaking.infoList.Find(item => item.recipeId == recipeId);

    public void UpdateDecoMakingDataInfo(int recipeId, DecoMakingSlotState newState)
    {
        if (GetDecoMakingData(recipeId) is not { } item)
        {
            Log.Error($"The save has no recipe {recipeId}");
            return;
        }

        item.currentState = newState;
        // Every state but InProduction clears the time, and setting InProduction again starts it
        // anew.
        item.startTime = newState == DecoMakingSlotState.InProduction ? GameTimer.Instance.CurrentTime : 0;
        if (newState == DecoMakingSlotState.Complete)
        {
            // Counts calls, not changes of state: report Complete once for each decoration made.
            DecoMaking.makingTotalCount++;
        }

        SaveDecoMakingData();
    }

    /// <summary>
    /// A decoration that is finished still counts as being made until its state moves on from
    /// Complete.
    /// </summary>
    public bool IsMaking() => IsInProductionMaking() || IsCompleteMaking();

    public bool IsInProductionMaking() => IsAnyMaking(DecoMakingSlotState.InProduction);

    public bool IsCompleteMaking() => IsAnyMaking(DecoMakingSlotState.Complete);

    private bool IsAnyMaking(DecoMakingSlotState state)
    {
        foreach (var item in DecoMaking.infoList)
        {
            if (item.currentState == state)
            {
                return true;
            }
        }

        return false;
    }
}
