using Brambleworks.Sound;

/// <summary>Pieces come flying and are sewn on. With the fifth the coat's owner stands at the door.</summary>
public sealed partial class Event_1_UI
{
    /// <summary>Piece 1 first, each in its place on the coat.</summary>
    internal Image[] puzzlePieces = [];

    /// <summary>The thread around each of them.</summary>
    internal Image[] seams = [];

    /// <summary>Copied for a piece that flies. It hangs above everything else of the window.</summary>
    internal Image flyingPiece = null!;

    /// <summary>Copied for what a piece has turned into.</summary>
    internal TreasureFlyIcon duplicateItemIcon = null!;
    internal SceneObject flyingParent = null!;
    internal AudioEvent? landingSound;

    internal float startPuzzleScale = 0.6f;

    // Seconds.
    internal double puzzleMoveTime = 1;
    internal double puzzleScaleTime = 0.5;
    internal double sewingTime = 0.8;

    private const double BetweenPieces = 0.35;

    private readonly Queue<TreasureFlyIcon> _flyIconPool = [];

    /// <summary>On their way.</summary>
    private int _flying;

    /// <param name="rewardInfo">A piece, or what it has turned into because the player has it already.</param>
    /// <param name="startPos">Where it comes from, in the world.</param>
    public void DoPuzzleGetAni(EventRewardInfo rewardInfo, Vector3 startPos)
    {
        var isNew = rewardInfo.rawardType == Event_Reward_Type.PuzzlePiece;
        var place = (isNew ? rewardInfo.rewardId : rewardInfo.beforeChangeId) - 1;
        var (home, seam) = (puzzlePieces[place], seams[place]);
        if (isNew)
        {
            home.Object.Active = false;
        }

        var piece = flyingPiece.Copy(flyingParent);
        piece.Sprite = home.Sprite;
        piece.Rect.Size = home.Rect.Size;
        (piece.Object.Active, piece.Object.Position, piece.Object.LocalScale, piece.Alpha) = (true, startPos, new Vector3(startPuzzleScale), 0);
        this.Sequence()
            .Interval(BetweenPieces * _flying++)
            .Append(piece.FadeTo(1, 0.15))
            .Append(piece.Object.MoveWorldTo(home.Object.Position, puzzleMoveTime, Ease.OutCirc))
            .Call(() => SoundManager.Instance?.PlayEvent(landingSound))
            .Append(piece.Object.ScaleTo(1, puzzleScaleTime, Ease.OutBack))
            .Call(() =>
            {
                _flying--;
                piece.Object.Destroy();
                if (isNew)
                {
                    home.Object.Active = true;
                    (seam.Fill, seam.Alpha) = (0, 1);
                    seam.FillTo(1, sewingTime, Ease.InOutSine).Then(() => _CheckCompletePuzzle());
                }
                else
                {
                    home.Object.Punch();
                    var thing = _flyIconPool.TryDequeue(out var idle) ? idle : duplicateItemIcon.Copy(flyingParent);
                    thing.Object.Active = true;
                    thing.StartAni(new Vector2(home.Object.Position.X, home.Object.Position.Y), Odds.Look(rewardInfo.rawardType, rewardInfo.rewardId).Icon, rewardInfo.rewardAmount, PushFlyIcon);
                }
            });
    }

    /// <summary>The guest comes in.</summary>
    public void GetReward()
    {
        if (!rewardPanel.Active || _hideRewardPanelAnis.IsPlaying())
        {
            return;
        }

        var (id, guest) = (GetEventId(), CSVDataManager.Instance.GetTravelerData(_eventData!.preview_id1));
        var isDue = Visits.CheckCanGetReward(id) && !Visits.CheckAlreadyGetReward(id);
        _hideRewardPanelAnis.Restart();
        After(_hideRewardPanelAnis.Length(), () =>
        {
            (basicPanel.Active, rewardPanel.Active) = (true, false);
            if (!isDue)
            {
                return;
            }

            if (guest is null || TravelerController.Instance.IsHaveTraveler(guest.id))
            {
                // With the ticket from the other window.
                Visits.UpdateRewardInfo(id, true);
                Close();
            }
            else
            {
                Invite(guest, () => Visits.UpdateRewardInfo(id, true));
            }
        });
    }

    private void PushFlyIcon(IPoolObject icon)
    {
        icon.ReturnObject(flyingParent);
        _flyIconPool.Enqueue((TreasureFlyIcon)icon);
    }

    private void ShowPieces()
    {
        for (var piece = 0; piece < puzzlePieces.Length; piece++)
        {
            if (_flying == 0)
            {
                puzzlePieces[piece].Object.Active = Visits.CheckGetPuzzle(GetEventId(), piece + 1);
                (seams[piece].Fill, seams[piece].Alpha) = (1, 1);
            }
        }
    }

    /// <returns>Whether the coat has become whole just now.</returns>
    private bool _CheckCompletePuzzle()
    {
        if (!Visits.CompletePuzzle(GetEventId()))
        {
            return false;
        }

        _DoOpenRewardPanel();
        return true;
    }

    private void _DoOpenRewardPanel()
    {
        (basicPanel.Active, rewardPanel.Active) = (false, true);
        _showRewardPanelAnis.Restart();
        // Who lives here already has had ruby for it.
        var isHere = Visits.CheckAlreadyGetReward(GetEventId());
        rewardDescTxt.Text = Texts.GetLocalTextFormat(isHere ? "local_event_reward_here" : "local_event_reward_desc", Texts.GetLocalText("travelerdata_vipticket_name_raincoat")) ?? "";
        rewardTakeTxt.Text = Texts.GetLocalText(isHere ? "local_common_confirm" : "local_event_reward_take");
    }
}
