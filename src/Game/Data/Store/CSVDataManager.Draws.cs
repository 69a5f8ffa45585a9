public partial class CSVDataManager
{
    /// <summary>One of these materials. Weights differ between treasures found while playing (online) and while away.</summary>
    public int GetMaterialIdInList(bool online, List<int> materialIds) => Draw(Rows(materialIds, GetMaterialData), MaterialWeight(online))?.id ?? 0;

    public MaterialData? GetRandomMaterialData(bool online) => Draw(MaterialData, MaterialWeight(online));

    public int GetRecipeIdInList(bool online, List<int> recipeIds) => Draw(Rows(recipeIds, GetDecoRecipeData), RecipeWeight(online))?.id ?? 0;

    public DecoRecipeData? GetRandomRecipeData(bool online) => Draw(DecoRecipeData, RecipeWeight(online));

    private static Func<MaterialData, float> MaterialWeight(bool online) => online ? static row => row.drop_rate_by_online : static row => row.drop_rate_by_offline;

    private static Func<DecoRecipeData, float> RecipeWeight(bool online) => online ? static row => row.onlinedrop_rate : static row => row.offlinedrop_rate;

    private static T[] Rows<T>(List<int> ids, Func<int, T?> find) where T : class => [.. ids.Select(find).OfType<T>()];

    /// <summary>The first candidate whose running total reaches the number drawn. Null when there is none to draw.</summary>
    private static T? Draw<T>(T[] candidates, Func<T, float> weight) where T : class
    {
        var sum = 0f;
        foreach (var candidate in candidates)
        {
            sum += weight(candidate);
        }

        var drawn = (float)(Host.Current.Random.NextDouble() * sum);
        var total = 0f;
        foreach (var candidate in candidates)
        {
            total += weight(candidate);
            if (total >= drawn)
            {
                return candidate;
            }
        }

        return null;
    }
}
