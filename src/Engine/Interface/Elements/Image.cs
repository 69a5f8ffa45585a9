using System.Numerics;

namespace Tindra.Engine;

public enum ImageKind { Plain, FilledAcross, FilledUp, FilledRound }

/// <summary>Shows a sprite. Without one it draws nothing and still catches pointers.</summary>
public class Image : Graphic
{
    // A filled circle is painted anew for each of so many steps; the other fillings only show a part.
    private const int RoundSteps = 120;
    private Sprite? _sprite;
    private ImageKind _kind;
    private float _fill = 1;
    private bool _keepsShape = true;
    private float _radius;

    /// <summary>A clock goes through the same steps again and again.</summary>
    private ImageDrawing?[] _steps = [];
    private (Sprite?, bool, float) _stepped;

    public Sprite? Sprite
    {
        get => _sprite;
        set => Set(ref _sprite, value);
    }

    public ImageKind Kind
    {
        get => _kind;
        set => Set(ref _kind, value);
    }

    /// <summary>How much of a filled picture shows, 0 to 1: from the left, from below, or clockwise from the top.</summary>
    public float Fill
    {
        get => _fill;
        set
        {
            var steps = Step(_fill);
            _fill = Math.Clamp(value, 0, 1);
            if (_kind == ImageKind.FilledRound && Step(_fill) != steps)
            {
                Change();
            }
        }
    }

    /// <summary>An icon is not bent when its area has another shape.</summary>
    public bool KeepsShape
    {
        get => _keepsShape;
        set => Set(ref _keepsShape, value);
    }

    /// <summary>Rounds the corners of a photo.</summary>
    public float Radius
    {
        get => _radius;
        set => Set(ref _radius, value);
    }

    internal override Vector4 Shown => _kind switch
    {
        ImageKind.FilledAcross => new Vector4(0, 0, _fill, 1),
        ImageKind.FilledUp => new Vector4(0, 1 - _fill, 1, 1),
        _ => new Vector4(0, 0, 1, 1),
    };

    protected internal override Drawing? Look()
    {
        if (_sprite is null)
        {
            return null;
        }

        if (_kind == ImageKind.FilledRound)
        {
            return LookAtStep(_sprite, Step(_fill));
        }

        return _sprite.Stretches
            ? _sprite.Drawing
            : new ImageDrawing(_sprite, RoundSteps, _keepsShape, _radius);
    }

    protected internal override Vector2 Measure(float width) => _sprite?.Size ?? default;

    private ImageDrawing LookAtStep(Sprite sprite, int step)
    {
        var now = (_sprite, _keepsShape, _radius);
        if (_stepped != now)
        {
            (_stepped, _steps) = (now, new ImageDrawing?[RoundSteps + 1]);
        }

        return _steps[step] ??= new ImageDrawing(sprite, step, _keepsShape, _radius);
    }

    private static int Step(float fill) => (int)MathF.Ceiling(fill * RoundSteps);

    /// <param name="Steps">So much of it shows, clockwise from the top.</param>
    private sealed record ImageDrawing(Sprite Sprite, int Steps, bool KeepsShape, float Radius) : Drawing
    {
        public override float Margin => Sprite.Drawing.Margin;

        public override void Paint(Pen pen, float width, float height)
        {
            pen.ClipToSlice(width, height, 360f * Steps / RoundSteps);
            if (Radius > 0)
            {
                pen.ClipTo(0, 0, width, height, Radius);
            }

            var size = new Vector2(width, height);
            if (KeepsShape && !Sprite.Stretches)
            {
                size = Sprite.Size * Math.Min(width / Sprite.Size.X, height / Sprite.Size.Y);
            }

            pen.Move((width - size.X) / 2, (height - size.Y) / 2);
            Sprite.Drawing.Paint(pen, size.X, size.Y);
        }
    }
}
