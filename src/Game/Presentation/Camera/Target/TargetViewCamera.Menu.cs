using Brambleworks;

/// <summary>Under an open menu the target rises on the screen.</summary>
public partial class TargetViewCamera
{
    // Seconds.
    private const float MenuMoveTime = 1;

    // Units of a window's height that a face needs with its ears. Under less the camera steps back.
    private const float FaceRoom = 420;

    private TargetViewTargetType _menuOffsetTargetType;
    private Vector3 _menuOffsetPos;
    private bool _isMenuOffset;
    private Routine? _menuMove;

    // So many times as far away as usual.
    private float _steppedBack = 1;

    /// <summary>The camera moves for a menu below its target.</summary>
    public bool IsMenuOffset => _isMenuOffset;

    /// <summary>At once.</summary>
    public void MenuTargetViewStart(bool isOn, TargetViewTargetType type)
    {
        (_menuOffsetTargetType, _isMenuOffset) = (type, isOn);
        _menuOffsetPos = isOn ? GetMenuOffset(type) : default;
    }

    /// <summary>Gliding, once the camera is at its target.</summary>
    public void MoveOffsetY(bool isOn)
    {
        _menuMove?.Stop();
        _menuMove = Run(Steps(isOn));
    }

    /// <summary>The closer the camera has zoomed in, the less it has to move; and not at all beside a page. Above a page a traveler stands in the middle of the room that is left.</summary>
    internal Vector3 GetMenuOffset(TargetViewTargetType type)
    {
        if ((uint)type >= (uint)menuOffsetY.Length || UIManager.Instance.IsWorldAside)
        {
            return default;
        }

        // Across the view, so that it stays as near as before, and sharp.
        return type == TargetViewTargetType.Traveler && UIManager.Instance.IsPageOpen
            ? Vector3.Transform(Vector3.UnitY, Object.Rotation) * (-UIManager.Instance.CoveredShare * GetZoomDistnace(type) * MathF.Tan(mainCamera.FieldOfView / 2 * MathF.PI / 180))
            : new Vector3(0, mainCamera.FieldOfView / limitZoomFov.Y * menuOffsetY[(int)type], 0);
    }

    /// <summary>Above the high page of a friend, so that the whole face finds room.</summary>
    private void StepBack(float elapsed)
    {
        var screens = UIManager.Instance;
        var free = (1 - screens.CoveredShare) * screens.WindowSize.Y - (screens.IsActivated(E_UIType.TopUI) ? UIManager.TopRow : 0);
        var wanted = screens.IsWide || GetTargetType() != TargetViewTargetType.Traveler ? 1 : MathF.Max(1, FaceRoom / free);
        if (MathF.Abs(wanted - _steppedBack) > 0.001f)
        {
            _steppedBack = float.Lerp(_steppedBack, wanted, Math.Min(1, zoomSpeed * elapsed));
            _cameraManager.SetBokehDistance(GetZoomDistnace() * _steppedBack);
        }
    }

    private IEnumerable<Wait> Steps(bool isOn)
    {
        while (_cameraManager.CurrentCamera != this)
        {
            if (!_cameraManager.targetViewController.IsTargetView)
            {
                // It has gone elsewhere.
                yield break;
            }

            yield return Next.Frame;
        }

        UpdateTouchMoveOnOff(false);
        if (!isOn)
        {
            _targetCameraData.cameraRot.X = Math.Max(LowestPitchOverMenu, _targetCameraData.cameraRot.X);
        }

        var from = _menuOffsetPos;
        _isMenuOffset = isOn;
        for (var passed = 0f; passed < MenuMoveTime;)
        {
            passed += TimeManager.Instance.deltaTime;
            _menuOffsetPos = Vector3.Lerp(from, isOn ? GetMenuOffset(_menuOffsetTargetType) : default, EaseFunctions.easeOutCubic(0, 1, Math.Clamp(passed / MenuMoveTime, 0, 1)));
            yield return Next.EndOfFrame;
        }

        _menuMove = null;
        UpdateTouchMoveOnOff(true);
    }
}
