using Brambleworks.Actor;

/// <summary>One step of a walk or a turn. The body may still be turning while it already walks along the next stretch.</summary>
public partial class NavPathAI
{
    private const float SlowestSpeed = 0.1f;

    // Nobody spins. Degrees a second.
    private const float FastestTurn = 360;

    private float _speed, _maxSpeed, _remainDistance;
    private float _decelerationDistance = 1;

    /// <summary>Share of the turn that is left, each second.</summary>
    private float _angularSpeed;

    /// <summary>One unit long; slopes are followed.</summary>
    private Vector3 _vDir;

    private Quaternion _turn = Quaternion.Identity;

    private void _StartMove()
    {
        var body = Object;
        if (_pathList.Count == 0 && Turn.Angle(body.Rotation, _turn) <= ConstantValue.ARRIVAL_ANGLE)
        {
            _isMoving = false;
            if (_navMoveType == NavMoveType.Move)
            {
                _moveEndAction?.Invoke();
            }
            else if (_navMoveType == NavMoveType.Move_Dir)
            {
                StartTurn();
            }

            return;
        }

        var delta = TimeManager.Instance.deltaTime;
        TurnOn(delta);
        if (_pathList.Count > 0)
        {
            _UpdatePosition(_pathList[0], delta);
        }
    }

    private void StartTurn()
    {
        _turn = Turn.LookLevel(_endDirection, Object.Rotation);
        _isTurning = true;
    }

    private void _EndDirStartRotation()
    {
        if (BaseActor.CheckDirection(Object, _endDirection))
        {
            // Whoever is told may send the traveler on at once.
            _isTurning = false;
            _moveEndAction?.Invoke();
            return;
        }

        TurnOn(TimeManager.Instance.deltaTime);
    }

    /// <summary>Soft at the end, and never faster than a body turns.</summary>
    private void TurnOn(float delta)
    {
        var left = Turn.Angle(Object.Rotation, _turn);
        Object.Rotation = Turn.Slerp(Object.Rotation, _turn, left > 0 ? MathF.Min(_angularSpeed, FastestTurn / left) * delta : 1);
    }

    private void _UpdatePosition(Vector3 corner, float delta)
    {
        var place = Object.Position;
        var distance = Vector3.Distance(place, corner);
        if (distance <= ConstantValue.ARRIVAL_DISTANCE)
        {
            DropCorners(1);
            return;
        }

        var left = distance + _remainDistance;
        _speed = left <= _decelerationDistance ? MathF.Min(_speed, _GetDecelerationSpeed(left)) : _speed + acceleration * delta;
        _speed = MathF.Min(_speed, _maxSpeed);
        var step = _speed * delta;
        place += _vDir * step;
        Object.Position = place;
        if (Vector3.Dot(corner - place, _vDir) < 0)
        {
            // A long frame may pass several corners.
            var (passed, corners) = (0f, 0);
            while (step >= passed && corners < _pathDistanceList.Count)
            {
                passed += _pathDistanceList[corners++];
            }

            DropCorners(Math.Max(1, corners));
        }

        _movingAction?.Invoke();
    }

    private float _GetDecelerationSpeed(float remain) => MathF.Max(SlowestSpeed, remain / _decelerationDistance * acceleration);

    private void DropCorners(int count)
    {
        _pathList.RemoveRange(0, Math.Min(count, _pathList.Count));
        for (; count > 0 && _pathDistanceList.Count > 0; count--)
        {
            _remainDistance -= _pathDistanceList[0];
            _pathDistanceList.RemoveAt(0);
        }

        _MovementDirUpdate();
    }

    private void _AccDecInit()
    {
        _remainDistance = 0;
        _pathDistanceList.Clear();
        for (var i = 1; i < _pathList.Count; i++)
        {
            _pathDistanceList.Add(Vector3.Distance(_pathList[i - 1], _pathList[i]));
            _remainDistance += _pathDistanceList[^1];
        }

        // Too short a way to reach full speed and to brake again is braked from its middle.
        _decelerationDistance = _maxSpeed * (2 * _maxSpeed / acceleration) <= _remainDistance ? _maxSpeed * _maxSpeed / acceleration : _remainDistance / 2;
    }

    private void _MovementDirUpdate()
    {
        // Behind the last corner the heading stays: whoever went a step too far does not turn round.
        if (_pathList.Count > 0 && _navMoveType != NavMoveType.Dir && _pathList[0] - Object.Position is var way && way != default)
        {
            _vDir = Vector3.Normalize(way);
            _turn = Turn.LookLevel(way, Object.Rotation);
        }
    }
}
