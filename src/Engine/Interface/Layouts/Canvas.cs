using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// The root of screen elements: it covers the picture, in units of its reference size, which always fits into it as a whole. Switched off, it neither shows anything nor takes pointers.
/// </summary>
public sealed class Canvas : Component
{
    private Vector2 _reference = new(720, 1280);
    private int _order;

    public Vector2 Reference
    {
        get => _reference;
        set
        {
            _reference = value;
            Fit();
        }
    }

    /// <summary>Higher ones lie above.</summary>
    public int Order
    {
        get => _order;
        set
        {
            _order = value;
            if (HasObject && IsRunning)
            {
                Host.Current.Layout.Close(this);
                Host.Current.Layout.Open(this);
            }
        }
    }

    public Vector2 Size => Object.Rect!.Size;

    /// <summary>Screen pixels of one unit.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>Follows the shape of the picture.</summary>
    public void Fit()
    {
        if (!HasObject || Host.Find() is not { } host)
        {
            return;
        }

        var view = host.Device.View;
        PixelsPerUnit = MathF.Min(view.X / _reference.X, view.Y / _reference.Y);
        var rect = Rect.On(Object);
        rect.Pivot = new Vector2(0.5f);
        rect.Size = view / PixelsPerUnit;
        Object.LocalScale = new Vector3(PixelsPerUnit, PixelsPerUnit, 1);
        Object.Position = new Vector3(view / 2, 0);
    }

    protected internal override void OnAttached() => Fit();

    protected internal override void OnEnabled()
    {
        Fit();
        Host.Current.Layout.Open(this);
    }

    protected internal override void OnDisabled() => Host.Current.Layout.Close(this);
}
