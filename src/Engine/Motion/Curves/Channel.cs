using System.Numerics;

namespace Tindra.Engine;

/// <summary>One value of a kind of object that motion can read and write: tweens, clips and films all move things through these.</summary>
public sealed class Channel
{
    public static readonly Channel LocalPosition = Of<SceneObject>(static one => new(one.LocalPosition, 0), static (one, value) => one.LocalPosition = value.AsVector3());
    public static readonly Channel WorldPosition = Of<SceneObject>(static one => new(one.Position, 0), static (one, value) => one.Position = value.AsVector3());
    public static readonly Channel LocalEuler = Of<SceneObject>(static one => new(one.LocalEuler, 0), static (one, value) => one.LocalEuler = value.AsVector3());
    public static readonly Channel WorldEuler = Of<SceneObject>(static one => new(one.Euler, 0), static (one, value) => one.Euler = value.AsVector3());
    public static readonly Channel LocalScale = Of<SceneObject>(static one => new(one.LocalScale, 0), static (one, value) => one.LocalScale = value.AsVector3());

    private readonly Func<object, Vector4> _read;
    private readonly Action<object, Vector4> _write;

    private Channel(Func<object, Vector4> read, Action<object, Vector4> write) => (_read, _write) = (read, write);

    /// <summary>Keep it in a static field: motions on the same channel know each other by it.</summary>
    public static Channel Of<T>(Func<T, Vector4> read, Action<T, Vector4> write) where T : class =>
        new(target => read((T)target), (target, value) => write((T)target, value));

    public Vector4 Read(object target) => _read(target);

    public void Write(object target, Vector4 value) => _write(target, value);
}
