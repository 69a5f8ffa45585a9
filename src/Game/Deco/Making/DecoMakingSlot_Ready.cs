/// <summary>What it takes, and the order to begin.</summary>
public class DecoMakingSlot_Ready : DecoMakingSlot_StateBase
{
    /// <summary>The same order in two looks: nothing comes of it yet, and all is there.</summary>
    internal SceneObject notProductionObj = null!, productionObj = null!;

    /// <summary>Why not.</summary>
    internal LocalFont tipText = null!;
    internal SceneObject tipObj = null!;

    internal SceneObject[] materialObj = [];
    internal Image[] materialIcon = [];
    internal Label[] materialAmountText = [], _materialNeedText = [];

    /// <summary>Of the first number: short of it, and enough.</summary>
    internal Color[] materialColor = [Color.White, Color.White];

    public override void Open()
    {
        var making = _decoMakingHandler!;
        tipObj.Active = false;
        for (var i = 0; i < materialObj.Length; i++)
        {
            var (amount, material) = (making.GetMaterialAmount(i), InventoryController.Instance.GetMaterialItem(making.GetMaterialId(i)));
            materialObj[i].Active = amount != 0 && material is not null;
            if (amount != 0 && material is not null)
            {
                materialIcon[i].Sprite = DefsFunc.GetRewardIcon(E_RewardType.Item, making.GetMaterialId(i));
                materialAmountText[i].Text = $"{material.Count}";
                materialAmountText[i].Color = materialColor[material.Count >= amount ? 1 : 0];
                _materialNeedText[i].Text = $"/{amount}";
            }
        }

        var isPossible = making.IsPossibleMaking();
        (productionObj.Active, notProductionObj.Active) = (isPossible, !isPossible);
    }

    public void OnClickBtnInProduction()
    {
        if (_decoMakingHandler?.Start() is { } refused)
        {
            tipObj.Active = true;
            tipText.SetLocalizedText(refused);
        }
    }
}
