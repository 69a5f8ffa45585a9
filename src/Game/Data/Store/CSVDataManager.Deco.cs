public partial class CSVDataManager
{
    private DecoRecipeData[]? _decoRecipeData;
    private DecoMakingData[]? _decoMakingData;
    private DecoObjectData[]? _decoObjectData;
    private DecoPlaceData[]? _decoPlaceData;
    private DecoQuestData[]? _decoQuestData;
    private CustomizeThemeData[]? _customizeThemeData;
    /// <summary>
    /// Written only by LineUpRecipes, together with the stretches stored in the recipe rows.
    /// </summary>
    private float _total_recipe_boxdrop_rate;

    /// <summary>
    /// LineUpRecipes fills the field itself, hence no assignment here; loading the recipes any
    /// other way would leave their stretches and the total unset.
    /// </summary>
    public DecoRecipeData[] DecoRecipeData => _decoRecipeData ?? LineUpRecipes();

    public DecoMakingData[] DecoMakingData => _decoMakingData ??= Shown<DecoMakingData>(static row => row.showing);

    public DecoObjectData[] DecoObjectData => _decoObjectData ??= Shown<DecoObjectData>(static row => row.showing);

    public DecoPlaceData[] DecoPlaceData => _decoPlaceData ??= Load<DecoPlaceData>();

    public DecoQuestData[] DecoQuestData => _decoQuestData ??= Load<DecoQuestData>();

    public CustomizeThemeData[] CustomizeThemeData => _customizeThemeData ??= Shown<CustomizeThemeData>(static row => row.showing);

    /// <summary>Length of the recipes' drop-rate line; 0 until the recipes have been asked for.</summary>
    public float TotalRecipeBoxdropRate => _total_recipe_boxdrop_rate;

    /// <summary>
    /// Searches only the recipes that passed the showing test, and lines them up if this is their
    /// first use.
    /// </summary>
    public DecoRecipeData? GetDecoRecipeData(int id) => First(DecoRecipeData, static row => row.id, id);

    public DecoMakingData? GetDecoMakingData(int id) => First(DecoMakingData, static row => row.id, id);

    public DecoObjectData? GetDecoObjectData(int id) => First(DecoObjectData, static row => row.id, id);

    public DecoPlaceData? GetDecoPlaceData(int id) => First(DecoPlaceData, static row => row.id, id);

    public DecoQuestData? GetDecoQuestData(int id) => First(DecoQuestData, static row => row.id, id);

    public CustomizeThemeData? GetCustomizeThemeData(int id) => First(CustomizeThemeData, static row => row.id, id);

    /// <summary>
    /// Reading the property first makes sure the stretches exist before Sale copies them; recipes
    /// with a rate of 0 are left out.
    /// </summary>
    public List<DailySaleData> GetRecipeDailySaleList() => Sale(DecoRecipeData, static row => row.skilldrop_rate);

    private DecoRecipeData[] LineUpRecipes()
    {
        _decoRecipeData = Shown<DecoRecipeData>(static row => row.showing);
        // Rates of 2, 3 and 5 give the stretches 0 to 2, 2 to 5 and 5 to 10, and a total of 10.
        // They follow the order of the rows, so the array must not be filtered afterwards.
        _total_recipe_boxdrop_rate = LineUp(_decoRecipeData, static row => row.skilldrop_rate);
        return _decoRecipeData;
    }
}
