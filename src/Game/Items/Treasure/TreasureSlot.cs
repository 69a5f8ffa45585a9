using Brambleworks;

/// <summary>A material or an idea that was found, and how many.</summary>
public class TreasureSlot : Component, IPoolObject
{
    /// <summary>The paper of each.</summary>
    internal SceneObject recipeObj = null!, materialObj = null!;
    internal Image materialImg = null!;
    internal Label materialCountText = null!, materialNameText = null!;

    /// <summary>Of a piece, which may have two long words.</summary>
    internal Label recipeNameText = null!;

    /// <summary>What a gift of it is worth.</summary>
    internal Label materialInfoText = null!;

    /// <summary>The gold that a known idea has brought.</summary>
    internal SceneObject recipeGoldObj = null!;
    internal Label recipeGoldText = null!;

    public void Init(MaterialElement materialElement)
    {
        Show(materialElement, isRecipe: false);
        (materialNameText.Text, materialCountText.Text) = (DefsString.ShortName(materialElement.GetName()), $"{materialElement.Count}");
        materialInfoText.Text = $"{materialElement.GetGainHappyPoint()}";
        recipeGoldObj.Active = false;
    }

    /// <param name="id">The recipe.</param>
    /// <param name="count">How many times it was found.</param>
    /// <param name="isNew">Nobody knew it before.</param>
    public void Init(int id, int count, bool isNew)
    {
        var recipe = InventoryController.Instance.GetRecipeItem(id)!;
        // The paper says that it is an idea.
        Show(recipe, isRecipe: true);
        var name = recipe.ObjectTableData() is { } made ? Localization.Instance.GetLocalText(made.local_name) : recipe.GetName();
        recipeNameText.Text = count > 1 ? Localization.Instance.Join(name, count) : name;
        recipeGoldObj.Active = !isNew;
        recipeGoldText.Text = NumericalFormatter.Format(MoneyDataController.Instance.GetGoldPerSecond() * recipe.TableData()!.duplicate_gold_scale * count);
    }

    public void Execute(float fElapsed) { }

    public void Remove() => Object.DestroyNow();

    public void ReturnObject(SceneObject parent)
    {
        Object.SetParent(parent);
        Object.Active = false;
    }

    private void Show(ItemElement item, bool isRecipe)
    {
        (recipeObj.Active, materialObj.Active, materialInfoText.Object.Active) = (isRecipe, !isRecipe, !isRecipe);
        (recipeNameText.Object.Active, materialNameText.Object.Active, materialCountText.Object.Active) = (isRecipe, !isRecipe, !isRecipe);
        materialImg.Sprite = item.GetIcon();
    }
}
