using System.Numerics;

namespace Tindra.Engine;

/// <summary>Moves its content behind a window: dragged, thrown, turned by the wheel, springing back at the ends.</summary>
public class ScrollView : Component, IBeginDrag, IDrag, IEndDrag, IPointerWheel
{
    // Part of the speed that is left after one second of running on.
    private const float Slide = 0.135f;
    private const float SpringTime = 0.1f;

    // Units for each notch of the wheel.
    private const float WheelStep = 90;
    private Vector2 _speed;
    private Vector2 _grabbed;
    private Vector2 _contentAtGrab;
    private Vector2 _last;

    /// <summary>What moves. Its anchored position may also be set or tweened from outside.</summary>
    public Rect? Content { get; set; }

    /// <summary>What it is seen through; this element itself unless another one is given.</summary>
    public Rect? Viewport { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>It runs on after being let go.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>It can be pulled a little beyond its ends.</summary>
    public bool Elastic { get; set; } = true;

    public bool Dragging { get; private set; }

    /// <summary>The normalized position, whenever the content has moved.</summary>
    public Signal<Vector2> Changed { get; } = new();

    /// <summary>0 to 1: x from left to right, y from below to the top. Setting it stops the content.</summary>
    public Vector2 Position
    {
        get
        {
            var (low, high) = Room();
            var hidden = ContentSize - View.Size;
            return new Vector2(hidden.X > 0 ? Math.Clamp(-low.X / hidden.X, 0, 1) : 0, hidden.Y > 0 ? Math.Clamp(1 - high.Y / hidden.Y, 0, 1) : 1);
        }
        set
        {
            _speed = default;
            var (low, high) = Room();
            var hidden = Vector2.Max(ContentSize - View.Size, default);
            Place(Content!.AnchoredPosition + new Vector2(-hidden.X * value.X - low.X, hidden.Y * (1 - value.Y) - high.Y));
        }
    }

    /// <summary>1 is the top.</summary>
    public float VerticalPosition
    {
        get => Position.Y;
        set => Position = Position with { Y = value };
    }

    private Rect View => Viewport ?? Object.Rect!;

    private Vector2 ContentSize => Content!.Size * new Vector2(Content.Object.LocalScale.X, Content.Object.LocalScale.Y);

    public void Stop() => _speed = default;

    public virtual void OnBeginDrag(PointerData data)
    {
        if (Content is not null)
        {
            Dragging = true;
            _speed = default;
            _grabbed = View.FromScreen(data.Position);
            _contentAtGrab = Content.AnchoredPosition;
        }
    }

    public virtual void OnDrag(PointerData data)
    {
        if (!Dragging || Content is null)
        {
            return;
        }

        var place = _contentAtGrab + Mask(View.FromScreen(data.Position) - _grabbed);
        var over = Excess(place - Content.AnchoredPosition);
        place += over;
        if (Elastic)
        {
            // The further beyond the end, the heavier it gets.
            place -= new Vector2(Heavy(over.X, View.Width), Heavy(over.Y, View.Height));
        }

        Place(place);

        static float Heavy(float over, float size) => size <= 0 ? 0 : (1 - 1 / (MathF.Abs(over) * 0.55f / size + 1)) * size * MathF.Sign(over);
    }

    public virtual void OnEndDrag(PointerData data) => Dragging = false;

    public virtual void OnPointerWheel(PointerData data)
    {
        if (Content is null)
        {
            return;
        }

        _speed = default;
        var step = -data.Wheel * WheelStep;
        var move = Vertical ? new Vector2(0, step) : new Vector2(-step, 0);
        Place(Content.AnchoredPosition + move + Excess(move));
    }

    protected internal override void OnAfterUpdate()
    {
        if (Content is null)
        {
            return;
        }

        var delta = (float)Time.UnscaledDelta;
        if (delta <= 0)
        {
            return;
        }

        var at = Content.AnchoredPosition;
        if (Dragging)
        {
            _speed = Vector2.Lerp(_speed, (at - _last) / delta, Math.Min(1, delta * 10));
        }
        else
        {
            Run(at, delta);
        }

        if (Content.AnchoredPosition != _last)
        {
            _last = Content.AnchoredPosition;
            Changed.Raise(Position);
        }
    }

    protected internal override void OnDisabled()
    {
        Dragging = false;
        _speed = default;
    }

    /// <summary>The one step of a content that nobody holds.</summary>
    private void Run(Vector2 at, float delta)
    {
        var back = Excess(default);
        if (back == default && _speed == default)
        {
            return;
        }

        var next = new Vector2(Axis(at.X, back.X, ref _speed.X), Axis(at.Y, back.Y, ref _speed.Y));
        var over = Elastic ? default : Excess(next - at);
        Place(next + over);

        float Axis(float from, float back, ref float speed)
        {
            if (back != 0 && Elastic)
            {
                // A damped spring towards the end.
                var strength = 2 / SpringTime;
                var x = strength * delta;
                var fall = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
                var pull = (speed - strength * back) * delta;
                speed = (speed - strength * pull) * fall;
                var place = from + back + (-back + pull) * fall;
                if (MathF.Abs(from + back - place) < 0.2f)
                {
                    speed = 0;
                    return from + back;
                }

                return place;
            }

            speed = Inertia ? speed * MathF.Pow(Slide, delta) : 0;
            speed = MathF.Abs(speed) < 1 ? 0 : speed;
            return from + speed * delta;
        }
    }

    private void Place(Vector2 position)
    {
        var now = Content!.AnchoredPosition;
        Content.AnchoredPosition = new Vector2(Horizontal ? position.X : now.X, Vertical ? position.Y : now.Y);
    }

    private Vector2 Mask(Vector2 move) => new(Horizontal ? move.X : 0, Vertical ? move.Y : 0);

    /// <summary>How far the content's lower left corner lies right of the view's, and its upper right corner above.</summary>
    private (Vector2 Low, Vector2 High) Room()
    {
        var content = Content!;
        var scale = new Vector2(content.Object.LocalScale.X, content.Object.LocalScale.Y);
        var pivot = new Vector2(content.Object.LocalPosition.X, content.Object.LocalPosition.Y);
        if (content.Parent != View)
        {
            pivot = View.FromScreen(content.ToScreen(default));
        }

        return (pivot + content.Low * scale - View.Low, pivot + content.High * scale - View.High);
    }

    /// <summary>What is missing to be within the ends after a move. Content that is smaller than the view stays at the top, or left.</summary>
    private Vector2 Excess(Vector2 move)
    {
        var (low, high) = Room();
        return Mask(new Vector2(Back(low.X + move.X, high.X + move.X), -Back(-high.Y - move.Y, -low.Y - move.Y)));

        // How far the content's near and far end lie beyond those of the view.
        static float Back(float near, float far) => far < near || near > 0.01f ? -near : far < -0.01f ? -far : 0;
    }
}
