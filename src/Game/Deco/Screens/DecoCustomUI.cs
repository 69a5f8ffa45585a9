/// <summary>The tools around the piece in the hand. The piece itself is the handle, so nothing lies on it.</summary>
public class DecoCustomUI : Component
{
    internal SceneObject _panel = null!;

    /// <summary>What lies above the piece, and what lies below it.</summary>
    internal SceneObject _above = null!, _below = null!;

    internal DecoCustomController _customController = null!;
    internal DecoCustomUI_JoyStick _joystick = null!;

    // Units between the piece and its tools, beside them, and above the window's lower edge.
    private const float Distance = 62, Room = 14, Foot = 150;

    private DecoObjectElement? _element;

    /// <summary>Where the hand has the piece, on the screen.</summary>
    private Vector2 _StartPosition;

    private static DecoObjectController Island => DecoObjectController.Instance;

    public void Init() => _customController.InitPosition();

    public void SetTarget(DecoObjectElement element)
    {
        _element = element;
        _panel.Active = true;
        _customController.SetTarget(element);
        _UpdatePosition();
    }

    public void RemoveTarget()
    {
        _element = null;
        _customController.RemoveTarget();
        Hide();
    }

    public void Hide() => _panel.Active = false;

    /// <summary>Once everybody has moved.</summary>
    public void Execute(float fElapsed)
    {
        if (_element is not null)
        {
            _UpdatePosition();
        }
    }

    /// <summary>Set down, or left as it is.</summary>
    public void OnClickBuild()
    {
        if (_element is not { IsBuildAble: true } element)
        {
            return;
        }

        if (element.IsBuild)
        {
            Island.ApplySelectObjectData();
            OnClickClose();
        }
        else
        {
            Island.UpdateSelectObjectBuild();
        }
    }

    public void OnClickUnBuild() => Island.UpdateSelectObjectUnBuild();

    public void OnClickClose() => Island.UnSelectDecoObject(false);

    protected virtual void _UpdatePosition()
    {
        if (Camera.Main is not { } camera || _element?.Object is not { } held)
        {
            return;
        }

        var (place, size) = (held.Object.Position, held.ProjectSize / 2);
        Place(_above, camera.WorldToScreen(place + new Vector3(0, held.Height, 0)).Y + Distance, place);
        Place(_below, camera.WorldToScreen(place - new Vector3(0, 0, size)).Y - Distance, place);

        // Never below a page nor beside the window.
        void Place(SceneObject row, float height, Vector3 place)
        {
            var (view, half) = (App.Device.View, row.Rect!.Width / 2 + Room);
            var right = UIManager.Instance.IsWorldAside ? view.X - ConstantValue.DEFAULT_WIDTH : view.X;
            row.Position = new Vector3(Math.Clamp(camera.WorldToScreen(place).X, half, MathF.Max(half, right - half)), Math.Clamp(height, Foot, view.Y - Distance), 0);
        }
    }

    protected override void OnCreated()
    {
        _joystick.onTap = OnTap;
        _joystick.onBeginDrag = _OnBeginDrag;
        _joystick.onUpdatePosition = _OnUpdatePosition;
        _joystick.onEndDrag = _OnEndDrag;
    }

    /// <summary>A tap takes a piece; the one that hovers is set down by it.</summary>
    private void OnTap(SceneObject piece)
    {
        if (_element is { IsBuild: false } held && piece.GetAbove<DecoObject>()?.DecoObjectElement == held)
        {
            OnClickBuild();
        }
        else
        {
            Island.SelectDecoObject(piece);
        }
    }

    private void _OnBeginDrag(SceneObject piece)
    {
        Island.SelectDecoObject(piece);
        if (Camera.Main is { } camera && _element?.Object is { } held)
        {
            var place = camera.WorldToScreen(held.Object.Position);
            _StartPosition = new Vector2(place.X, place.Y);
        }
    }

    private void _OnUpdatePosition(Vector2 moved)
    {
        _StartPosition += moved;
        if (Camera.Main is { } camera)
        {
            Island.CheckDecoRaycast(camera.ScreenToRay(_StartPosition), false);
        }
    }

    /// <summary>What stood before is set down where the hand lets go. A new piece waits for the tick: it may still be turned.</summary>
    private void _OnEndDrag() => Island.ApplySelectObjectData();
}
