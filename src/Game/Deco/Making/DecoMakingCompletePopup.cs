/// <summary>The finished piece.</summary>
public class DecoMakingCompletePopup : Component
{
    internal Image decoIcon = null!;
    internal LocalFont decoNameText = null!;

    private TweenPart[]? _completeShowAnis;

    /// <summary>What it shows.</summary>
    public int PieceId { get; private set; }

    public void Open(DecoObjectData piece)
    {
        PieceId = piece.id;
        Object.Active = true;
        decoIcon.Sprite = DefsFunc.GetRewardIcon(E_RewardType.Deco, piece.id);
        decoNameText.SetLocalizedText(piece.local_name);
        (_completeShowAnis ??= Object.FindTweens("CompleteShow")).Restart();
    }

    public void OnClickBtnClose() => Object.Active = false;
}
