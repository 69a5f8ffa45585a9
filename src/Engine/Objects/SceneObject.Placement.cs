/*
 * Keeps position, rotation and scale relative to the parent and builds the world matrix from them
 * only when it is read. The local setters check a value, store it and call Stale, which marks the
 * object and those below it; RefreshWorld rebuilds on the next read, parents first. World-space
 * setters convert through the parent and end in the local ones. SetParent calls Stale as well,
 * since a new parent changes the matrix.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>Where an object stands. Values that are not finite are refused, or the object would be gone for good.</summary>
public sealed partial class SceneObject
{
    private bool _stale = true;
    private int _moves;
    private Vector3 _position;
    private Vector3 _scale = Vector3.One;
    private Quaternion _rotation = Quaternion.Identity;
    private Matrix4x4 _world;

    /// <summary>Grows whenever the placement in the world changes: cheap to compare.</summary>
    public int Moves
    {
        get
        {
            // Whoever is out of date does not hear of his parent's further moves.
            RefreshWorld();
            return _moves;
        }
    }

    public Vector3 LocalPosition
    {
        get => _position;
        set
        {
            if (_position != value && Finite(value, "position"))
            {
                _position = value;
                Stale();
            }
        }
    }

    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            // Multiplying by W folds four numbers into three: if W is NaN or infinite, so is each
            // product, as 0 times infinity is NaN.
            if (_rotation != value && Finite(new Vector3(value.X, value.Y, value.Z) * value.W, "rotation"))
            {
                _rotation = value;
                Stale();
            }
        }
    }

    /// <summary>Degrees: pitch (down), yaw (right), roll.</summary>
    public Vector3 LocalEuler
    {
        // Worked out from the quaternion, so the angles may differ from those set: a yaw of 270
        // reads back as -90.
        get => Turn.ToEuler(_rotation);
        set => LocalRotation = Turn.Euler(value);
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale != value && Finite(value, "scale"))
            {
                _scale = value;
                Stale();
            }
        }
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? _rotation : Parent.Rotation * _rotation;
        // Takes the parent's turn out first: under a parent with yaw 90, a world yaw of 120 is
        // stored as 30.
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    public Vector3 Euler
    {
        get => Turn.ToEuler(Rotation);
        set => Rotation = Turn.Euler(value);
    }

    /// <summary>The product of all scales; exact while nothing between is both turned and stretched.</summary>
    public Vector3 Scale => Parent is null ? _scale : Parent.Scale * _scale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Matrix4x4 World
    {
        get
        {
            RefreshWorld();
            return _world;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    /// <summary>
    /// A scale of 0 here or above leaves no inverse; the answer is then the origin.
    /// </summary>
    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(World, out var back) ? Vector3.Transform(world, back) : default;

    public void Place(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    /// <summary>Back to the parent's own placement.</summary>
    public void ResetPlacement()
    {
        LocalPosition = default;
        LocalRotation = Quaternion.Identity;
        LocalScale = Vector3.One;
    }

    private void Place(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Place(position, rotation);
        var outer = Parent?.Scale ?? Vector3.One;
        // Divides the parents' scale out: 6 in the world under 2 is stored as 3. Under 0 it stores
        // 0, because Finite would refuse the quotient and the old scale would stay.
        LocalScale = new Vector3(Share(scale.X, outer.X), Share(scale.Y, outer.Y), Share(scale.Z, outer.Z));

        static float Share(float whole, float outer) => outer == 0 ? 0 : whole / outer;
    }

    private bool Finite(Vector3 value, string what)
    {
        if (Refused("be placed"))
        {
            return false;
        }

        if (float.IsFinite(value.X) && float.IsFinite(value.Y) && float.IsFinite(value.Z))
        {
            return true;
        }

        Log.Error($"{Path}: {what} {value} refused");
        return false;
    }

    private void RefreshWorld()
    {
        if (_stale)
        {
            var local = Matrix4x4.CreateScale(_scale) * Matrix4x4.CreateFromQuaternion(_rotation);
            local.Translation = _position;
            // Reading the parent's matrix brings everything above up to date too; Stale needs that
            // to stop early.
            _world = Parent is null ? local : local * Parent.World;
            _stale = false;
        }
    }

    private void Stale()
    {
        _moves++;
        // Those below are stale already, so the walk can end. Two moves with no read between them
        // add 2 here, but only 1 to a child that was up to date.
        if (_stale)
        {
            return;
        }

        _stale = true;
        foreach (var kid in Kids)
        {
            kid.Stale();
        }
    }
}
