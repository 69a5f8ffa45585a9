/// <summary>From which side the camera looks at a traveler: where the face is seen, and past whatever stands there.</summary>
public partial class TargetViewController
{
    // So far aside, in degrees, a face is seen well.
    private const float Profile = 30;

    // Degrees between two sides that are tried.
    private const int Step = 25;

    // What is nearer to a face than this stays there. World units.
    private const float Near = 0.8f;

    // In degrees of a face that is turned away: how bad it is that something is there, something that goes or the ground, and that there is no face at all.
    private const float Hidden = 40, Gone = 8, Buried = 80, Faceless = 60;

    // From so far aside, in degrees, there is no face to be seen; and seconds for which the camera bears with that.
    private const float Away = 85, Patience = 0.7f;

    // So many times the rest of the way round in a second.
    private const float SwingSpeed = 2.5f;

    // Degrees that the camera has yet to go round, and seconds for which the face has been out of view.
    private float _swing, _turnedAway;

    // From the face, in degrees; nothing where the usual way is free.
    private float? _side, _best;

    // How bad the best one is, and how many have been tried; below 0 nobody looks for one.
    private float _least;
    private int _tried = -1;

    /// <summary>Swings round the traveler, who has turned away meanwhile.</summary>
    /// <param name="fromBehind">To see what it wears on its back. Otherwise the camera goes round after the face from now on, until the player turns it.</param>
    public void ShowSide(bool fromBehind)
    {
        if (!IsTargetView || _targetViewAniState != TargetViewAniState.AniEnd || CurrentTargetViewCamera is not { } view)
        {
            return;
        }

        view.IsTurnedByHand = fromBehind;
        if (fromBehind)
        {
            _swing = TurnToFace(view.Yaw, fromBehind);
        }
        else if (targetActor.Alive() && MathF.Abs(Aside(view.Yaw, fromBehind)) > Profile)
        {
            // What covered the face a while ago may be elsewhere.
            _side = null;
            LookRound();
        }
    }

    /// <summary>Keeps the face in view.</summary>
    private void FollowFace(TargetViewCamera view)
    {
        var time = TimeManager.Instance.deltaTime;
        if (_tried >= 0)
        {
            TrySide(view.Object.Euler with { Y = view.Yaw });
            (_swing, _turnedAway) = _tried < 0 ? (TurnToFace(view.Yaw), -Patience) : (_swing, _turnedAway);
        }

        var step = view.IsHeld ? _swing = 0 : _swing * Math.Min(1, SwingSpeed * time);
        (_swing, view.Yaw) = (_swing - step, view.Yaw + step);
        var isAway = !view.IsTurnedByHand && targetActor.Alive() && MathF.Abs(Aside(view.Yaw, fromBehind: false)) > Away;
        _turnedAway = isAway ? _turnedAway + time : Math.Min(0, _turnedAway + time);
        if (_turnedAway > Patience)
        {
            ShowSide(fromBehind: false);
        }
    }

    /// <summary>The smallest turn, in degrees, after which the camera would see the traveler's face, or its back.</summary>
    private float TurnToFace(float yaw, bool fromBehind = false)
    {
        if (!targetActor.Alive() || targetActor.Object != targetData.target)
        {
            return 0;
        }

        var aside = Aside(yaw, fromBehind);
        return !fromBehind && _side is { } side ? MathF.IEEERemainder(aside + side, 360) : aside - Math.Clamp(aside, -Profile, Profile);
    }

    /// <summary>Looks for a side from which nothing covers the traveler: the usual one first, then further and further round.</summary>
    private void LookRound() => _tried = 0;

    /// <summary>Looks from one more side. One in each frame is enough, and costs little.</summary>
    /// <param name="view">How the camera would look, in degrees.</param>
    private void TrySide(Vector3 view)
    {
        if (_tried < 0 || !targetActor.Alive() || targetActor.Object != targetData.target)
        {
            return;
        }

        var aside = Aside(view.Y, fromBehind: false);
        var (isUsual, side) = (_tried == 0, _tried / 2 * Step * (_tried % 2 == 0 ? -1f : 1));
        var turned = MathF.Max(0, MathF.Abs(side) - Profile) + (MathF.Abs(side) > Away ? Faceless : 0);
        if (!isUsual && (turned >= _least || MathF.Abs(side) > 180))
        {
            (_side, _tried) = (_best, -1);
            return;
        }

        var bad = turned + Covered(view with { Y = view.Y + aside + (isUsual ? -Math.Clamp(aside, -Profile, Profile) : side) });
        if (isUsual || bad < _least)
        {
            (_best, _least) = (isUsual ? null : side, bad);
        }

        _tried++;
    }

    private float Covered(Vector3 view)
    {
        var turn = Turn.Euler(view);
        var (ahead, right) = (Vector3.Transform(Vector3.UnitZ, turn), Vector3.Transform(Vector3.UnitX, turn));
        var (middle, away, bad) = (targetData.pos, CurrentTargetViewCamera!.GetZoomDistnace(targetData.targetType), 0f);
        foreach (var point in (ReadOnlySpan<Vector3>)[middle, middle - right * 0.4f, middle + right * 0.4f, middle - new Vector3(0, 0.6f, 0)])
        {
            var free = Sight.Reach(point, point - ahead * away, targetActor!.Object);
            bad += free >= away ? 0 : Sight.Reach(point, point - ahead * away, targetActor.Object, lasting: true) < away ? Buried : free < Near ? Hidden : Gone;
        }

        return bad;
    }

    /// <summary>How far the camera would turn, in degrees, to look the traveler in the face.</summary>
    private float Aside(float yaw, bool fromBehind)
    {
        var ahead = targetActor!.Object.Forward with { Y = 0 };
        return Maths.SignedAngle(Vector3.Transform(Vector3.UnitZ, Turn.Euler(0, yaw, 0)), fromBehind ? ahead : -ahead, Vector3.UnitY);
    }
}
