/*
 * Builds a host with one canvas on a manual clock and plays the mouse for interface tests. Element
 * wraps a part in an object of a given size, and Add hangs it into the canvas. Press, MoveTo and
 * Release first change the pointer and then step the host by a sixtieth of a second, so a test can
 * look at the outcome as soon as they return.
 */
namespace Tindra.Tests.Interface;

/// <summary>A run with one canvas; the mouse does what the test says.</summary>
internal sealed class Screen : IDisposable
{
    public readonly Host Host = new(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch) });
    public readonly SceneObject Canvas;

    public Screen() => Canvas = Host.Scenes.Add(new SceneObject("Canvas", new Canvas()));

    public static T Element<T>(T part, float width, float height, params ReadOnlySpan<SceneObject?> children) where T : Component
    {
        var one = new SceneObject(typeof(T).Name, part);
        Rect.On(one).Size = new Vector2(width, height);
        one.Add(children);
        return part;
    }

    public T Add<T>(T part, float x = 0, float y = 0) where T : Component
    {
        Canvas.Add(part);
        // The part must have an object with a rect by now, as Element gives it; without one this
        // throws.
        part.Object.Rect!.AnchoredPosition = new Vector2(x, y);
        return part;
    }

    public void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            Host.Step(1 / 60.0);
        }
    }

    public void Press(Vector2 at)
    {
        Host.Pointer.Move(at.X, at.Y);
        Host.Pointer.Press();
        Frames();
    }

    public void MoveTo(Vector2 at)
    {
        Host.Pointer.Move(at.X, at.Y);
        Frames();
    }

    public void Release()
    {
        Host.Pointer.Release();
        Frames();
    }

    /// <summary>
    /// Press and release fall into two separate frames.
    /// </summary>
    public void Tap(Vector2 at)
    {
        Press(at);
        Release();
    }

    public void Dispose() => Host.Dispose();
}
