/// <summary>What making a decoration takes.</summary>
public sealed class DecoMakingData
{
    public int id;
    /// <summary>
    /// DecoRecipeData follows this id to the decoration whose name and icon the recipe shows.
    /// </summary>
    public int result_deco_id;
    public string deco_grade = "";

    /// <summary>Seconds.</summary>
    public int making_time;

    /// <summary>
    /// Each id belongs with the amount of the same number.
    /// </summary>
    public int material_id1, material_amount1;
    public int material_id2, material_amount2;
    public int material_id3, material_amount3;
    public int showing;
}
