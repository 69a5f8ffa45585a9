/// <summary>The chosen idea: what it is, and the face of the state that it is in.</summary>
public class DecoMakingSlot : Component
{
    internal Image decoIcon = null!;
    internal LocalFont decoNameText = null!;

    /// <summary>How many one has.</summary>
    internal Label itemCountText = null!;

    /// <summary>Of the count: as many as there can be, and fewer.</summary>
    internal Color[] maxColor = [Color.White, Color.White];

    /// <summary>By <see cref="DecoMakingSlotState"/>.</summary>
    internal DecoMakingSlot_StateBase[] stateBases = [];

    /// <summary>
    /// Looked up on first use and kept; _closing is the pending switch-off that a new Open must be
    /// able to cancel.
    /// </summary>
    private TweenPart[]? _open, _close;
    private Sequence? _closing;
    /// <summary>
    /// Null while the sheet is closed, so it also tells Open and Close whether there is anything to
    /// animate.
    /// </summary>
    private DecoMakingHandler? _decoMakingHandler;

    public void Open(DecoMakingHandler making)
    {
        // A close still running would switch the object off after its tweens, even though the
        // sheet is open again.
        _closing?.Kill();
        // The opening plays only from the closed state; going from one idea to another just swaps
        // the contents.
        if (_decoMakingHandler is null)
        {
            Object.Active = true;
            (_open ??= Object.FindTweens("Open")).Restart();
        }

        _decoMakingHandler = making;
        decoIcon.Sprite = DefsFunc.GetRewardIcon(E_RewardType.Deco, making.decoObjectData.id);
        Array.ForEach(stateBases, face => face.Init(making));
        UpdateState();
    }

    public void Close()
    {
        if (_decoMakingHandler is not null)
        {
            _decoMakingHandler = null;
            (_close ??= Object.FindTweens("Close")).Restart();
            // The object has to stay active until the closing tweens have run, so it is switched
            // off only after their length.
            _closing = this.Sequence().Interval(_close.Length()).Call(() => Object.Active = false);
        }
    }

    public void UpdateState()
    {
        if (_decoMakingHandler is not { } making)
        {
            return;
        }

        var (state, piece) = (making.makingInfoItem.currentState, making.decoObjectData);
        decoNameText.SetChangeLocalText(() =>
        {
            var name = Localization.Instance.GetLocalText(piece.local_name);
            decoNameText.text = state == DecoMakingSlotState.NotOpen ? Localization.Instance.GetLocalTextFormat("local_deco_design", name) ?? "" : name;
        });
        // With a limit of 3, owning 3 shows the "max" text in maxColor[0], and owning 2 shows "(2
        // / 3)" in maxColor[1].
        var isFull = making.OwnedCount >= piece.stack_limit;
        itemCountText.Text = isFull ? $"({Localization.Instance.GetLocalText("local_common_max")})" : $"({making.OwnedCount} / {piece.stack_limit})";
        itemCountText.Color = maxColor[isFull ? 0 : 1];
        // The order of stateBases must match the numbers of DecoMakingSlotState, as the state is
        // used directly as the index.
        for (var i = 0; i < stateBases.Length; i++)
        {
            stateBases[i].Object.Active = i == (int)state;
        }

        stateBases[(int)state].Open();
    }

    public void Execute(float fElapsed)
    {
        if (_decoMakingHandler is { } making)
        {
            stateBases[(int)making.makingInfoItem.currentState].Execute(fElapsed);
        }
    }
}
