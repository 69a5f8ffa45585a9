/*
 * Draws finds by time and chance. During play, the two InOnline methods ask CanFindTreasure and
 * then draw one loose element, which goes to the caller and not into the bag. After an absence,
 * GetTreasureInOffline turns the time since offlineTreasureTime into a number of draws;
 * FindWhileAway puts each result into the bag at once, and the dictionaries it fills serve only
 * the window that shows the haul.
 */
using UI;

/// <summary>What is found in the world: while somebody plays, in little chests; while nobody does, all at once at the return.</summary>
public partial class InventoryController
{
    private const int Anything = -1;

    // Seconds until the first chest that the main quest asks for: gifts and letters wait for it.
    private const float Soon = 20;

    /// <summary>When the latest find was made, on the clock of play. All places share it.</summary>
    private double _timeIntervalForTreasure;

    private static ConstantData Constants => CSVDataManager.Instance.constantData;

    /// <summary>
    /// False as well while there is no DecoObjectController. FindWhileAway then draws materials
    /// only.
    /// </summary>
    private static bool IsIslandOpen => DecoObjectController.Instance is { IsCustomOpen: true };

    /// <summary>Until the lessons about finds are over, only they bring some.</summary>
    internal static bool IsTreasureLearned => Main.Instance.isTutorialSkip || Tutor.AreFindsKnown;

    /// <summary>
    /// The quest wants a single material, has none yet, and no chest stands on the stage.
    /// CanFindTreasure then waits for Soon, which no skill shortens, but luck still has to agree.
    /// </summary>
    private static bool IsFirstWanted =>
        QuestController.Instance.QuestHandler.GetQuest() is { QuestType: E_QuestTermType.GetMaterial, MaxCount: 1, Count: 0 } && Host.Current.Stage.Find<TreasureElement>() is null;

    /// <summary>It is time for a find, and luck has it.</summary>
    public bool CanFindTreasure() =>
        BaseCampController.Instance.EnvLevel > 0
        && TimeManager.Instance.time - _timeIntervalForTreasure >= (IsFirstWanted ? Soon : Constants.material_drop_term_by_online / Skill(E_SkillEffectType.Reduce_Material_Drop_Term))
        && Chance.Share <= Constants.material_drop_rate_by_online * Skill(E_SkillEffectType.Increase_Material_Drop_Rate);

    /// <param name="id">-1 for anything.</param>
    /// <returns>Null when nothing can be drawn.</returns>
    public MaterialElement? GetMaterialElementByTreasure(int id)
    {
        // The clock restarts before the draw, so a draw that brings nothing uses up the wait too.
        _timeIntervalForTreasure = TimeManager.Instance.time;
        var tables = CSVDataManager.Instance;
        if ((id == Anything ? tables.GetRandomMaterialData(true) : tables.GetMaterialData(id)) is not { } row)
        {
            return null;
        }

        var (count, isDouble) = Amount(row);
        var found = Found(row.id, count);
        // The count is doubled already; this only lets others see it.
        found.isDoubleItem = isDouble;
        return found;
    }

    /// <inheritdoc cref="GetMaterialElementByTreasure"/>
    public RecipeElement? GetRecipeElementByTreasure(int id)
    {
        _timeIntervalForTreasure = TimeManager.Instance.time;
        var tables = CSVDataManager.Instance;
        if ((id == Anything ? tables.GetRandomRecipeData(true) : tables.GetDecoRecipeData(id)) is not { } row)
        {
            return null;
        }

        var found = new RecipeElement();
        found.Init(row.id, 1);
        return found;
    }

    /// <summary>
    /// Luck is rolled at each call. A failed roll leaves the clock alone, so the next call may
    /// succeed without a new wait.
    /// </summary>
    public MaterialElement? GetTreasureMaterialInOnline(int id) => CanFindTreasure() ? GetMaterialElementByTreasure(id) : null;

    public RecipeElement? GetTreasureRecipeInOnline(int id) => CanFindTreasure() ? GetRecipeElementByTreasure(id) : null;

    /// <summary>What travelers have found since the player left. Whatever else waits for the start of play follows when the player has seen it.</summary>
    /// <param name="checkGC">The game comes back from a pause; then nothing else waits.</param>
    public void GetTreasureInOffline(bool checkGC)
    {
        if (!IsTreasureLearned)
        {
            ShowFirst(checkGC);
            return;
        }

        // Without the server's time the absence cannot be measured. The saved time is left as it
        // is, so the absence still counts at a later call.
        if (!GameTimer.Instance.IsSyncTimeServer)
        {
            UIManager.Instance.CheckTutorial();
            return;
        }

        var save = LocalUserInfo.Instance;
        var now = GameTimer.Instance.CurrentTime;
        var span = Math.Min(now - save.User.offlineTreasureTime, CSVDataManager.Instance.GetOffLineRewardMaxTime());
        // Only whole terms count. With a term of 600 and a skill value of 1.5 the term is 400, and
        // a span of 1500 gives 3 draws. The remaining 300 are lost, as the saved time moves to
        // now.
        var finds = (int)(span / (Constants.material_drop_term_by_offline / Skill(E_SkillEffectType.Reduce_Material_Drop_Term)));
        Dictionary<int, int> materials = [], newIdeas = [], knownIdeas = [];
        for (var i = 0; i < finds; i++)
        {
            if (Chance.Share <= Constants.material_drop_rate_by_offline * Skill(E_SkillEffectType.Increase_Material_Drop_Rate))
            {
                FindWhileAway(materials, newIdeas, knownIdeas);
            }
        }

        // Moved even when luck brought nothing, or the same absence would be drawn again.
        save.User.offlineTreasureTime = now;
        save.SaveLocalUserData();
        if (materials.Count + newIdeas.Count + knownIdeas.Count == 0)
        {
            ShowFirst(checkGC);
            return;
        }

        // Loose elements carry the counts of this haul. The bag's own elements would show the
        // player's whole stock.
        var haul = new UIParamTreasureInfo([.. materials.Select(static found => Found(found.Key, found.Value))], newIdeas, knownIdeas);
        if (checkGC)
        {
            ResourceManager.DoCollectGC(() => ShowHaul(haul));
        }
        else
        {
            ShowHaul(haul);
        }
    }

    private static void ShowFirst(bool comesBack)
    {
        if (!comesBack)
        {
            UIManager.Instance.ShowFirstOpenUIs(false);
        }
    }

    /// <summary>
    /// The screens of the start wait for the haul to be closed, so they do not open on top of it.
    /// </summary>
    private static void ShowHaul(UIParamTreasureInfo haul) =>
        UIManager.Instance.Show(E_UIType.TreasureUI, haul, onCloseEnd: static _ => UIManager.Instance.ShowFirstOpenUIs(false));

    /// <summary>
    /// A factor: terms are divided by it and chances multiplied, so 1 changes nothing.
    /// </summary>
    private static float Skill(E_SkillEffectType type) => SkillController.Instance.GetSkillEffectValue(type);

    private static (int Count, bool IsDouble) Amount(MaterialData row)
    {
        var count = Chance.Range(row.drop_count_min, row.drop_count_max + 1);
        // Doubling follows the draw, so the result may exceed drop_count_max: 3 drawn gives 6.
        var isDouble = Chance.Share <= Constants.material_drop_2x_rate * Skill(E_SkillEffectType.Increase_Material_Drop2X_Rate);
        return (isDouble ? count * 2 : count, isDouble);
    }

    private static MaterialElement Found(int id, int count)
    {
        var found = new MaterialElement();
        found.Init(id, count);
        return found;
    }

    private void FindWhileAway(Dictionary<int, int> materials, Dictionary<int, int> newIdeas, Dictionary<int, int> knownIdeas)
    {
        var tables = CSVDataManager.Instance;
        // One draw brings a recipe or a material, not both. When the recipe branch is taken and
        // the table gives none, the draw is spent.
        if (Chance.Share <= Constants.treasure_recipe_drop_rate_by_offline && IsIslandOpen)
        {
            if (tables.GetRandomRecipeData(false) is { } recipe)
            {
                // Must be asked before AddRecipeItem, which makes the recipe known. A new recipe
                // drawn twice in one absence counts once as new and once as known, and the second
                // copy is paid in gold.
                var ideas = IsHaveItem(recipe.id) ? knownIdeas : newIdeas;
                ideas[recipe.id] = ideas.GetValueOrDefault(recipe.id) + 1;
                AddRecipeItem(recipe.id, new Vector3(App.Device.View / 2, 0), true, false);
            }
        }
        else if (tables.GetRandomMaterialData(false) is { } row)
        {
            var (count, _) = Amount(row);
            if (LocalUserInfo.Instance.Shop.isSubscribe)
            {
                // The fraction is cut off: 3 times 1.5 gives 4.
                count = (int)(count * Skill(E_SkillEffectType.Increase_Offline_Treasure_Drop_Rate));
            }

            // The same count goes into the haul and the bag, so the window shows what really came
            // in.
            materials[row.id] = materials.GetValueOrDefault(row.id) + count;
            AddMaterialItem(row.id, count, true);
        }
    }
}
