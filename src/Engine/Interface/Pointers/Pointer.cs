using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// The mouse, real or moved by a test. Feed it positions, presses, wheel and keys as they come; each frame it delivers them to screen elements and answers what the world may ask.
/// </summary>
public sealed class Pointer
{
    private readonly Host _host;
    private readonly List<Input> _coming = [];
    private readonly PointerTargets _targets;
    private readonly List<Finger> _fingers = [];
    private Vector2 _fed;

    internal Pointer(Host host)
    {
        _host = host;
        _targets = new PointerTargets(host);
        Position = _fed = host.Device.View / 2;
    }

    private enum Kind { Move, Press, Release, Wheel, Escape }

    /// <summary>Pixels of the game's screen, origin in the lower left corner; always inside it.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>The primary button went down in this frame.</summary>
    public bool Pressed { get; private set; }

    public bool Held { get; private set; }

    /// <summary>The primary button went up in this frame.</summary>
    public bool Released { get; private set; }

    /// <summary>-0.1 for each notch upwards.</summary>
    public float Wheel { get; private set; }

    /// <summary>Escape, or a device's back key, went down in this frame.</summary>
    public bool Back { get; private set; }

    /// <summary>
    /// The element that catches the pointer; null leaves it to the world. Taken before this frame's events reach anybody, and kept for the frame:
    /// the press that closes a window does not also touch the world behind it.
    /// </summary>
    public SceneObject? Over { get; private set; }

    /// <summary>Asked in every frame with the element that would catch the pointer, null for the world; says who gets it.</summary>
    public Func<SceneObject?, SceneObject?>? Guard { get; set; }

    /// <summary>Is there such an element, or a developer's tool?</summary>
    public bool OverInterface { get; private set; }

    /// <summary>Fingers on a touch screen, in the order in which they came. The first one also moves the pointer; a mouse is no finger.</summary>
    public IReadOnlyList<Finger> Fingers => _fingers;

    /// <summary>A press that moves further than this, in pixels, is a drag: half a centimeter.</summary>
    public int DragThreshold
    {
        get => _targets.Threshold;
        set => _targets.Threshold = value;
    }

    /// <summary>The element that lies topmost there, whoever gets its touches.</summary>
    public SceneObject? At(Vector2 pixel) => _targets.Find(pixel);

    public void Move(float x, float y)
    {
        // Strictly inside: outside, the world would see touches end and begin at the border.
        var most = _host.Device.View - Vector2.One * 0.01f;
        _fed = Vector2.Clamp(new Vector2(x, y), Vector2.Zero, most);
        if (_coming.Count > 0 && _coming[^1].Kind == Kind.Move)
        {
            // Only the latest place counts; a paused game would collect them for hours.
            _coming.RemoveAt(_coming.Count - 1);
        }

        _coming.Add(new Input(Kind.Move, _fed));
    }

    public void Press() => _coming.Add(new Input(Kind.Press, _fed));

    public void Release() => _coming.Add(new Input(Kind.Release, _fed));

    /// <param name="notches">Upwards, away from the player, is positive.</param>
    public void Turn(float notches) => _coming.Add(new Input(Kind.Wheel, _fed, notches));

    /// <summary>The fingers that are down now.</summary>
    public void SetFingers(params ReadOnlySpan<(int Id, Vector2 Position)> fingers)
    {
        _fingers.Clear();
        foreach (var (id, position) in fingers)
        {
            _fingers.Add(new Finger(id, position, OverInterface: false));
        }
    }

    public void PressBack() => _coming.Add(new Input(Kind.Escape, _fed));

    /// <summary>Takes what came until the button changes once: a press and its release are never in one frame.</summary>
    internal void Deliver()
    {
        (Pressed, Released, Back, Wheel) = (false, false, false, 0);
        var before = Position;
        var notches = 0f;
        var taken = 0;
        for (; taken < _coming.Count && !(Pressed || Released); taken++)
        {
            var next = _coming[taken];
            if (next.Kind == Kind.Escape && Back)
            {
                break;
            }

            Position = next.At;
            Pressed = next.Kind == Kind.Press && !Held;
            Released = next.Kind == Kind.Release && Held;
            Back |= next.Kind == Kind.Escape;
            notches += next.Notches;
        }

        _coming.RemoveRange(0, taken);
        Held = Held && !Released || Pressed;
        Wheel = notches * -0.1f;
        Over = _targets.Find(Position);
        if (Guard is { } guard)
        {
            Over = guard(Over);
        }

        OverInterface = Over is not null || _host.Overlay.Covers(Position);
        for (var i = 0; i < _fingers.Count; i++)
        {
            _fingers[i] = _fingers[i] with { OverInterface = _targets.Find(_fingers[i].Position) is not null };
        }

        _targets.Deliver(Over, Position, Position - before, Pressed, Released, notches);
    }

    private readonly record struct Input(Kind Kind, Vector2 At, float Notches = 0);
}
