/// <summary>The finished piece.</summary>
public class DecoMakingCompletePopup : Component
{
    internal Image decoIcon = null!;
    internal LocalFont decoNameText = null!;

    /// <summary>To the island. A lesson has a way of its own.</summary>
    internal SceneObject placeObj = null!;

    private TweenPart[]? _completeShowAnis;

    /// <summary>What it shows.</summary>
    public int PieceId { get; private set; }

    public void Open(DecoObjectData piece)
    {
        PieceId = piece.id;
        placeObj.Active = !UIManager.Instance.IsTutorialOn;
        Object.Active = true;
        decoIcon.Sprite = DefsFunc.GetRewardIcon(E_RewardType.Deco, piece.id);
        decoNameText.SetLocalizedText(piece.local_name);
        (_completeShowAnis ??= Object.FindTweens("CompleteShow")).Restart();
    }

    public void OnClickBtnClose() => Object.Active = false;
}
