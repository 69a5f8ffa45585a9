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

    // From so far aside, in degrees, there is no face to be seen; and from so far the camera goes after it, where nothing covers it.
    private const float Away = 85, Turned = 60;

    // Seconds for which the camera bears with that, and between two looks at what hides the face.
    private const float Patience = 0.4f, Glance = 0.3f;

    // So many times the rest of the way round in a second, and the same for what is known of a traveler's own way.
    private const float SwingSpeed = 2.5f, WaySpeed = 6;

    // Degrees that the camera has yet to go round, and seconds for which the face has been out of view.
    private float _swing, _faceless;

    // Something that does not go is before the face, or soon will be.
    private bool _isHidden;
    private double _nextGlance;

    // Where the face was a frame ago, and how far it is carried in a second. World units.
    private Vector3 _wasAt, _way;

    // From the face, or from the back, in degrees; nothing where the usual way is free.
    private float? _side, _best;

    // The player looks at what it wears on its back.
    private bool _fromBehind;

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

        var isOtherSide = fromBehind || _fromBehind;
        view.IsTurnedByHand = _fromBehind = fromBehind;
        if (isOtherSide || targetActor.Alive() && MathF.Abs(Aside(view.Yaw)) > Profile)
        {
            // What covered it a while ago may be elsewhere.
            _side = null;
            LookRound();
        }
    }

    private void NoteWay()
    {
        var time = TimeManager.Instance.deltaTime;
        if (time > 0)
        {
            _way = Vector3.Lerp(_way, (targetData.pos - _wasAt) / time, Math.Min(1, WaySpeed * time));
            _wasAt = targetData.pos;
        }
    }

    /// <summary>Keeps the face in view.</summary>
    private void FollowFace(TargetViewCamera view)
    {
        var time = TimeManager.Instance.deltaTime;
        if (_tried >= 0)
        {
            TrySide(view.Object.Euler with { Y = view.Yaw });
            _swing = _tried < 0 ? TurnToFace(view.Yaw) : _swing;
        }

        var step = view.IsHeld ? _swing = 0 : _swing * Math.Min(1, SwingSpeed * time);
        (_swing, view.Yaw) = (_swing - step, view.Yaw + step);
        _faceless = !view.IsTurnedByHand && targetActor.Alive() && IsFaceless(view.Yaw) ? _faceless + time : Math.Min(0, _faceless + time);
        // Whoever has turned away may turn back at once. A hill does not.
        if (_faceless > (_isHidden ? 0 : Patience))
        {
            // Time to look round and to get there.
            _faceless = -2 * Patience;
            _side = null;
            LookRound();
        }
    }

    /// <summary>It has turned away, or has been carried behind something.</summary>
    private bool IsFaceless(float yaw)
    {
        if (Time.Now >= _nextGlance)
        {
            _nextGlance = Time.Now + Glance;
            var eye = _cameraManager.mainCamera!.Object.Position;
            _isHidden = IsBehind(targetData.pos, eye) || IsBehind(targetData.pos + _way, eye + _way);
        }

        return _isHidden || MathF.Abs(Aside(yaw)) > (_side is null ? Turned : Away);
    }

    /// <summary>Whether something that does not go is between a face and an eye.</summary>
    private bool IsBehind(Vector3 face, Vector3 eye) => float.IsFinite(Sight.Reach(face, eye, targetActor!.Object, _clearing));

    /// <summary>The smallest turn, in degrees, after which the camera would see the traveler's face, or its back.</summary>
    private float TurnToFace(float yaw)
    {
        if (!targetActor.Alive() || targetActor.Object != targetData.target)
        {
            return 0;
        }

        var aside = Aside(yaw);
        return _side is { } side ? MathF.IEEERemainder(aside + side, 360) : aside - Math.Clamp(aside, -Profile, Profile);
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

        var aside = Aside(view.Y);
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
        var (middle, away) = (targetData.pos, CurrentTargetViewCamera!.GetZoomDistnace(targetData.targetType));
        var bad = IsBehind(middle + _way, middle + _way - ahead * away) ? Buried : 0;
        foreach (var point in (ReadOnlySpan<Vector3>)[middle, middle - right * 0.4f, middle + right * 0.4f, middle - new Vector3(0, 0.6f, 0)])
        {
            var eye = point - ahead * away;
            var free = Sight.Reach(point, eye, targetActor!.Object);
            bad += free >= away ? 0 : IsBehind(point, eye) ? Buried : free < Near ? Hidden : Gone;
        }

        return bad;
    }

    /// <summary>How far the camera would turn, in degrees, to look the traveler in the face, or straight at its back.</summary>
    private float Aside(float yaw)
    {
        var ahead = targetActor!.Object.Forward with { Y = 0 };
        return Maths.SignedAngle(Vector3.Transform(Vector3.UnitZ, Turn.Euler(0, yaw, 0)), _fromBehind ? ahead : -ahead, Vector3.UnitY);
    }
}
