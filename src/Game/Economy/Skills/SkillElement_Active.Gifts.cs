/// <summary>What the player gets for using a skill.</summary>
public partial class SkillElement_Active
{
    /// <summary>
    /// An acquireId of this value draws a random material instead of looking up one row.
    /// </summary>
    private const int Anything = -1;

    // Icons that fly to the counter.
    private const int Icons = 5;

    /// <summary>
    /// UseSkill calls this before it starts the rest. An effect type without a case gives nothing
    /// here, yet the skill still goes to rest.
    /// </summary>
    private void Give(Vector3 position)
    {
        var wallet = MoneyDataController.Instance;
        // The cast drops the fraction, so 2.9 pays as 2. Heart boosting takes the full value
        // instead.
        var whole = (int)effectValue;
        switch (effectType)
        {
            case E_SkillEffectType.HeartBoosting:
                wallet.HeartBoosting.StartBoosting(effectValue);
                break;
            case E_SkillEffectType.GetGold:
                // The effect counts seconds of present production: at 100 gold per second, an
                // effect of 600 pays 60000.
                Pay(E_MoneyType.Gold, wallet.GetGoldPerSecond() * whole, position);
                break;
            case E_SkillEffectType.GetHeart:
                Pay(E_MoneyType.Heart, wallet.GetBaseHeartProduct() * whole, position);
                break;
            case E_SkillEffectType.GetRuby:
                Pay(E_MoneyType.Ruby, whole, position);
                break;
            case E_SkillEffectType.GetMaterial:
                GiveMaterial(position);
                break;
            case E_SkillEffectType.GetRecipe:
                GiveRecipe(position);
                break;
        }
    }

    /// <summary>
    /// Changes no balance itself; it only sends the message with the amount and the number of
    /// icons.
    /// </summary>
    private static void Pay(E_MoneyType money, BigInteger amount, Vector3 position) =>
        MessageSender.Instance.MoneyAcquireIconEffect(money, amount, position, Icons, false, true, false);

    private void GiveMaterial(Vector3 position)
    {
        var tables = CSVDataManager.Instance;
        // Without a matching row there is no gift, and the method ends quietly.
        if ((acquireId == Anything ? tables.GetRandomMaterialData(true) : tables.GetMaterialData(acquireId)) is not { } row)
        {
            return;
        }

        var gift = new MaterialElement();
        // One is added to the upper bound: a row with 2 and 4 asks for Range(2, 5).
        gift.Init(row.id, Chance.Range(row.drop_count_min, row.drop_count_max + 1));
        // The bag gets the gift before anything flies, so a missing TreasureGetUI costs only the
        // flight.
        InventoryController.Instance.AddMaterialItem(gift, true);
        TreasureGetUI.Instance?.FlyTreasureItem(gift, position);
    }

    private static void GiveRecipe(Vector3 position)
    {
        if (CSVDataManager.Instance.GetRandomRecipeData(true) is { } row)
        {
            InventoryController.Instance.AddRecipeItem(row.id, position, true, true);
        }
    }
}
