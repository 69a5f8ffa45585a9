/// <summary>What comes into the bag and goes out of it. Everything is in the save, and everybody has heard of it, when a call returns.</summary>
public partial class InventoryController
{
    // How far from the middle of the screen the gold of a known recipe may begin.
    private const int Spread = 200;
    private const int GoldIcons = 4;

    /// <param name="id">What is not in the game is ignored.</param>
    /// <param name="count">How many come in.</param>
    /// <param name="bNew">The bag shows that it is new.</param>
    public void AddItem(int id, int count, bool bNew)
    {
        switch (GetInventoryType(id))
        {
            case InventoryType.Material:
                AddMaterialItem(id, count, bNew);
                break;
            case InventoryType.Accessory:
                AddAccessoryItem(id, count, bNew);
                break;
            case InventoryType.ShopItem:
                AddShopItem(id, count, bNew);
                break;
            case InventoryType.Recipe:
                AddRecipeItem(id, count, false, false);
                break;
        }
    }

    /// <summary>Callers ask <see cref="IsHaveItem(int, int)"/> first.</summary>
    public void RemoveItem(int id, int count)
    {
        switch (GetInventoryType(id))
        {
            case InventoryType.Material:
                RemoveMaterialItem(id, count);
                break;
            case InventoryType.Accessory:
                RemoveAccessoryItem(id, count);
                break;
            case InventoryType.ShopItem:
                RemoveShopItem(id, count);
                break;
            case InventoryType.Recipe:
                RemoveRecipeItem(id, count);
                break;
        }
    }

    public void AddMaterialItem(int id, int count, bool bNew)
    {
        if (GetMaterialItem(id) is { } material)
        {
            material.AddItem(count, bNew);
            MessageSender.Instance.MaterialChange(id, count);
        }
    }

    /// <summary>Puts in what was found.</summary>
    public void AddMaterialItem(MaterialElement materialElement, bool bNew) => AddMaterialItem(materialElement.Id, materialElement.Count, bNew);

    public void AddAccessoryItem(int id, int count, bool bNew)
    {
        if (GetAccessoryItem(id) is not null)
        {
            AccessoryHandler.AddAccessoryItem(id, count, bNew);
            MessageSender.Instance.AddAccessoryItem(id);
            QuestController.Instance.UpdateQuest(E_QuestTermType.GetAccessoryCount, 0);
        }
    }

    public void AddShopItem(int id, int count, bool bNew)
    {
        if (GetShopItem(id) is { } item)
        {
            item.AddItem(count, bNew);
            MessageSender.Instance.ShopItemChange(id, count);
        }
    }

    /// <inheritdoc cref="AddMaterialItem(MaterialElement, bool)"/>
    public void AddShopItem(ShopItemElement shopElement, bool bNew) => AddShopItem(shopElement.Id, shopElement.Count, bNew);

    /// <summary>A recipe is known once. Every further copy is paid in gold.</summary>
    /// <param name="id">The recipe.</param>
    /// <param name="count">Copies.</param>
    /// <param name="isGoldEffect">The gold flies to its counter.</param>
    /// <param name="isFlyItem">The recipe flies to the bag.</param>
    public void AddRecipeItem(int id, int count, bool isGoldEffect, bool isFlyItem)
    {
        var middle = UIManager.Instance.CanvasHalfSize;
        AddRecipeItem(id, count, new Vector3(middle.X + Chance.Range(-Spread, Spread), middle.Y + Chance.Range(-Spread, Spread), 0), isGoldEffect, isFlyItem);
    }

    /// <summary>One copy, from a place on the screen.</summary>
    public void AddRecipeItem(int id, Vector3 effectPos, bool isGoldEffect, bool isFlyItem) => AddRecipeItem(id, 1, effectPos, isGoldEffect, isFlyItem);

    public void RemoveMaterialItem(int id, int count)
    {
        if (GetMaterialItem(id) is { } material)
        {
            material.RemoveItem(count);
            MessageSender.Instance.MaterialChange(id, -count);
        }
    }

    public void RemoveAccessoryItem(int id, int count) => GetAccessoryItem(id)?.RemoveItem(count);

    public void RemoveShopItem(int id, int count)
    {
        if (GetShopItem(id) is { } item)
        {
            item.RemoveItem(count);
            MessageSender.Instance.ShopItemChange(id, -count);
        }
    }

    public void RemoveRecipeItem(int id, int count)
    {
        if (GetRecipeItem(id) is { } recipe)
        {
            recipe.RemoveItem(count);
            MessageSender.Instance.RecipeChange(id, -count);
        }
    }

    /// <summary>Forgets a material of a visit that is over. Its record in the save is for the caller to remove.</summary>
    public void RemoveMaterialItemAll(int id) => _dicMaterialElement.Remove(id);

    /// <inheritdoc cref="RemoveMaterialItemAll"/>
    public void RemoveRecipeItemAll(int id) => _dicRecipeElement.Remove(id);

    private void AddRecipeItem(int id, int count, Vector3 effectPos, bool isGoldEffect, bool isFlyItem)
    {
        if (GetRecipeItem(id) is not { } recipe)
        {
            return;
        }

        var isNew = recipe.Count == 0;
        if (isNew)
        {
            recipe.AddItem(1, true);
            MessageSender.Instance.RecipeChange(id, 1);
            QuestController.Instance.UpdateQuest(E_QuestTermType.GetNewDecoRecipe, 0);
            count--;
        }

        if (count > 0)
        {
            _AddGoldByRecipeOverlap(count, recipe.TableData()!.duplicate_gold_scale, effectPos, isGoldEffect, isTold: isFlyItem);
        }

        if (isFlyItem)
        {
            TreasureGetUI.Instance?.FlyTreasureRecipeItem(recipe, effectPos, isNew);
        }
    }

    /// <param name="isTold">The recipe says itself what it is worth.</param>
    private static void _AddGoldByRecipeOverlap(int count, int goldScale, Vector3 effectPos, bool isGoldEffect, bool isTold)
    {
        var gold = MoneyDataController.Instance.GetGoldPerSecond() * goldScale * count;
        if (isGoldEffect)
        {
            MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Gold, gold, effectPos, GoldIcons, false, true, isTold);
        }
        else
        {
            MoneyDataController.Instance.AddGold(gold, true);
        }
    }
}
