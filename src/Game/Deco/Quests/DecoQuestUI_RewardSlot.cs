using Brambleworks;

/// <summary>One thing that a reward has brought: money, a piece, a material or an idea.</summary>
public class DecoQuestUI_RewardSlot : Component
{
    internal Label _nameText = null!, _countText = null!;

    /// <summary>Of a piece or an idea, with how many.</summary>
    internal Label _pieceNameText = null!;
    internal Image _icon = null!;

    /// <summary>On ideas for the Carpenter.</summary>
    internal SceneObject _recipeObj = null!;

    /// <summary>Gold for an idea that one has already.</summary>
    internal SceneObject _recipeGoldObj = null!;
    internal Label _recipeGoldText = null!;

    /// <summary>What a material is worth as a gift.</summary>
    internal SceneObject _materialObj = null!;
    internal Label _materialInfoText = null!;

    public void SetRewardInfo(RewardInfo reward)
    {
        var tables = CSVDataManager.Instance;
        var recipe = reward.RewardType == E_RewardType.Item ? tables.GetDecoRecipeData(reward.RewardId) : null;
        var material = reward.RewardType == E_RewardType.Item ? tables.GetMaterialData(reward.RewardId) : null;
        var isDouble = recipe is not null && InventoryController.Instance.IsHaveItem(recipe.id);
        _icon.Sprite = DefsFunc.GetRewardIcon(reward.RewardType, reward.RewardId);
        (_recipeObj.Active, _recipeGoldObj.Active, _materialObj.Active) = (recipe is not null, isDouble, material is not null);
        var name = DefsFunc.GetRewardName(reward.RewardType, reward.RewardId);
        var isPiece = reward.RewardType == E_RewardType.Deco || recipe is not null;
        _pieceNameText.Text = isPiece ? Localization.Instance.Join(name, $"x{reward.RewardCount}") : "";
        _nameText.Text = reward.RewardType == E_RewardType.Item && !isPiece ? DefsString.ShortName(name) : "";
        _countText.Text = isPiece ? "" : reward.RewardType == E_RewardType.Item ? $"x{reward.RewardCount}" : NumericalFormatter.Format(reward.Amount);

        if (material is not null)
        {
            _materialInfoText.Text = $"{material.gain_happy_point}";
        }

        if (isDouble)
        {
            _recipeGoldText.Text = NumericalFormatter.Format(MoneyDataController.Instance.GetGoldPerSecond() * recipe!.duplicate_gold_scale);
        }
    }
}
