namespace Tindra.Driver;

/// <summary>Touches of what hangs over the world, and may have to be brought into view first.</summary>
public static class WorldTouches
{
    /// <summary>Touches an icon; or else moves the world a little towards it.</summary>
    public static bool TryReach(this TestGame game, SceneObject icon)
    {
        var (window, middle) = (game.Host.Device.View, game.Host.Device.View / 2);
        var at = icon.Rect!.ToScreen(default);
        if (at.X > 0 && at.X < window.X && game.TryTap(icon))
        {
            return true;
        }

        game.Pull(middle, Vector2.Clamp((middle - at) / 5, new Vector2(-150), new Vector2(150)));
        return false;
    }

    /// <summary>Moves the world, and holds still before the end, so that it does not go on by itself.</summary>
    public static void Pull(this TestGame game, Vector2 from, Vector2 way)
    {
        var pointer = game.Host.Pointer;
        pointer.Move(from.X, from.Y);
        pointer.Press();
        for (var i = 1; i <= 9; i++)
        {
            var at = from + way * Math.Min(1, i / 5f);
            pointer.Move(at.X, at.Y);
            game.Step();
        }

        pointer.Release();
        game.Step();
    }
}
