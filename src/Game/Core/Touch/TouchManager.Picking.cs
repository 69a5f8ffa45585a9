using Brambleworks.Actor;
using UI;

/// <summary>What in the world a tap means. A tap counts when it ends on the object that it began on.</summary>
public partial class TouchManager
{
    private const float RayLength = 200;
    private readonly List<RayHit> _hits = [];

    /// <summary>What the current touch began on.</summary>
    public SceneObject? TouchedObj { get; private set; }

    /// <summary>What a tap acted on last. The same box is not taken twice.</summary>
    public SceneObject? HitTr { get; set; }

    public void ResetTarget() => TouchedObj = HitTr = null;

    /// <summary>The point below a pixel of the screen, as far away as the middle of the world; the middle itself when there is none.</summary>
    public static Vector3 TouchPosToWorldPos(Vector2 touchPos)
    {
        if (Camera.Main is not { } camera)
        {
            return default;
        }

        var ray = camera.ScreenToRay(touchPos);
        var ahead = camera.Object.Forward;
        var distance = -Vector3.Dot(ray.Origin, ahead) / Vector3.Dot(ray.Direction, ahead);
        return distance > 0 ? ray.At(distance) : default;
    }

    private void OnZoom(TouchType type, float dt) => currentTouchType = type;

    private void OnTouch(TouchType type, float x, float y, float dx, float dy)
    {
        currentTouchType = type;
        // Whoever decorates takes hold of pieces through the screen.
        if (GamePlayManager.Instance.PlayMode == GamePlayMode.Normal)
        {
            _NormalModeTouchCheck(type, x, y);
        }
    }

    private void _NormalModeTouchCheck(TouchType type, float x, float y)
    {
        if (type == TouchType.Begin)
        {
            TouchedObj = Pick(x, y);
        }
        else if (type == TouchType.End)
        {
            var begun = TouchedObj;
            TouchedObj = null;
            _TouchTargetCheck(begun, x, y);
        }
    }

    private void _TouchTargetCheck(SceneObject? firstTarget, float x, float y)
    {
        if (firstTarget is null || MapToolScene.IsActive || !GamePlayManager.Instance.IsGamePlay || Pick(x, y) != firstTarget)
        {
            return;
        }

        if (firstTarget.Tag == ConstantValue.TAG_TREASUREBOX)
        {
            if (firstTarget != HitTr)
            {
                HitTr = firstTarget;
                firstTarget.Get<TreasureElement>()?.GetTreasure();
            }
        }
        else if (isTravelerCanTouch && firstTarget.Get<BaseActor>() is { } actor)
        {
            HitTr = firstTarget;
            LookAt(actor);
        }
    }

    private static void LookAt(BaseActor actor)
    {
        var view = CameraManager.Instance.targetViewController;
        var screens = UIManager.Instance;
        // While the interface is away nobody would see the sheet, and its end would leave the main screen empty.
        if (!view.isTargetTouch || screens.IsPageOpen || !screens.canvasGroup.CatchesPointer
            || !Tutor.MayTouch(actor.actorId)
            || view.IsTargetView && view.targetActor == actor)
        {
            return;
        }

        if (screens.IsActivated(E_UIType.PictureUI))
        {
            view.StartTargetView(TargetViewTargetType.Traveler, actor.Object, actor.targetViewOffset, null);
        }
        else
        {
            screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, actor, null));
        }
    }

    /// <summary>Boxes before travelers, whatever stands in front of them, and whom a lesson means before others.</summary>
    private SceneObject? Pick(float x, float y)
    {
        Rays.All(PickingRay(x, y), _hits, RayLength);
        SceneObject? traveler = null;
        foreach (var hit in _hits)
        {
            if (hit.Object.Tag == ConstantValue.TAG_TREASUREBOX)
            {
                return hit.Object;
            }

            if (hit.Object.Get<BaseActor>() is { } actor && (traveler is null || !Tutor.MayTouch(traveler.Get<BaseActor>()!.actorId) && Tutor.MayTouch(actor.actorId)))
            {
                traveler = actor.Object;
            }
        }

        return traveler;
    }

    private Ray PickingRay(float x, float y) => Camera.Main is { } camera ? camera.ScreenToRay(new Vector2(x, y) * TouchRate) : default;
}
