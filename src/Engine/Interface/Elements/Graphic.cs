using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// An element that shows something or catches pointers. It only says how it looks; the painted picture is kept and copied. Moving, scaling, fading and tinting repaint nothing.
/// </summary>
public abstract class Graphic : Component
{
    /// <summary>The picture, while it is shown.</summary>
    internal Picture? Picture;

    /// <summary>The picture may be another one now.</summary>
    internal bool Changed = true;

    private Color _color = Color.White;

    /// <summary>Multiplies the picture's own colors.</summary>
    public Color Color
    {
        get => _color;
        set
        {
            if (_color != value)
            {
                var old = _color;
                _color = value;
                Recolored(old);
            }
        }
    }

    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }

    /// <summary>Pointers stop here, also when nothing is drawn.</summary>
    public virtual bool CatchesPointer { get; set; } = true;

    public Rect Rect => Object.Rect!;

    /// <summary>What the picture is multiplied with; texts that are painted in color keep only the alpha.</summary>
    internal virtual Color Tint => Color;

    /// <summary>Which part of the picture shows: left, top, right, bottom, 0 to 1.</summary>
    internal virtual Vector4 Shown => new(0, 0, 1, 1);

    /// <summary>How it looks now; null for nothing. Asked only after <see cref="Change"/> or a new size.</summary>
    protected internal abstract Drawing? Look();

    /// <summary>The size that the content asks for when it may be that wide; 0: as it likes.</summary>
    protected internal virtual Vector2 Measure(float width) => default;

    protected void Change() => Changed = true;

    private protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            ChangeSize();
        }
    }

    /// <summary>It may want more or less room now.</summary>
    private protected void ChangeSize()
    {
        Change();
        if (HasObject && (Rect.FitsWidth || Rect.FitsHeight))
        {
            Rect.ChangedLayout();
        }
    }

    internal virtual void Resized() => Changed = true;

    internal virtual void Recolored(Color old) { }

    protected internal override void OnAttached() => Rect.On(Object).Graphic = this;

    protected internal override void OnDisabled()
    {
        Picture = Host.Current.Pictures.Release(Picture);
        Changed = true;
    }
}

/// <summary>Draws nothing and catches pointers.</summary>
public class TouchArea : Graphic
{
    protected internal override Drawing? Look() => null;
}
