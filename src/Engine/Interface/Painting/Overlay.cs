using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// Developers' tools, drawn anew in every frame over everything else. Places count from the upper left corner of the screen, or of the scroll view that is open; y goes down.
/// </summary>
public sealed class Overlay
{
    private const float TextSize = 15;
    private static readonly PlainPaper Ground = new(Theme.Ink.WithAlpha(0.72f), 8);
    private static readonly PlainPaper Raised = new(Theme.Blue.Darker(0.3f), 8);
    private readonly Host _host;
    private readonly List<Vector4> _areas = [];
    private List<Picture> _shown = [];
    private List<Picture> _before = [];
    private Quads? _quads;
    private Vector4 _clip;
    private Vector2 _origin;

    internal Overlay(Host host) => _host = host;

    /// <summary>The color of labels.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>A dark ground for what comes after.</summary>
    public void Box(float x, float y, float width, float height)
    {
        _areas.Add(new Vector4(_origin.X + x, _origin.Y + y, _origin.X + x + width, _origin.Y + y + height));
        Put(Ground, x, y, width, height);
    }

    /// <summary>Wrapped text; returns its height.</summary>
    public float Label(float x, float y, float width, string text)
    {
        if (text.Length == 0)
        {
            return 0;
        }

        var height = TextSetter.Set(text, Font.Body, TextSize, width).Size.Y;
        Put(new TextDrawing(text, Font.Body, TextSize, Color, Align.UpperLeft, true, false, default, default), x, y, width, height);
        return height;
    }

    /// <summary>True in the frame in which it was clicked.</summary>
    public bool Button(float x, float y, float width, float height, string text)
    {
        var area = new Vector4(_origin.X + x, _origin.Y + y, _origin.X + x + width, _origin.Y + y + height);
        _areas.Add(area);
        Put(Raised, x, y, width, height);
        Put(new TextDrawing(text, Font.Label, TextSize, Color.White, Align.MiddleCenter, false, false, default, default), x, y, width, height);
        return _host.Pointer.Released && Inside(area, _host.Pointer.Position);
    }

    /// <summary>What follows lies in this window and moves up by the position, until <see cref="EndScroll"/>. The wheel moves it.</summary>
    /// <returns>The position, kept between 0 and what the content allows.</returns>
    public float BeginScroll(float x, float y, float width, float height, float position, float contentHeight)
    {
        Box(x, y, width, height);
        var window = _areas[^1];
        if (Inside(window, _host.Pointer.Position))
        {
            position += _host.Pointer.Wheel * 400;
        }

        position = Math.Clamp(position, 0, Math.Max(0, contentHeight - height));
        _clip = window;
        _origin = new Vector2(window.X, window.Y - position);
        return position;
    }

    public void EndScroll()
    {
        _clip = new Vector4(0, 0, _host.Device.View.X, _host.Device.View.Y);
        _origin = default;
    }

    /// <summary>Does something of the last picture lie there? The world is not touched through it.</summary>
    internal bool Covers(Vector2 pixel)
    {
        foreach (var area in _areas)
        {
            if (Inside(area, pixel))
            {
                return true;
            }
        }

        return false;
    }

    internal void Draw(Quads quads)
    {
        _quads = quads;
        _areas.Clear();
        (_shown, _before) = (_before, _shown);
        EndScroll();
        _host.Stage.RunOverlays();
        // Released only now: what is shown again was never without a user.
        foreach (var picture in _before)
        {
            _host.Pictures.Release(picture);
        }

        _before.Clear();
    }

    private bool Inside(Vector4 area, Vector2 pixel)
    {
        var y = _host.Device.View.Y - pixel.Y;
        return pixel.X >= area.X && pixel.X < area.Z && y >= area.Y && y < area.W;
    }

    private void Put(Drawing drawing, float x, float y, float width, float height)
    {
        var picture = _host.Pictures.Use(drawing, width, height, _host.Pictures.Scale);
        _shown.Add(picture);
        _quads!.Add(picture, _origin + new Vector2(x, y), _clip);
    }
}
