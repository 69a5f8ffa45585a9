namespace Stillwater.Tutorial;

/// <summary>Which of the signs can be touched now.</summary>
public sealed partial class TutorialWayAction
{
    // Seconds that something nearer to the goal may move or be covered, before the hand goes elsewhere.
    private const float Patience = 1.2f;

    // The same for what is out of sight: it does not come by itself.
    private const float Glimpse = 0.2f;

    // Pixels of a 1280 high picture that something may move between two looks: what floats, floats slower.
    private const float Still = 5;

    /// <summary>Where each was at the last look, and since when it cannot be touched.</summary>
    private readonly Dictionary<TutorialSign, (Vector2 Place, float Wait)> _places = [];

    /// <summary>What the camera was sent to last.</summary>
    private TutorialSign? _lookedAt;

    /// <summary>The camera is on its way to something.</summary>
    private static bool IsFlying => CameraManager.Instance.cameraMoveController.IsMoving;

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
            // With the world the hand moves along.
            var isStill = sign.Place is not null || isKnown && Vector2.Distance(before.Place, at) * ConstantValue.DEFAULT_HEIGHT / Host.Current.Device.View.Y < Still;
            var canTouch = isStill && CanTouch(sign, target, at) && (!sign.IsInWorld || IsWellSeen(at) || _lookedAt == sign);
            var wait = canTouch ? 0 : IsFlying && _lookedAt == sign ? before.Wait : before.Wait + Look;
            if ((IsInView(at) && (!sign.IsInWorld || IsWellSeen(at)) ? before.Wait < Patience && wait >= Patience : wait >= Glimpse) && sign.Place is { } place && !IsInMiddle(at) && !Host.Current.Pointer.Held)
            {
                (wait, _lookedAt, _tutorialUI.Sought) = (0, sign, place);
                CameraManager.Instance.cameraMoveController.LookAt(place.Position);
            }

            _places[sign] = (at, wait);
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
        if (!IsInView(at))
        {
            return false;
        }

        var over = Host.Current.Pointer.At(at);
        if (sign.IsInWorld)
        {
            // Hearts over a friend can always be picked up, and then the friend is free.
            return over is null || over.GetAbove<WorldIconHeartSlot>() is not null;
        }

        return over?.IsPartOf(target) == true && target.Get<Selectable>()?.CanBeUsed != false && target.Get<BaseUpgradeButton>()?.IsUpgradeAble() != false;
    }

    /// <summary>What covers it there is a screen, and no other view would help.</summary>
    private static bool IsInMiddle(Vector2 at) => Vector2.Abs(at / Host.Current.Device.View - new Vector2(0.5f)) is { X: < 0.2f, Y: < 0.2f };

    /// <summary>Far from the edges, where somebody small would be overlooked.</summary>
    private static bool IsWellSeen(Vector2 at) => Vector2.Abs(at / Host.Current.Device.View - new Vector2(0.5f)) is { X: < 0.28f, Y: < 0.32f };

    private static bool IsInView(Vector2 at)
    {
        var view = Host.Current.Device.View;
        return at.X >= 0 && at.Y >= 0 && at.X <= view.X && at.Y <= view.Y;
    }

    private static Vector2 InWorld(SceneObject target, Vector3 height)
    {
        var place = Camera.Main?.WorldToScreen(target.Position + height) ?? default;
        return new Vector2(place.X, place.Y);
    }
}
