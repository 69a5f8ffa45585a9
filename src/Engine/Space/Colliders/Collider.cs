using System.Numerics;

namespace Tindra.Engine;

/// <summary>A shape that rays hit and that others touch. Only shapes of live objects count, where they stand at that moment.</summary>
public abstract class Collider : Component
{
    internal readonly List<Collider> Touching = [];
    internal int SeenMoves = -1;
    private Bounds _bounds;
    private int _boundsMoves = -1;

    /// <summary>Notices others that enter and leave it. Between two shapes of which neither does there are no contacts.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The upright box around it in the world.</summary>
    public Bounds Bounds
    {
        get
        {
            if (_boundsMoves != Object.Moves)
            {
                _boundsMoves = Object.Moves;
                _bounds = Shape.Moved(Object.World);
            }

            return _bounds;
        }
    }

    /// <summary>The box around it in the object's own space.</summary>
    protected abstract Bounds Shape { get; }

    /// <summary>How far along a ray it is hit, or infinity. The ray is in the object's own space and its direction has any length.</summary>
    internal abstract float Hit(Vector3 from, Vector3 along);

    protected void ShapeChanged() => _boundsMoves = SeenMoves = -1;

    protected internal override void OnEnabled() => Host.Current.Contacts.Add(this);

    protected internal override void OnDisabled() => Host.Current.Contacts.Remove(this);
}
