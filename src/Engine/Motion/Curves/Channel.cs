using System.Numerics;

namespace Tindra.Engine;

/// <summary>One value of a kind of object that motion can read and write: tweens, clips and films all move things through these.</summary>
public sealed class Channel
{
    public static readonly Channel LocalPosition = Of<SceneObject>(static one => new(one.LocalPosition, 0), static (one, value) => one.LocalPosition = value.AsVector3());
    public static readonly Channel WorldPosition = Of<SceneObject>(static one => new(one.Position, 0), static (one, value) => one.Position = value.AsVector3());
    public static readonly Channel LocalEuler = Of<SceneObject>(static one => new(one.LocalEuler, 0), static (one, value) => one.LocalEuler = value.AsVector3());
    public static readonly Channel LocalScale = Of<SceneObject>(static one => new(one.LocalScale, 0), static (one, value) => one.LocalScale = value.AsVector3());

    /// <summary>The place of an element of a screen, measured from its anchors.</summary>
    public static readonly Channel AnchoredPosition = Of<SceneObject>(static one => new(Rect.On(one).AnchoredPosition, 0, 0), static (one, value) => Rect.On(one).AnchoredPosition = value.AsVector2());
    public static readonly Channel Size = Of<SceneObject>(static one => new(Rect.On(one).SizeDelta, 0, 0), static (one, value) => Rect.On(one).SizeDelta = value.AsVector2());
    public static readonly Channel GroupAlpha = Of<Group>(static group => new(group.Alpha), static (group, value) => group.Alpha = value.X);
    public static readonly Channel GraphicAlpha = Of<Graphic>(static graphic => new(graphic.Alpha), static (graphic, value) => graphic.Alpha = value.X);
    public static readonly Channel GraphicColor = Of<Graphic>(static graphic => graphic.Color, static (graphic, value) => graphic.Color = new Color(value.X, value.Y, value.Z, value.W));
    public static readonly Channel Fill = Of<Image>(static image => new(image.Fill), static (image, value) => image.Fill = value.X);
    public static readonly Channel SliderValue = Of<Slider>(static slider => new(slider.Value), static (slider, value) => slider.Value = value.X);

    private readonly Func<object, Vector4> _read;
    private readonly Action<object, Vector4> _write;

    private Channel(Func<object, Vector4> read, Action<object, Vector4> write) => (_read, _write) = (read, write);

    /// <summary>Keep it in a static field: motions on the same channel know each other by it.</summary>
    public static Channel Of<T>(Func<T, Vector4> read, Action<T, Vector4> write) where T : class =>
        new(target => read((T)target), (target, value) => write((T)target, value));

    public Vector4 Read(object target) => _read(target);

    public void Write(object target, Vector4 value) => _write(target, value);
}
