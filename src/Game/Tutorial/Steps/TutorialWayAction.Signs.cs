namespace Stillwater.Tutorial;

/// <summary>Which of the signs can be touched now.</summary>
public sealed partial class TutorialWayAction
{
    // Seconds that something nearer to the goal may move or be covered, before the hand goes elsewhere.
    private const float Patience = 1.2f;

    // Pixels of a 1280 high picture that something may move between two looks: what floats, floats slower.
    private const float Still = 5;

    /// <summary>Where each was at the last look, and since when it cannot be touched.</summary>
    private readonly Dictionary<TutorialSign, (Vector2 Place, float Wait)> _places = [];

    /// <param name="isDone">Only the news is left.</param>
    private TutorialSign? Nearest(bool isDone)
    {
        foreach (var sign in signs)
        {
            if (isDone && sign is not ControlSign { Screen: E_UIType.CommonResultUI })
            {
                return null;
            }

            if (sign.Find() is not { IsLive: true } target)
            {
                _places.Remove(sign);
                continue;
            }

            var at = sign.IsInWorld ? InWorld(target, sign.Height) : TutorialGuideHand.Middle(target);
            var isKnown = _places.TryGetValue(sign, out var before);
            var isStill = sign.IsInWorld || isKnown && Vector2.Distance(before.Place, at) * ConstantValue.DEFAULT_HEIGHT / Host.Current.Device.View.Y < Still;
            var canTouch = isStill && CanTouch(sign, target, at);
            _places[sign] = (at, canTouch ? 0 : before.Wait + Look);
            if (!canTouch && before.Wait < Patience && before.Wait + Look >= Patience && sign.Place is { } place)
            {
                _places[sign] = (at, 0);
                LookAt(place.Position);
            }

            if (canTouch || before.Wait < Patience)
            {
                return canTouch ? sign : null;
            }
        }

        return null;
    }

    /// <summary>Nothing covers it, and it is not too dear.</summary>
    private static bool CanTouch(TutorialSign sign, SceneObject target, Vector2 at)
    {
        var view = Host.Current.Device.View;
        if (at.X < 0 || at.Y < 0 || at.X > view.X || at.Y > view.Y)
        {
            return false;
        }

        var over = Host.Current.Pointer.At(at);
        if (sign.IsInWorld)
        {
            return over is null;
        }

        return over?.IsPartOf(target) == true && target.Get<Selectable>()?.CanBeUsed != false && target.Get<BaseUpgradeButton>()?.IsUpgradeAble() != false;
    }

    /// <summary>As at home, but there.</summary>
    private static void LookAt(Vector3 place)
    {
        var cameras = CameraManager.Instance;
        var home = cameras.GetOriginDataByDefaultCamera();
        var far = (home.cameraPos.Y - place.Y) / Math.Max(0.1f, -home.cameraFoward.Y);
        cameras.cameraMoveController.NormalCameraMove(home with { cameraPos = place - home.cameraFoward * far });
    }

    private static Vector2 InWorld(SceneObject target, Vector3 height)
    {
        var place = Camera.Main?.WorldToScreen(target.Position + height) ?? default;
        return new Vector2(place.X, place.Y);
    }
}
