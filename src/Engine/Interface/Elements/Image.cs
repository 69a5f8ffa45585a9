using System.Numerics;

namespace Tindra.Engine;

public enum ImageKind { Plain, NinePart, Repeated, FilledAcross, FilledUp, FilledRound }

/// <summary>Shows a sprite. Without one it draws nothing and still catches pointers.</summary>
public class Image : Graphic
{
    // A filled circle is painted anew for each of so many steps; the other fillings only show a part.
    private const int RoundSteps = 120;
    private Sprite? _sprite;
    private ImageKind _kind;
    private Edges _border;
    private float _fill = 1;
    private bool _keepsShape = true;
    private float _radius;

    /// <summary>A clock goes through the same steps again and again.</summary>
    private ImageDrawing?[] _steps = [];
    private (Sprite?, Edges, bool, float) _stepped;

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

    /// <summary>What a nine-part picture leaves unstretched, in its own units.</summary>
    public Edges Border
    {
        get => _border;
        set => Set(ref _border, value);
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
            : new ImageDrawing(_sprite, _kind is ImageKind.FilledAcross or ImageKind.FilledUp ? ImageKind.Plain : _kind, _border, RoundSteps, _keepsShape, _radius);
    }

    protected internal override Vector2 Measure(float width) => _sprite?.Size ?? default;

    private ImageDrawing LookAtStep(Sprite sprite, int step)
    {
        var now = (_sprite, _border, _keepsShape, _radius);
        if (_stepped != now)
        {
            (_stepped, _steps) = (now, new ImageDrawing?[RoundSteps + 1]);
        }

        return _steps[step] ??= new ImageDrawing(sprite, ImageKind.FilledRound, _border, step, _keepsShape, _radius);
    }

    private static int Step(float fill) => (int)MathF.Ceiling(fill * RoundSteps);

    private sealed record ImageDrawing(Sprite Sprite, ImageKind Kind, Edges Border, int Steps, bool KeepsShape, float Radius) : Drawing
    {
        public override float Margin => Sprite.Drawing.Margin;

        internal override bool NeedsCard => Sprite.Drawing.NeedsCard;

        public override void Paint(Pen pen, float width, float height)
        {
            if (Kind == ImageKind.FilledRound)
            {
                pen.ClipToSlice(width, height, 360f * Steps / RoundSteps);
            }

            if (Radius > 0)
            {
                pen.ClipTo(0, 0, width, height, Radius);
            }

            switch (Kind)
            {
                case ImageKind.NinePart when !Sprite.Stretches:
                    PaintNine(pen, width, height);
                    break;
                case ImageKind.Repeated when !Sprite.Stretches:
                    PaintTiles(pen, width, height);
                    break;
                default:
                    var size = new Vector2(width, height);
                    if (KeepsShape && !Sprite.Stretches)
                    {
                        size = Sprite.Size * Math.Min(width / Sprite.Size.X, height / Sprite.Size.Y);
                    }

                    pen.Move((width - size.X) / 2, (height - size.Y) / 2);
                    Sprite.Drawing.Paint(pen, size.X, size.Y);
                    break;
            }
        }

        private void PaintTiles(Pen pen, float width, float height)
        {
            pen.ClipTo(0, 0, width, height);
            for (var y = 0f; y < height; y += Sprite.Size.Y)
            {
                for (var x = 0f; x < width; x += Sprite.Size.X)
                {
                    pen.Save();
                    pen.Move(x, y);
                    Sprite.Drawing.Paint(pen, Sprite.Size.X, Sprite.Size.Y);
                    pen.Restore();
                }
            }
        }

        private void PaintNine(Pen pen, float width, float height)
        {
            ReadOnlySpan<float> fromX = [0, Border.Left, Sprite.Size.X - Border.Right, Sprite.Size.X];
            ReadOnlySpan<float> fromY = [0, Border.Top, Sprite.Size.Y - Border.Bottom, Sprite.Size.Y];
            ReadOnlySpan<float> toX = [0, Border.Left, width - Border.Right, width];
            ReadOnlySpan<float> toY = [0, Border.Top, height - Border.Bottom, height];
            for (var part = 0; part < 9; part++)
            {
                var (column, row) = (part % 3, part / 3);
                var from = new Vector2(fromX[column + 1] - fromX[column], fromY[row + 1] - fromY[row]);
                var to = new Vector2(toX[column + 1] - toX[column], toY[row + 1] - toY[row]);
                if (from.X <= 0 || from.Y <= 0 || to.X <= 0 || to.Y <= 0)
                {
                    continue;
                }

                pen.Save();
                pen.ClipTo(toX[column], toY[row], toX[column + 1], toY[row + 1]);
                pen.Move(toX[column], toY[row]);
                pen.Stretch(to.X / from.X, to.Y / from.Y);
                pen.Move(-fromX[column], -fromY[row]);
                Sprite.Drawing.Paint(pen, Sprite.Size.X, Sprite.Size.Y);
                pen.Restore();
            }
        }
    }
}
