public partial class CSVDataManager
{
    /// <summary>One of these materials. Weights differ between treasures found while playing (online) and while away.</summary>
    public int GetMaterialIdInList(bool online, List<int> materialIds) => Draw(Rows(materialIds, GetMaterialData), MaterialWeight(online))?.id ?? 0;

    public MaterialData? GetRandomMaterialData(bool online) => Draw(MaterialData, MaterialWeight(online));

    public int GetRecipeIdInList(bool online, List<int> recipeIds) => Draw(Rows(recipeIds, GetDecoRecipeData), RecipeWeight(online))?.id ?? 0;

    public DecoRecipeData? GetRandomRecipeData(bool online) => Draw(DecoRecipeData, RecipeWeight(online));

    /// <summary>Gives each row its stretch of a line, one behind the other.</summary>
    /// <returns>The length of the line.</returns>
    private static float LineUp<T>(T[] rows, Func<T, float> rate) where T : BaseItemData
    {
        var total = 0f;
        foreach (var row in rows)
        {
            row.boxdrop_rate_min = total;
            row.boxdrop_rate_max = total += rate(row);
        }

        return total;
    }

    /// <summary>Whatever has a stretch of its line.</summary>
    private static List<DailySaleData> Sale<T>(T[] rows, Func<T, float> rate) where T : BaseItemData
    {
        var sale = new List<DailySaleData>();
        foreach (var row in rows)
        {
            if (rate(row) != 0)
            {
                sale.Add(new DailySaleData { Id = row.id, BoxDropRate = rate(row), BoxDropRateMin = row.boxdrop_rate_min, BoxDropRateMax = row.boxdrop_rate_max });
            }
        }

        return sale;
    }

    private static Func<MaterialData, float> MaterialWeight(bool online) => online ? static row => row.drop_rate_by_online : static row => row.drop_rate_by_offline;

    private static Func<DecoRecipeData, float> RecipeWeight(bool online) => online ? static row => row.onlinedrop_rate : static row => row.offlinedrop_rate;

    private static T[] Rows<T>(List<int> ids, Func<int, T?> find) where T : class => [.. ids.Select(find).OfType<T>()];

    /// <summary>The first candidate whose running total reaches the number drawn. Null when there is none to draw.</summary>
    internal static T? Draw<T>(T[] candidates, Func<T, float> weight) where T : class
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
