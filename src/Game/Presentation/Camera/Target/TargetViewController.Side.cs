/// <summary>From which side the camera looks at a traveler: where the face is seen, and past whatever stands there.</summary>
public partial class TargetViewController
{
    // So far aside, in degrees, a face is seen well.
    private const float Profile = 30;

    // Degrees between two sides that are tried.
    private const int Step = 25;

    // What is nearer to a traveler does not dissolve well. World units.
    private const float Near = 2.2f;

    // World units before the eye that had better be free.
    private const float Open = 5.5f;

    // In degrees of a face that is turned away: how bad it is that something is there, that it dissolves, or that it crowds the picture.
    private const float Hidden = 40, Dissolved = 8, Crowded = 14;

    // From the face, in degrees; nothing as long as the usual way is free.
    private float? _side;

    /// <summary>Swings round the traveler, who has turned away meanwhile.</summary>
    /// <param name="fromBehind">To see what it wears on its back.</param>
    public void ShowSide(bool fromBehind)
    {
        if (IsTargetView && _targetViewAniState == TargetViewAniState.AniEnd && CurrentTargetViewCamera is { } view)
        {
            view.Yaw += TurnToFace(view.Yaw, fromBehind);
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

    /// <summary>Looks for a side from which nothing covers the traveler.</summary>
    /// <param name="view">How the camera would look, in degrees.</param>
    private void ChooseSide(Vector3 view)
    {
        _side = null;
        if (!targetActor.Alive() || targetActor.Object != targetData.target)
        {
            return;
        }

        var aside = Aside(view.Y, fromBehind: false);
        var (face, usual) = (view.Y + aside, -Math.Clamp(aside, -Profile, Profile));
        var least = Covered(usual);
        for (var turn = 0; turn <= 180 && least > MathF.Max(0, turn - Profile); turn += Step)
        {
            Try(turn);
            Try(-turn);
        }

        void Try(float side)
        {
            var turned = MathF.Max(0, MathF.Abs(side) - Profile);
            if (turned < least && turned + Covered(side) is var bad && bad < least)
            {
                (_side, least) = (side, bad);
            }
        }

        float Covered(float side)
        {
            var turn = Turn.Euler(view with { Y = face + side });
            var (ahead, right) = (Vector3.Transform(Vector3.UnitZ, turn), Vector3.Transform(Vector3.UnitX, turn));
            var (middle, away, bad) = (targetData.pos, CurrentTargetViewCamera!.GetZoomDistnace(targetData.targetType), 0f);
            foreach (var point in (ReadOnlySpan<Vector3>)[middle, middle - right * 0.4f, middle + right * 0.4f, middle - new Vector3(0, 0.6f, 0)])
            {
                var free = Sight.Reach(point, point - ahead * away, targetActor!.Object);
                bad += free < Near ? Hidden : free < away ? Dissolved : 0;
            }

            // What is right before the eye fills half of the picture, also beside the traveler.
            var lens = _cameraManager.mainCamera!.Lens;
            var (eye, aside) = (middle - ahead * away, right * (0.7f * lens.Aspect * MathF.Tan(lens.FieldOfView * MathF.PI / 360)));
            bad += Sight.Reach(eye, eye + (ahead + aside) * Open) < Open ? Crowded : 0;
            bad += Sight.Reach(eye, eye + (ahead - aside) * Open) < Open ? Crowded : 0;
            return bad;
        }
    }

    /// <summary>How far the camera would turn, in degrees, to look the traveler in the face.</summary>
    private float Aside(float yaw, bool fromBehind)
    {
        var ahead = targetActor!.Object.Forward with { Y = 0 };
        return Maths.SignedAngle(Vector3.Transform(Vector3.UnitZ, Turn.Euler(0, yaw, 0)), fromBehind ? ahead : -ahead, Vector3.UnitY);
    }
}
